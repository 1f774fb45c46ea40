/** @jest-environment node */
import { minute } from '../core/times';
import type { Service } from '../startService';
import { clientOf, signIn, startTestService, type Client } from '../testing/client';
import { demoPlayers } from './demoPlayers';
import { nextGuess, type Guesses } from './rules/guesses';
import { codeTries, newCode, tryCode } from './rules/oneTimeCode';

describe('a one-time code', () => {
  // One held code serves each case, because tryCode never changes what it is given: a wrong try
  // comes back as a new record in `left`.
  const held = newCode('1234', 0);
  // The code expires at exactly 10 * minute: one millisecond earlier it still works, at that
  // moment it no longer does. A right or late try gives no `left`, hence undefined, while one
  // wrong try leaves 5 - 1 = 4.
  test.each([
    ['right', '1234', 0, true, undefined],
    ['right in the last moment', '1234', 10 * minute - 1, true, undefined],
    ['right, but ten minutes old', '1234', 10 * minute, false, undefined],
    ['wrong', '1235', 0, false, codeTries - 1],
  ])('%s', (_case, given, now, isRight, triesLeft) => {
    const result = tryCode(held, given, now);
    expect(result.isRight).toBe(isRight);
    expect(result.left?.triesLeft).toBe(triesLeft);
  });

  test('is gone after five wrong tries, even for the right one', () => {
    let left: ReturnType<typeof newCode> | undefined = held;
    // Each try has to be fed with what the one before left. triesLeft goes 4, 3, 2, 1, and the
    // fifth wrong try leaves undefined, which tryCode refuses whatever is given.
    for (let tries = 0; tries < codeTries; tries += 1) left = tryCode(left, '0000', 0).left;
    expect(tryCode(left, '1234', 0).isRight).toBe(false);
  });
});

test('after five guesses at a password in a row, each waits for its turn', () => {
  let held: Guesses | undefined;
  // Five guesses at 0 are free and put the next turn at 2000. The sixth, at 100, waits 1900 and
  // moves the turn to 4000; the seventh, also at 100, waits 3900 and moves it to 6000; the one at
  // 5000 waits the last 1000.
  const waits = [0, 0, 0, 0, 0, 100, 100, 5000].map((now) => {
    const { wait, guesses } = nextGuess(held, now);
    held = guesses;
    return wait;
  });
  expect(waits).toEqual([0, 0, 0, 0, 0, 1900, 3900, 1000]);
});

let service: Service;
let visitor: Client;
beforeAll(async () => {
  service = await startTestService();
  visitor = clientOf(service);
});
// Several tests register the same number or change a demo player, so they need a world that starts
// over.
beforeEach(() => service.reset());
afterAll(() => service.stop());

/**
 * Asks for a code first, since verify accepts only a code that is held for that number. The answer
 * to init is ignored, so a refusal shows up in the answer to verify. Fields in `more` win over the
 * defaults, such as a wrong otp.
 */
const signUp = async (mobileNumber: string, more = {}) => {
  await visitor.get(`/v1/api/parent/in/up/init?mn=${mobileNumber}`);
  return visitor.post('/v1/api/parent/in/up/verify', {
    name: 'Tara',
    mobileNumber,
    password: 'first',
    otp: '1234',
    avatarName: 'avatar_cap_t',
    ...more,
  });
};

test('sign-up, sign-in and recovery with codes that work once', async () => {
  const number = '9111111111';
  const wrong = await signUp(number, { otp: '9999' });
  expect(wrong.status).toBe('invalid_otp');
  expect(wrong).not.toHaveProperty('data');

  const { data } = await signUp(`0${number}`);
  expect(data).toMatchObject({ name: 'Tara', mobileNumber: number, mobileNumberVerified: true });
  expect(data.userId).toMatch(/^[0-9a-f]{24}$/);
  expect(data.referralCode).toMatch(/^[A-Z0-9]{8}$/);
  expect((await visitor.get(`/v1/api/parent/in/up/init?mn=${number}`)).status).toBe(
    'already_registered',
  );

  const recovery = '/v1/api/parent/in/recover/pwd/mobile';
  expect((await visitor.get(`${recovery}/init?mn=9222222222`)).status).toBe('not_found');
  expect((await visitor.get(`${recovery}/init?mn=${number}`)).status).toBe('Success');
  const change = { mobileNumber: number, password: 'second', otp: '1234' };
  const earlier = clientOf(service, data);
  expect((await earlier.get('/v1/api/parent')).http).toBe(200);
  expect((await visitor.put(`${recovery}/verify`, change)).status).toBe('success');
  expect((await earlier.get('/v1/api/parent')).http).toBe(401);
  // The right try before this one removed the code, so the same request now finds nothing held.
  expect((await visitor.put(`${recovery}/verify`, change)).status).toBe('invalid_otp');

  const enter = (password: string) =>
    visitor.post('/v1/api/parent/in', { username: number, password });
  expect((await enter('first')).status).toBe('invalid_credentials');
  expect((await enter('second')).data.userId).toBe(data.userId);
});

