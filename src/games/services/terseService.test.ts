/*
 * Runs the letter quiz and the statement quiz over a replaced `fetch`, to show that replies with
 * little or nothing in them still count as success. Paths listed in `data` get real content, a
 * balance request fails, and the rest get the terse reply under test. `sent` collects the URLs, so
 * the tests can count requests as well as look at the state. The last test shows the limit: a
 * status that refuses must reach the caller.
 */
import { createLifetime } from '@/core/kit/createLifetime';
import { appState } from '@/core/services/appState';
import { clearPlayerShelves } from '@/core/services/playerShelf';
import { snackbarMessage } from '@/core/services/snackbarRef';
import { generalSlice } from '@/core/store/general';
import { getLetters, isTileGone } from '../rules/letterBoard';
import { synonyms } from './families';
import { createLetterQuiz } from './letters/letterQuiz';
import { nameLevel, openLevelSlice } from './openLevel';
import { loadStatements } from './statements/loadStatements';
import { createStatementQuiz } from './statements/statementQuiz';

/** A service that says no more than it must. */
const replies: [string, () => Response][] = [
  ['204', () => new Response(null, { status: 204 })],
  ['an empty record', () => new Response('{}')],
  ['a word of its own', () => new Response('{"status":"updated"}')],
];

/**
 * Keys are parts of a URL. These replies carry no status either.
 */
const data: Record<string, object> = {
  'lifeline/detail/get': { lifelines: { hint: 2, reveal_answer: 5 } },
  'taf/level/detail/get': {
    quiz: {
      questions: [
        {
          questionId: 's1',
          questionString: 's1',
          answer: 'TRUE',
          userResponse: { questionId: 's1' },
        },
      ],
      userParticipationInfo: { correctAnswerCount: 0, questionCount: 1 },
    },
  },
};

const sent: string[] = [];
const countSent = (path: string) => sent.filter((url) => url.includes(path)).length;
const pass = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const level = { quizId: 'level', quizLevel: 1 };
const showAdvert = async () => {};

beforeEach(async () => {
  jest.useFakeTimers();
  // Each reply runs the same questions for the same player, so help paid for in one round must not
  // be there in the next.
  await clearPlayerShelves('u1');
  appState.set({ userInfo: { userId: 'u1', token: 't', name: 'Asha' } });
  generalSlice.updateZelksAmount(10);
  snackbarMessage.set(null);
  // Emptied in place, because `fetch` and `countSent` hold on to this array.
  sent.length = 0;
});
afterEach(() => jest.useRealTimers());

describe.each(replies)('when a service answers what nobody reads with %s', (_, reply) => {
  beforeEach(() => {
    global.fetch = jest.fn(async (url: string) => {
      sent.push(url);
      // Of a balance an empty answer would be read: the player has nothing.
      if (url.includes('balance')) throw new Error('no connection');
      const found = Object.keys(data).find((path) => url.includes(path));
      // A response is made for each request, since its body can be read only once.
      return found ? new Response(JSON.stringify({ data: data[found] })) : reply();
    }) as never;
  });

  test('a hint is charged once, a word is spelt, and the next question follows', async () => {
    const questions = ['OX', 'EMU'].map((answer) => ({
      questionId: answer,
      questionString: answer,
      answer,
      hint: answer === 'OX' ? 'It pulls' : undefined,
    }));
    // The letter quiz is handed no questions, so they are put into the store under the name of
    // this player, game and level.
    openLevelSlice.show({ name: nameLevel(synonyms, 'level'), questions });
    const lifetime = createLifetime();
    const quiz = createLetterQuiz({ family: synonyms, level, startAt: 0, lifetime, showAdvert });
    quiz.start();
    await pass();
    await quiz.help('hint');
    await pass(30_000);
    // The hint costs 2, so 10 becomes 8. After 30 seconds there is still one request: the terse
    // reply was not taken for a failure and sent again.
    expect([countSent('redeem'), generalSlice.get().zelkAmount]).toEqual([1, 8]);
    expect(snackbarMessage.get()?.message).toContain('It pulls');
    for (const letter of getLetters(quiz.play.get().board)) {
      // Read anew for each letter, as every choice changes the board. Tiles that are gone are
      // passed over, so a letter that occurs twice would find its second tile.
      const { board } = quiz.play.get();
      const isIt = (tile: { letter: string }, at: number) =>
        tile.letter === letter && !isTileGone(board, at);
      quiz.handleCharacterSelect(board.tiles.findIndex(isIt));
    }
    await pass(2_000);
    expect([quiz.play.get().index, countSent('answer')]).toEqual([1, 1]);
    // The next one has no hint to sell.
    await quiz.help('hint');
    // The balance rose from 8 to 9 once the word was spelt, and the refused hint took nothing from
    // it.
    expect([countSent('redeem'), generalSlice.get().zelkAmount]).toEqual([1, 9]);
    lifetime.end();
  });

  test('a level of statements is played to its end, and again', async () => {
    const { data: questions = [] } = await loadStatements(level);
    // The one statement is already answered and participation is known, so this request comes from
    // beginning anew. Had its reply not counted as success, there would be no questions to play.
    expect(countSent('participate/init')).toBe(1);
    const lifetime = createLifetime();
    const quiz = createStatementQuiz({ level, questions, lifetime, showAdvert });
    quiz.handleSwipe(true);
    await pass(2_000);
    // The reply names no count of right answers, so 0 is taken. That is not 1 of 1, and the level
    // ends without the completed phase, right after the verdict.
    expect([quiz.play.get().phase, countSent('answer')]).toEqual(['over', 1]);
    lifetime.end();
  });
});

test('an answer for a level that has not begun is not taken', async () => {
  global.fetch = jest.fn(async () => new Response('{"status":"level_not_begun"}')) as never;
  const answer = { ...level, questionId: 'q1', answer: 'OX' };
  // Unlike `updated`, this status is passed on as it is. The statement quiz takes an answer as
  // given on success alone, so a refusal must not look like one.
  expect((await synonyms.service.submitAnswer(answer, 'key')).status).toBe('level_not_begun');
});
