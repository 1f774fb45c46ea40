/** @jest-environment node */
import { second } from '../../core/times';
import type { Client, Reply } from '../../testing/client';
import { quizPlayer, setClock } from '../../testing/quizPlayer';
import { aarav, diya, service } from '../../testing/twoPlayers';
import type { QuizWish } from '../madeQuiz/makeQuiz';

/**
 * The wish is spread last, so it can replace the start time and the players as well as add to
 * them. Aarav and Diya are both in the quiz unless a test says otherwise.
 */
const begin = (wish: QuizWish) => {
  const players = [aarav, diya].map(({ by }) => by.userId);
  const { mcqId } = service.makeQuiz({ startsInSeconds: 60, players, ...wish });
  const quiz = service.world.quizzes.byId.get(mcqId);
  if (!quiz) throw new Error('no quiz');
  /** Seconds since the start of the quiz. */
  const goTo = (seconds: number) => setClock(service, quiz.startsAt + seconds * second);
  return { mcqId, quiz, goTo };
};

/**
 * Marks by player name, as the leaderboard shows them. Comparing the whole object also checks who
 * is absent: a registered player who has answered nothing has no row, which is why many tests
 * below expect Aarav alone.
 */
const marksOf = async (client: Client, mcqId: string) => {
  const { data } = await client.get(`/v2/api/user/mcq/leaderboard/get?mcqid=${mcqId}`);
  return Object.fromEntries(
    data.leaderboard.map((row: { userInfo: { name: string }; marksScored: number }) => [
      row.userInfo.name,
      row.marksScored,
    ]),
  );
};

test('a whole quiz, one player over the socket and one over HTTP', async () => {
  const { mcqId, goTo } = begin({ questionCount: 3 });
  const one = quizPlayer(service, aarav, mcqId);
  const other = quizPlayer(service, diya, mcqId);
  await one.connect();
  goTo(-3);
  // Three seconds before the start there is no question yet, and the reply is an empty success,
  // not a refusal.
  expect((await one.ask()).data).toEqual({});
  for (const index of [0, 1, 2]) {
    // The app asks a second before the last question ends.
    goTo(index * 30 - 0.9);
    // At 0.9 seconds before the start this already brings question 0, and at 29.1 seconds it
    // brings question 1.
    const { data } = await one.ask();
    expect(data.ongoingQuestion.ongoingQuestionIndex).toBe(index);
    const { data: same } = await other.ask('http');
    expect(same.ongoingQuestion.questionId).toBe(data.ongoingQuestion.questionId);
    goTo(index * 30 + 5);
    // The answers are awaited one after the other, so the repeated one certainly arrives after the
    // first.
    const sent = [
      await one.answer(data.ongoingQuestion, { pick: 'right', marks: 700 + index }),
      await other.answer(
        same.ongoingQuestion,
        { pick: index === 1 ? 'wrong' : 'right', marks: 900 },
        { way: 'http' },
      ),
      // Once more, as after a lost acknowledgement, and with another answer.
      await one.answer(data.ongoingQuestion, { pick: 'wrong', marks: 1000 }, { way: 'http' }),
    ];
    // The repeat is also told success, so a client that missed the first acknowledgement can stop
    // trying. That it changed nothing shows only in the marks at the end.
    expect(sent.map(({ status }) => status)).toEqual(['success', 'success', 'success']);
  }
  // The last question ends at 90 seconds. By the rule of asking a second early, 89.5 already
  // belongs to a fourth question, which does not exist.
  goTo(89.5);
  expect((await one.ask()).data).toEqual({});
  // Aarav has 700 + 701 + 702 = 2103, untouched by the repeats that claimed 1000. Diya has 900 + 0
  // + 900 = 1800, as her second answer was wrong.
  expect(await marksOf(aarav, mcqId)).toEqual({ Aarav: 2103, Diya: 1800 });
});

