import type { Mixpanel } from 'mixpanel-react-native';
import type { Queues } from 'mixpanel-react-native/javascript/mixpanel-queue';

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

/**
 * The client keeps what it could not send, and writes all of it anew with each event. Where its host cannot be
 * reached that would grow for ever.
 */
const MOST_UNSENT = 200;
/** So many are on their way together: the client takes them off the queue by their number. */
const ONE_BATCH = 50;
const QUEUES = ['/track/', '/engage/'];

async function dropOldest(queues: Queues, token: string) {
  for (const queue of QUEUES) {
    const { length } = queues.getQueue(token, queue);
    if (length > MOST_UNSENT) await queues.spliceQueue(token, queue, ONE_BATCH, length / 2);
  }
}

/** Its script is heavy, so it comes late. */
async function load(token: string) {
  const [{ Mixpanel }, { MixpanelQueueManager }] = await Promise.all([
    import('mixpanel-react-native'),
    import('mixpanel-react-native/javascript/mixpanel-queue'),
  ]);
  return { client: new Mixpanel(token, false, false, keyValueStore), queues: MixpanelQueueManager };
}

export const productAnalytics = {
  create(token: string): AnalyticsClient {
    // The same script runs on every platform: there is no twin, and package.json keeps its native half out
    // of the builds.
    const loading = load(token);
    const ready = loading.then(({ client }) => client.init());
    // A client that failed to get ready still gets what it is told: it may recover.
    const settled = ready.catch(() => undefined).then(() => loading);
    const tell = (work: (client: Mixpanel) => void) => {
      settled
        .then(async ({ client, queues }) => {
          work(client);
          await dropOldest(queues, token);
        })
        .catch(() => undefined);
    };
    return {
      ready,
      identify: async (userId) => (await settled).client.identify(userId),
      setProfile: (properties) => tell((client) => client.getPeople().set(properties)),
      track: (event, properties) => tell((client) => client.track(event, properties)),
      forgetUser: () => tell((client) => client.reset()),
    };
  },
};
