/** @jest-environment node */
import { bank, bankQuestion } from '../questions/bank';
import type { Client } from '../testing/client';
import { aarav, diya, service } from '../testing/twoPlayers';
import { examLevelsOf } from './examLevels';
import { fingerLevels } from './fingerLevels';
import { progressOf } from './progress';
import { showLevels } from './showLevels';

const GENERAL = 'ssc_cgl_tier_one_general_awareness';

const address = '/v1/api/user/kbc/level';
const [first, second] = showLevels;

const ladderOf = async (player: Client) => (await player.get(`${address}/active/all`)).data;
/**
 * Without a level it asks for the first one; play has the same default.
 */
const detailOf = async (player: Client, { _id, quizLevel } = first) =>
  (await player.get(`${address}/detail/get?qid=${_id}&ql=${quizLevel}`)).data.quiz;
const zelksOf = async (player: Client) =>
  (await player.get(`/v1/api/user/zelk/balance/get?uid=${player.by.userId}`)).data;

/**
 * Binds a player to a level and sends nothing until one of the returned functions is called.
 * Questions are named by their index in the level, 0 to 15.
 */
const play = (player: Client, { _id: quizId, quizLevel, questions } = first) => {
  const about = (index: number) => ({ quizId, quizLevel, questionId: questions[index].questionId });
  const answerWith = (index: number, userOptionIds: string[]) => {
    const body = { ...about(index), userOptionIds, timeTaken: 4000 };
    return player.put(`${address}/participate/answer`, body);
  };
  // One of four options is right, so a wrong one is there to be found; only the type of find
  // allows undefined, hence the cast in answer.
  const idsOf = (index: number, isRight: boolean) => {
    const { options, correctOptions } = questions[index];
    const right = correctOptions[0].optionId;
    return [isRight ? right : options.map(({ optionId }) => optionId).find((id) => id !== right)];
  };
  return {
    init: () => player.post(`${address}/participate/init`, { quizId, quizLevel }),
    answerWith,
    answer: (index: number, isRight = true) => answerWith(index, idsOf(index, isRight) as string[]),
    redeem: (index: number, lifelineName: string) =>
      player.put(`${address}/lifeline/redeem`, { ...about(index), lifelineName }),
  };
};

test('every level has a full ladder, and no question comes twice', () => {
  const all = showLevels.flatMap(({ questions, flipQuestion }) => [...questions, flipQuestion]);
  expect(showLevels.map(({ questions }) => questions.length)).toEqual(Array(25).fill(16));
  // 25 × (16 rungs + 1 in reserve) = 425 different ids. A reserve question that is also a rung
  // somewhere would lower the count.
  expect(new Set(all.map(({ questionId }) => questionId)).size).toBe(25 * 17);
  for (const { options, correctOptions } of all) {
    expect([options.length, correctOptions.length]).toEqual([4, 1]);
  }
});

test('a ladder never gets easier, and the top prize hangs on one of the hardest questions', () => {
  const difficulty = { beginner: 0, intermediate: 1, advance: 2 };
  // A level does not carry the difficulty of its questions, so it is looked up in the bank by id.
  const known = new Map(bank.map(({ id, level }) => [id, difficulty[level]]));
  for (const { questions } of showLevels) {
    const steps = questions.map(({ questionId }) => known.get(questionId) ?? 0);
    // sort works in place and so gets a copy; otherwise steps would be compared with itself. It
    // goes by text, which is enough for single digits.
    expect(steps).toEqual([...steps].sort());
  }
  // Index 15 is the sixteenth and last rung. Which level gets the named question is left open.
  const topPrizes = showLevels.map(({ questions }) => bankQuestion(questions[15].questionId)?.slug);
  expect(topPrizes).toContain('everest-name');
});

