/** @jest-environment node */
import { iso, minute, second } from '../core/times';
import { clientOf } from '../testing/client';
import { quizPlayer } from '../testing/quizPlayer';
import { aarav, diya, service } from '../testing/twoPlayers';

const series = '/v1/api/user/mcq/daily_series';
/**
 * Callers give the page, state and order themselves, as these are what the tests vary.
 */
const list = (query: string) =>
  aarav.get(`/v2/api/user/mcq/daily_series/all/get?limit=10&${query}`);
const detail = async (mcqId: string) =>
  (await aarav.get(`/v2/api/user/mcq/minimal/detail/get?mcqid=${mcqId}`)).data;
/**
 * Returns the whole reply and not just its data, because several tests look at the status of a
 * refusal.
 */
const start = (mcqId: string, questionCategory: string) =>
  aarav.post(`${series}/create`, { mcqId, questionCategory, level: 'beginner' });

/** Answers a whole category, right every time. */
const play = async (mcqId: string, category: string, marks: number) => {
  // The play is opened over HTTP first. Its id then goes into the opening of the socket, which is
  // where the handlers look up the play that an event belongs to.
  const dailySeriesMcqId = (await start(mcqId, category)).data.dailySeriesMcq._id;
  const player = quizPlayer(service, aarav, mcqId);
  const { socket } = await player.connect({ dailySeriesMcqId });
  const ask = async (questionIndex: number) =>
    (await socket.emitWithAck('get_daily_series_mcq_ongoing_question', { questionIndex })).data;
  // The count comes with every question, so the loop below takes its bound from the service and
  // not from a number of its own.
  const { questionCount, ongoingQuestion } = await ask(0);
  expect(questionCount).toBe(5);
  await player.answer(ongoingQuestion, { pick: 'right', marks });
  for (let index = 1; index < questionCount; index += 1) {
    await player.answer((await ask(index)).ongoingQuestion, { pick: 'right', marks });
  }
  // Index 5 is one past the last question, 4. The reply then holds the count alone, and the play's
  // `askedIndex` stays where it was.
  expect(await ask(5)).toEqual({ questionCount: 5 });
  player.leave();
};

test('there is always a league to play, and others that were won', async () => {
  const running = await list('page=1&st=active&sort=startDate');
  const [league] = running.data.dailSeriesMcqs;
  expect(league).toMatchObject({
    mcqType: 'daily_prized_quiz_series',
    status: 'active',
    questionCount: 5,
    maxParticipationPerUserCount: 5,
    hasUserRegistered: false,
  });
  // Leagues of the timetable offer every category of the question bank, so this number changes
  // with the bank.
  expect(league.allowedCategories).toHaveLength(7);
  // Both sides are ISO strings of the same form, so comparing them as text compares the moments.
  expect(league.startDate < iso(service.clock.now())).toBe(true);
  expect(league.endDate > iso(service.clock.now())).toBe(true);

  const over = await list('page=1&st=completed&sort=-startDate');
  expect(over.total).toBeGreaterThanOrEqual(3);
  const prizes = over.data.dailSeriesMcqs[0].winners.map(
    ({ prizeAmount }: { prizeAmount: number }) => prizeAmount,
  );
  expect(prizes).toHaveLength(3);
  // `sort` works in place. Without the copy the prizes would be compared with themselves, and the
  // check would pass in any order.
  expect(prizes).toEqual([...prizes].sort((one, other) => other - one));

  // This client has no user, so it asks by the path that is open to visitors.
  const visitor = await clientOf(service).get(
    `/v1/api/pl/mcq/daily_series/leaderboard/get?mcqid=${over.data.dailSeriesMcqs[0]._id}&limit=20`,
  );
  expect(visitor.total).toBeGreaterThan(30);
  expect(visitor.data.leaderboard[0].overallScore).toBeGreaterThan(5000);
});

