/*
 * Drives the two ways to a new account, by number and by Google, against canned replies instead of
 * a network. Each test hands answerCalls a map from call name to reply, where undefined stands for
 * no answer, then checks the result, the snackbar text or the bodies that went out. The Google
 * account is whatever token mockGoogle holds at that moment, so a test changes the player by
 * changing that field. The last group covers the look-up of the friend, whose result a sign-up
 * takes along.
 */
import { snackbarMessage } from '@/core/services/snackbarRef';
import { answerCalls } from '@/identity/testing/answerCalls';
import { advertiserEvents } from '@/platform/advertiserEvents';
import { createReferral } from './createReferral';
import { openSignUps } from './openSignUps';
import { signIn } from './signIn';
import { signUp } from './signUp';

jest.mock('@/platform/advertiserEvents', () => ({ advertiserEvents: { log: jest.fn() } }));
/**
 * An object, not a plain string, because the mocked choose() reads the field anew at each call.
 */
const mockGoogle = { token: 'id token' };
jest.mock('./googleAccount', () => ({
  googleAccount: { choose: async () => mockGoogle.token, forget: jest.fn() },
}));
jest.mock('@/platform/credentialStore', () => jest.requireActual('@/identity/testing/secretStore'));

const tara = { userId: 'u1', token: 't1', name: 'Tara' };
const accepted = { status: 'success', data: tara };
/**
 * The spaces around the name are deliberate: the request must carry 'Tara', while the number and
 * password come back in typed as they were entered.
 */
const form = { name: ' Tara ', mobileNumber: '9876543210', password: 'a', otp: '1234' };
const typed = { username: '9876543210', password: 'a' };
const message = () => snackbarMessage.get()?.message;

beforeEach(() => snackbarMessage.set(null));

test('a sign-up names the friend and a letter to show', async () => {
  const calls = answerCalls({ 'in/up/verify': accepted });
  const referral = { referrerId: 'u9', referralCode: 'ABCD1234' };
  expect(await signUp.withCode(form, referral)).toEqual({ user: tara, typed });
  const name = 'Tara';
  // The trimmed name replaces the one from the form, and its first letter in lower case picks the
  // avatar: 'Tara' gives avatar_cap_t.
  expect(calls[0].body).toEqual({ ...form, name, ...referral, avatarName: 'avatar_cap_t' });
});

test.each([
  ['a wrong code', { status: 'invalid_otp' }, 'Entered invalid OTP', 1],
  ['no network', undefined, 'No connection. Please check your internet and try again.', 0],
  ['a broken service', { code: 500 }, 'Something went wrong. Please try again.', 0],
])('%s is called by its name, and a refusal alone counts', async (_, reply, text, refusals) => {
  answerCalls({ 'in/up/verify': reply });
  // Calls to the mock add up over the rows, so the count has to start from zero in each.
  jest.mocked(advertiserEvents.log).mockClear();
  expect(await signUp.withCode(form, {})).toBeUndefined();
  expect(message()).toBe(text);
  expect(advertiserEvents.log).toHaveBeenCalledTimes(refusals);
});

test.each([
  ['is taken for the answer that got lost', accepted, { user: tara, typed }, undefined],
  ['of somebody else stays theirs', { status: 'no' }, undefined, 'User already exists'],
])('an account with this number %s', async (_, reply, result, text) => {
  // The sign-up is turned down as registered, which makes signUp try the same number and password
  // as a sign-in. In the first row that yields a user and no message. In the second the sign-in is
  // refused too, so the first refusal is what the player reads.
  answerCalls({ 'in/up/verify': { status: 'already_registered' }, 'parent/in': reply });
  expect(await signUp.withCode(form, {})).toEqual(result);
  expect(message()).toBe(text);
});

const choose = (email: string) => {
  // The middle one of three parts holds the JSON as base64url. A name outside ASCII shows that its
  // bytes do not get in the way of reading the email.
  const speaksOf = Buffer.from(JSON.stringify({ name: 'तारा', email })).toString('base64url');
  mockGoogle.token = `e30.${speaksOf}.signature`;
};

test('a sign-up with Google whose answer got lost waits for that account alone, and not for good', async () => {
  jest.useFakeTimers();
  const google = 'google/verify';
  // This object is changed further down, after answerCalls has received it, and the later calls
  // follow the change.
  const answers: Record<string, object | undefined> = { [google]: undefined };
  answerCalls(answers);
  choose('Tara@example.com');
  // The answer is lost here, so the code stays noted for this email.
  expect(await signUp.withGoogle(Promise.resolve({ referralCode: 'ABCD1234' }))).toBeUndefined();
  // By then the service knows the account that it has made.
  answers[google] = { ...accepted, data: { ...tara, isNewUser: false } };

  choose('ravi@example.com');
  // Another account must neither count as new nor inherit the code.
  expect(await signIn.withGoogle()).toMatchObject({ user: { isNewUser: false } });
  expect(await openSignUps.findCode('ravi@example.com')).toBe('');

  choose('Tara@example.com');
  expect(await signIn.withGoogle()).toMatchObject({ user: { isNewUser: true } });
  expect(await openSignUps.findCode('tara@example.com')).toBe('ABCD1234');
  // Eight days on, the noted sign-up no longer counts, and the service's own false stands.
  jest.advanceTimersByTime(8 * 24 * 3_600_000);
  expect(await signIn.withGoogle()).toMatchObject({ user: { isNewUser: false } });
  jest.useRealTimers();
});

describe('the friend', () => {
  const known = { status: 'success', data: { _id: 'u9' } };

  test('is looked up once for each code, and left out when nobody has it', async () => {
    const answers = { 'referral/info': known as object };
    const calls = answerCalls(answers);
    const referral = createReferral();
    const found = { referrerId: 'u9', referralCode: 'ABCD1234' };
    expect(await referral.find('abcd1234')).toEqual(found);
    expect(await referral.find('ABCD1234')).toEqual(found);
    // Both spellings are one code, so the second find is answered without a call.
    expect(calls).toHaveLength(1);

    answers['referral/info'] = { status: 'not_found' };
    expect(await referral.find('ZZZZ9999')).toEqual({});
    expect(await referral.find('')).toEqual({});
  });

  test('is asked for again after a time without a network', async () => {
    answerCalls({});
    const referral = createReferral();
    // Without an answer the code is kept but has no referrerId. That result is not remembered as
    // final, so the next find asks again.
    expect(await referral.find('ABCD1234')).toEqual({ referralCode: 'ABCD1234' });
    answerCalls({ 'referral/info': known });
    expect(await referral.find('ABCD1234')).toMatchObject({ referrerId: 'u9' });
  });

  test('keeps no sign-up waiting', async () => {
    jest.useFakeTimers();
    // A fetch that never settles: only a time limit within find can end the wait.
    globalThis.fetch = () => new Promise(() => {});
    const found = createReferral().find('ABCD1234');
    await jest.advanceTimersByTimeAsync(3_000);
    expect(await found).toEqual({ referralCode: 'ABCD1234' });
    jest.useRealTimers();
  });

  test('reaches a sign-up with Google that did not wait for the look-up', async () => {
    // Whose it is nobody can read.
    mockGoogle.token = 'id token';
    const calls = answerCalls({ 'referral/info': known, 'google/verify': accepted });
    await signUp.withGoogle(createReferral().find('ABCD1234'));
    // The look-up was handed over as a pending promise, and its referrerId is still in the body of
    // the last call.
    expect(calls.at(-1)?.body).toMatchObject({ gaToken: 'id token', referrerId: 'u9' });
  });
});
