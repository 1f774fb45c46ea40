/*
 * Plays whole letter quizzes with the real room, writes and stores; only the service calls, the
 * balance and the advert are replaced. Each test opens a quiz on three questions, spells or asks
 * for help, and moves fake time forward to let replies and the celebration happen. The expected
 * balances start from 10 Zelks and follow from the prices below and the one Zelk that a word earns
 * when it was not revealed.
 */
import { createLifetime } from '@/core/kit/createLifetime';
import { appState, type UserInfo } from '@/core/services/appState';
import { lapsed, type ApiResponse } from '@/core/services/http';
import { clearPlayerShelves } from '@/core/services/playerShelf';
import { snackbarMessage } from '@/core/services/snackbarRef';
import { generalSlice } from '@/core/store/general';
import { zelkService } from '@/wallet/services/zelkService';
import { getLetters, isTileGone, type Lifeline } from '../../rules/letterBoard';
import { synonyms } from '../families';
import type { Counts } from '../gameService';
import { getPrice } from '../helpCounter';
import { nameLevel, openLevelSlice } from '../openLevel';
import { createLetterQuiz } from './letterQuiz';

const success = { code: 200, status: 'success' };
/**
 * The writes treat this as no reply at all, so what was sent stays open and can be sent again.
 */
const broken = { code: 500, status: 'failure' };

const { service } = synonyms;
const submit = jest.spyOn(service, 'submitAnswer');
const redeem = jest.spyOn(service, 'redeemLifeline');
const begin = jest.spyOn(service, 'initiateLevel').mockResolvedValue(success);
const prices = jest.spyOn(service, 'getLifeLinesDetail');
const balance = jest.spyOn(zelkService, 'getZelkBalance');

/** An answer of the service that comes when the test wants it. */
function later<Reply>() {
  let come = (_: Reply) => {};
  const reply = new Promise<Reply>((resolve) => (come = resolve));
  return { reply, come: (value: Reply) => come(value) };
}

const question = (questionId: string, answer: string) => ({
  questionId,
  answer,
  questionString: 'word',
  hint: 'a hint',
});

const showAdvert = jest.fn(async () => {});
/**
 * Even with 0 milliseconds this lets promises that are already resolved run their course.
 */
const pass = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const zelks = () => generalSlice.get().zelkAmount;
const solved = () =>
  openLevelSlice.get().questions.map(({ userResponse }) => userResponse?.isAnswerCorrect === true);

async function open(startAt = 0) {
  const lifetime = createLifetime();
  const level = { quizId: 'level', quizLevel: 1 };
  const quiz = createLetterQuiz({ family: synonyms, level, startAt, lifetime, showAdvert });
  quiz.start();
  await pass();
  const spell = () => {
    // The board is read anew for each letter because every placed tile replaces it. Skipping tiles
    // that are gone matters when a letter occurs more than once.
    for (const letter of getLetters(quiz.play.get().board)) {
      const { board } = quiz.play.get();
      const at = board.tiles.findIndex(
        (tile, i) => tile.letter === letter && !isTileGone(board, i),
      );
      quiz.handleCharacterSelect(at);
    }
  };
  // Ending the lifetime is how a test leaves the screen: isHere answers false from then on.
  return { quiz, spell, leave: lifetime.end, now: () => quiz.play.get() };
}

beforeEach(async () => {
  jest.useFakeTimers();
  // This forgets recorded calls but keeps the replies that were set, so begin goes on succeeding
  // without being set up here.
  jest.clearAllMocks();
  await clearPlayerShelves('u1');
  appState.set({ userInfo: { userId: 'u1', token: 't', name: 'Asha' } as UserInfo });
  // Showing a level of the same name again keeps its solved questions, so another name comes in
  // between to drop those of the test before.
  openLevelSlice.show({ name: '', questions: [] });
  openLevelSlice.show({
    name: nameLevel(synonyms, 'level'),
    hasBegun: true,
    questions: [question('q1', 'OX'), question('q2', 'EMU'), question('q3', 'A')],
  });
  generalSlice.updateZelksAmount(10);
  // With 2 of 9 right no advert is due, since half is taken as 4.
  submit.mockResolvedValue({ ...success, data: { correctAnswerCount: 2, questionCount: 9 } });
  redeem.mockResolvedValue(success);
  // The refresh after each write brings no balance, so the numbers in the tests are those the quiz
  // reckoned itself.
  balance.mockResolvedValue(lapsed);
  prices.mockResolvedValue({
    ...success,
    data: { lifelines: { hint: 2, reveal_letter: 3, remove_letter: 3, reveal_answer: 5 } },
  });
});

