/*
 * Runs the pass services against their real store and device storage, with global fetch as the one
 * thing swapped for a mock. A test sets what the service will answer, calls the manager or a
 * loader, and then reads the outcome from the store, the snackbar or the request that went out.
 * The hook before each test signs a player in, empties the pass in the store and cuts the
 * connection. It resets neither device storage nor the request numbers and the bought plan that
 * loadPass keeps in its module, so those carry over from test to test.
 */
import { waitFor } from '@testing-library/react-native';
import { normalizeArrayData } from '@/core/kit/lists';
import { appState } from '@/core/services/appState';
import type { Mcq } from '@/core/services/records/mcq';
import { snackbarMessage } from '@/core/services/snackbarRef';
import { storageService } from '@/core/services/storage';
import { passSlice } from '@/core/store/pass';
import { quizzesSlice } from '@/core/store/quizzes';
import { findPassOffer } from './findPassOffer';
import type { OfferedPlan } from '../rules/purchasedPlan';
import { loadPass, refreshPass, takeInPlan } from './loadPass';
import { passManager } from './passManager';
import { passService } from './passService';

/**
 * Takes fractions as well: 14.5 gives a moment twelve hours past the fourteenth day.
 */
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();
const service = jest.fn();
/**
 * Builds a new Response for every call, as a body can be read only once and one action may send
 * several requests. The code in the body is separate from the HTTP status, which stays 200 unless
 * given.
 */
const answer = (reply: object | undefined, status = 200) =>
  service.mockImplementation(async () => new Response(JSON.stringify(reply), { status }));
/**
 * Puts a membership straight into the store, without a request or a write to the device.
 */
const hold = (validTill: string, durationInDays = 30) => {
  passSlice.setHasUserPurchasedPass(true);
  passSlice.setPassData({ passPurchasedInfo: { planId: 'p', validTill, durationInDays } });
};
const held = () => passSlice.get().passInfo.passPurchasedInfo;

beforeEach(() => {
  appState.set({ userInfo: { userId: 'u1', token: 't1', name: 'Asha' } });
  passSlice.clearPassData();
  // A request that a test has not prepared fails as if offline; the reset also drops replies left
  // over from the test before.
  global.fetch = service.mockReset().mockRejectedValue(new Error('no connection'));
});

test.each([
  ['can be had', { code: 200, status: 'success' }, false],
  ['was claimed', { code: 200, status: 'trial_already_claimed' }, true],
  ['is anybody’s guess when the service is broken', { code: 503, status: 'failure' }, undefined],
  ['is anybody’s guess without an answer', undefined, undefined],
])('the trial %s', async (_, reply, isClaimed) => {
  if (reply) answer(reply);
  expect(await passManager.verifyTrailPassAlreadyClaimed()).toBe(isClaimed);
});

test('codes and dates keep their form on the way', async () => {
  // The content of this reply does not matter here; it only lets the three requests finish so that
  // their addresses can be read.
  answer({ code: 200, status: 'success' });
  const query = () => service.mock.lastCall[0].split('?')[1];
  await passService.checkVoucherValidity('p', '10% & more');
  expect(query()).toBe('fid=p&voc=10%25%20%26%20more');
  await passService.checkReferralValidity('p', 'A#B?C=D');
  expect(query()).toBe('psid=p&rfc=A%23B%3FC%3DD');
  // A bare plus sign in a query is commonly read as a space, which would spoil the offset of the
  // date, so it has to travel as %2B.
  await passService.getRecommendedPassPlan(49, '2026-01-31T10:00:00.000+05:30');
  expect(query()).toBe('amt=49&startDate=2026-01-31T10%3A00%3A00.000%2B05%3A30');
});

describe('the renew banner', () => {
  const flag = 'hasUserClosedHomeRenewPassBanner';
  const isClosed = () => storageService.getDataFromUserActionBasedInfo(flag, false);

  test('comes back for the next renewal, and is written only then', async () => {
    hold(inDays(14.5));
    expect(passManager.isPassNeedToRenewSoon()).toBe(true);
    await storageService.setDataInUserActionBasedInfo(flag, true);
    // Spied on only after the test's own write, so that the count below covers the manager's
    // writes alone.
    const write = jest.spyOn(storageService, 'setDataInUserActionBasedInfo');
    hold(inDays(20));
    expect(passManager.isPassNeedToRenewSoon()).toBe(false);
    // The manager answers without waiting for the flag to be cleared, hence the polling.
    await waitFor(async () => expect(await isClosed()).toBe(false));
    expect(passManager.isPassNeedToRenewSoon()).toBe(false);
    // Reading the flag once more gives the check started by the line above time to finish before
    // the writes are counted.
    await isClosed();
    expect(write).toHaveBeenCalledTimes(1);
  });

  test('is not for players who never had a pass', () => {
    expect(passManager.isPassNeedToRenewSoon()).toBe(false);
  });
});