test('sixteen right answers open the next level; one wrong answer begins the level anew', async () => {
  const level = play(aarav);
  // No run is open before init, so even the first question is refused.
  expect((await level.answer(0)).status).toBe('question_not_open');
  await level.init();
  await level.answer(0);
  // Question 1 is next, so question 2 cannot be jumped to.
  expect((await level.answer(2)).status).toBe('question_not_open');
  // The wrong answer ends the run. It counts as a response but not as a right one, which gives 1
  // of 2 below, and the next question stays closed.
  await level.answer(1, false);
  expect((await level.answer(2)).status).toBe('question_not_open');
  expect((await ladderOf(aarav)).userCurrentLevelInfo).toEqual({
    quizLevel: 1,
    correctAnswerCount: 1,
    responseLength: 2,
    questionCount: 16,
  });
  const isFirstAnswered = async () => 'userResponse' in (await detailOf(aarav)).questions[0];
  expect(await isFirstAnswered()).toBe(true);

  // After a lost run, init starts with no answers, so the first question has to be played again as
  // well.
  await level.init();
  expect(await isFirstAnswered()).toBe(false);
  // Each answer is awaited, because a question opens only after the one before it.
  for (const index of first.questions.keys()) await level.answer(index);
  // The line may bring the last one again; a second phone may not change it.
  expect((await level.answer(15)).status).toBe('success');
  expect((await level.answer(15, false)).status).toBe('question_already_answered');
  // Level 2 has no run yet, hence no responses, while the finished level still shows its own
  // below.
  expect((await ladderOf(aarav)).userCurrentLevelInfo).toMatchObject({
    quizLevel: 2,
    responseLength: 0,
  });
  expect((await detailOf(aarav)).questions[15].userResponse).toMatchObject({ timeTaken: 4000 });
  // A finished level cannot be begun again, unlike a lost one.
  expect((await level.init()).status).toBe('level_over');
  // Level 2 is one of the two free levels, so aarav needs no set for it; diya has not finished
  // level 1.
  expect((await play(aarav, second).init()).status).toBe('success');
  expect((await play(diya, second).init()).status).toBe('level_not_reached');
});

test('a lifeline is paid once for a question, also when the player leaves it and is back', async () => {
  const level = play(diya);
  await level.init();
  await level.redeem(0, 'flip_the_question');
  // This init stands between two redeems of the same lifeline for the same question. Had the
  // second been charged as well, the balance below would be under 40.
  await level.init();
  await level.redeem(0, 'flip_the_question');
  expect(await zelksOf(diya)).toBe(40);
  expect((await detailOf(diya)).userParticipationInfo.lifelines).toEqual(['flip_the_question']);
  // The reserve question is answered under the id of the question it replaces: answerWith sends
  // the id at index 0.
  await level.answerWith(0, [first.flipQuestion.correctOptions[0].optionId]);
  expect((await ladderOf(diya)).userCurrentLevelInfo.correctAnswerCount).toBe(1);
  // Once its question is answered, a lifeline is refused, and the refusal costs nothing.
  expect((await level.redeem(0, 'fifty_fifty')).status).toBe('question_not_open');
  expect(await zelksOf(diya)).toBe(40);
});

test('the question in reserve is there once in a run, and only for who has flipped', async () => {
  const level = play(diya);
  const spare = [first.flipQuestion.correctOptions[0].optionId];
  const offered = async () =>
    (await diya.get(`${address}/lifeline/detail/get?qid=${first._id}`)).data.lifelines
      .allowedValues;
  const rightCount = async () =>
    (await ladderOf(diya)).userCurrentLevelInfo.correctAnswerCount as number;
  await level.init();
  // Without a flip, the right option of the reserve question counts as a wrong answer.
  await level.answerWith(0, spare);
  expect(await rightCount()).toBe(0);

  await level.init();
  await level.redeem(0, 'flip_the_question');
  // Between the flip and the answer the flip is still on offer; after the answer it is gone from
  // the list, and asking for it at the next question is refused without a charge.
  expect(await offered()).toContain('flip_the_question');
  await level.answerWith(0, spare);
  expect(await rightCount()).toBe(1);
  expect(await offered()).toEqual(['bonus_shot', 'fifty_fifty']);
  expect((await level.redeem(1, 'flip_the_question')).status).toBe('lifeline_not_allowed');
  expect(await zelksOf(diya)).toBe(40);
  // A second pick belongs to the bonus shot.
  const [right] = first.questions[1].correctOptions.map(({ optionId }) => optionId);
  const wrong = first.questions[1].options
    .map(({ optionId }) => optionId)
    .find((id) => id !== right);
  // The right id is among the two picks, yet the count stays at 1, as no bonus shot was redeemed.
  await level.answerWith(1, [wrong ?? '', right]);
  expect(await rightCount()).toBe(1);
});

