import { appState } from '@/core/services/appState';
import { startArenaForm } from '../rules/arenaForm';
import { arenaDrafts } from './arenaDrafts';

test('the next arena is created once the service has heard that the last one is given up', async () => {
  jest.useFakeTimers();
  appState.set({ userInfo: { userId: 'u', token: 't', name: 'Asha' } });
  const calls: string[] = [];
  const answers = [500, 200, 200];
  global.fetch = jest.fn(async (url: string) => {
    calls.push(url.replace(/.*\/user\/mcq\//, ''));
    const code = answers.shift();
    return new Response(JSON.stringify({ code, status: 'success', data: {} }), { status: code });
  }) as never;
  arenaDrafts.drop('first');
  await jest.advanceTimersByTimeAsync(3_500);
  const creating = arenaDrafts.create(startArenaForm('Asha'));
  await jest.advanceTimersByTimeAsync(2_000);
  expect(calls).toEqual(['delete', 'delete', 'arena/quiz/create']);
  expect(await creating).toMatchObject({ status: 'success' });
  jest.useRealTimers();
});
