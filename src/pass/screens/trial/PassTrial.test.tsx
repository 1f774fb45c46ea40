/*
 * Runs the trial screen against a faked `fetch` and a faked clock. Before each test the claim is
 * set to fail, a user is put in place, the trial is owed to that user, and the screen is rendered
 * as the route above Home. The tests then press a button, let time pass, mend the service or not,
 * and look at the membership, the number of claims and the stack of routes.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { act } from 'react';
import { routes } from '@/core/config/routes';
import { navigation, uncheckedNavigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { appState } from '@/core/services/appState';
import { passSlice } from '@/core/store/pass';
import { passManager } from '../../services/passManager';
import { trialOffer } from '../../services/trialOffer';
import { PassTrialController } from './PassTrialController';

const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();
/**
 * The dates are worked out once, as the module loads, so the pass is already valid when a test
 * begins.
 */
const claimed = {
  transactionObject: {
    passPlanId: 'week',
    passId: 'pass1',
    passValidFrom: inDays(0),
    passValidTill: inDays(7),
    passSnapshot: { _id: 'pass1' },
  },
};

/**
 * Shared by the faked `fetch` and the tests: a test flips `isBroken` to let claims through, and
 * `claims` counts the attempts.
 */
const service = { isBroken: true, claims: 0 };
const names = () => navigation.getRoutes().map(({ name }) => name);
/**
 * The async form lets promises settle between timers, and `act` has the state updates that follow
 * rendered before the next check.
 */
const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1_000));

beforeEach(async () => {
  // Comes first, so that the timers set by rendering and by the faked `fetch` are faked too.
  jest.useFakeTimers();
  Object.assign(service, { isBroken: true, claims: 0 });
  globalThis.fetch = jest.fn(async (url: string) => {
    if (url.endsWith('free/claim')) {
      // Counted before the outcome is known, so failed attempts count as well.
      service.claims += 1;
      // Keeps the claim open for half a second of faked time, in which a test can leave before the
      // answer.
      await new Promise((resolve) => setTimeout(resolve, 500));
      if (service.isBroken) throw new Error('no connection');
    }
    const passes = [{ _id: 'pass1', orders: [] }];
    const data = url.endsWith('free/claim') ? claimed : { passes, hasUserPurchasedPass: false };
    return new Response(JSON.stringify({ code: 200, status: 'success', data }));
  }) as never;
  appState.set({ userInfo: { userId: 'u1', token: 't1', name: 'Asha' } });
  passSlice.clearPassData();
  void trialOffer.owe('u1');
  uncheckedNavigation.reset([{ name: routes.home }, { name: routes.passTrial }]);
  render(
    <RouteContext value={navigation.getCurrentRoute()}>
      <PassTrialController />
    </RouteContext>,
  );
});
afterEach(() => jest.useRealTimers());

/**
 * The screen is rendered without a navigator, so a change of routes does not take it away; the
 * test unmounts it by hand.
 */
const leave = (by: 'explore' | 'skip') => {
  fireEvent.press(screen.getByTestId(`passTrial.${by}`));
  screen.unmount();
};

test('whoever goes on before the answer has the pass as soon as the service can be reached', async () => {
  leave('explore');
  await wait(10);
  expect(passManager.isUserPassMember()).toBe(false);
  service.isBroken = false;
  await wait(60);
  expect(passManager.isUserPassMember()).toBe(true);
  // At least three attempts mean that the claim was repeated after the screen had gone.
  expect(service.claims).toBeGreaterThan(2);
  void trialOffer.bring();
  await wait(10);
  expect(names()).toEqual([routes.home]);
});

test('whoever skips a claim that has failed is offered the week by the next start, once Home is free', async () => {
  // One second outlasts the 500 ms of the claim, so the failure is shown and the skip button
  // exists.
  await wait(1);
  leave('skip');
  await wait(100);
  // Still one claim after 100 seconds: a skipped failure is not tried again in the background.
  expect([names(), service.claims]).toEqual([[routes.home], 1]);
  uncheckedNavigation.push(routes.prizedQuizLobby);
  void trialOffer.bring();
  await wait(10);
  expect(names()).toEqual([routes.home, routes.prizedQuizLobby]);
  navigation.pop();
  await wait(0);
  expect(names()).toEqual([routes.home, routes.passTrial]);
});
