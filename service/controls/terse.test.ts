/** @jest-environment node */
import { areas } from '../areas';
import type { Area } from '../core/area';
import type { Service } from '../startService';
import { signIn, startTestService } from '../testing/client';
import { askedForData, unread } from './terseReplies';

let service: Service;
// All tests share this service, which counts its replies and reads, so a request added to one test
// can change what a later one gets.
beforeAll(async () => {
  service = await startTestService({ terse: true });
});
afterAll(() => service.stop());

test('every call that the lists name is there', () => {
  const named = Object.values<Area>(areas).flatMap(({ calls = [] }) =>
    calls.map(({ url }) => url.replace(/^\/v\d\/api\//, '')),
  );
  const unknown = [...unread, ...askedForData].filter((path) => {
    const pattern = new RegExp(`^${path.replaceAll('*', '[^/]+')}$`);
    return !named.some((url) => pattern.test(url));
  });
  expect(unknown).toEqual([]);
});

test('the same player gets the same token at each sign-in, and may go on with it', async () => {
  const [first, second] = [await signIn(service), await signIn(service)];
  expect(second.token).toBe(first.token);
  expect((await second.get('/v1/api/user/zelk/balance/get')).status).toBe('success');
});

test('a yes says no more than was promised, a refusal says what it is', async () => {
  const aarav = await signIn(service);
  const seen = { firebaseRegistrationToken: 'phone' };
  // The first two are calls that nobody reads, and the length of the path picks their reply: 36
  // characters, 36 % 5 = 1, an empty text with code 200; 33 give 3, the status `updated`. The
  // third has its status changed to `fetched`, and the transfer is refused by the rules.
  const replies = [
    await aarav.put('/v1/api/parent/firebase/token/update', seen),
    await aarav.put('/v1/api/user/mcq/duel/online/mark'),
    await aarav.get('/v1/api/wallet/transaction/amount/total'),
    await aarav.post('/v1/api/user/zelk/transfer', { amount: 100, createdFor: aarav.by }),
  ];
  expect(replies.map(({ status }) => status)).not.toContain('success');
  expect(replies[2].data.walletAmount).toBeGreaterThan(0);
  expect(replies[3].message).toBeTruthy();
});

test('a quiz does not say who has made it', async () => {
  const aarav = await signIn(service);
  const lists = '/v1/api/user/mcq/prized/all/get?page=1&limit=5';
  const { data } = await aarav.get(`${lists}&st=active`);
  expect(data[0].title).toBeTruthy();
  expect(data[0]).not.toHaveProperty('createdBy');
});

test('what is not there is left out in one reply, and stands as an empty record in the next', async () => {
  const aarav = await signIn(service);
  const ask = async () =>
    (await aarav.get('/v1/api/user/mcq/prized/all/get?page=1&limit=5&st=active')).data[0];
  // Which form comes first depends on the path's length and on how often it was asked before,
  // hence the sort below, which puts `undefined` last.
  const channels = [await ask(), await ask()].map(({ channelInfo }) => JSON.stringify(channelInfo));
  expect(channels.sort()).toEqual(['{}', undefined]);
  const search = '/v1/api/user/mcq/search/all/get?ljc=NOBODY';
  const found: string[] = [];
  // A path fails at most once, and a failure does not move the turn between the two ways to say
  // nothing. So at least four answers are left, and four in a row hold two of each kind.
  for (let i = 0; i < 5; i += 1) found.push((await aarav.get(search)).status);
  // One read in eight fails.
  const answers = found.filter((status) => status !== 'failure').slice(0, 4);
  expect(answers.sort()).toEqual(['not_found', 'not_found', 'success', 'success']);
});
