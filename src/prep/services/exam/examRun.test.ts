/*
 * Takes a sitting of a test through answering, handing in, running out of time, leaving and coming
 * back, on fake time. sit builds and starts a run, pass moves the clock, and the spies on
 * sscService decide what the service replies. Outcomes are read from the run's signal, the calls
 * of the spies or the snackbar. What is kept by player and quiz outlives a run, and the cases
 * share one quizId.
 */
import { createLifetime } from '@/core/kit/createLifetime';
import { lapsed, type ApiResponse } from '@/core/services/http';
import { snackbarMessage, snackbarRef } from '@/core/services/snackbarRef';
import { getStatus } from '../../rules/answerSheet';
import { createExamRun, type Test } from './examRun';
import { loadTest } from './loadTest';
import { sscService } from './sscService';

const success = { code: 200, status: 'success' };
const broken = { code: 500, status: 'failure' } as ApiResponse<never>;
const result = { ...success, data: { quizId: 'level', quizLevel: 1, quizType: 'paper' } };

const init = jest.spyOn(sscService, 'initiateLevel');
const answer = jest.spyOn(sscService, 'submitAnswer');
const clear = jest.spyOn(sscService, 'clearAnswer');
const submit = jest.spyOn(sscService, 'submitLevel');
const detail = jest.spyOn(sscService, 'getLevelDetail');

const questions = ['one', 'two', 'three'].map((questionId) => ({
  questionId,
  questionString: '?',
  marks: 2,
  negativeMarking: 0.5,
  options: ['a', 'b'].map((optionId) => ({ optionId, optionString: optionId })),
}));

/**
 * The async form lets promise callbacks run between timers, so pass() with 0 is enough for replies
 * that are already resolved.
 */
const pass = (ms = 0) => jest.advanceTimersByTimeAsync(ms);

async function sit(left: Partial<Test> = {}) {
  const lifetime = createLifetime();
  const level = { quizId: 'level', quizLevel: 1, quizType: 'paper' };
  const test = { questions, isOver: false, sheet: {}, timeTaken: 0, ...left };
  const run = createExamRun({ ...test, level, lifetime });
  run.start();
  await pass();
  const statuses = () =>
    questions.map(({ questionId }) => getStatus(run.exam.get().sheet, questionId));
  return { run, statuses, now: () => run.exam.get(), leave: lifetime.end };
}

beforeEach(() => {
  jest.useFakeTimers();
  snackbarMessage.set(null);
  for (const call of [init, answer, clear]) call.mockReset().mockResolvedValue(success);
  submit.mockReset().mockResolvedValue(result);
});
afterEach(() => jest.useRealTimers());

test('a reply belongs to its question, wherever the player is when it comes', async () => {
  const { run, statuses, now } = await sit();
  answer.mockImplementationOnce(async () => {
    await new Promise((resolve) => setTimeout(resolve, 2_000));
    return success;
  });
  run.pick('a');
  void run.goOn();
  // The first goOn marks the question busy before it waits for anything, so this one returns at
  // once and a single request goes out.
  void run.goOn();
  run.jump(2);
  run.pick('b');
  await pass(2_000);
  expect(answer).toHaveBeenCalledTimes(1);
  // The reply is written to the question it was sent for. goOn then finds index 2 instead of 0 and
  // does not move on.
  expect(statuses()).toEqual(['answered', 'not_visited', 'not_answered']);
  expect(now()).toMatchObject({ index: 2, picks: { three: 'b' } });
});

test('the palette stays open when the answer is saved meanwhile', async () => {
  const { run, statuses, now } = await sit();
  run.pick('a');
  void run.goOn();
  run.showPalette(true);
  await pass();
  expect(statuses()[0]).toBe('answered');
  expect(now()).toMatchObject({ index: 0, isPaletteOpen: true });
});

test('what nobody has taken stays picked, and must not count when the test is handed in', async () => {
  const { run, statuses, now } = await sit();
  answer.mockResolvedValue(broken);
  run.pick('a');
  void run.goOn();
  await pass(10_000);
  expect(statuses()[0]).toBe('not_answered');
  expect(now()).toMatchObject({ index: 0, picks: { one: 'a' }, busy: [] });
  expect(snackbarMessage.get()).not.toBeNull();
  void run.submit();
  void run.submit();
  await pass();
  // The request for this question is still in doubt and the sheet holds no option for it, so
  // handing in first takes it back. The second submit finds the phase no longer open and does
  // nothing.
  expect(clear.mock.calls[0][0].questionId).toBe('one');
  expect(submit).toHaveBeenCalledTimes(1);
  expect(now().phase).toBe('over');
});

test('at the end of the time answering stops, and the test is handed in until somebody has it', async () => {
  const { run, statuses, now } = await sit();
  submit.mockResolvedValue(broken);
  await pass(900_000);
  expect(now().phase).toBe('timeUp');
  // None of these three does anything outside the phase open, so the statuses stay as they were at
  // the start.
  run.pick('a');
  void run.goOn();
  run.jump(1);
  await pass(20_000);
  expect(statuses()).toEqual(['not_answered', 'not_visited', 'not_visited']);
  submit.mockResolvedValue(result);
  await pass(10_000);
  expect(now()).toMatchObject({ phase: 'over', result: result.data });
  expect(submit.mock.calls[0][0].totalTimeTaken).toBe(900_000);
  // Each try carries the same key, since it is built from the same level and sitting, so the tries
  // can be known as one request.
  expect(new Set(submit.mock.calls.map(([, key]) => key)).size).toBe(1);
});

