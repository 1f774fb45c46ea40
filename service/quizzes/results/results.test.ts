/** @jest-environment node */
import { titleIn } from '../../core/titleIn';
import { clientOf, type Client } from '../../testing/client';
import { quizPlayer, setClock } from '../../testing/quizPlayer';
import { aarav, diya, service } from '../../testing/twoPlayers';
import { quizzesOf } from '../entries';
import type { QuizWish } from '../madeQuiz/makeQuiz';

/** Two questions: Aarav is right twice, Diya once. Then `seconds` after the end. */
const playThrough = async (wish: QuizWish, seconds: number) => {
  const players = [aarav, diya].map(({ by }) => by.userId);
  const { mcqId } = service.makeQuiz({ questionCount: 2, players, ...wish });
  // The default only satisfies the type; the quiz was made on the line before.
  const { startsAt = 0 } = service.world.quizzes.byId.get(mcqId) ?? {};
  for (const index of [0, 1]) {
    // Questions start 30 seconds apart and each is answered 4 seconds in: at 4 s and at 34 s after
    // the start.
    setClock(service, startsAt + index * 30_000 + 4000);
    for (const client of [aarav, diya]) {
      const player = quizPlayer(service, client, mcqId);
      const { ongoingQuestion } = (await player.ask()).data;
      // Diya's wrong second answer gives the two players different marks, so the ranks are
      // certain.
      const isSlip = client === diya && index === 1;
      await player.answer(ongoingQuestion, { pick: isSlip ? 'wrong' : 'right' });
    }
  }
  // Two questions of 30 seconds end at 60 s. With 3 the clock stands at 63 s, and with -5 at 55 s,
  // while the second question still runs.
  setClock(service, startsAt + (60 + seconds) * 1000);
  return mcqId;
};

/**
 * The pair is rupees in the wallet first, then Zelks.
 */
const balances = async (client: Client) => [
  (await client.get('/v1/api/wallet/transaction/amount/total')).data.walletAmount,
  (await client.get('/v1/api/user/zelk/balance/get')).data,
];
const rating = async (client: Client) =>
  (await client.get('/v1/api/user/profile/vnr/get')).data.vnr;

/**
 * Two players on four places fill half the pool, which tests the share of the places taken as well
 * as the split into Zelks.
 */
const prizes: QuizWish = {
  overallPrizePoolInInr: 500,
  maxAllowedRegistrations: 4,
  winnerPrizeInZelksPercent: 25,
  minWinnerPrizeThresholdInInrForZelks: 100,
};

// Aarav's prize is 50 % of ₹250, so ₹125. A quarter is 31.25, which comes as 32 Zelks, and the
// other 93 as cash: 500 + 93 = 593 and 120 + 32 = 152.
test('prizes are those of the places taken, booked once, as the records say', async () => {
  const mcqId = await playThrough(prizes, 3);
  // Half of 4 places: ₹250, of which 50 % and 30 %; above ₹100 a quarter comes in Zelks.
  expect(await balances(aarav)).toEqual([593, 152]);
  // Diya's 30 % is ₹75, which is under the threshold of ₹100 and therefore comes wholly as cash.
  expect(await balances(diya)).toEqual([115, 50]);
  // An hour more gives any further settling time to run; the balances must not move again.
  service.shiftClock(3600_000);
  expect(await balances(aarav)).toEqual([593, 152]);
  const { data } = await aarav.get('/v1/api/user/mcq/response/all/get?page=1&limit=1');
  expect(data[0]).toMatchObject({
    _id: mcqId,
    status: 'completed',
    hasUserResponded: true,
    userMcqResponse: { position: '1_2', prizeAmountInInr: 125, prizeAmountInZelks: 32, vnr: 1150 },
  });
  // The wallet books just the cash part, 93 of the 125.
  const history = await aarav.get('/v1/api/wallet/transaction/history/credit?page=1&limit=1');
  expect(history.data[0]).toMatchObject({
    transactionFlow: 'mcq_winner_prize',
    transactionAmount: 93,
  });
});

test('the bell and the wallet name a quiz in the language that its player reads now', async () => {
  const { by, token } = aarav;
  // The same player asks twice with another language each time, so a title fixed in one language
  // when it was stored would fail one of the two.
  const titlesIn = async (language: string) => {
    const user = { userId: by.userId, name: by.userName, token };
    const client = clientOf(service, user, { language });
    const bell = await client.get('/v1/api/user/notification/mcq/all/get?page=1&limit=1');
    const wallet = await client.get('/v1/api/wallet/transaction/history/all?page=1&limit=1');
    return [bell.data.notifications[0].postTitle, wallet.data[0].transactionDetail.postTitle];
  };
  expect(await titlesIn('en')).toEqual(Array(2).fill('Heritage of India'));
  expect(await titlesIn('hi')).toEqual(Array(2).fill('भारत की विरासत'));
});

test('nothing is final before the last answers can have come', async () => {
  // At 61.5 s the last question is over, but late answers may still be on their way and settling
  // has not run.
  await playThrough(prizes, 1.5);
  // These are the starting balances from which the first test reaches 593 and 152.
  expect(await balances(aarav)).toEqual([500, 120]);
  expect(await rating(aarav)).toBe(1150);
});