test('two sign-ups at once make one account', async () => {
  await visitor.get('/v1/api/parent/in/up/init?mn=9111111111');
  const body = { name: 'Tara', mobileNumber: '9111111111', password: 'x', otp: '1234' };
  // Whichever request finishes hashing first takes the code and the number. The other finds the
  // number taken before its code is looked at, so it hears already_registered and not invalid_otp.
  // Sorting makes the order of finishing irrelevant.
  const both = [1, 2].map(() => visitor.post('/v1/api/parent/in/up/verify', body));
  const statuses = (await Promise.all(both)).map(({ status }) => status).sort();
  expect(statuses).toEqual(['already_registered', 'success']);
});

test('Google makes an account once, and gives the app a credential of its own', async () => {
  const payload = { email: 'Zoya@Example.com', name: 'Zoya' };
  const gaToken = `x.${Buffer.from(JSON.stringify(payload)).toString('base64url')}.x`;
  const verify = () => visitor.post('/v1/api/parent/auth/google/verify', { gaToken });
  const { data } = await verify();
  expect(data).toMatchObject({ isNewUser: true, email: 'zoya@example.com', emailVerified: true });
  expect((await verify()).data).toMatchObject({ isNewUser: false, userId: data.userId });

  // This password comes from the first verify, and must still work after the second has issued
  // another. Sent with iph it is looked up among the app's credentials; without, it is tried as
  // the player's own password, and this account has none.
  const silent = { username: data.email, password: data.password };
  const replay = (iph: boolean) => visitor.post('/v1/api/parent/in', { ...silent, iph });
  expect((await replay(true)).data.userId).toBe(data.userId);
  expect((await replay(false)).status).toBe('invalid_credentials');
});

test('a referral code links two players once', async () => {
  const aarav = await signIn(service);
  const owner = service.world.accounts.players.get(aarav.by.userId);
  const code = owner?.referralCode ?? '';
  const { data } = await visitor.get(`/v1/api/parent/in/referral/info?ref=${code}`);
  expect(data._id).toBe(aarav.by.userId);

  const joined = await signUp('9111111111', { referrerId: data._id, referralCode: code });
  const tara = clientOf(service, joined.data);
  const friends = await aarav.get('/v1/api/user/zelk/referral/earned/all/get?page=1&limit=10');
  // The seeds give this player three friends, and the new one makes four.
  expect(friends).toMatchObject({ total: 4 });
  expect(friends.data.profileDetails[0]).toMatchObject({ id: tara.by.userId, name: 'Tara' });

  const use = (client: Client, referralCode: string) =>
    client.put('/v2/api/parent/referral/update', { referralCode });
  // The new player was linked at sign-up, and that is checked before the code itself, so a valid
  // code is refused too.
  expect((await use(tara, code)).message).toMatch(/already/);
  expect((await use(aarav, code)).message).toMatch(/own/);
  expect((await use(aarav, joined.data.referralCode)).message).toMatch(/joined with your code/);
  expect((await use(aarav, 'NOBODY00')).message).toMatch(/No player/);
});

