/*
 * Plays questions through createShowQuestion with mocked service calls and fake timers. The tests
 * press options and lifelines, let time pass, and then check the play state, the count kept in the
 * store, the messages or the calls made. Store and mocks are set afresh before each test, but the
 * number of the latest run in showWrites is module state and goes on from test to test.
 */
import { createLifetime } from '@/core/kit/createLifetime';
import { appState, type UserInfo } from '@/core/services/appState';
import type { ApiResponse } from '@/core/services/http';
import { snackbarMessage } from '@/core/services/snackbarRef';
import { generalSlice } from '@/core/store/general';
import { zelkService } from '@/wallet/services/zelkService';
import { kbcService } from '../kbcService';
import { createShowQuestion } from './showQuestion';

const success = { code: 200, status: 'success' };
/**
 * For an answer or a lifeline this counts as no reply, and it is sent again. A refusal has code
 * 200 and a status other than success, and is not repeated.
 */
const broken = { code: 500, status: 'failure' };

const init = jest.spyOn(kbcService, 'initParticipation');
const submit = jest.spyOn(kbcService, 'postParticipationResponse');
const redeem = jest.spyOn(kbcService, 'redeemLifelineInfo');
// bonus_shot has no price here, so it is offered for 0.
jest.spyOn(kbcService, 'getLifelineInfo').mockResolvedValue({
  ...success,
  data: { lifelines: { allowedValues: ['fifty_fifty', 'bonus_shot'], fifty_fifty: 10 } },
});
// The balance request fails, so the amounts checked below are those that the lifeline code itself
// works out.
jest.spyOn(zelkService, 'getZelkBalance').mockResolvedValue(broken as never);

const question = {
  questionId: 'question',
  questionString: '?',
  options: ['a', 'b', 'c', 'd'].map((optionId) => ({ optionId, optionString: optionId })),
  correctOptions: [{ optionId: 'c' }],
  answerExplanation: 'so',
};

/**
 * Also lets waiting promises go on: pass() without a number settles mocked replies while the clock
 * stays where it is.
 */
const pass = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const run = () => generalSlice.get().kbcInfo.userCurrentLevelInfo;

/**
 * The wait after start() lets the run begin and the lifelines load, so tests can use both at once.
 * `leave` ends the lifetime, as closing the screen does.
 */
async function open(questionIndex = 0) {
  const lifetime = createLifetime();
  const level = { quizId: 'level', quizLevel: 1 };
  const show = createShowQuestion({ level, question, questionIndex, lifetime });
  show.start();
  await pass();
  return { show, leave: lifetime.end, now: () => show.play.get() };
}

beforeEach(() => {
  jest.useFakeTimers();
  appState.set({ userInfo: { userId: 'u', token: 't', name: 'Asha' } as UserInfo });
  generalSlice.clearGeneralData();
  generalSlice.updateZelksAmount(25);
  snackbarMessage.set(null);
  // mockReset also drops results queued by an earlier test, which would otherwise answer the first
  // call of this one.
  for (const call of [init, submit, redeem]) call.mockReset().mockResolvedValue(success);
});
afterEach(() => jest.useRealTimers());

test('an answer is locked in by one press, and its truth comes after a pause', async () => {
  const { show, now } = await open();
  await pass(7_000);
  show.selectOption('c');
  show.selectOption('a');
  // The reply is there at once, but the suspense lasts 1,200 ms, so at 1,000 the phase is still
  // 'sending'. At 1,400 it is over.
  await pass(1_000);
  expect(now()).toMatchObject({ phase: 'sending', picks: ['c'] });
  await pass(400);
  expect(now().phase).toBe('revealed');
  expect(submit).toHaveBeenCalledTimes(1);
  expect(submit.mock.calls[0][0]).toMatchObject({ userOptionIds: ['c'], timeTaken: 7_000 });
  expect(run()).toMatchObject({ responseLength: 1, correctAnswerCount: 1 });
  // The verdict takes 1,200 ms. The explanation 'so' would need 2 × 55 = 110 ms, which is raised
  // to the minimum of 1,200. Both fit into these 3,000.
  await pass(3_000);
  expect(now().phase).toBe('over');
});