test('questions of levels that are not open yet stay closed, in every game', async () => {
  // slice(2) skips two levels, so this is the third, the first beyond the free ones.
  const [{ _id: exam }] = examLevelsOf(GENERAL).slice(2);
  const paths = [
    `kbc/level/detail/get?qid=${showLevels[2]._id}&ql=3`,
    `fff/level/detail/get?qid=${fingerLevels[2]._id}&ql=3`,
    `ssc/level/detail/get?qid=${exam}&ql=3&qt=${GENERAL}`,
  ];
  const open = () => Promise.all(paths.map((path) => aarav.get(`/v1/api/user/${path}`)));
  const statusesOf = async () => (await open()).map(({ status }) => status);
  expect(await statusesOf()).toEqual(Array(3).fill('level_not_reached'));
  // Writes straight into the world that the service reads. With level 3 reached, findBar passes
  // its first check and stops at the second, since 3 is above the last free level, 2.
  for (const type of ['kaun_banega_crorepati', 'fastest_finger_first', GENERAL] as const) {
    progressOf(service.world, aarav.by.userId, type).quizLevel = 3;
  }
  expect(await statusesOf()).toEqual(Array(3).fill('level_locked'));
  // A refusal must carry no data at all, so that no question comes along with the status.
  expect((await open()).every((reply) => !('data' in reply))).toBe(true);
});

test('sets open their levels in turn, from the wallet or through the gateway, and each once', async () => {
  const { data } = await aarav.get('/v1/api/user/set/all/get?qt=kaun_banega_crorepati');
  const [one, two] = data.quizSets;
  const buy = (set: { _id: string }, paymentPlatform: string) =>
    aarav.post('/v1/api/user/set/new/buy', { quizSetId: set._id, paymentPlatform });
  const ends = async () => (await ladderOf(aarav)).quizSetOrderDetails;
  // The second set starts at level 16, but while only two levels are open, a set must start at 3
  // to be sold.
  expect((await buy(two, 'jx_wallet')).status).toBe('not_available');

  // Both orders are made before either is paid. Level 2 is still the last open one each time, so
  // neither is refused.
  const orders = [await buy(one, 'razorpay'), await buy(one, 'razorpay')];
  expect(orders[0].data.apiKey).toBe('vornelle_local_shop');
  expect(await ends()).toEqual([]);
  // The first payment hands the set over; at the second, hand finds it owned and returns false.
  for (const order of orders) await aarav.checkout(order.data.orderId, 'pay');
  expect(await ends()).toEqual([{ endSet: 15 }]);
  // What was paid twice lies in the wallet, and pays the next.
  const wallet = async () =>
    (await aarav.get(`/v1/api/wallet/transaction/amount/total?uid=${aarav.by.userId}`)).data;
  // The second payment of 99 makes 500 into 599; the next set, at 79, then leaves 520.
  expect((await wallet()).walletAmount).toBe(500 + one.price);
  expect(await buy(two, 'jx_wallet')).not.toHaveProperty('data');
  expect(await ends()).toEqual([{ endSet: 15 }, { endSet: 25 }]);
  // All 25 levels are open by now, so a set would have to start at 26.
  expect((await buy(two, 'jx_wallet')).status).toBe('not_available');
  expect((await wallet()).walletAmount).toBe(500 + one.price - two.price);
  expect(service.world.prep.boughtSets.get(aarav.by.userId)).toHaveLength(2);
});
