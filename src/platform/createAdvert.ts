/*
 * Puts Google's interstitial and rewarded adverts behind one small interface. The first load or
 * show creates the library's advert, later calls reuse it, and its events are translated by
 * toEvent and told to the listeners. Results come only as events, so a listener should be added
 * before load is called.
 */
import { googleAdverts } from './googleAdverts';

export interface AdvertRequest {
  unitId: string;
  keywords: string[];
}

export type AdvertEvent =
  | { type: 'loaded' | 'opened' | 'closed' }
  | { type: 'earned'; reward: { type: string; amount: number } }
  | { type: 'failed'; error: unknown };

/** An advert that covers the screen. One object may be loaded and shown again and again. */
export interface Advert {
  load(): void;
  /** Only after 'loaded'. */
  show(): void;
  on(listener: (event: AdvertEvent) => void): () => void;
}

/**
 * The two kinds name their loaded event differently; here both become 'loaded'.
 */
const names: Record<string, 'loaded' | 'opened' | 'closed' | undefined> = {
  loaded: 'loaded',
  rewarded_loaded: 'loaded',
  opened: 'opened',
  closed: 'closed',
};

function toEvent(type: string, payload: unknown): AdvertEvent | undefined {
  if (type === 'error') return { type: 'failed', error: payload };
  if (type === 'rewarded_earned_reward') {
    return { type: 'earned', reward: payload as { type: string; amount: number } };
  }
  // A type that is not in the table gives undefined, and the caller then tells nobody.
  const name = names[type];
  return name && { type: name };
}

export function createAdvert(
  kind: 'interstitial' | 'rewarded',
  { unitId, keywords }: AdvertRequest,
): Advert {
  const listeners = new Set<(event: AdvertEvent) => void>();
  const tell = (event: AdvertEvent) => listeners.forEach((listener) => listener(event));
  const fail = (error: unknown) => tell({ type: 'failed', error });

  const create = async () => {
    const { InterstitialAd, RewardedAd } = await googleAdverts();
    const Kind = kind === 'rewarded' ? RewardedAd : InterstitialAd;
    const advert = Kind.createForAdRequest(unitId, { keywords });
    advert.addAdEventsListener(({ type, payload }) => {
      const event = toEvent(type, payload);
      if (event) tell(event);
    });
    return advert;
  };
  let created: ReturnType<typeof create> | undefined;
  // Keeps the promise rather than the finished advert, so a load and a show that come while the
  // library is still being imported share one object.
  const advert = () => (created ??= create());

  return {
    load: () => void advert().then((it) => it.load(), fail),
    // A failed import and an error from show itself both reach the listeners as 'failed' instead
    // of being thrown at the caller.
    show: () =>
      void advert()
        .then((it) => it.show())
        .catch(fail),
    on(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}
