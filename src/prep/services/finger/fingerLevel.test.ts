/*
 * Tests how a level of fastest finger first is loaded and how its orders are sent. The first two
 * tests put spies in place of the service's calls, and the last one fakes only `fetch`, so that
 * the real `fffService` reads the reply. The beginnings remembered by `fingerLevel` outlive a
 * single test, which is why the last one uses another level.
 */
import { appState } from '@/core/services/appState';
import { fffService, type FffLevel } from './fffService';
import { loadFffLevel, submitOrder } from './fingerLevel';

const success = { code: 200, status: 'success' };
const trouble = { code: 500, status: 'failure' };
const level = { quizId: 'level', quizLevel: 1 };

test('a level whose beginning got lost begins before the first order, and only once', async () => {
  jest.useFakeTimers();
  appState.set({ userInfo: { userId: 'u1', token: 't', name: 'Asha' } });
  // Without `userParticipationInfo` the level counts as not begun, so loading it sends a
  // beginning.
  const quiz = { questions: [{ questionId: 'q1', questionString: '' }] } as unknown as FffLevel;
  jest.spyOn(fffService, 'getLevelDetail').mockResolvedValue({ ...success, data: { quiz } });
  const begin = jest.spyOn(fffService, 'initiateLevel').mockResolvedValue(trouble);
  const submit = jest.spyOn(fffService, 'submitAnswer').mockResolvedValue(success);
  const order = async (questionId: string) => {
    const sent = submitOrder({ ...level, questionId, userOptionIds: [] });
    // The clock must move before the reply is awaited: pauses between tries pass only when the
    // fake timers are advanced.
    await jest.advanceTimersByTimeAsync(10_000);
    return (await sent).status;
  };

  // Loading doesn't wait for the beginning, so the questions arrive although that fails.
  expect((await loadFffLevel(level)).data?.questions).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await order('q1')).toBe('failure');
  // `submitOrder` returns the failed beginning's reply and stops there, so no answer is sent.
  expect(submit).not.toHaveBeenCalled();

  begin.mockClear().mockResolvedValue(success);
  // The order for q1 makes the beginning succeed and q2 finds it done: one beginning, two answers.
  expect([await order('q1'), await order('q2')]).toEqual(['success', 'success']);
  expect([begin.mock.calls.length, submit.mock.calls.length]).toEqual([1, 2]);
  jest.useRealTimers();
});

test('a question without its text has an empty one', async () => {
  const quiz = { questions: [{ questionId: 'q1' }] } as FffLevel;
  jest.spyOn(fffService, 'getLevelDetail').mockResolvedValue({ ...success, data: { quiz } });
  const { data } = await loadFffLevel(level);
  expect(data?.questions[0]).toMatchObject({ questionString: '', options: [] });
});

test('an order for a level that has not begun is not taken', async () => {
  // Brings back the real `submitAnswer`, which the first test had replaced.
  jest.restoreAllMocks();
  global.fetch = jest.fn(async () => new Response('{"status":"level_not_begun"}')) as never;
  const order = { ...level, questionId: 'q3', userOptionIds: [] };
  // No beginning is remembered for 'other', so the order goes out at once.
  expect((await submitOrder({ ...order, quizId: 'other' })).status).toBe('level_not_begun');
});
