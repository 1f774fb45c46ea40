/*
 * Checks the order in which drafts are created and given up, against a fake service that takes 100
 * ms for each answer. Fake timers move the time, and the recorded calls show what was sent and
 * when.
 */
import { appState } from '@/core/services/appState';
import { startArenaForm } from '../rules/arenaForm';
import { arenaDrafts } from './arenaDrafts';

const calls: string[] = [];
/**
 * Status codes for the coming calls, first in, first out; once it is empty, each call gets 200.
 */
let answers: number[] = [];

beforeEach(() => {
  jest.useFakeTimers();
  appState.set({ userInfo: { userId: 'u', token: 't', name: 'Asha' } });
  calls.length = 0;
  // The id is made after the delay from the number of calls so far, so the third call of a test
  // answers with "arena 3".
  global.fetch = jest.fn(async (url: string) => {
    calls.push(url.replace(/.*\/user\/mcq\//, ''));
    await new Promise((resolve) => setTimeout(resolve, 100));
    const code = answers.shift() ?? 200;
    const data = { _id: `arena ${calls.length}` };
    return new Response(JSON.stringify({ code, status: 'success', data }), { status: code });
  }) as never;
});
afterEach(() => jest.useRealTimers());

test('the next arena is created once the service has heard that the last one is given up', async () => {
  // The 500 makes the first delete count as unheard, so a second one must succeed before the
  // create goes out.
  answers = [500, 200, 200];
  arenaDrafts.drop('first');
  await jest.advanceTimersByTimeAsync(3_500);
  const creating = arenaDrafts.create(startArenaForm('Asha'), () => false);
  await jest.advanceTimersByTimeAsync(2_000);
  expect(calls).toEqual(['delete', 'delete', 'arena/quiz/create']);
  expect(await creating).toMatchObject({ status: 'success' });
});

test('an arena that is made for a host who has gone back is given up, also before they make the next', async () => {
  const form = startArenaForm('Asha');
  let hasLeft = false;
  void arenaDrafts.create(form, () => hasLeft);
  await jest.advanceTimersByTimeAsync(50);
  // The host leaves at 50 ms, halfway through the first create, so its reply finds hasLeft true
  // and drops that arena.
  hasLeft = true;
  const next = arenaDrafts.create(form, () => false);
  await jest.advanceTimersByTimeAsync(1_000);
  expect(calls).toEqual(['arena/quiz/create', 'delete', 'arena/quiz/create']);
  expect(await next).toMatchObject({ data: { _id: 'arena 3' } });
});
