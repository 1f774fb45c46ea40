/** @jest-environment node */
import { minute, second } from '../core/times';
import { clientOf, type Client, type Reply } from '../testing/client';
import { openSocket } from '../testing/openSocket';
import { quizPlayer, setClock } from '../testing/quizPlayer';
import { aarav, diya, service } from '../testing/twoPlayers';

const arena = '/v1/api/user/mcq/arena/quiz';
const zelkArena = {
  questionCategory: 'movies and series',
  title: 'Movie night',
  participationFeeInInr: 30,
  allowedPaymentPlatform: 'jx_zelk',
  inviteType: 'public',
};
/**
 * The same arena for rupees; 25 is within the 40 that Diya's wallet holds.
 */
const cashArena = { ...zelkArena, participationFeeInInr: 25, allowedPaymentPlatform: 'cash' };

const create = (client: Client, wish: object = zelkArena) => client.post(`${arena}/create`, wish);
/**
 * `more` adds fields to the body or overrides the two given here.
 */
const join = (client: Client, mcqId: string, paymentPlatform = 'jx_zelk', more = {}) =>
  client.post(`${arena}/register`, { mcqId, paymentPlatform, ...more });
const start = (client: Client, mcqQuestionnaireId: string) =>
  client.put(`${arena}/starttime/update`, { mcqQuestionnaireId });
const cancel = (client: Client, mcqId: string) => client.put(`${arena}/cancel`, { mcqId });
const detail = (client: Client, mcqId: string) =>
  client.get(`/v2/api/user/mcq/minimal/detail/get?mcqid=${mcqId}`);
/**
 * `query` is appended as it stands, so it has to begin with `&`.
 */
const listed = async (client: Client, query = ''): Promise<Reply['data'][]> =>
  (
    await client.get(
      `/v1/api/user/mcq/prized/all/get?mtyp=arena&sort=-createdAt&page=1&limit=50${query}`,
    )
  ).data;
/**
 * Gives rupees first and Zelks second; the pairs expected below rely on this order.
 */
const money = async (client: Client) => {
  const wallet = await client.get('/v1/api/wallet/transaction/amount/total');
  const zelks = await client.get('/v1/api/user/zelk/balance/get');
  return [wallet.data.walletAmount, zelks.data];
};

/** Both players are in. */
const fill = async (wish: object, platform?: string) => {
  const { _id } = (await create(aarav, wish)).data;
  // The host has to come first: paying is what opens the draft, and before that Diya would be
  // refused.
  for (const client of [aarav, diya]) {
    expect((await join(client, _id, platform)).status).toBe('success');
  }
  return _id;
};

test('from the draft to the prize: the host pays, starts, and the best takes the pool', async () => {
  const draft = (await create(aarav)).data;
  // 25 places at 30 make 750; less a fifth, 600 is left. The pool counts every place, though
  // nobody has registered yet.
  expect(draft).toMatchObject({
    mcqType: 'arena',
    overallPrizePoolInInr: 600,
    registrationCount: 0,
  });
  const isListed = async () => (await listed(diya)).some(({ _id }) => _id === draft._id);
  // Until the host has paid, others neither see the draft nor get in.
  expect(await isListed()).toBe(false);
  expect((await join(diya, draft._id)).status).toBe('mcq_registration_not_allowed');
  await join(aarav, draft._id);
  expect(await isListed()).toBe(true);
  // One open arena per host: the second wish is refused, and the reply names the one that is open.
  const again = await create(aarav);
  expect(again.status).toBe('user_created_active_arena_exist');
  expect(again.data.activeArenaMinimalDetail._id).toBe(draft._id);

  // Connected before Diya joins, or the news of her joining would be missed.
  const lobby = quizPlayer(service, aarav, draft._id);
  const { hear } = await lobby.connect();
  // A host who is alone cannot start.
  expect((await start(aarav, draft._id)).status).toBe('arena_start_not_allowed');
  await join(diya, draft._id);
  expect(await hear('arena_mcq_registrants_updated')).toMatchObject({
    registrantCount: 2,
    profiles: [{ name: 'Aarav' }, { name: 'Diya' }],
  });
  // Unlike the 600 above, this counts only those who are in: two fees of 30 make 60, less a fifth
  // is 48.
  expect((await detail(diya, draft._id)).data.currentPrizePoolInInr).toBe(48);
  // With Diya in, the host can no longer call it off.
  expect((await cancel(aarav, draft._id)).status).toBe('arena_cancel_not_allowed');
  // Only the host may start; for Diya the answer is the same as if there were no such arena.
  expect((await start(diya, draft._id)).status).toBe('not_found');
  await start(aarav, draft._id);
  const { startDate, endDate } = await hear('arena_mcq_about_to_start');
  expect(Date.parse(startDate) - service.clock.now()).toBeLessThanOrEqual(10 * second);

  // Five seconds in, the first question is open to both.
  setClock(service, Date.parse(startDate) + 5 * second);
  for (const client of [aarav, diya]) {
    const player = quizPlayer(service, client, draft._id);
    const { ongoingQuestion } = (await player.ask()).data;
    await player.answer(ongoingQuestion, { pick: client === diya ? 'right' : 'wrong' });
  }
  // A few seconds past the end, so that the prizes have been settled.
  setClock(service, Date.parse(endDate) + 4 * second);
  // Diya had 50 Zelks, paid 30 and won the pool of 48, which makes 68. Aarav only loses his fee,
  // as the first rank takes everything.
  expect([await money(aarav), await money(diya)]).toEqual([
    [500, 90],
    [40, 68],
  ]);
});

