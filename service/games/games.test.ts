/** @jest-environment node */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { picture } from '../core/addresses';
import { clientOf, type Client } from '../testing/client';
import { aarav, diya, service } from '../testing/twoPlayers';
import { families } from './families';
import { levelsOf, slips } from './library';

type Question = {
  questionId: string;
  answer: string;
  userResponse: Record<string, unknown>;
  overallOptionTypes: string[];
};

/** One player in one kind of game, with the calls that the app makes. */
const gameOf = (player: Client, segment: string) => {
  const address = `/v1/api/user/${segment}/level`;
  const ladder = async () => (await player.get(`${address}/active/all`)).data;
  const level = async (number: number) => {
    // Levels count from 1 and the list from 0. The id comes from the ladder, as the app would get
    // it.
    const { _id: quizId } = (await ladder()).quizzes[number - 1];
    const body = { quizId, quizLevel: number };
    const send = (questionId: string, rest: object) => ({ ...body, questionId, ...rest });
    return {
      init: () => player.post(`${address}/participate/init`, body),
      read: async () =>
        (await player.get(`${address}/detail/get?qid=${quizId}&ql=${number}`)).data.quiz as {
          questions: Question[];
          userParticipationInfo?: object;
        },
      answer: ({ questionId }: Question, answer: string) =>
        player.put(`${address}/participate/answer`, send(questionId, { answer })),
      redeem: ({ questionId }: Question, lifelineName: string) =>
        player.put(`${address}/lifeline/redeem`, send(questionId, { lifelineName })),
    };
  };
  return { ladder, level };
};

const zelksOf = async (player: Client) =>
  (await player.get(`/v1/api/user/zelk/balance/get?uid=${player.by.userId}`)).data;

// `slips` is filled while the library loads, so a failure here prints the file, the line and what
// to write instead.
test('every level can be read', () => expect(slips).toEqual([]));

test.each(families)('$file is full of different questions, with their pictures', ({ type }) => {
  const levels = levelsOf(type);
  const questions = levels.flatMap((level) => level.questions);
  // The first level of countries and movies has six questions; in the other families it has ten.
  const isShort = type === 'guess_the_country' || type === 'guess_the_movie';
  expect(levels.length).toBeGreaterThanOrEqual(20);
  expect(levels[0].questions).toHaveLength(isShort ? 6 : 10);
  // Families with pictures ask the same sentence every time, so their questions are told apart by
  // the picture, the others by their words.
  const asked = questions.map(
    ({ questionString, supportingMedias }) => supportingMedias?.[0].cfUrl ?? questionString,
  );
  // Keeps whatever stood earlier in the list already, so a failure names the duplicates.
  expect(asked.filter((one, index) => asked.indexOf(one) !== index)).toEqual([]);
  const pictures = questions.flatMap(({ supportingMedias = [] }) => supportingMedias);
  // `picture('')` is the bare beginning of an address; cutting off its length leaves the path
  // inside the folder. Families without pictures give an empty list and pass.
  const files = pictures.map(({ cfUrl }) => cfUrl.slice(picture('').length));
  const folder = join(__dirname, '../media/pictures');
  expect(files.filter((file) => !existsSync(join(folder, file)))).toEqual([]);
});

test('a right word earns a Zelk once, help costs some, and a finished level opens the next', async () => {
  const { ladder, level } = gameOf(aarav, 'syno');
  const first = await level(1);
  // Reading a level doesn't open it: before init there is no run, and so no participation info.
  expect((await first.read()).userParticipationInfo).toBeUndefined();
  expect((await (await level(2)).init()).status).toBe('level_not_reached');
  await first.init();
  const { questions } = await first.read();
  const [one, two, ...others] = questions;

  // Balances are compared with this one, so what other tests earned or spent doesn't matter.
  const before = await zelksOf(aarav);
  // A wrong word can be tried again. The second try is right in spite of its spaces and small
  // letters and earns 1; the third repeats it and earns nothing.
  await first.answer(one, 'nonsense');
  await first.answer(one, ` ${one.answer.toLowerCase()} `);
  await first.answer(one, one.answer);
  expect(await zelksOf(aarav)).toBe(before + 1);
  // A hint costs 2, and only the first time for a question: before + 1 - 2 is before - 1.
  await first.redeem(two, 'hint');
  await first.redeem(two, 'hint');
  expect(await zelksOf(aarav)).toBe(before - 1);
  // In either order, an answer that was revealed earns nothing.
  await first.redeem(two, 'reveal_answer');
  // Revealing cost 5, which leaves before - 6, and this right answer adds nothing.
  await first.answer(two, two.answer);
  // Here the answer comes first and earns 1, giving before - 5. Revealing it afterwards costs 5
  // and takes that 1 back, which makes before - 11.
  await first.answer(others[0], others[0].answer);
  await first.redeem(others[0], 'reveal_answer');
  expect(await zelksOf(aarav)).toBe(before - 11);

  // The first of these is right already, and answering it again changes nothing. With the rest
  // right too, the whole level is, and level 2 opens.
  for (const question of others) await first.answer(question, question.answer);
  expect((await ladder()).userCurrentLevelInfo).toMatchObject({
    quizLevel: 2,
    correctAnswerCount: 0,
  });
  const games = (await aarav.get('/v1/api/user/vn/games/level/all/get')).data.practiseGamesLevel;
  // Level 2 has no run yet, but the run of level 1 is enough for the game to count as begun.
  expect(games).toMatchObject({ guess_the_synonym: { quizLevel: 2 } });
  // Progress is kept by player, so the other one is still on level 1.
  expect((await gameOf(diya, 'syno').ladder()).userCurrentLevelInfo.quizLevel).toBe(1);
});

test('statements are judged once; all of them right is worth five Zelks', async () => {
  const { ladder, level } = gameOf(aarav, 'taf');
  const before = await zelksOf(aarav);
  const first = await level(1);
  await first.init();
  const { questions } = await first.read();
  for (const question of questions) await first.answer(question, question.answer);
  expect((await ladder()).userCurrentLevelInfo.quizLevel).toBe(2);
  // Single statements earn nothing; the five come with the last answer, as all of them were right.
  expect(await zelksOf(aarav)).toBe(before + 5);
  // Played again, it is fresh, and earns nothing more.
  await first.init();
  // Init put an empty run in place of the finished one, so the old responses are gone.
  const fresh = (await first.read()).questions.map(({ userResponse }) => userResponse);
  expect(fresh).toEqual(questions.map(() => ({})));
  for (const question of questions) await first.answer(question, question.answer);
  // The player is on level 2 by now, and only finishing the current level is rewarded.
  expect(await zelksOf(aarav)).toBe(before + 5);
});

test('tic-tac-toe brings new questions on every page, to visitors too', async () => {
  const ask = async (player: Client, page: number) =>
    (await player.get(`/v1/api/user/game/tic-tac-toe/fetch?gameType=tic_tac_toe&page=${page}`)).data
      .gameQuestions as Question[];
  const pages = [await ask(aarav, 1), await ask(aarav, 2), await ask(aarav, 1)].flat();
  // Three pages of ten make 30 different questions, though page 1 was asked for twice: a repeated
  // page has to bring new ones as well.
  expect(new Set(pages.map(({ questionId }) => questionId)).size).toBe(30);
  // Its options are buttons with words.
  expect(pages.flatMap(({ overallOptionTypes }) => overallOptionTypes)).toEqual(
    pages.map(() => 'text'),
  );
  // A client of its own, neither aarav nor diya, gets a full page too.
  expect(await ask(clientOf(service), 4)).toHaveLength(10);
});
