/*
 * Checks that what is shown, what is stored and what the service is told about availability stay
 * in step. The service calls are mocked, while the signal and the player's shelf are real. The
 * module under test keeps its state from one test to the next, so the setup has to bring it back
 * to a known start.
 */
import { appState, type UserInfo } from '@/core/services/appState';
import type { ApiResponse } from '@/core/services/http';
import { clearPlayerShelves, playerShelf } from '@/core/services/playerShelf';
import { availability } from './availability';
import { duelService } from './duelService';

const success = { code: 200, status: 'success' };
const trouble = { code: 500, status: 'failure' };
const online = jest.spyOn(duelService, 'markUserOnline');
const offline = jest.spyOn(duelService, 'markUserOffline');
const status = jest.spyOn(duelService, 'getChallengeOnlineStatus');

const stored = () => playerShelf<boolean>('isUserOnline', 'u1').get();

beforeEach(async () => {
  jest.clearAllMocks();
  online.mockResolvedValue(success);
  offline.mockResolvedValue(success);
  // Signed out, refresh puts both the shown value and the last accepted one back to false without
  // calling the service. Only then is the shelf emptied and the player signed in.
  appState.set({ userInfo: undefined });
  await availability.refresh();
  await clearPlayerShelves('u1');
  appState.set({ userInfo: { userId: 'u1', token: 't', name: 'Asha' } as UserInfo });
});

test('of quick presses the last one wins, and only what the service has taken is kept', async () => {
  let answer = (_: ApiResponse) => {};
  online.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const first = availability.mark(true);
  // Lets the first call leave before the other presses come; otherwise it would be overtaken and
  // never sent.
  await new Promise((resolve) => setTimeout(resolve, 0));
  const others = [false, true, false].map(availability.mark);
  answer(success);
  await Promise.all([first, ...others]);
  // Four presses make two calls: the first was already on its way, the next two are skipped as
  // overtaken, and the last one is sent.
  expect([online.mock.calls.length, offline.mock.calls.length]).toEqual([1, 1]);
  expect([availability.get(), await stored()]).toEqual([false, false]);

  online.mockResolvedValueOnce(trouble);
  expect(await availability.mark(true)).toBe(false);
  expect([availability.get(), await stored()]).toEqual([false, false]);
});

// The columns after the title: the stored choice, what the service says, the expected calls to
// markUserOnline, and the value both shown and stored at the end.
test.each([
  ['who has never chosen becomes available', undefined, false, 1, true],
  ['the service may know it already', undefined, true, 0, true],
  ['who wants to be left alone is', false, false, 0, false],
  ['who was available and has closed the app is so again', true, false, 1, true],
])('%s', async (_, before, isKnown, calls, after) => {
  if (before !== undefined) {
    await playerShelf('isUserOnline', 'u1').set(before);
  }
  // This matters only in the first two rows, since refresh asks the service only when nothing is
  // stored.
  status.mockResolvedValue({ ...success, data: { isUserOnline: isKnown } });
  await availability.refresh();
  expect(online).toHaveBeenCalledTimes(calls);
  expect([availability.get(), await stored()]).toEqual([after, after]);
});

test('a new player can be asked for a duel although the service stumbles, unless they say no', async () => {
  jest.useFakeTimers();
  const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);
  online.mockResolvedValue(trouble);
  void availability.introduce();
  await pass(5_000);
  expect([online.mock.calls.length > 1, await stored()]).toEqual([true, null]);
  online.mockResolvedValue(success);
  await pass(60_000);
  expect([availability.get(), await stored()]).toEqual([true, true]);

  await clearPlayerShelves('u1');
  online.mockResolvedValue(trouble);
  void availability.introduce();
  // Gives introduce time to find the empty shelf and make its wish, so that the refusal below is
  // the newer one and stops the repeats.
  await pass(100);
  expect(await availability.mark(false)).toBe(true);
  online.mockClear();
  await pass(600_000);
  expect(online).not.toHaveBeenCalled();
  expect([availability.get(), await stored()]).toEqual([false, false]);
  jest.useRealTimers();
});
