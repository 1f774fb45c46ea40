/*
 * Checks the two ratings that `vnrManager` deals with: the current one in `generalSlice` and the
 * one last seen in storage. `getVNRating` refreshes only the current one, while `checkVNRating`
 * compares the answer with the one last seen, reports the change and then stores the answer as
 * seen. The tests set both, let a mocked `fetch` answer or fail, and look at both again.
 */
import { act, renderHook } from '@testing-library/react-native';
import { appState } from '@/core/services/appState';
import { storageService } from '@/core/services/storage';
import { generalSlice } from '@/core/store/general';
import { useVNRManager, vnrManager } from './vnrManager';

const service = jest.fn();
const answer = (vnr: number) =>
  service.mockImplementation(async () => new Response(JSON.stringify({ data: { vnr } })));
/**
 * `fetch` rejects when there is no connection, rather than resolving with an error status.
 */
const stay = () =>
  service.mockImplementation(async () => {
    throw new TypeError('Network request failed');
  });

const seen = () => storageService.getDataFromUserActionBasedInfo('lastSeenVNR', undefined);
const ratings = async () => ({ now: generalSlice.get().vnrRating, seen: await seen() });

/** The player has come back with this rating; since then a duel has changed it. */
async function begin({ lastSeen, now }: { lastSeen: number; now: number }) {
  await storageService.setDataInUserActionBasedInfo('lastSeenVNR', lastSeen);
  generalSlice.updateVNRRating(now);
}

beforeEach(async () => {
  global.fetch = service;
  appState.set({ userInfo: { userId: 'u1', token: 't', name: 'Asha' } });
  // Storage and slice are shared by the tests, so both are emptied; otherwise a rating seen in one
  // would count in the next.
  await storageService.removeUserActionBasedInfo();
  generalSlice.clearGeneralData();
});

test('a rating that is only fetched does not count as seen: its new tier is announced later', async () => {
  await begin({ lastSeen: 1290, now: 1290 });
  answer(1310);
  await vnrManager.getVNRating();
  expect(await ratings()).toEqual({ now: 1310, seen: 1290 });

  const change = { lastSeenVNR: 1290, vnr: 1310, action: 'promoted' };
  // The step from 1290 to 1310 is still reported after the fetch above, because that left 1290 as
  // the rating last seen. The next check compares 1310 with 1310 and finds no change.
  expect(await vnrManager.checkVNRating()).toMatchObject(change);
  expect(await ratings()).toEqual({ now: 1310, seen: 1310 });
  expect(await vnrManager.checkVNRating()).toMatchObject({ action: 'noChange' });
});

test('without an answer the rating and the one seen last stay as they are', async () => {
  await begin({ lastSeen: 1290, now: 1310 });
  stay();
  void vnrManager.getVNRating();
  // Without an answer the check falls back on the 1290 last seen, yet it must not put that over
  // the newer 1310 in the slice.
  expect(await vnrManager.checkVNRating()).toMatchObject({ vnr: 1290, action: 'noChange' });
  expect(await ratings()).toEqual({ now: 1310, seen: 1290 });
});

test('a start without connection goes on with the rating of last time', async () => {
  // A current rating of 0 means that none is known yet; only then does the one last seen, 1300,
  // take its place.
  await begin({ lastSeen: 1300, now: 0 });
  stay();
  await vnrManager.checkVNRating();
  expect(await ratings()).toEqual({ now: 1300, seen: 1300 });
});

test('an impossible rating seen last spoils one check only', async () => {
  await begin({ lastSeen: -20, now: 0 });
  answer(1300);
  // The check gives nothing for -20 but still stores 1300 as seen, so the next one has a sound
  // rating to compare with.
  expect(await vnrManager.checkVNRating()).toBeNull();
  expect(await vnrManager.checkVNRating()).toMatchObject({ lastSeenVNR: 1300, action: 'noChange' });
});

test('an answer that comes after signing out changes nothing', async () => {
  answer(1300);
  // Both calls are started but not awaited, so their answers arrive when nobody is signed in any
  // more.
  const calls = [vnrManager.getVNRating(), vnrManager.checkVNRating()];
  appState.set({ userInfo: {} });
  expect(await Promise.all(calls)).toEqual([undefined, null]);
  expect(await ratings()).toEqual({ now: 0, seen: undefined });
});

test('a range of ratings follows the rating that the player has now', () => {
  const { result } = renderHook(useVNRManager);
  // Taken once from the first render and used after each update, so it must read the rating anew
  // instead of keeping the one it was made with.
  const { isVnrInRange } = result.current;
  const isInRangeAt = (rating: number) => {
    act(() => generalSlice.updateVNRRating(rating));
    expect(result.current.vnrRating).toBe(rating);
    return isVnrInRange(1300, 1599);
  };
  // Both ends belong to the range: 1300 and 1599 are in, 1299 and 1600 are out.
  expect([1299, 1300, 1599, 1600].map(isInRangeAt)).toEqual([false, true, true, false]);
});
