/*
 * Plays the statement quiz against a mocked service, with fake timers in place of the waits for
 * verdict, reveal and completion. `open` builds and starts a quiz with a lifetime of its own; the
 * tests then swipe, buy help or leave, let time pass, and look at the quiz's state and at what was
 * submitted. The last two tests go through `loadStatements` first, to check where a level resumes
 * and when it begins anew.
 */
import { createLifetime } from '@/core/kit/createLifetime';
import { appState, type UserInfo } from '@/core/services/appState';
import { lapsed } from '@/core/services/http';
import { generalSlice } from '@/core/store/general';
import { zelkService } from '@/wallet/services/zelkService';
import { trueOrFalse } from '../families';
import { loadLadder } from '../levels';
import { loadStatements } from './loadStatements';
import { createStatementQuiz, REVEAL } from './statementQuiz';

const success = { code: 200, status: 'success' };
const broken = { code: 500, status: 'failure' };

const { service } = trueOrFalse;
/**
 * The spies sit on the service object of `trueOrFalse` itself, so they also catch calls made
 * through `loadLevel` and `loadStatements`.
 */
const submit = jest.spyOn(service, 'submitAnswer');
const redeem = jest.spyOn(service, 'redeemLifeline');
const begin = jest.spyOn(service, 'initiateLevel');
const detail = jest.spyOn(service, 'getLevelDetail');
const visitorDetail = jest.spyOn(service, 'getLevelDetailPrelogin');

const statement = (questionId: string, answer: string) => ({
  questionId,
  answer,
  questionString: `${questionId} is so`,
  hint: 'a hint',
});
const questions = [statement('q1', 'TRUE'), statement('q2', 'FALSE'), statement('q3', 'TRUE')];
const level = { quizId: 'level', quizLevel: 1 };

/**
 * With 0 ms it still lets settled promises run on, which is how `open` gets the prices before a
 * test buys anything.
 */
const pass = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const showAdvert = jest.fn(async () => {});

async function open(given = questions, ofLevel = level) {
  const lifetime = createLifetime();
  const quiz = createStatementQuiz({ level: ofLevel, questions: given, lifetime, showAdvert });
  quiz.start();
  await pass();
  return { quiz, leave: lifetime.end, now: () => quiz.play.get() };
}

const asha = { userId: 'u1', token: 't', name: 'Asha' };
/**
 * Without an argument nobody is signed in, which makes the player a visitor.
 */
const signIn = (userInfo?: object) => appState.set({ userInfo: userInfo as UserInfo | undefined });

beforeEach(() => {
  jest.useFakeTimers();
  // Forgets the calls but not the replies. A test that sets `submit` to `broken` would pass that
  // on, so the usual replies are set again below.
  jest.clearAllMocks();
  signIn(asha);
  generalSlice.updateZelksAmount(10);
  jest.spyOn(zelkService, 'getZelkBalance').mockResolvedValue(lapsed);
  submit.mockResolvedValue({ ...success, data: { correctAnswerCount: 3, questionCount: 3 } });
  redeem.mockResolvedValue(success);
  begin.mockResolvedValue(success);
  jest.spyOn(service, 'getLifeLinesDetail').mockResolvedValue({
    ...success,
    data: { lifelines: { hint: 2, reveal_letter: 3, remove_letter: 3, reveal_answer: 5 } },
  });
});

afterEach(() => jest.useRealTimers());

test('a statement takes one answer, and the next one comes after the verdict', async () => {
  const { quiz, now } = await open();
  quiz.handleSwipe(false);
  quiz.handleSwipe(true);
  void quiz.help('reveal_answer');
  // The verdict stays for 2,000 ms: at 1,900 the first statement is still judged, at 2,100 the
  // second is there.
  await pass(1_900);
  expect(now()).toMatchObject({ index: 0, phase: 'judged', side: false });
  await pass(200);
  expect(now()).toMatchObject({ index: 1, phase: 'guessing', used: [] });
  expect(submit).toHaveBeenCalledTimes(1);
  expect(submit.mock.calls[0][0]).toMatchObject({ questionId: 'q1', answer: 'FALSE' });
  expect(redeem).not.toHaveBeenCalled();
});

test('an answer that nobody has heard is sent again, and only then the game goes on', async () => {
  const { quiz, now } = await open();
  submit.mockResolvedValue(broken);
  quiz.handleSwipe(true);
  await pass(10_000);
  expect(now()).toMatchObject({ index: 0, phase: 'unsent' });
  submit.mockResolvedValue({ ...success, data: { correctAnswerCount: 1, questionCount: 3 } });
  quiz.sendAgain();
  // The first call has already set the phase back to judged, so the second finds nothing unsent. A
  // repeat has no verdict to wait for, which is why 100 ms are enough.
  quiz.sendAgain();
  await pass(100);
  expect(now()).toMatchObject({ index: 1, phase: 'guessing' });
  const keys = new Set(submit.mock.calls.map(([, key]) => key));
  // However often the answer was sent, it went under one key, so the service can tell a repeat
  // from a new answer.
  expect(keys.size).toBe(1);
});