afterEach(() => jest.useRealTimers());

test('a right answer counts once the service has heard it, and the next question follows', async () => {
  const { reply, come } = later<ApiResponse<Counts>>();
  submit.mockReturnValueOnce(reply);
  const { quiz, spell, now } = await open();
  spell();
  await pass();
  // The word is right, yet nothing is marked or earned while the reply is held back.
  expect([now().phase, zelks(), solved()[0]]).toEqual(['sending', 10, false]);
  // Nothing disturbs an answer on its way.
  quiz.handleClearAnswer();
  await quiz.help('hint');
  // Both letters of OX are still placed and no hint was paid for, because canSpell is false while
  // sending.
  expect([now().board.placed.length, zelks()]).toEqual([2, 10]);
  come({ ...success, data: { correctAnswerCount: 1, questionCount: 9 } });
  await pass();
  expect([now().phase, zelks(), solved()[0]]).toEqual(['won', 11, true]);
  // Help is refused in the phase won as well; otherwise 5 Zelks would be missing from the 11
  // below.
  await quiz.help('reveal_answer');
  await pass(2_000);
  expect([now().index, now().phase, zelks()]).toEqual([1, 'spelling', 11]);
  expect(submit).toHaveBeenCalledTimes(1);
});

test('an answer that nobody has heard is sent again as the same', async () => {
  submit.mockResolvedValue(broken);
  const { quiz, spell, now } = await open();
  spell();
  // Long enough for the sending to give up and leave the phase at unsent.
  await pass(10_000);
  expect([now().phase, zelks(), solved()[0]]).toEqual(['unsent', 10, false]);
  submit.mockResolvedValue({ ...success, data: { correctAnswerCount: 1, questionCount: 9 } });
  quiz.sendAgain();
  // The second press finds the phase already at sending and does nothing.
  quiz.sendAgain();
  await pass();
  expect([now().phase, zelks()]).toEqual(['won', 11]);
  // One key over all calls lets the service see them as the same answer.
  expect(new Set(submit.mock.calls.map(([, key]) => key)).size).toBe(1);
});

test('a level whose beginning got lost begins before the first answer', async () => {
  const { questions, name } = openLevelSlice.get();
  openLevelSlice.show({ name: '', questions: [] });
  // Shown without hasBegun, so the writes have to begin the level before they submit.
  openLevelSlice.show({ name, questions });
  const { spell, quiz, now } = await open();
  begin.mockResolvedValue({ code: 500, status: 'failure' });
  spell();
  await pass(10_000);
  expect([now().phase, submit.mock.calls.length]).toEqual(['unsent', 0]);
  begin.mockClear().mockResolvedValue(success);
  quiz.sendAgain();
  await pass(2_000);
  spell();
  await pass();
  // Two answers went out but the level began once: the second answer found it begun.
  expect([begin.mock.calls.length, submit.mock.calls.length]).toEqual([1, 2]);
  expect(begin.mock.invocationCallOrder[0]).toBeLessThan(submit.mock.invocationCallOrder[0]);
});

test('a late reply finishes the question that was answered, wherever the player is', async () => {
  const { reply, come } = later<ApiResponse<Counts>>();
  submit.mockReturnValueOnce(reply);
  const { quiz, spell, leave, now } = await open();
  spell();
  quiz.goToNextQuestion();
  quiz.handleCharacterSelect(0);
  const before = now();
  leave();
  // 4 of 9 would call for an advert, but the player has left, so none is shown.
  come({ ...success, data: { correctAnswerCount: 4, questionCount: 9 } });
  await pass(5_000);
  // The very same object, so the late reply did not touch the play at all.
  expect(now()).toBe(before);
  expect([solved(), zelks()]).toEqual([[true, false, false], 11]);
  expect(showAdvert).not.toHaveBeenCalled();
});