// `after` is what Diya has once she has paid, rupees first: 50 - 30 = 20 Zelks in one case, 40 -
// 25 = 15 rupees in the other.
test.each([
  { name: 'Zelks', wish: zelkArena, platform: 'jx_zelk', after: [40, 20] },
  { name: 'rupees', wish: cashArena, platform: 'jx_wallet', after: [15, 50] },
])('nobody starts: everybody gets the $name back, once', async ({ wish, platform, after }) => {
  const before = [await money(aarav), await money(diya)];
  const mcqId = await fill(wish, platform);
  expect(await money(diya)).toEqual(after);
  // One minute more than the host has to start.
  service.shiftClock(11 * minute);
  expect([await money(aarav), await money(diya)]).toEqual(before);
  expect((await detail(diya, mcqId)).status).toBe('not_found');
  // The list still shows the arena as cancelled, although its detail is gone.
  expect((await listed(diya)).find(({ _id }) => _id === mcqId).status).toBe('cancelled');
  // Time goes on to show that the refund is not paid a second time.
  service.shiftClock(30 * minute);
  expect(await money(diya)).toEqual(before[1]);
});

test.each([
  { name: 'Zelks', wish: zelkArena, platform: 'jx_zelk' },
  { name: 'rupees', wish: cashArena, platform: 'jx_wallet' },
])('nobody answers anything: the $name go back to those who paid', async ({ wish, platform }) => {
  const before = [await money(aarav), await money(diya)];
  const mcqId = await fill(wish, platform);
  await start(aarav, mcqId);
  // Past the ten seconds before the first question, so there is one to ask for.
  service.shiftClock(15 * second);
  // The phone sends an empty answer when a question's time is up.
  const player = quizPlayer(service, aarav, mcqId);
  await player.answer((await player.ask()).data.ongoingQuestion, { pick: 'nothing' });
  // Long enough for all seven questions to pass and the result to be settled.
  service.shiftClock(10 * minute);
  expect([await money(aarav), await money(diya)]).toEqual(before);
  expect((await aarav.get('/v1/api/user/profile/vnr/get')).data.vnr).toBe(1150);
  const { data } = await diya.get('/v1/api/user/notification/mcq/all/get?hc=true&page=1&limit=1');
  expect(data.notifications[0].otherInfo).toMatchObject({ isUnanswered: true });
  const told = (await detail(diya, mcqId)).data;
  // This one did start, so its detail can still be read, unlike that of an arena nobody started.
  expect(told).toMatchObject({ status: 'cancelled', hasArenaQuizStarted: true });
});

test('the call to an arena that starts names what there is to win, and in what', async () => {
  const mcqId = await fill({ ...zelkArena, participationFeeInInr: 7 });
  // Two fees of 7 make 14; less a fifth that is 11.2, shown as 11.
  expect((await detail(aarav, mcqId)).data.currentPrizePoolInInr).toBe(11);
  const { hear } = await openSocket(service, diya, '/connect');
  await start(aarav, mcqId);
  // The fee was paid in Zelks, so the call has to name them along with the amount.
  expect(await hear('registered_prized_mcq_is_live')).toMatchObject({
    mcqOverallPrizePoolInInr: 11,
    allowedPaymentPlatforms: ['jx_zelk'],
  });
});

// The clock has already cancelled the arena. The host gets a reason, cancelling again counts as a
// success, and anybody else is told that there is no such arena.
test('a host who comes back too late hears why nothing starts', async () => {
  const mcqId = await fill(zelkArena);
  service.shiftClock(11 * minute);
  const reply = await start(aarav, mcqId);
  expect(reply).toMatchObject({ status: 'arena_cancelled', message: expect.any(String) });
  expect((await cancel(aarav, mcqId)).status).toBe('success');
  expect((await start(diya, mcqId)).status).toBe('not_found');
});