test('a revealed answer is paid once and answers by itself; the end of a faultless level is celebrated', async () => {
  const { quiz, now } = await open([
    { ...questions[0], userResponse: { questionId: 'q1' } },
    { ...questions[1], userResponse: { questionId: 'q2' } },
    questions[2],
  ] as typeof questions);
  // The first two are answered, so the quiz opens at the third.
  expect(now().index).toBe(2);
  void quiz.help('reveal_answer');
  void quiz.help('reveal_answer');
  quiz.handleSwipe(false);
  // 10 less one price of 5: the second request cost nothing.
  expect(generalSlice.get().zelkAmount).toBe(5);
  // The card arrives after 800 ms and the verdict ends at 2,800, so at 2,900 the level is
  // completed, since 3 of 3 are right. The celebration lasts until 7,800, before the next check at
  // 7,900.
  await pass(REVEAL + 2_100);
  expect(now().phase).toBe('completed');
  expect(submit.mock.calls.map(([{ answer }]) => answer)).toEqual(['TRUE']);
  await pass(5_000);
  expect(now().phase).toBe('over');
});

test.each<[string, (quiz: Awaited<ReturnType<typeof open>>['quiz']) => unknown]>([
  ['an answer', (quiz) => quiz.handleSwipe(true)],
  ['paying for one', (quiz) => quiz.help('reveal_answer')],
])('whoever leaves after %s has given it', async (_, act) => {
  const { quiz, leave, now } = await open();
  await act(quiz);
  // No time has passed since the purchase, so the card is still on its way. The end of the
  // lifetime makes it arrive, and the answer is sent without the quiz moving on.
  leave();
  await pass(10_000);
  expect(submit).toHaveBeenCalledTimes(1);
  expect(now().index).toBe(0);
});

test('a visitor goes on where they were, signed in meanwhile or not, and begins anew after the last statement', async () => {
  signIn();
  visitorDetail.mockResolvedValue({ ...success, data: { quiz: { questions } } });
  const [{ _id: quizId, quizLevel }] = (await loadLadder(trueOrFalse)).data?.levels ?? [];
  const first = { quizId, quizLevel };
  const play = async () => open((await loadStatements(first)).data as typeof questions, first);
  const begun = await play();
  begun.quiz.handleSwipe(true);
  await pass();
  begun.leave();
  const second = await play();
  expect(second.now().index).toBe(1);
  // The level keeps its visitor's name, so the remaining answers still go to the phone and none is
  // submitted.
  signIn(asha);
  for (const side of [true, true]) {
    second.quiz.handleSwipe(side);
    await pass(2_100);
  }
  expect(second.now().phase).toBe('over');
  // All three are answered by now, so loading clears them on the phone and play starts at the
  // first. The questions themselves were fetched once.
  expect((await play()).now().index).toBe(0);
  expect(visitorDetail).toHaveBeenCalledTimes(1);
  expect(submit).not.toHaveBeenCalled();
});

test('a level that was answered to its end begins anew only when the service has agreed', async () => {
  const answered = questions.map((one) => ({
    ...one,
    userResponse: { questionId: one.questionId },
  }));
  const quiz = {
    questions: answered,
    userParticipationInfo: { correctAnswerCount: 1, questionCount: 3 },
  };
  detail.mockResolvedValue({ ...success, data: { quiz } });
  // Participation is already known, so `loadLevel` begins nothing and this refusal meets the new
  // run. The old answers must not be handed out as a fresh level.
  begin.mockResolvedValueOnce(broken);
  expect((await loadStatements(level)).data).toBeUndefined();
  // What got lost in the last run is no answer of this one.
  for (const reply of [broken, success]) {
    submit.mockResolvedValue(reply as typeof success);
    const { data = [] } = await loadStatements(level);
    expect(data[0].userResponse).toEqual({});
    const { quiz: again, leave } = await open(data as typeof questions);
    again.handleSwipe(true);
    await pass(10_000);
    leave();
  }
  const keysOfFirst = submit.mock.calls
    .filter(([{ questionId }]) => questionId === 'q1')
    .map(([, key]) => key);
  // Each new run raises the count from `getRun`. Tries within a run share a key, while the run
  // whose answer got lost and the next one differ.
  expect(new Set(keysOfFirst).size).toBe(2);
});
