/** @jest-environment node */
import { minute, second } from '../core/times';
import { clientOf, send, type Client } from '../testing/client';
import { setClock } from '../testing/quizPlayer';
import { aarav, diya, service } from '../testing/twoPlayers';

const path = '/v1/api/user/mcq/quizathon';
type Event = { _id: string; startDate: string; endDate: string; totalPrizeAmount: number };
type Row = { _id: string; startDate: string; hasUserRegistered: boolean; organiser?: object };

const events = async (client: Client = aarav): Promise<Event[]> =>
  (await client.get(`${path}/all/get?page=1&limit=10`)).data.quizathonDetails;
/**
 * The limit is well above twelve, so that one page holds all quizzes of an event.
 */
const quizzes = async (qtid: string, client = aarav): Promise<Row[]> =>
  (await client.get(`/v1/api/user/mcq/prized/all/get?qtid=${qtid}&page=1&limit=100`)).data;
const wallet = async (client: Client) =>
  (await client.get('/v1/api/wallet/transaction/amount/total')).data.walletAmount;
const register = (client: Client, quizathonId: string, paymentPlatform = 'jx_wallet') =>
  client.post(`${path}/prized/register`, { quizathonId, paymentPlatform });

// The list starts with the running event, then the next, then the one that ended most recently.
// The tests below take them apart in this order.
test('one quizathon runs, one is ahead, and those before have winners and boards', async () => {
  const [running, next, last] = await events();
  const now = service.clock.now();
  expect(Date.parse(running.startDate)).toBeLessThanOrEqual(now);
  expect(Date.parse(running.endDate)).toBeGreaterThan(now);
  expect(next.startDate).toBe(running.endDate);
  for (const { _id } of [running, next, last]) {
    const all = await quizzes(_id);
    // Two days with a quiz every four hours make 48 / 4 = 12.
    expect(all).toHaveLength(12);
    expect(all.every(({ organiser }) => organiser)).toBe(true);
  }
  // An event begins at 00:30 UTC and lasts 48 hours, so it touches three dates. One date must
  // therefore give some of its quizzes but not all.
  const day = `${last.startDate.slice(0, 10)}T00:00:00Z`;
  const ofOneDay = await aarav.get(
    `/v1/api/user/mcq/prized/all/get?qtid=${last._id}&page=1&limit=100&srtd=${day}`,
  );
  expect(ofOneDay.total).toBeGreaterThan(0);
  expect(ofOneDay.total).toBeLessThan(12);

  const visitor = clientOf(service);
  const page = `qtid=${last._id}&page=1&limit=5`;
  const won = await visitor.get(`/v1/api/pl/quizathon/overall/amount/winner/all/get?${page}`);
  expect(won.data.winners[0].totalPrizeAmountInInr).toBeGreaterThanOrEqual(
    won.data.winners[1].totalPrizeAmountInInr,
  );
  const best = await visitor.get(`/v1/api/pl/quizathon/leaderboard/summary/get?${page}`);
  expect(best.data.quizathonLeaderboardSummary).toHaveLength(5);
  const board = `/v1/api/home/mcq/quizathon/organizer/leaderboard/detail/get?${page}`;
  const rated = await visitor.get(`${board}&lbt=avgRating`);
  const [first, second] = rated.data.quizathonOrganizerLeaderboard;
  expect(first.avgRating).toBeGreaterThanOrEqual(second.avgRating);
  // The ratings drawn for the people of the world lie between 3 and 5, so an average above 1 shows
  // that ratings came in.
  expect(second.avgRating).toBeGreaterThan(1);
});

