/*
 * Stamps each event with who plays, the platform, the service's time and the version, and hands it
 * to a client that init() makes once. Identity, profile and event calls go through that one client
 * and do nothing before it exists. Properties and profiles lose their secrets on the way out.
 */
import { appConfig } from '@/core/config/appConfig';
import { conditionalString } from '@/core/config/conditionalString';
import { serverClock } from '@/core/kit/serverClock';
import { withoutSecrets } from '@/core/kit/withoutSecrets';
import { deviceInfo } from '@/platform/deviceInfo';
import { environment } from '@/platform/environment';
import { productAnalytics, type AnalyticsClient } from '@/platform/productAnalytics';
import { appState } from './appState';
import { logger } from './logger';

type Properties = Record<string, unknown>;

/** One for the life of the app. Events before it exists are dropped. */
let client: AnalyticsClient | undefined;

/**
 * Reads the player anew at each call, so an event after a sign-in or sign-out carries the right
 * person without anyone telling this module.
 */
function whoPlays(): Properties {
  const user = appState.getUser();
  if (!user) return { Usertype: conditionalString.visitor };
  const { userId, userType = '' } = user;
  return { Usertype: userType, $distinct_id: userId, userId };
}

/** Product analytics: sent by production builds only. */
export const analytics = {
  init(): void {
    if (!environment.PRODUCTION || client) return;
    client = productAnalytics.create(environment.MIXPANEL_TOKEN);
    // Nothing waits for this: the client is in use from the line above, and a failed start is
    // logged without being thrown.
    client.ready.then(
      () => logger.info('SUCCESS ::: inside useMixpanelService in initializeMixpanel'),
      (error) =>
        logger.info('ERROR ::: inside useMixpanelService in initializeMixpanel with error', error),
    );
  },

  async assignIdentity(userId: string): Promise<void> {
    try {
      await client?.identify(userId);
    } catch (error) {
      logger.logAPI('ERROR ::: found in useMixpanelService in assignIdentity', error);
    }
  },

  /** At sign-out: what happens next on this device is another visitor's. */
  resetIdentity: (): void => client?.forgetUser(),

  setUserProfile: (profile: Properties): void => client?.setProfile(withoutSecrets(profile)),

  trackEvent(event: string, properties: Properties = {}): void {
    // Order decides here: later keys overwrite earlier ones, so a caller's userId or Platform
    // cannot replace the real one. For a visitor whoPlays() gives no userId, and one passed by the
    // caller stays.
    client?.track(event, {
      ...withoutSecrets(properties),
      Platform: appConfig.source,
      ...whoPlays(),
      calledAt: new Date(serverClock.now()).toISOString(),
      version: deviceInfo.versionName,
    });
  },
};