test('an answer counts for a question that is running, up to two seconds after its end', async () => {
  const { mcqId, goTo } = begin({ questionCount: 3 });
  const player = quizPlayer(service, aarav, mcqId);
  goTo(1);
  const { ongoingQuestion } = (await player.ask()).data;
  // The first question ends at 30 seconds and is accepted until 32, so 32.5 is too late.
  goTo(32.5);
  const late = await player.answer(ongoingQuestion, { pick: 'right' });
  expect(late.status).toBe('question_not_ongoing');
  // The clock goes back to 31 seconds, inside the two seconds of grace. The success here also
  // shows that the refused answer was not stored as the player's answer.
  goTo(31);
  expect((await player.answer(ongoingQuestion, { pick: 'right' })).status).toBe('success');
  // No marks were passed, and a right answer then counts 800, as it does in the tests below.
  expect(await marksOf(aarav, mcqId)).toEqual({ Aarav: 800 });
});

test.each(['general', 'knockout'])(
  'the empty answer of a phone that just lies there gives way to the given one: %s',
  async (mcqType) => {
    const { mcqId, goTo } = begin({ questionCount: 2, mcqType });
    const player = quizPlayer(service, aarav, mcqId);
    goTo(21);
    const { ongoingQuestion } = (await player.ask()).data;
    // The first empty answer must neither block the right one nor, in a knockout, put the player
    // out. The last empty one must not wipe out what was given.
    for (const pick of ['nothing', 'right', 'nothing'] as const) {
      expect((await player.answer(ongoingQuestion, { pick })).status).toBe('success');
    }
    expect(await marksOf(aarav, mcqId)).toEqual({ Aarav: 800 });
  },
);

test('the app cannot claim more marks than there are, nor any for a wrong answer', async () => {
  const { mcqId, goTo } = begin({ questionCount: 2 });
  const player = quizPlayer(service, aarav, mcqId);
  goTo(1);
  await player.answer((await player.ask()).data.ongoingQuestion, { pick: 'wrong', marks: 900 });
  // The claimed 900 is dropped, but the player still has a row, with 0 marks.
  expect(await marksOf(aarav, mcqId)).toEqual({ Aarav: 0 });
  goTo(31);
  await player.answer((await player.ask()).data.ongoingQuestion, { pick: 'right', marks: 99_999 });
  // The claim of 99,999 is cut to 1000, and the first question adds nothing.
  expect(await marksOf(aarav, mcqId)).toEqual({ Aarav: 1000 });
});