describe('pausing', () => {
  const pause = { isPaused: true, pausedFrom: inDays(1), pausedTill: inDays(4) };
  const message = 'Not for so long.';
  const refusal = { status: 'pass_membership_pausing_not_allowed', message };
  const order = { passPlanId: 'month', passValidTill: inDays(30), passSnapshot: {} };
  // Both pausing and the list of passes are served here: an address ending in "pause" gets the
  // reply, any other the list. What is in `more` becomes part of the listed order, so a pause can
  // show up in the list even when the reply refuses it.
  const answers = (reply: object, more: object = {}) =>
    service.mockImplementation(async (url: string) => {
      const passes = [{ _id: 'pass1', orders: [{ ...order, ...more }] }];
      const active = { status: 'success', data: { passes } };
      const answer = url.endsWith('pause') ? reply : active;
      return new Response(JSON.stringify({ code: 200, ...answer }));
    });

  test.each<[string, object, object, string]>([
    ['is agreed on', { status: 'success', data: { passOrderInfo: pause } }, pause, 'days: 3'],
    ['went through before, its answer lost', refusal, pause, 'days: 3'],
    ['is refused', refusal, {}, message],
    ['fails with advice', { status: 'failure', message }, {}, message],
    ['fails', { status: 'failure' }, {}, 'Something went wrong. Please try again.'],
  ])('%s', async (_, reply, more, text) => {
    answers(reply, more);
    hold(inDays(30));
    // The pause runs from day 1 to day 4, so the quiz of day 2 falls into it and that of day 5
    // does not. Leaving takes one off the count: 5 becomes 4.
    quizzesSlice.setHomePrized(
      normalizeArrayData([
        { _id: 'caught', hasUserRegistered: true, registrationCount: 5, startDate: inDays(2) },
        { _id: 'later', hasUserRegistered: true, startDate: inDays(5) },
      ] as Mcq[]),
    );
    // Compares by identity, so a row that expects a pause must pass this very object.
    const isPaused = more === pause;
    expect(await passManager.pauseMemberPass(3)).toBe(isPaused);
    expect(snackbarMessage.get()?.message).toContain(text);
    expect(quizzesSlice.get().quizById).toMatchObject({
      caught: { hasUserRegistered: !isPaused, registrationCount: isPaused ? 4 : 5 },
      later: { hasUserRegistered: true },
    });
  });
});

describe('resuming', () => {
  const pause = { isPaused: true, pausedFrom: inDays(1), pausedTill: inDays(3) };
  beforeEach(() => passSlice.setPassData({ passPurchasedInfo: { planId: 'p', ...pause } }));

  test.each([
    [{ status: 'success', data: { passOrderInfo: { isPaused: false, pausedTill: null } } }, true],
    [{ status: 'pass_membership_already_unpaused' }, true],
    [{ status: 'failure' }, false],
    [{ status: 'updated', data: { passOrderInfo: { isPaused: false, pausedTill: null } } }, true],
  ])('%j', async (reply, isRunning) => {
    // The list request that follows a resume gets this same reply. It holds no passes, so keepPass
    // returns before it touches the store.
    answer({ code: 200, ...reply });
    expect(await passManager.resumeMemberPass()).toBe(isRunning);
    expect(held()).toMatchObject(isRunning ? { isPaused: false, pausedTill: null } : pause);
    expect(snackbarMessage.get()?.type).toBe(isRunning ? 'success' : 'error');
  });
});

test('a visitor is offered the fourth longest plan, nothing being recommended', async () => {
  appState.set({ userInfo: {} });
  const plansInfo = Object.fromEntries(
    [7, 30, 90, 180, 365].map((days) => [days, { _id: `plan${days}`, durationInDays: days }]),
  );
  const passes = [{ _id: 'pass1', plansInfo, applicableFlows: ['f'] }];
  answer({ code: 200, status: 'success', data: { passes } });
  // From the longest down the plans last 365, 180, 90 and 30 days, which makes plan30 the fourth.
  expect(await findPassOffer(49)).toMatchObject({
    _id: 'plan30',
    passId: 'pass1',
    applicableFlows: ['f'],
  });
  // The list is the single request, because getRecommendedPassPlan returns an empty record to a
  // visitor without asking.
  expect(service).toHaveBeenCalledTimes(1);
});

