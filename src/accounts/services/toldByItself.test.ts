/*
 * Checks what the app must get through to the service without the player's help: the welcome gift,
 * a friend's code and a sign-out. Each group first lets a call go unanswered, then sets a reply in
 * answers and moves the fake clock, in the same run or after one that was cut off. The number of
 * calls shows both that the app asks again and that it stops once it has been heard.
 */
import { appState } from '@/core/services/appState';
import { storageService } from '@/core/services/storage';
import { answerCalls } from '@/identity/testing/answerCalls';
import { secrets } from '@/identity/testing/secretStore';
import { authManager } from './authManager';
import { completeSignIn } from './completeSignIn';
import { greetPlayer } from './greetPlayer';
import { openSignUps } from './openSignUps';
import { signOuts } from './signOuts';

jest.mock('@/platform/credentialStore', () => jest.requireActual('@/identity/testing/secretStore'));

const asha = { userId: 'u1', token: 'token of u1', name: 'Asha' };
const ravi = { userId: 'u2', token: 'token of u2', name: 'Ravi' };
const typed = { username: '9876543210', password: 'her secret' };
const phone = 'this phone';

const yes = { status: 'success' };
const passes = { ...yes, data: { passes: [{ _id: 'p1' }], hasUserPurchasedPass: true } };
/**
 * Filled anew for each test and changed in its course; a call without an entry gets no answer.
 */
let answers: Record<string, object | undefined>;
let calls: ReturnType<typeof answerCalls>;
const count = (end: string) => calls.filter(({ name }) => name.endsWith(end)).length;
/**
 * Moves the clock in seconds and lets promises settle between the timers, which the repeated
 * asking needs.
 */
const wait = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1_000);

beforeEach(async () => {
  jest.useFakeTimers();
  secrets.clear();
  await storageService.removeUserActionBasedInfo();
  appState.set({ userInfo: null, userDeviceMetaInfo: {}, pushToken: phone });
  answers = { 'pass/active/all/get': passes };
  calls = answerCalls(answers);
});
afterEach(() => jest.useRealTimers());

describe.each([
  ['the welcome Zelks', 'promotional/claim'],
  ['the code of a friend whose look-up got lost', 'referral/update'],
])('%s', (_, call) => {
  beforeEach(async () => {
    // A 500 with an empty status counts as unanswered, so the friend's code stays open under this
    // number and completeSignIn finds it.
    const noAnswer = async () => ({ code: 500, status: '' });
    await openSignUps.send(typed.username, 'ABCD1234', noAnswer);
    void completeSignIn({ user: asha, typed });
    await wait(0.5);
    // Exactly one try has been made so far, and it was in vain.
    expect(count(call)).toBe(1);
  });

  test('are asked for until the service has answered, and not again', async () => {
    answers[call] = yes;
    await wait(10);
    // Two is the try in vain plus the one that was answered. Neither greeting the player again nor
    // a long wait may add a third.
    expect(count(call)).toBe(2);
    greetPlayer();
    await wait(100);
    expect(count(call)).toBe(2);
  });

  test('are asked for by the next start, too', async () => {
    // The run that has begun it ends.
    jest.clearAllTimers();
    answers[call] = yes;
    // Greeting is what a start does once the player is signed in, so it stands for the next
    // launch.
    greetPlayer();
    await wait(0);
    expect(count(call)).toBe(2);
  });
});

describe('a sign-out that the service has not heard', () => {
  const getSaid = () =>
    calls
      .filter(({ name }) => name.endsWith('parent/logout'))
      .map(({ body }) => [body.parentId, body.firebaseRegistrationToken]);
  // Shared by the tests of this group and never emptied, so only its last entry is of use.
  const headers: unknown[] = [];

  beforeEach(async () => {
    void completeSignIn({ user: asha, typed });
    await wait(1);
    // Wraps the fetch that answerCalls has put in place, to note the headers of each sign-out on
    // the way.
    const answer = globalThis.fetch;
    globalThis.fetch = ((url, options) => {
      if (String(url).endsWith('logout')) headers.push(options?.headers);
      return answer(url, options);
    }) as typeof fetch;
    void authManager.logout();
    await wait(0.5);
    expect(getSaid()).toEqual([['u1', phone]]);
  });

  // The second try leaves out the push token, because Ravi is in by then and the phone's messages
  // are his.
  test('is said again with the old sign-in, and leaves the phone to whoever is in by then', async () => {
    void completeSignIn({ user: ravi, typed });
    answers['parent/logout'] = yes;
    await wait(100);
    expect(getSaid()).toEqual([
      ['u1', phone],
      ['u1', undefined],
    ]);
    // The call bears Asha's token although Ravi is the current user.
    expect(headers.at(-1)).toMatchObject({ 'X-Access-Token': asha.token, 'X-Caller-Id': 'u1' });
    // The noted sign-out is gone along with Asha's credential.
    expect([...secrets.keys()]).toEqual(['credential.u2']);
  });

  test('is said by the next run of the app', async () => {
    // Drops the waiting repeat, as the end of the app would, so that resume() alone can cause the
    // second call.
    jest.clearAllTimers();
    answers['parent/logout'] = yes;
    void signOuts.resume();
    await wait(1);
    expect(getSaid()).toHaveLength(2);
    expect(secrets.size).toBe(0);
  });

  test('is none any more when the player is back', async () => {
    void completeSignIn({ user: asha, typed });
    // Her userId is on the device again, which ends the asking. The noted sign-out is removed too,
    // or its key would show up below.
    await wait(100);
    expect(getSaid()).toHaveLength(1);
    expect([...secrets.keys()]).toEqual(['credential.u1']);
  });
});