describe('lifelines', () => {
  const redeem = (mcqId: string, lifelineOptionToRedeem: string) =>
    aarav.put('/v2/api/user/mcq/lifeline/redeem', { mcqId, lifelineOptionToRedeem });
  const zelks = async () => (await aarav.get('/v1/api/user/zelk/balance/get')).data;
  // Two lifelines for the whole quiz, at 5 zelks each. The balance starts at 120, so the expected
  // balances below are 115 after one and 110 after two.
  const paid = { allowedLifelineCount: 2, lifeLineOptionsPaidAmountInZelks: 5 };

  test('a question has one, paid once, whether its request or the answer comes first', async () => {
    const { mcqId, goTo } = begin({ questionCount: 3, ...paid });
    const player = quizPlayer(service, aarav, mcqId);
    goTo(3);
    const first = (await player.ask()).data.ongoingQuestion;
    expect((await redeem(mcqId, 'bonus_shot')).status).toBe('success');
    // Refused because this question already has its lifeline, not because of the limit: only one
    // of two is used so far.
    expect((await redeem(mcqId, 'fifty_fifty')).status).toBe('lifeline_not_allowed');
    // The answer names the lifeline that was already redeemed, so it is not charged again. With
    // the bonus shot, picking both options counts as right.
    await player.answer(first, { pick: 'both', lifeline: 'bonus_shot' });
    expect(await marksOf(aarav, mcqId)).toEqual({ Aarav: 800 });
    expect(await zelks()).toBe(115);
    goTo(33);
    const next = (await player.ask()).data.ongoingQuestion;
    // Here the answer comes first and brings its lifeline along, which is what uses and pays for
    // it.
    await player.answer(next, { pick: 'right', lifeline: 'fifty_fifty' });
    // The request that arrives late succeeds without a second charge: 115 - 5 = 110, not 105.
    expect((await redeem(mcqId, 'fifty_fifty')).status).toBe('success');
    expect(await zelks()).toBe(110);
    // Two are allowed in this quiz. Without the bonus shot, two options are one too many.
    goTo(63);
    expect((await redeem(mcqId, 'bonus_shot')).status).toBe('lifeline_not_allowed');
    const last = (await player.ask()).data.ongoingQuestion;
    // The answer claims the refused lifeline all the same. It gets no help from it, so two options
    // earn nothing, the marks stay at 800 + 800 = 1600 and no zelks are taken.
    await player.answer(last, { pick: 'both', lifeline: 'bonus_shot' });
    expect(await marksOf(aarav, mcqId)).toEqual({ Aarav: 1600 });
    expect(await zelks()).toBe(110);
  });

  test.each(['general', 'knockout'])(
    'nobody pays for help after the answer: %s',
    async (mcqType) => {
      const { mcqId, goTo } = begin({ mcqType, questionCount: 3, ...paid });
      const player = quizPlayer(service, aarav, mcqId);
      goTo(3);
      // A wrong answer closes the question for lifelines in both kinds, and in a knockout it also
      // puts the player out.
      await player.answer((await player.ask()).data.ongoingQuestion, { pick: 'wrong' });
      expect((await redeem(mcqId, 'fifty_fifty')).status).toBe('lifeline_not_allowed');
      goTo(33);
      // Whoever is out of a knockout has nothing left to be helped with.
      const isOut = mcqType === 'knockout';
      // In a general quiz the next question is open for help again and costs 5. In a knockout the
      // request is refused and the balance stays at 120.
      const next = await redeem(mcqId, 'fifty_fifty');
      expect(next.status).toBe(isOut ? 'lifeline_not_allowed' : 'success');
      expect(await zelks()).toBe(isOut ? 120 : 115);
    },
  );

  test('a flip brings the same reserve question again, once in a quiz', async () => {
    const { mcqId, goTo } = begin({ questionCount: 2, ...paid });
    const player = quizPlayer(service, aarav, mcqId);
    goTo(3);
    // Both questions come in one reply, so the app holds the reserve question before any flip is
    // redeemed.
    const { ongoingQuestion, flipQuestion } = (await player.ask()).data;
    await redeem(mcqId, 'flip_the_question');
    // As after a lost connection, in the middle of the flipped question.
    const again = (await player.ask()).data;
    expect(again.flipQuestion.questionId).toBe(flipQuestion.questionId);
    expect(again).toMatchObject({ lifelineRedeemed: 'flip_the_question' });
    const flippedWith = ongoingQuestion.questionId;
    const lifeline = 'flip_the_question';
    // The answer is for the reserve question, and flippedWith names the one it replaced.
    await player.answer(flipQuestion, { pick: 'right', lifeline }, { flippedWith });
    // The field totalTimeTakenInSeconds carries the score of the answer, hence 800 and not a
    // number of seconds.
    expect((await player.ask()).data).toMatchObject({
      hasUserAlreadyRespondedOnQuestion: true,
      totalTimeTakenInSeconds: 800,
    });
    // Asked for by the id of the replaced question: the flipped answer counts in the figures of
    // that question.
    const board = `/v2/api/user/mcq/leaderboard/get?mcqid=${mcqId}&qid=${flippedWith}`;
    expect((await aarav.get(board)).data.participationMetricsInfo).toEqual({
      answeredCorrectlyCount: 1,
      answeredWronglyCount: 0,
      lifelineUsedCount: 1,
    });
    goTo(33);
    expect((await player.ask()).data.flipQuestion).toBeUndefined();
    // One of the two allowed lifelines is still unused, so the refusal concerns the flip itself.
    expect((await redeem(mcqId, lifeline)).status).toBe('lifeline_not_allowed');
  });
});

