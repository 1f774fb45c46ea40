/*
 * Tracks 2000 events with a client whose requests all fail, then checks that the newest is still
 * stored and that no single write grew too long.
 */
import { keyValueStore } from './keyValueStore';
import { productAnalytics } from './productAnalytics';

const KEY = 'MIXPANEL_t_/track/_QUEUE';
const settle = () => jest.advanceTimersByTimeAsync(0);

test('where the host of the analytics is blocked, the newest events wait in a bounded place', async () => {
  jest.useFakeTimers();
  globalThis.fetch = jest.fn(() => Promise.reject(new Error('blocked')));
  const write = jest.spyOn(keyValueStore, 'setItem');
  const client = productAnalytics.create('t');
  await client.ready;
  for (let at = 1; at <= 2000; at += 1) {
    client.track(`event ${at}`, { about: 'x'.repeat(500) });
    // Trimming runs in promise callbacks, so they need a turn between the events.
    if (at % 10 === 0) await settle();
  }
  await settle();
  const kept = JSON.parse((await keyValueStore.getItem(KEY)) ?? '[]');
  expect(kept.at(-1).event).toBe('event 2000');
  // The longest write counts, not the last. The filler alone would come to 1,000,000 characters if
  // all 2000 events were kept.
  const longest = Math.max(...write.mock.calls.map(([, text]) => text.length));
  expect(longest).toBeLessThan(300_000);
  jest.useRealTimers();
});