test('a lost answer stays picked, says nothing of its worth, and is sent as the same one', async () => {
  const { show, now } = await open(3);
  submit.mockResolvedValue(broken as ApiResponse<never>);
  show.selectOption('a');
  await pass(7_500);
  expect(now()).toMatchObject({ phase: 'unsent', picks: ['a'] });
  expect(run().responseLength).toBeUndefined();
  submit.mockResolvedValue(success);
  show.sendAgain();
  show.sendAgain();
  await pass();
  expect(now().phase).toBe('revealed');
  // Each attempt carried the same key, by which the service can tell a repeat from a second
  // answer.
  expect(new Set(submit.mock.calls.map(([, key]) => key)).size).toBe(1);
  // 'a' is wrong, so the count falls to 0 although this is the fourth question.
  expect(run().responseLength).toBe(0);
});

test('the run of a level is opened before its first answer counts', async () => {
  init.mockResolvedValue(broken as ApiResponse<never>);
  const { show, now } = await open();
  show.selectOption('c');
  await pass(9_000);
  expect(now().phase).toBe('unsent');
  // An answer waits behind the opening of the run. When that fails, its reply is returned and the
  // answer itself is not posted.
  expect(submit).not.toHaveBeenCalled();
  init.mockResolvedValue(success);
  // Nobody presses sendAgain here: the next attempt comes by itself.
  await pass(3_000);
  expect(submit).toHaveBeenCalledTimes(1);
  expect(run().responseLength).toBe(1);
});

test('a service that will not open a run twice still hears the answer', async () => {
  init.mockResolvedValue({ code: 200, status: 'level_has_begun' });
  const { show } = await open();
  show.selectOption('c');
  await pass();
  expect(submit).toHaveBeenCalledTimes(1);
});

test('a lifeline that is refused costs nothing and can be taken again; the clock waits for it', async () => {
  const { show, now } = await open(3);
  const [fifty] = show.lifelineOptions.get();
  // Half a second is left of the 90. The payment below takes two seconds, so a running clock would
  // end the question before the reply.
  await pass(89_500);
  redeem.mockImplementationOnce(async () => {
    await new Promise((resolve) => setTimeout(resolve, 2_000));
    return { code: 200, status: 'insufficient_balance' };
  });
  void show.selectLifeLine(fifty);
  void show.selectLifeLine(fifty);
  show.selectOption('a');
  await pass(2_000);
  expect(now()).toMatchObject({ phase: 'open', picks: [], hidden: [] });
  expect(generalSlice.get().zelkAmount).toBe(25);
  void show.selectLifeLine(fifty);
  await pass();
  // 'c' is right, and of the wrong ones the first two are hidden.
  expect(now().hidden).toEqual(['a', 'b']);
  expect(generalSlice.get().zelkAmount).toBe(15);
  // One call for the refused attempt and one for the paid one; the double press added none.
  expect(redeem).toHaveBeenCalledTimes(2);
  show.selectOption('a');
  expect(now().picks).toEqual([]);
});

test('a bonus shot gives a second pick, and a press on the first again does not take it', async () => {
  const { show, now } = await open(3);
  void show.selectLifeLine(show.lifelineOptions.get()[1]);
  await pass();
  show.selectOption('a');
  show.selectOption('a');
  // The first wrong pick does not halt the clock, which reaches 90 here. Because a pick has been
  // made, the question stays open for the second.
  await pass(90_000);
  expect(now()).toMatchObject({ phase: 'open', picks: ['a'] });
  show.selectOption('c');
  await pass(1_300);
  expect(submit.mock.calls[0][0].userOptionIds).toEqual(['a', 'c']);
  // A right answer at index 3 makes four answered questions.
  expect(run().responseLength).toBe(4);
});

test('when the time is up nothing can be taken any more, and nothing is sent', async () => {
  // Index 9 is the last one with a time limit.
  const { show, now } = await open(9);
  await pass(90_000);
  expect(now().phase).toBe('timeUp');
  show.selectOption('c');
  void show.selectLifeLine(show.lifelineOptions.get()[0]);
  await pass(2_400);
  expect(now().phase).toBe('left');
  expect([submit, redeem].map((call) => call.mock.calls.length)).toEqual([0, 0]);
});