test('the scores of all plays add up to one place, and to a prize when the league is over', async () => {
  // It began a minute ago, so it can be played at once. Both players are registered, but only one
  // of them is going to play.
  const { mcqId } = service.makeQuiz({
    mcqType: 'daily_prized_quiz_series',
    startsInSeconds: -60,
    maxParticipationPerUserCount: 2,
    players: [aarav, diya].map(({ by }) => by.userId),
  });
  // Five right answers at 900 marks make 4500, and at 700 marks 3500: together 8000.
  await play(mcqId, 'sports', 900);
  await play(mcqId, 'movies and series', 700);
  // Both plays are used, yet `hasUserResponded` stays false, as it turns true only after the
  // league's end.
  expect(await detail(mcqId)).toMatchObject({
    hasUserResponded: false,
    mcqParticipatedCount: 2,
    participatedCategories: ['sports', 'movies and series'],
    categoryWiseScoreBreakup: { sports: 4500, 'movies and series': 3500 },
    overallScore: 8000,
  });
  const board = await aarav.get(`${series}/leaderboard/get?mcqid=${mcqId}&page=1&limit=10`);
  // Arrays must match in length here, so the single row also proves that a registered player
  // without a play has no place. The empty object accepts whatever the second category holds.
  expect(board.data).toMatchObject({
    leaderboard: [{ overallScore: 8000 }],
    userParticipationInfo: { rank: 1, categoriesParticipatedScores: [{ score: 4500 }, {}] },
  });
  const review = { flowId: mcqId, overallRating: 5, categories: [] };
  // The feedback is sent while the league still runs, before the clock is moved past its end.
  const feedback = await aarav.post('/v1/api/user/feedback/flow/add/new', review);
  expect(feedback).toMatchObject({ status: 'success' });

  // The league lasts a day and began 60 seconds ago, so this shift lands 65 seconds after its end.
  service.shiftClock(24 * 60 * minute + 5 * second);
  const { data } = await aarav.get(`${series}/participated/all/get?page=1&limit=10`);
  expect(data.dailySeriesMcqs[0]).toMatchObject({
    _id: mcqId,
    status: 'completed',
    hasUserResponded: true,
    userMcqResponse: { position: '1_1', prizeAmountInInr: 50 },
  });
  // The prize has to show up in two places: in the player's list of leagues and, with the same
  // amount, as the latest credit of the wallet.
  const history = await aarav.get('/v1/api/wallet/transaction/history/credit?page=1&limit=1');
  expect(history.data[0]).toMatchObject({
    transactionFlow: 'daily_series_mcq_winner_prize',
    transactionAmount: 50,
  });
});

test('a league that is called off is over at once, and has no winners', async () => {
  const { mcqId } = service.makeQuiz({
    mcqType: 'daily_prized_quiz_series',
    startsInSeconds: -60,
    players: [aarav.by.userId],
  });
  // Without a play the league would be missing from the player's own list below, which leaves out
  // leagues that were only joined.
  await start(mcqId, 'sports');
  service.changeQuiz({ mcqId, isCancelled: true });
  const running = await list('page=1&st=active&sort=-startDate');
  const over = await list('page=1&st=completed&sort=-startDate');
  const played = await aarav.get(`${series}/participated/all/get?page=1&limit=10`);
  // Compares just these two fields, so one matcher serves all three lists.
  const league = expect.objectContaining({ _id: mcqId, status: 'cancelled' });
  expect(running.data.dailSeriesMcqs).not.toContainEqual(league);
  expect(over.data.dailSeriesMcqs).toContainEqual(league);
  expect(played.data.dailySeriesMcqs).toContainEqual(league);
  // Passing the planned end must not turn the cancelled league into a completed one. Winners are
  // worked out for the status `completed` alone, hence none here.
  service.shiftClock(24 * 60 * minute + 5 * second);
  expect(await detail(mcqId)).toMatchObject({ status: 'cancelled' });
  expect((await detail(mcqId)).winners).toBeUndefined();
});

test('a league that has not begun can be joined but not played', async () => {
  const { mcqId } = service.makeQuiz({
    mcqType: 'daily_prized_quiz_series',
    startsInSeconds: 600,
    players: [aarav.by.userId],
  });
  // The player is registered, so the refusal comes from the start time and not from a missing
  // entry.
  const reply = await start(mcqId, 'sports');
  expect(reply).toMatchObject({ status: 'league_play_not_allowed', message: expect.any(String) });
});

