/*
 * Follows a character from the default to a chosen one while the service fails at first, with fake
 * timers to run through the repeated attempts.
 */
import { appState } from '@/core/services/appState';
import { characters } from './characters';
import { duelService } from './duelService';

test('the service hears of the newest character although it stumbles, and the phone shows it at once', async () => {
  jest.useFakeTimers();
  appState.set({ userInfo: { userId: 'u1', token: 't', name: 'Asha', gender: 'female' } });
  const tell = jest.spyOn(duelService, 'setAvatarChallenge');
  tell.mockResolvedValue({ code: 500, status: 'failure' });
  expect(await characters.find()).toMatchObject({ name: 'Nova' });
  await jest.advanceTimersByTimeAsync(100);
  void characters.choose({ name: 'Luna', url: '' });
  await jest.advanceTimersByTimeAsync(100);
  expect(tell.mock.calls).toEqual([['nova'], ['Luna']]);
  expect(await characters.find()).toMatchObject({ name: 'Luna' });
  tell.mockClear().mockResolvedValue({ code: 200, status: 'success' });
  await jest.advanceTimersByTimeAsync(60_000);
  // Two loops are still asking, one from find and one from choose. Both read the newest name at
  // each attempt, so both send Luna, and success ends them.
  expect(tell.mock.calls).toEqual([['Luna'], ['Luna']]);
  jest.useRealTimers();
});