test('an advert comes at half of the level, and the last question ends the quiz', async () => {
  const advert = later<void>();
  showAdvert.mockReturnValueOnce(advert.reply);
  submit.mockResolvedValue({ ...success, data: { correctAnswerCount: 4, questionCount: 9 } });
  // Place 2 is the last of the three questions, and its answer is a single letter.
  const { spell, now } = await open(2);
  spell();
  await pass(5_000);
  // The advert has not resolved, so neither the win nor its two seconds have begun.
  expect(now().phase).toBe('sending');
  advert.come();
  await pass();
  expect(now().phase).toBe('won');
  await pass(2_000);
  expect(now().phase).toBe('over');
});

test.each<[Lifeline, number, string]>([
  ['hint', 8, 'spelling'],
  ['reveal_letter', 7, 'spelling'],
  ['remove_letters', 7, 'spelling'],
  ['reveal_answer', 5, 'won'],
])('%s is paid once, however often it is pressed', async (lifeline, left, phase) => {
  const { quiz, now } = await open();
  // The first press pays and notes the help before the second gets its turn, which then finds a
  // price of 0 or nothing left to take.
  await Promise.all([quiz.help(lifeline), quiz.help(lifeline)]);
  await pass();
  // From 10 Zelks a hint takes 2, a letter or the removal 3, the answer 5. The revealed word wins
  // but adds no Zelk, so 5 remain.
  expect([zelks(), now().phase]).toEqual([left, phase]);
  expect(redeem).toHaveBeenCalledTimes(1);
  if (phase === 'won') return;
  // Going away and back builds a new board on which the help can be taken again, now for a price
  // of 0.
  quiz.goToNextQuestion();
  quiz.goToPreviousQuestion();
  await quiz.help(lifeline);
  expect(zelks()).toBe(left);
});

test('help that was paid for stays paid when the quiz is closed, for its player and its question', async () => {
  const { quiz, leave } = await open();
  await quiz.help('hint');
  await pass();
  leave();
  // With nothing left to spend, the hint below can only come from the list of paid help that the
  // new quiz reads.
  generalSlice.updateZelksAmount(0);
  const again = await open();
  await again.quiz.help('hint');
  expect(snackbarMessage.get()?.message).toContain('a hint');
  expect([zelks(), redeem.mock.calls.length]).toEqual([0, 1]);

  appState.set({ userInfo: { userId: 'u2', token: 't', name: 'Ravi' } });
  const other = await open();
  // The second player sees the full price of a hint, because paid help is kept per player.
  expect(getPrice(other.quiz.prices.get(), 'q1', 'hint')).toBe(2);
});

test('while the prices are unknown a press brings them, and pays nothing', async () => {
  // Only the request at the start fails; the one that the first press makes succeeds.
  prices.mockResolvedValueOnce(broken);
  const { quiz, now } = await open();
  await quiz.help('reveal_answer');
  expect([zelks(), now().board.placed, quiz.prices.get().costs?.reveal_answer]).toEqual([
    10,
    [],
    5,
  ]);
  await quiz.help('reveal_answer');
  expect(zelks()).toBe(5);
});

test('help is paid before the answer that it led to, also when the line was down', async () => {
  redeem.mockResolvedValue(broken);
  const { quiz, now } = await open();
  await quiz.help('reveal_answer');
  await pass(10_000);
  // The revealed word is complete and was judged right, but it waits because its help is still
  // unpaid.
  expect([now().phase, submit.mock.calls.length]).toEqual(['unsent', 0]);
  redeem.mockResolvedValue(success);
  quiz.sendAgain();
  await pass();
  // The 5 Zelks were taken once, at the press; sending again costs nothing more.
  expect([now().phase, zelks(), submit.mock.calls.length]).toEqual(['won', 5, 1]);
  expect(new Set(redeem.mock.calls.map(([, key]) => key)).size).toBe(1);
});

test('who has too few Zelks gets no help, and keeps them', async () => {
  generalSlice.updateZelksAmount(4);
  const { quiz, now } = await open();
  await quiz.help('reveal_answer');
  expect([zelks(), now().board.placed, redeem.mock.calls.length]).toEqual([4, [], 0]);
  expect(snackbarMessage.get()?.type).toBe('warning');
});

test('a balance that could not be read is not taken for what was won', async () => {
  generalSlice.clearGeneralData();
  const { spell, now } = await open();
  spell();
  await pass();
  // The Zelk that was won must not make the unread balance count as known, or the screen would
  // show 1 as the whole.
  expect([now().phase, generalSlice.get().isZelkAmountKnown]).toEqual(['won', false]);
});
