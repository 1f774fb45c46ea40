import { appState, type UserInfo } from '@/core/services/appState';
import type { ApiResponse } from '@/core/services/http';
import { clearPlayerShelves, playerShelf } from '@/core/services/playerShelf';
import { availability } from './availability';
import { duelService } from './duelService';

const success = { code: 200, status: 'success' };
const silence = { code: 200, status: 'not_found' };
const online = jest.spyOn(duelService, 'markUserOnline');
const offline = jest.spyOn(duelService, 'markUserOffline');
const status = jest.spyOn(duelService, 'getChallengeOnlineStatus');

const stored = () => playerShelf<boolean>('isUserOnline', 'u1').get();

beforeEach(async () => {
  jest.clearAllMocks();
  online.mockResolvedValue(success);
  offline.mockResolvedValue(success);
  appState.set({ userInfo: undefined });
  await availability.refresh();
  await clearPlayerShelves('u1');
  appState.set({ userInfo: { userId: 'u1', token: 't', name: 'Asha' } as UserInfo });
});

test('of quick presses the last one wins, and only what the service has taken is kept', async () => {
  let answer = (_: ApiResponse) => {};
  online.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const first = availability.mark(true);
  await new Promise((resolve) => setTimeout(resolve, 0));
  const others = [false, true, false].map(availability.mark);
  answer(success);
  await Promise.all([first, ...others]);
  expect([online.mock.calls.length, offline.mock.calls.length]).toEqual([1, 1]);
  expect([availability.get(), await stored()]).toEqual([false, false]);

  online.mockResolvedValueOnce(silence);
  expect(await availability.mark(true)).toBe(false);
  expect([availability.get(), await stored()]).toEqual([false, false]);
});

test.each([
  ['who has never chosen becomes available', undefined, false, 1, true],
  ['the service may know it already', undefined, true, 0, true],
  ['who wants to be left alone is', false, false, 0, false],
  ['who was available and has closed the app is so again', true, false, 1, true],
])('%s', async (_, before, isKnown, calls, after) => {
  if (before !== undefined) {
    await playerShelf('isUserOnline', 'u1').set(before);
  }
  status.mockResolvedValue({ ...success, data: { isUserOnline: isKnown } });
  await availability.refresh();
  expect(online).toHaveBeenCalledTimes(calls);
  expect([availability.get(), await stored()]).toEqual([after, after]);
});