test('the eleventh question has no limit, and who leaves a question hears no more of it', async () => {
  const { show, leave, now } = await open(10);
  // The clock still stops at 90 seconds, but at index 10 that does not end the question.
  await pass(200_000);
  expect(now().phase).toBe('open');
  show.selectOption('c');
  leave();
  await pass(9_000);
  expect(now().phase).toBe('sending');
  // submit() counts the answer before send() looks at the lifetime, so an answer on its way still
  // counts after the player has left, while the phase stays as it was.
  expect(run().responseLength).toBe(11);
  // Ending the lifetime must also clear the timers for the clock and the suspense.
  expect(jest.getTimerCount()).toBe(0);
});

test('a lifeline that got lost is not bought for a player who has left the question', async () => {
  const { show, leave } = await open(3);
  redeem.mockResolvedValue(broken as ApiResponse<never>);
  void show.selectLifeLine({ label: 'fifty_fifty', amount: 10 });
  await pass(500);
  leave();
  await pass(5_000);
  expect(redeem).toHaveBeenCalledTimes(1);
});

test('a lifeline that nobody has answered is asked for until it helps, and is paid once', async () => {
  const { show, now, leave } = await open(3);
  redeem.mockResolvedValue(broken as ApiResponse<never>);
  void show.selectLifeLine({ label: 'fifty_fifty', amount: 10 });
  await pass(7_500);
  show.selectOption('a');
  // While no reply has come the lifeline is still pending: options cannot be picked, and no
  // message is shown.
  expect([now().phase, now().picks, snackbarMessage.get()]).toEqual(['unsent', [], null]);
  redeem.mockResolvedValue(success);
  show.sendAgain();
  await pass();
  expect(now()).toMatchObject({ phase: 'open', hidden: ['a', 'b'] });
  expect(new Set(redeem.mock.calls.map(([, key]) => key)).size).toBe(1);
  leave();
});

test('a first question that was left does not begin the run again, and none repeats the last run', async () => {
  // The first opening is still under way when the player leaves, and fails only after that.
  init.mockImplementationOnce(async () => {
    await new Promise((resolve) => setTimeout(resolve, 9_000));
    return broken as ApiResponse<never>;
  });
  const left = await open();
  left.show.selectOption('c');
  left.leave();
  submit.mockResolvedValueOnce(broken as ApiResponse<never>);
  for (const count of [1, 2]) {
    const { show, leave } = await open();
    show.selectOption('c');
    await pass(count === 1 ? 500 : 20_000);
    leave();
  }
  // One call for each of the three visits: the failed opening is not repeated once its question
  // has been left.
  expect(init).toHaveBeenCalledTimes(3);
  // The run number is part of what makes the key, so the same answer in a later run gets a new
  // one.
  expect(new Set(submit.mock.calls.map(([, key]) => key)).size).toBe(2);
});

test('a lifeline that the app does not know is not on offer', async () => {
  // The cast is needed because the type does not admit an unknown label.
  const allowedValues = ['ask_a_friend', 'fifty_fifty'] as never;
  jest.spyOn(kbcService, 'getLifelineInfo').mockResolvedValueOnce({
    ...success,
    data: { lifelines: { allowedValues, fifty_fifty: 10 } },
  });
  const { show, leave } = await open();
  expect(show.lifelineOptions.get()).toEqual([{ label: 'fifty_fifty', amount: 10 }]);
  leave();
});

test('a lifeline or an answer that is refused has the reason that the service gives', async () => {
  const refusal = { code: 200, status: 'failure', message: 'This level is being mended' };
  const { show, leave } = await open();
  redeem.mockResolvedValueOnce(refusal);
  await show.selectLifeLine({ label: 'fifty_fifty', amount: 10 });
  expect(snackbarMessage.get()?.message).toBe(refusal.message);
  snackbarMessage.set(null);
  submit.mockResolvedValueOnce(refusal);
  // The refused lifeline has put the phase back to 'open', so an option can be picked.
  show.selectOption('c');
  await pass(1_300);
  expect(snackbarMessage.get()?.message).toBe(refusal.message);
  leave();
});