test('logging out ends the token of this device only', async () => {
  const phone = await signIn(service);
  const tablet = clientOf(
    service,
    { ...phone.by, name: phone.by.userName, token: (await signIn(service)).token },
    { 'x-device-id': 'tablet' },
  );
  const isIn = async (client: Client) => (await client.get('/v1/api/parent')).http === 200;
  expect([await isIn(phone), await isIn(tablet)]).toEqual([true, true]);
  for (const [client, firebaseRegistrationToken] of [
    [phone, 'of the phone'],
    [tablet, 'of the tablet'],
  ] as const) {
    await client.put('/v1/api/parent/firebase/token/update', { firebaseRegistrationToken });
  }
  // What the app sends is the newest token that it knew at sign-in.
  await phone.put('/v2/api/parent/logout', { firebaseRegistrationToken: 'of the tablet' });
  // The phone named the tablet's push token, yet it is the phone that is out and its own push
  // token that is gone: the session making the call decides, not the token sent.
  expect([await isIn(phone), await isIn(tablet)]).toEqual([false, true]);
  const { pushTokens = [] } = service.world.accounts.players.get(phone.by.userId) ?? {};
  expect(pushTokens.map(({ token }) => token)).toEqual(['of the tablet']);
});

test('a deleted account leaves nothing behind, and its number is free', async () => {
  const aarav = await signIn(service);
  await aarav.put('/v2/api/parent/delete', { deletionReason: 'other', deletionMessage: null });
  expect((await aarav.get('/v1/api/parent')).status).toBe('unauthorized');
  const { money, notifications, pass, profile } = service.world;
  const books = [money.wallets, money.zelks, notifications.lists, pass.memberships, profile.stats];
  expect(books.some((book) => book.has(aarav.by.userId))).toBe(false);
  expect((await signUp('9000000001')).status).toBe('success');
});

test('an e-mail counts once its link was opened, and for one account only', async () => {
  const diya = await signIn(service, { mobileNumber: '9000000002', password: 'quiz1234' });
  const give = (email: string) => diya.post('/v1/api/parent/auth/email', { email });
  const check = async () => (await diya.get('/v2/api/parent/email/verification/check')).status;
  expect((await give('aarav@example.com')).status).toBe('email_taken');
  expect((await give('diya@example.com')).status).toBe('success');
  expect(await check()).toBe('pending');
  await visitor.get(`/dev/email/verify?uid=${diya.by.userId}`);
  expect(await check()).toBe('success');
  expect((await diya.get('/v1/api/user/zelk/balance/get')).data).toBe(60);
});

test('whoever floods a player with passwords is sent away, and the right one starts anew', async () => {
  const [{ mobileNumber: username }] = demoPlayers;
  const guess = (password: string) => visitor.post('/v1/api/parent/in', { username, password });
  // Four wrong guesses and the right one make five, so none has to wait, and the right one deletes
  // the count.
  await Promise.all(['a', 'b', 'c', 'd'].map(guess));
  expect((await guess('quiz1234')).status).toBe('success');
  // Sent together, five are free and the next five wait about 2, 4, 6, 8 and 10 seconds. The
  // eleventh would wait about 12, over the limit of 10, and is refused without hashing, so it wins
  // the race. The catch keeps a guess that fails after the test from becoming an unhandled
  // rejection.
  const flood = Array.from({ length: 12 }, () => guess('wrong').catch(() => undefined));
  expect((await Promise.race(flood))?.http).toBe(429);
});

test('without the controls a one-time code is drawn, and stands in the log alone', async () => {
  const lines: string[] = [];
  const log = (line: string) => lines.push(line);
  const plain = await startTestService({ controls: false, world: 'empty', log });
  const numbers = ['9111111111', '9111111112', '9111111113'];
  for (const number of numbers) {
    await clientOf(plain).get(`/v1/api/parent/in/up/init?mn=${number}`);
  }
  // Stopped before the checks, so that a failing one does not leave this extra service running.
  await plain.stop();
  // A line of another form gives undefined, and each line counts, so the log must hold these three
  // and nothing else.
  const codes = lines.map((line) => / …111\d is (\d{4})\.$/.exec(line)?.[1]);
  expect(codes).toHaveLength(3);
  // A single drawn code may be 1234 by chance. This fails only if all three are, which random
  // draws bring about once in a million million runs.
  expect(new Set(codes)).not.toEqual(new Set(['1234']));
  expect(codes).not.toContain(undefined);
});