test('promotional Zelks come back as what they were', async () => {
  // `Object` gets past the declared type of the reply, which does not offer this field.
  const promotional = async () =>
    Object(await diya.get('/v1/api/user/zelk/balance/get')).promotionalZelkBalance;
  const gift = await promotional();
  const { data } = await create(diya);
  await join(diya, data._id);
  // The fee is taken from the promotional Zelks, so the refund has to go back there and not to the
  // others.
  expect(await promotional()).toBe(gift - 30);
  expect((await cancel(diya, data._id)).status).toBe('success');
  // A second cancellation must not pay again; the balance below would then be 30 too high.
  await cancel(diya, data._id);
  expect(await promotional()).toBe(gift);
});

test('a private arena lets in those who know its code', async () => {
  const { _id } = (await create(aarav, { ...zelkArena, inviteType: 'private' })).data;
  await join(aarav, _id);
  const { lobbyJoiningCode: code, feedShareUrl } = (await detail(aarav, _id)).data;
  expect(new URL(feedShareUrl).searchParams.get('code')).toBe(code);
  const [seen] = (await listed(diya)).filter((one) => one._id === _id);
  // The whole record is searched as text, so the code cannot slip out through a field such as the
  // share link.
  expect(JSON.stringify(seen)).not.toContain(code);
  expect((await join(diya, _id)).status).toBe('mcq_registration_not_allowed');
  // Searching in small letters finds the code all the same, and it also makes Diya a guest: the
  // join that was refused above now succeeds, though it sends no code.
  const search = `/v1/api/user/mcq/search/all/get?ljc=${code.toLowerCase()}`;
  expect((await diya.get(search)).data).toMatchObject([{ _id, lobbyJoiningCode: code }]);
  expect((await join(diya, _id)).status).toBe('success');
});

test('the gateway opens an arena too, and an unpaid one is forgotten', async () => {
  const { _id } = (await create(diya, cashArena)).data;
  const order = await join(diya, _id, 'razorpay');
  const result = await diya.checkout(order.data.orderId, 'pay');
  const verify = '/v1/api/user/mcq/payment/gateway/success/verify';
  expect((await diya.put(verify, { ...result, mcqId: _id })).status).toBe('success');
  // The verified payment has done both: the host is registered and the draft is open.
  expect((await detail(diya, _id)).data).toMatchObject({ registrationCount: 1, status: 'active' });

  // Drafts do not count as open, so Aarav may have two. One he deletes himself, the other runs out
  // of time.
  const [unpaid, dropped] = [await create(aarav), await create(aarav)].map(({ data }) => data._id);
  await aarav.put('/v1/api/user/mcq/delete', { mcqQuestionnaireId: dropped });
  expect((await join(aarav, dropped)).status).toBe('not_found');
  // One second past the ten minutes that the host has to pay.
  service.shiftClock(10 * minute + second);
  expect((await join(aarav, unpaid)).status).toBe('not_found');
});

// Aarav and 23 bots fill 24 of the 25 places, so Diya takes the last one.
test('when the last place is taken, there are five more, once', async () => {
  const players = [aarav.by.userId];
  const { mcqId } = service.makeQuiz({
    mcqType: 'arena',
    participationFeeInInr: 10,
    maxAllowedRegistrations: 25,
    overallPrizePoolInInr: 200,
    players,
    bots: 23,
    startsInSeconds: 300,
  });
  const lobby = quizPlayer(service, aarav, mcqId);
  const { hear } = await lobby.connect();
  expect((await join(diya, mcqId, 'jx_wallet')).status).toBe('success');
  expect(await hear('arena_registration_slot_increased')).toEqual({
    newMaxAllowedRegistrations: 30,
  });
  // The pool grows with the places: 30 at 10 make 300, less a fifth is 240.
  expect((await detail(diya, mcqId)).data).toMatchObject({
    registrationCount: 25,
    maxAllowedRegistrations: 30,
    overallPrizePoolInInr: 240,
  });
});

test('people of the world keep arenas open, and some have been won', async () => {
  const visitor = clientOf(service);
  const { data } = await visitor.get(
    '/v1/api/home/mcq/prized/all/get?mtyp=arena&sort=-createdAt&page=1&limit=50',
  );
  const count = (status: string) =>
    data.filter((one: { status: string }) => one.status === status).length;
  // Lower bounds, as the seeds and the upkeep decide how many there are.
  expect(count('active')).toBeGreaterThanOrEqual(2);
  expect(count('completed')).toBeGreaterThanOrEqual(3);
  expect(count('cancelled')).toBe(0);
  const zelks = await listed(aarav, '&pps=zelk&qc=sports');
  expect(zelks.every(({ questionCategory }) => questionCategory === 'sports')).toBe(true);
  const over = data.find((one: { status: string }) => one.status === 'completed');
  // Visitors may read the board of an arena that is over; three rows are asked for, and three have
  // to come.
  const board = await visitor.get(`/v1/api/pl/mcq/leaderboard/get?mcqid=${over._id}&limit=3`);
  expect(board.data.leaderboard).toHaveLength(3);
});