test('a knockout ends when few enough are left, and one slip puts a player out', async () => {
  // One prize place for two players, so the knockout is decided as soon as one of them is out.
  const prizePoolDistributionInfo = { '1': 100 };
  const wish = { mcqType: 'knockout', questionCount: 4, prizePoolDistributionInfo } as const;
  const { mcqId, quiz, goTo } = begin(wish);
  const [one, other] = [aarav, diya].map((client) => quizPlayer(service, client, mcqId));
  const play = async (index: number, otherPick: 'right' | 'wrong') => {
    goTo(index * 30 + 3);
    // Both ask before either answers, so the counts returned below cover earlier questions only: 0
    // in the first round and 1 in the second.
    const replies = await Promise.all([one.ask(), other.ask()]);
    const sent = [
      await one.answer(replies[0].data.ongoingQuestion, { pick: 'right' }),
      await other.answer(replies[1].data.ongoingQuestion, { pick: otherPick, marks: 950 }),
    ];
    return { answered: replies.map(countAnswers), statuses: sent.map(({ status }) => status) };
  };
  // Defined after play, which uses it. That works because play is first called further down, when
  // this constant already has its value.
  const countAnswers = ({ data }: Reply) => Object.keys(data.questionIdToResponseInfoObject).length;

  expect(await play(0, 'right')).toMatchObject({ answered: [0, 0] });
  expect(await play(1, 'wrong')).toMatchObject({ answered: [1, 1] });
  const board = `/v2/api/user/mcq/knockout/leaderboard/get?mcqid=${mcqId}`;
  const { data } = await aarav.get(`${board}&qid=${quiz.questionIds[1]}&limit=1`);
  // Diya claimed 950 marks for this question, but her answer was wrong, so Aarav leads.
  expect(data.leaderboard[0].userInfo.name).toBe('Aarav');
  expect(data.participationMetricsInfo.answeredCorrectlyCount).toBe(1);
  // The app puts out whoever has answered fewer questions than there were.
  goTo(60.5);
  expect((await other.ask()).data).toMatchObject({ isKnockoutFinished: true });
  // Diya has sent two answers and only the right one is listed. One answer to two questions is how
  // the app knows that she is out.
  expect(countAnswers(await other.ask())).toBe(1);
  goTo(63);
  // Four questions would run for 120 seconds, yet at 63 the quiz is already completed, because a
  // single player was left after the second.
  const detail = await diya.get(`/v2/api/user/mcq/minimal/detail/get?mcqid=${mcqId}`);
  expect(detail.data).toMatchObject({
    status: 'completed',
    hasUserResponded: true,
    userMcqResponse: { isUserKnockedOut: true, position: '2_2', prizeAmountInInr: 0 },
  });
});

test('who missed a question of a knockout is out', async () => {
  // With 40 bots the knockout is not over after one question, so the refusal below comes from the
  // missed question and not from a finished quiz.
  const { mcqId, goTo } = begin({ mcqType: 'knockout', questionCount: 4, bots: 40 });
  const player = quizPlayer(service, aarav, mcqId);
  // Ten seconds into the second question, with the first one never answered.
  goTo(40);
  const { data } = await player.ask();
  expect(data).toMatchObject({ isKnockoutFinished: false, questionIdToResponseInfoObject: {} });
  const sent = await player.answer(data.ongoingQuestion, { pick: 'right' });
  // The question is still shown to a player who is out, but even a right answer to it is refused.
  expect(sent.status).toBe('user_knocked_out');
});

test('the questions that a device takes to the lobby are those that are asked, whoever still joins', async () => {
  const { data } = await aarav.get(
    '/v1/api/user/mcq/prized/all/get?st=active&sort=startDate&page=1&limit=20',
  );
  const { _id: mcqId, startDate } = data.find(
    // One that begins this very moment takes nobody any more, and some are for champions only.
    ({ mcqType, participationFeeInInr, minAllowedVnr, startDate: at }: Reply['data']) =>
      mcqType === 'general' &&
      !participationFeeInInr &&
      !minAllowedVnr &&
      Date.parse(at) > service.clock.now() + 60 * second,
  );
  // Registers the client and returns the questions as the quiz detail gives them, which is what a
  // device has before the start.
  const enter = async (client: Client) => {
    await client.post('/v1/api/user/mcq/register', { mcqId, paymentPlatform: 'jx_zelk' });
    return (await client.get(`/v2/api/user/mcq/minimal/detail/get?mcqid=${mcqId}`)).data.questions;
  };
  const taken = await enter(aarav);
  // Read before Diya joins, so the last check would notice if her joining changed the first
  // question.
  const first = service.world.quizzes.byId.get(mcqId)?.questionIds[0];
  expect(await enter(diya)).toBe(taken);
  setClock(service, Date.parse(startDate) + second);
  const { ongoingQuestion } = (await quizPlayer(service, aarav, mcqId).ask()).data;
  expect(ongoingQuestion.questionId).toBe(first);
});