test('a league that is about to end takes no money and no plays that cannot count any more', async () => {
  const { mcqId } = service.makeQuiz({
    mcqType: 'daily_prized_quiz_series',
    startsInSeconds: -60,
    participationFeeInInr: 10,
    lifeLineOptionsPaidAmountInZelks: 5,
    players: [aarav.by.userId],
  });
  // The league began 60 seconds ago, so 86,340 of its 86,400 seconds are left.
  const dayLeft = 24 * 60 * minute - 60 * second;
  // Five questions of 30 seconds, and three seconds before them.
  const lastStart = dayLeft - 153 * second;
  const join = async () =>
    (await diya.post('/v1/api/user/mcq/register', { mcqId, paymentPlatform: 'jx_wallet' })).status;

  // One second past the last start, 152 seconds remain for a play that needs 153. Joining and
  // playing are both refused.
  service.shiftClock(lastStart + second);
  expect(await join()).toBe('mcq_registration_not_allowed');
  expect(await start(mcqId, 'sports')).toMatchObject({
    status: 'league_play_not_allowed',
    message: expect.any(String),
  });
  // A shift is counted from the real time and not from the shift before, so this one moves the
  // clock back, to ten seconds before the last start.
  service.shiftClock(lastStart - 10 * second);
  expect(await join()).toBe('success');
  const dailySeriesMcqId = (await start(mcqId, 'sports')).data.dailySeriesMcq._id;
  // Goes over HTTP, so no socket is needed. The play's first question counts as the running one
  // from the moment the play is opened.
  const redeem = async (lifelineOptionToRedeem: string) => {
    const body = { mcqId, dailySeriesMcqId, lifelineOptionToRedeem };
    return (await aarav.put('/v2/api/user/mcq/daily_series/lifeline/redeem', body)).status;
  };
  const zelks = async () => (await aarav.get('/v1/api/user/zelk/balance/get')).data;
  // One second after the end no question is running. The lifeline is refused, and the balance must
  // still be the full 120.
  service.shiftClock(dayLeft + second);
  expect(await redeem('fifty_fifty')).toBe('question_not_ongoing');
  expect(await zelks()).toBe(120);
  // Back to a minute before the end, the same request goes through and costs its 5 zelks: 120
  // becomes 115.
  service.shiftClock(dayLeft - minute);
  expect(await redeem('fifty_fifty')).toBe('success');
  expect(await zelks()).toBe(115);
});

test('a league is played by category, at the player’s own pace', async () => {
  const { mcqId } = service.makeQuiz({
    mcqType: 'daily_prized_quiz_series',
    startsInSeconds: -60,
    allowedCategories: ['sports', 'tech', 'travel'],
    maxParticipationPerUserCount: 2,
    players: [aarav.by.userId],
  });
  // Hides the helper of the same name and sends no `level`: the call does without it.
  const start = (questionCategory: string) =>
    aarav.post('/v1/api/user/mcq/daily_series/create', { mcqId, questionCategory });
  const { data } = await start('sports');
  const dailySeriesMcqId = data.dailySeriesMcq._id;
  const player = quizPlayer(service, aarav, mcqId);
  const { socket } = await player.connect({ dailySeriesMcqId });
  const ask = async (questionIndex: number) =>
    (await socket.emitWithAck('get_daily_series_mcq_ongoing_question', { questionIndex })).data;
  const first = await ask(0);
  expect(first).toMatchObject({ questionCount: 5, ongoingQuestion: { ongoingQuestionIndex: 0 } });
  // Five minutes go by after the question was shown, and the answer sent afterwards must still
  // succeed.
  service.shiftClock(300_000);
  const sent = await player.answer(first.ongoingQuestion, { pick: 'right' });
  expect(sent.status).toBe('success');
  expect(await ask(5)).toEqual({ questionCount: 5 });

  // The awaits run one after the other, which matters: the second `sports` meets one play of two,
  // `tech` becomes the second play, and `travel` finds the limit reached.
  const statuses = [await start('sports'), await start('tech'), await start('travel')];
  expect(statuses.map(({ status }) => status)).toEqual([
    'category_already_played',
    'success',
    'max_participation_allowed_reached',
  ]);
});

test('whoever has never heard of a play gets the very same one, also an hour later', async () => {
  // With a single play allowed, a repeated request that was not recognised would be refused
  // instead of answered.
  const { mcqId } = service.makeQuiz({
    mcqType: 'daily_prized_quiz_series',
    startsInSeconds: -60,
    maxParticipationPerUserCount: 1,
    players: [aarav.by.userId],
  });
  const user = { ...aarav.by, name: aarav.by.userName, token: aarav.token };
  // Every request of this client carries the same key, which is what marks the second one as a
  // repeat.
  const { post } = clientOf(service, user, { 'idempotency-key': 'one' });
  const ask = () => post(`${series}/create`, { mcqId, questionCategory: 'sports' });
  const { data } = await ask();
  service.shiftClock(60 * minute);
  // Equality covers the start time too: it must be that of the first request, not one counted from
  // an hour later.
  expect((await ask()).data).toEqual(data);
});