test('ratings move, and the bell tells both', async () => {
  await playThrough({}, 3);
  expect([await rating(aarav), await rating(diya)]).toEqual([1170, 880]);
  const path = '/v1/api/user/notification/mcq/all/get?page=1&limit=2';
  const actions = async (client: Client) =>
    (await client.get(path)).data.notifications.map(({ action }: { action: string }) => action);
  // The newest comes first: settling announces the result before it credits the prize, so the
  // prize stands on top.
  expect(await actions(aarav)).toEqual(['mcq_winners_prize_credited', 'mcq_winners_announced']);
});

test('solutions are for afterwards, and for players who were not there under another status', async () => {
  const ask = (client: Client, mcqId: string) =>
    client.get(`/v1/api/user/mcq/response/detail/get?mcqid=${mcqId}`);
  const mcqId = await playThrough({}, -5);
  // At 55 s the quiz still runs, so the answer must carry a status and no solutions.
  expect(await ask(aarav, mcqId)).not.toHaveProperty('data');
  service.shiftClock(3600_000);
  const { status, data } = await ask(diya, mcqId);
  expect(status).toBe('success');
  // One right answer brought 800 of the 2 × 1000 marks; the wrong one added nothing.
  expect(data).toMatchObject({
    marksScored: 800,
    fullMarks: 2000,
    rankInfo: { userResponseRank: 2, totalResponseCount: 2 },
    userResponses: [{ isAnswerCorrect: true }, { isAnswerCorrect: false }],
  });
  const [question] = data.allQuestions;
  // As many options must be marked right as the question lists as correct.
  expect(
    question.options.filter((option: { isCorrectOption: boolean }) => option.isCorrectOption),
  ).toHaveLength(question.correctOptions.length);
  // This quiz began ten minutes ago with bots alone, so Diya has no entry in it.
  const others = service.makeQuiz({ startsInSeconds: -600, bots: 20 }).mcqId;
  const foreign = await ask(diya, others);
  expect(foreign.status).toBe('not_participated');
  // Without an entry there are no flipped questions to add, so the list holds just the quiz's own
  // three.
  expect(foreign.data.allQuestions).toHaveLength(3);
});

test('feedback is given once, by players who took part', async () => {
  const mcqId = await playThrough({}, 3);
  const given = `/v1/api/user/feedback/flow/edetails/get?fid=${mcqId}`;
  // Taking part is not enough to have feedback: nothing is shown until some is given.
  expect(await aarav.get(given)).not.toHaveProperty('data');
  const form = await aarav.get('/v1/api/user/feedback/flow/info/get?pt=prized_mcq');
  const [{ _id, title }] = form.data.categories;
  const give = (overallRating: number) =>
    aarav.post('/v1/api/user/feedback/flow/add/new', {
      flowId: mcqId,
      overallRating,
      categories: [{ _id, rating: 4 }],
    });
  await give(5);
  // The second call changes nothing, so the 5 of the first must still be there.
  await give(1);
  // Only the first aspect was rated; the other two come back as 0.
  expect((await aarav.get(given)).data).toMatchObject({
    overallRating: 5,
    ratings: [{ title, rating: 4 }, { rating: 0 }, { rating: 0 }],
  });
});

test('profile, activity and wallet of a demo player tell one story', async () => {
  for (const client of [aarav, diya]) {
    const { userId } = client.by;
    const { wallets, zelks } = service.world.money;
    // Duels are left out because the figures compared below are those of the other quizzes.
    const played = quizzesOf(service.world, userId).filter(({ quiz }) => quiz.kind !== 'duel');
    const titles = played.map(({ quiz }) => quiz.title.en);
    // Sums the signed bookings of the given flows, but just those titled like one of the played
    // quizzes. Titles are compared in English, so both sides must be brought to that language
    // first.
    const booked = (...flows: string[]) =>
      (wallets.get(userId) ?? [])
        .filter(({ flow, transactionDetail }) => {
          const title = transactionDetail?.postTitle;
          return (
            flows.includes(flow) && title !== undefined && titles.includes(titleIn(title, 'en'))
          );
        })
        .reduce((sum, { amount }) => sum + amount, 0);
    // Lifelines are counted by their Zelk bookings, which ties the profile to the books rather
    // than to the entries.
    const helped = (zelks.get(userId) ?? []).filter(({ flow }) => flow === 'mcq_lifeline_redeem');
    const { data } = await client.get('/v2/api/user/mcq/analytics/get');
    // Bookings are in hundredths of a rupee, hence the division by 100 before comparing with the
    // profile.
    expect(data.userAnalytics).toEqual({
      totalParticipationCount: played.length,
      totalWonCount: played.filter(({ entry }) => entry.outcome?.prize).length,
      totalLifelineUsedCount: helped.length,
      totalCashWon: booked('mcq_winner_prize', 'arena_winner_prize') / 100,
      totalZelkWon: 0,
    });
    expect(data.userAnalytics.totalCashWon).toBe(client === aarav ? 520 : 40);
    const paid = played.reduce((sum, { entry }) => sum + entry.paid, 0);
    // Fees are booked as negative amounts. `0 - paid` is used because `-paid` would be -0 for a
    // player who paid nothing, and `toBe` tells -0 from 0.
    expect(booked('mcq_registration')).toBe(0 - paid);
  }
});