test('a result that the service does not tell at once is read in the level, until it is there', async () => {
  const { run, now } = await sit();
  submit.mockResolvedValue(success);
  const quiz = (status: string) => ({
    quiz: { userParticipationInfo: { ...result.data, status }, sscDetail: undefined },
  });
  detail.mockResolvedValue({ ...success, data: quiz('progress') });
  void run.submit();
  // The wait inside the submit has ended without data by now, so the run is over with no result
  // and asks on through awaitResult.
  await pass(60_000);
  expect(now()).toMatchObject({ phase: 'over', result: undefined });
  detail.mockResolvedValue({ ...success, data: quiz('over') });
  await pass(12_000);
  expect(now().result).toMatchObject(result.data);
  expect(submit).toHaveBeenCalledTimes(1);
});

test.each([
  ['was on the screen is not shown again', true],
  ['came while a live quiz lay over the test is shown first', false],
])('to whoever sits the test again, a result that %s', async (_, isSeen) => {
  const { run, leave } = await sit();
  // With false, noteResult leaves isHandedIn set when the result comes. That flag outlives the
  // run, so the next loadTest can still bring the result.
  run.follow(isSeen);
  await run.submit();
  leave();
  const quiz = { questions, userParticipationInfo: { ...result.data, status: 'over' } };
  detail.mockResolvedValue({ ...success, data: { quiz } } as never);
  const { data } = await loadTest({ quizId: 'level', quizLevel: 1, quizType: 'paper' });
  expect([data?.isOver, data?.result === undefined]).toEqual([true, isSeen]);
});

test('a test that was left is not handed in', async () => {
  const { leave } = await sit();
  leave();
  // 1,000 seconds would take the clock past its 900, had leaving not ended it.
  await pass(1_000_000);
  expect(submit).not.toHaveBeenCalled();
  expect(jest.getTimerCount()).toBe(0);
});

test('a test that is handed in is so for a player who leaves meanwhile; whoever opens it waits for that', async () => {
  const say = jest.spyOn(snackbarRef, 'showSnackbar');
  const { run, leave } = await sit();
  submit.mockResolvedValue(broken);
  void run.submit();
  await pass(100);
  leave();
  const opened = jest.fn();
  detail.mockResolvedValue({ ...success, data: { quiz: { questions } } });
  const open = () =>
    void loadTest({ quizId: 'level', quizLevel: 1, quizType: 'paper' }).then(opened);
  open();
  await pass(20_000);
  expect(say).not.toHaveBeenCalled();
  // They may try again.
  expect(opened.mock.calls).toEqual([[lapsed]]);
  open();
  // The first handing in is still trying, so this reply reaches it; as its screen is gone, the end
  // is told in the snackbar.
  submit.mockResolvedValue(result);
  await pass(6_000);
  expect(say.mock.calls).toEqual([[': Level 1: Completed', 'success']]);
  expect(opened).toHaveBeenLastCalledWith(expect.objectContaining({ status: 'success' }));

  // Only an answer that names the matter is a refusal.
  const next = await sit();
  const tries = submit.mock.calls.length;
  submit.mockResolvedValue({ code: 200, status: 'failure', message: 'The test has closed' });
  void next.run.submit();
  next.leave();
  await pass(60_000);
  expect(say.mock.calls.slice(1)).toEqual([[': Level 1: The test has closed', 'error']]);
  expect(submit).toHaveBeenCalledTimes(tries + 1);
});

test('who comes back goes on at the first open question, with the time that was left', async () => {
  const sheet = { one: { optionId: 'a', isMarked: false } };
  // 600 of the 900 seconds have gone: 299 more lead to 899, still open, and the next one ends the
  // time.
  const { statuses, now } = await sit({ sheet, timeTaken: 600 });
  expect([now().index, statuses()]).toEqual([1, ['answered', 'not_answered', 'not_visited']]);
  // To begin it again might cost the answers.
  expect(init).not.toHaveBeenCalled();
  await pass(299_000);
  expect(now().phase).toBe('open');
  await pass(1_000);
  expect(submit.mock.calls[0][0].totalTimeTaken).toBe(900_000);
});

test('an answer that is refused has the reason that the service gives', async () => {
  const { run, leave } = await sit();
  answer.mockResolvedValueOnce({ code: 200, status: 'failure', message: 'The test has closed' });
  run.pick('a');
  await run.goOn();
  expect(snackbarMessage.get()?.message).toBe('The test has closed');
  leave();
});

test('an answer in a test that the service does not know as begun is not taken', async () => {
  // Brings back the real submitAnswer, which reads the fetch below; its status is not success, so
  // the option never enters the sheet. beforeEach cannot mock the method again through this spy,
  // so cases that need the mock belong above.
  answer.mockRestore();
  global.fetch = jest.fn(async () => new Response('{"status":"level_not_begun"}')) as never;
  const { run, statuses, leave } = await sit();
  run.pick('a');
  await run.goOn();
  expect(statuses()[0]).toBe('not_answered');
  leave();
});