test('one payment registers for all that is left, at the price that the pass allows, once', async () => {
  // Four of the next twelve quizzes cost ₹10, four ₹25, the others nothing.
  const [, next] = await events();
  // The full price is 4 × 10 + 4 × 25 = 140 rupees. Aarav's pass takes 80 off, and the remaining
  // 60 bring his wallet from 500 to 440.
  expect((await register(aarav, next._id)).status).toBe('success');
  expect(await wallet(aarav)).toBe(440);
  expect((await quizzes(next._id)).every(({ hasUserRegistered }) => hasUserRegistered)).toBe(true);
  // He now has an entry in every quiz, so none is open to him, and the refusal must not touch the
  // wallet again.
  expect((await register(aarav, next._id)).status).toBe('user_already_registered_for_quizathon');
  expect(await wallet(aarav)).toBe(440);
  const history = await aarav.get('/v1/api/wallet/transaction/history/debit?page=1&limit=1');
  // The wallet shows one debit for the whole event, not one for each quiz.
  expect(history.data[0]).toMatchObject({
    transactionFlow: 'quizathon_registration',
    transactionAmount: 60,
  });

  // Diya pays the full 140 but holds only 40, so the wallet alone is refused.
  expect((await register(diya, next._id)).status).toBe('wallet_insufficient_balance');
  const order = await register(diya, next._id, 'jx_wallet_razorpay');
  const { data } = await diya.get(`/dev/gateway/order?orderId=${order.data.orderId}`);
  // The mixed platform takes the 40 from her wallet and asks the gateway for the other 100.
  expect(data.amountInRupees).toBe(100);
  // No call verifies this payment: the gateway's own notice registers the player.
  await diya.checkout(order.data.orderId, 'pay');
  expect((await quizzes(next._id, diya)).every((quiz) => quiz.hasUserRegistered)).toBe(true);
  expect(await wallet(diya)).toBe(0);
});

test('a quiz that begins before the payment is through sends all of it back', async () => {
  const [, next] = await events();
  const { data } = await register(diya, next._id, 'razorpay');
  const first = Math.min(...(await quizzes(next._id)).map((quiz) => Date.parse(quiz.startDate)));
  // One second after the earliest start that quiz can no longer be joined, though the other eleven
  // still could.
  setClock(service, first + second);
  await diya.checkout(data.orderId, 'pay');
  // Not even the later quizzes are joined, because the delivery takes all of the order or nothing.
  expect((await quizzes(next._id, diya)).some((quiz) => quiz.hasUserRegistered)).toBe(false);
  // The money comes back to the wallet, not through the gateway: 40 held before plus 140 paid make
  // 180.
  expect(await wallet(diya)).toBe(180);
});

test('after the last quiz nobody can register any more', async () => {
  const [running, , last] = await events();
  const status = 'quizathon_mcqs_registration_not_allowed';
  expect((await register(aarav, last._id)).status).toBe(status);
  // The last quiz begins three hours before the event ends. A minute before the end the event
  // still runs, but nothing is left to join, and Aarav has no entry that would change the answer
  // to already registered.
  setClock(service, Date.parse(running.endDate) - minute);
  expect((await register(aarav, running._id)).status).toBe(status);
});

test('who has played gets one certificate, with the name that was typed first', async () => {
  const [running, , last] = await events();
  const claim = (client: Client, flowId: string, userName: string) =>
    client.post('/v1/api/user/certificate/event/create', {
      flowType: 'quizathon',
      flowId,
      userName,
    });
  // Diya's claim fails because the event still runs, Aarav's on the next line because he has
  // answered nothing in the finished one.
  expect(await claim(diya, running._id, 'Diya')).not.toHaveProperty('data');
  expect(await claim(aarav, last._id, 'Aarav')).not.toHaveProperty('data');
  // The first name consists of invisible characters only. In the second, thirty of them push the
  // readable part past the cut at thirty.
  for (const unseen of ['\u200b\u3164\u2800\u00ad', `${'\u2063'.repeat(30)}Diya`]) {
    expect(await claim(diya, last._id, unseen)).toMatchObject({ http: 400 });
  }
  // Both claims pass the checks before either picture is stored, which is the case that the second
  // look into the map is for. The angle brackets in the first name would break the markup of the
  // drawing if they were not escaped.
  const [one, other] = await Promise.all([
    claim(diya, last._id, 'दिया <शर्मा>'),
    claim(diya, last._id, 'Somebody else'),
  ]);
  expect(one.data.certificateId).toBe(other.data.certificateId);
  const { data } = await diya.get(`${path}/detail/get?qtid=${last._id}`);
  // The event's details carry the same certificate fields as the answer to the claim.
  expect(data.quizathonDetail).toMatchObject(one.data);
  const picture = await send(one.data.certificateMedia.cfUrl, 'GET', {});
  expect(picture.headers['content-type']).toBe('image/jpeg');
});
