/*
 * Checks how levels are loaded, resumed and counted, for visitors and for players, with the
 * service calls replaced and the real stores in use. What a visitor has fetched and solved builds
 * up within the first test, so the order of its steps matters.
 */
import { appState, type UserInfo } from '@/core/services/appState';
import { guessTheCountry as family } from './families';
import { isSolved } from './gameService';
import { loadLadder, loadLevel, saveVisitorAnswer } from './levels';
import { openLevelSlice, shelfOfLevel } from './openLevel';

const success = { code: 200, status: 'success' };
const level = { _id: 'l1', quizLevel: 1 };
/**
 * The Hindi hint is empty on purpose of the fallback: the English one has to appear in its place.
 */
const questions = ['q1', 'q2'].map((questionId) => ({
  questionId,
  questionString: 'Which country?',
  questionTranslation: { hi: 'कौन-सा देश?' },
  hint: 'a hint',
  hintTranslation: { hi: '' },
  answer: 'PERU',
  userResponse: {},
}));

const { service } = family;
const fetchForVisitors = jest.spyOn(service, 'getLevelDetailPrelogin');
const fetchForPlayers = jest.spyOn(service, 'getLevelDetail');
const begin = jest.spyOn(service, 'initiateLevel').mockResolvedValue(success);

const speak = (language: 'en' | 'hi') => appState.set({ userDeviceMetaInfo: { language } });

beforeEach(() => {
  jest.clearAllMocks();
  // Without user info the tests run as a visitor; those about players set one themselves.
  appState.set({ userInfo: null });
  speak('en');
});

test("a visitor's level is fetched once, speaks the language of the moment, and is counted", async () => {
  fetchForVisitors.mockResolvedValueOnce({ code: 500, status: 'failure' });
  await loadLevel(family, level);
  // Although the fetch failed, the ladder still offers level 1, with 6 questions.
  expect((await loadLadder(family)).data?.current).toMatchObject({
    quizLevel: 1,
    questionCount: 6,
  });

  fetchForVisitors.mockResolvedValue({ ...success, data: { quiz: { questions } } });
  await loadLevel(family, level);
  speak('hi');
  // Another level is asked for, yet the questions come from what is already on the phone.
  const { data } = await loadLevel(family, { _id: 'l7', quizLevel: 7 });
  expect(data?.questions[0]).toMatchObject({ questionString: 'कौन-सा देश?', hint: 'a hint' });
  // The failed call and the successful one; a failure is not kept, so it was tried again.
  expect(fetchForVisitors).toHaveBeenCalledTimes(2);

  await saveVisitorAnswer(family, 'q1', { isAnswerCorrect: true });
  const half = await loadLadder(family);
  // One of the two questions is solved, so the visitor is still on level 1.
  expect(half.data?.current).toMatchObject({ quizLevel: 1, correctAnswerCount: 1 });
  await saveVisitorAnswer(family, 'q2', { isAnswerCorrect: true });
  speak('en');
  const { data: again } = await loadLevel(family, level);
  expect(again?.questions.map((one) => [one.questionString, isSolved(one)])).toEqual([
    ['Which country?', true],
    ['Which country?', true],
  ]);
  // With both questions solved the ladder moves on to level 2.
  expect((await loadLadder(family)).data?.current?.quizLevel).toBe(2);
});

test('a level begins only when the service has said that it has not', async () => {
  appState.set({ userInfo: { userId: 'u1', token: 't', name: 'Asha' } as UserInfo });
  // After a failure nobody knows whether the level has begun, so it must not be begun.
  fetchForPlayers.mockResolvedValueOnce({ code: 500, status: 'failure' });
  await loadLevel(family, level);
  const userParticipationInfo = { correctAnswerCount: 0, questionCount: 2 };
  const begun = { ...success, data: { quiz: { questions, userParticipationInfo } } };
  fetchForPlayers.mockResolvedValueOnce(begun);
  await loadLevel(family, level);
  expect(begin).not.toHaveBeenCalled();
  // A success without userParticipationInfo is the one reply that says the level has not begun.
  fetchForPlayers.mockResolvedValueOnce({ ...success, data: { quiz: { questions } } });
  await loadLevel(family, level);
  expect(begin).toHaveBeenCalledTimes(1);
});

test('what was solved while the level was asked for stays solved, for the same player', () => {
  openLevelSlice.show({ name: 'u1 level', questions });
  openLevelSlice.markSolved('q2');
  // These questions carry no solved mark of their own; the one for q2 survives because the name is
  // the same.
  openLevelSlice.show({ name: 'u1 level', questions });
  expect(openLevelSlice.get().questions.map(isSolved)).toEqual([false, true]);
  // Another name means another player's level, so the mark is dropped.
  openLevelSlice.show({ name: 'u2 level', questions });
  expect(openLevelSlice.get().questions.map(isSolved)).toEqual([false, false]);
});

test('a level that the service refuses is not there, and what was open stays', () => {
  openLevelSlice.show({ name: 'u1 level', questions });
  // An empty list does not replace the open level, neither its name nor its questions.
  shelfOfLevel(() => 'u1 other').show([]);
  expect(openLevelSlice.get()).toMatchObject({ name: 'u1 level', questions });
});

test('a game without levels has no ladder to show', async () => {
  appState.set({ userInfo: { userId: 'u1', token: 't', name: 'Asha' } as UserInfo });
  const getAll = jest.spyOn(service, 'getAllLevels');
  // A missing list and an empty one must both end without data.
  for (const data of [{}, { quizzes: [] }]) {
    getAll.mockResolvedValueOnce({ ...success, data: data as never });
    expect((await loadLadder(family)).data).toBeUndefined();
  }
});