test('a slow list of passes holds nobody up: what was last known counts until it comes', async () => {
  jest.useFakeTimers();
  const stored = { planId: 'month', validTill: inDays(9) };
  await storageService.setPassInfo({ passPurchasedInfo: stored });
  const order = { passPlanId: 'year', passValidTill: inDays(99), passSnapshot: {} };
  const list = { code: 200, data: { passes: [{ _id: 'pass1', orders: [order] }] } };
  service.mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, 10_000));
    return new Response(JSON.stringify(list));
  });
  // Not awaited yet: under fake timers it could not settle until the clock is moved on.
  const loading = loadPass();
  await jest.advanceTimersByTimeAsync(4_000);
  expect(await loading).toBeUndefined();
  expect(held()).toMatchObject(stored);
  expect(passSlice.get().hasUserPurchasedPass).toBe(true);
  // Brings the total to 11 seconds, past the 10 that the list takes; its late answer still
  // replaces the stored plan.
  await jest.advanceTimersByTimeAsync(7_000);
  expect(held()).toMatchObject({ planId: 'year' });
  jest.useRealTimers();
});

test('a plan that was bought counts at once, also while the list of passes lags behind', async () => {
  // Without a date the list has no orders and says that the player never had a pass.
  const list = (validTill?: string) => {
    const order = { passPlanId: 'month', passValidTill: validTill, passSnapshot: {} };
    const passes = [{ _id: 'pass1', orders: validTill ? [order] : [] }];
    const data = { passes, hasUserPurchasedPass: validTill !== undefined };
    answer({ code: 200, status: 'success', data });
  };
  list();
  await refreshPass();
  expect(passManager.isUserPassMember()).toBe(false);
  const plan = { _id: 'month', passId: 'pass1', durationInDays: 30, applicableFlows: ['f'] };
  // Nothing was held before, so the end to beat is 0, and a list without orders counts as lagging.
  takeInPlan(plan as OfferedPlan, held());
  expect(passManager.isUserPassMember()).toBe(true);
  await refreshPass();
  expect(held()).toMatchObject({ planId: 'month', passId: 'pass1', applicableFlows: ['f'] });
  expect(passSlice.get().hasUserPurchasedPass).toBe(true);
  // The service's own record, once there is one, is the truth, and so is what becomes of it.
  const validTill = inDays(33);
  // An end later than the one held at the order shows that the list has caught up. That clears the
  // bought plan, and from then on the list is believed, even when it names an earlier end, as
  // below.
  list(validTill);
  await refreshPass();
  expect(held()?.validTill).toBe(validTill);
  list(inDays(31));
  await refreshPass();
  expect(held()?.validTill).not.toBe(validTill);
});

describe('a claimed trial', () => {
  // The claim and the check each get their own reply; other requests, such as the list, get the
  // passes.
  const answers = (claim: object, check: object, passes: object[] = []) =>
    service.mockImplementation(async (url: string) => {
      const reply = url.endsWith('free/claim') ? claim : url.endsWith('check') ? check : {};
      return new Response(JSON.stringify({ code: 200, data: { passes }, ...reply }));
    });
  const refusal = { status: 'trial_already_claimed' };
  const order = { passPlanId: 'week', passValidTill: inDays(7), passSnapshot: { _id: 'pass1' } };

  // A refused claim is explained by asking for the check and the list together. A running pass in
  // the list wins over a used trial, which is why the second row ends as claimed though the check
  // says the same as in the first.
  test.each([
    ['is used up', refusal, [], 'used'],
    [
      'is there, its answer having been lost',
      refusal,
      [{ _id: 'pass1', orders: [order] }],
      'claimed',
    ],
    ['can be asked for again', { status: 'success' }, [], 'refused'],
  ])('%s', async (_, check, passes, end) => {
    answers(refusal, check, passes);
    expect(await passManager.claimTrialPass()).toBe(end);
  });

  const transactionObject = { ...order, passId: 'pass1', passValidFrom: inDays(0) };

  test('outlives a list of passes that was asked for before, and comes after it', async () => {
    answers({ status: 'success', data: { transactionObject } }, {});
    let come = (_: Response) => {};
    // Holds back the answer to the first request, the list, until `come` is called; later requests
    // fall through to the replies above.
    service.mockReturnValueOnce(new Promise<Response>((resolve) => (come = resolve)));
    const listed = refreshPass();
    await passManager.claimTrialPass();
    const data = { passes: [{ _id: 'pass1', orders: [] }], hasUserPurchasedPass: false };
    // Taken at its word, this late list would wipe out the trial. Keeping the trial raised the
    // earliest request number that still counts, so the older answer is dropped.
    come(new Response(JSON.stringify({ code: 200, data })));
    await listed;
    expect(passManager.isUserPassMember()).toBe(true);
  });

  test('is not for who comes next', async () => {
    answers({ status: 'success', data: { transactionObject } }, {});
    const claim = passManager.claimTrialPass();
    // The player changes while the claim is under way, so its success must not reach the store of
    // the next one.
    appState.set({ userInfo: { userId: 'u2', token: 't2', name: 'Ravi' } });
    expect(await claim).toBeUndefined();
    expect(held()).toBeUndefined();
  });
});
