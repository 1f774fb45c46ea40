/*
 * Plays the events of an advert without loading one: 'loaded' after load, then 'opened', 'earned'
 * for the rewarded kind, and 'closed' around a two-second dialog.
 */
import type { Advert, AdvertEvent, AdvertRequest } from './createAdvert';

/** A card in place of the advert. It closes by itself, and always ends like one watched to the end. */
export function createAdvert(kind: 'interstitial' | 'rewarded', _request: AdvertRequest): Advert {
  const listeners = new Set<(event: AdvertEvent) => void>();
  const tell = (event: AdvertEvent) => listeners.forEach((listener) => listener(event));

  async function show() {
    const { ask } = await import('./browserDialog');
    // Not awaited yet: ask draws the dialog before it returns, so 'opened' is told while the card
    // is visible.
    const closed = ask({
      testID: 'advert',
      place: 'middle',
      title: 'Advert',
      text: 'On a phone, an advert covers the screen here.',
      buttons: [{ choice: 'close', label: 'Close', tone: 'main' }],
      escape: 'close',
      seconds: 2,
    });
    tell({ type: 'opened' });
    await closed;
    // The reward comes before 'closed', so a listener that acts on closing already knows of it.
    if (kind === 'rewarded') tell({ type: 'earned', reward: { type: 'coins', amount: 1 } });
    tell({ type: 'closed' });
  }

  return {
    // Told only after load has returned, so a listener added right after the call still hears it.
    load: () => queueMicrotask(() => tell({ type: 'loaded' })),
    show: () => void show(),
    on(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}
