import type { Mixpanel } from 'mixpanel-react-native';

import { keyValueStore } from './keyValueStore';

type Properties = Record<string, unknown>;

/** One client of the analytics service. What it is told before it is ready goes out afterwards. */
export interface AnalyticsClient {
  /** Settles when the client is ready or has failed to become so. */
  ready: Promise<void>;
  identify(userId: string): Promise<void>;
  setProfile(properties: Properties): void;
  track(event: string, properties: Properties): void;
  /** The next events belong to nobody. */
  forgetUser(): void;
}

export const productAnalytics = {
  create(token: string): AnalyticsClient {
    // Its script runs on every platform: there is no twin, and package.json keeps its native half out
    // of the builds. It is heavy, so it comes late.
    const loading = import('mixpanel-react-native').then(
      ({ Mixpanel }) => new Mixpanel(token, false, false, keyValueStore),
    );
    const ready = loading.then((client) => client.init());
    // A client that failed to get ready still gets what it is told: it may recover.
    const settled = ready.catch(() => undefined).then(() => loading);
    const tell = (work: (client: Mixpanel) => void) => {
      settled.then(work).catch(() => undefined);
    };
    return {
      ready,
      identify: async (userId) => (await settled).identify(userId),
      setProfile: (properties) => tell((client) => client.getPeople().set(properties)),
      track: (event, properties) => tell((client) => client.track(event, properties)),
      forgetUser: () => tell((client) => client.reset()),
    };
  },
};
