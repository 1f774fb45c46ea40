/** @jest-environment node */
import { findSlips } from '../questions/findSlips';
import { aarav, diya } from '../testing/twoPlayers';
import { fingerLevels } from './fingerLevels';
import { readSheet } from './readSheet';

const address = '/v1/api/user/fff/level';
const [first, second] = fingerLevels;

test('every question of the file can be played, and none comes twice', () => {
  const slips = readSheet('fastest-finger.txt').flatMap((item) =>
    findSlips(item).map((slip) => `${item.slug}: ${slip}`),
  );
  expect(slips).toEqual([]);
  const questions = fingerLevels.flatMap((level) => level.questions);
  // A deck of fewer than 100 questions fails here too, since the last levels would then be short.
  expect(new Set(questions.map(({ questionId }) => questionId)).size).toBe(25 * 4);
  for (const { options, correctOptions } of questions) {
    expect([options.length, correctOptions.length]).toEqual([4, 4]);
    // toEqual minds the order of arrays, so this fails for a question whose options are already
    // shown in their right order.
    expect(options).not.toEqual(correctOptions);
  }
});

test('a level is solved by right orders alone, each counted once, and ranked by its time', async () => {
  const about = { quizId: first._id, quizLevel: 1 };
  const answer = (index: number, isRight: boolean, timeTaken?: string) => {
    const { questionId, correctOptions } = first.questions[index];
    const ids = correctOptions.map(({ optionId }) => optionId);
    // reverse works in place, on an array that map has just made, so the level's own
    // correctOptions keep their order. Four different ids turned around cannot match the right
    // order.
    const userOptionIds = isRight ? ids : ids.reverse();
    const body = { ...about, questionId, userOptionIds, timeTaken };
    return aarav.put(`${address}/participate/answer`, body);
  };
  const participation = async () => {
    const reply = await aarav.get(`${address}/detail/get?qid=${first._id}&ql=1`);
    return reply.data.quiz.userParticipationInfo;
  };
  expect(await participation()).toBeUndefined();
  await aarav.post(`${address}/participate/init`, about);
  expect((await answer(0, false, '3.00')).status).toBe('wrong_answer');
  expect(await participation()).toEqual({ correctAnswerCount: 0, questionCount: 4 });
  // Question 1 is sent twice and must count once. The last answer has no time and is taken as 60
  // seconds, so the total is 3 × 0.5 + 60 = 61.5, which the board rounds to 62.
  for (const index of [0, 1, 1, 2, 3]) await answer(index, true, index === 3 ? undefined : '0.50');
  const { userCurrentLevelInfo } = (await aarav.get(`${address}/active/all`)).data;
  expect(userCurrentLevelInfo).toMatchObject({ quizLevel: 2, correctAnswerCount: 0 });
  const next = { quizId: second._id, quizLevel: 2 };
  // Progress is kept for each player apart: aarav has reached level 2, diya still stands at level
  // 1.
  expect((await diya.post(`${address}/participate/init`, next)).status).toBe('level_not_reached');

  const board = await aarav.get(`/v1/api/user/mcq/summary/get?mcqid=${first._id}`);
  expect(board).toMatchObject({
    userParticipationInfo: { marksScored: 4, totalTimeTakenInSeconds: 62 },
  });
});

test('nothing counts in a level that has not begun', async () => {
  const [{ questionId, correctOptions }] = first.questions;
  const userOptionIds = correctOptions.map(({ optionId }) => optionId);
  const body = { quizId: first._id, quizLevel: 1, questionId, userOptionIds };
  // The order sent is right and level 1 is open to diya, so what refuses it is the lack of a run,
  // which init would have opened.
  expect((await diya.put(`${address}/participate/answer`, body)).status).toBe('level_not_begun');
});
