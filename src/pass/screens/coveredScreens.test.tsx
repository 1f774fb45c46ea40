/*
 * Checks what the pause and trial pages do when the service answers after the player has moved on
 * to a lobby. A fake fetch holds the slow call open until the test calls arrive, so the lobby can
 * be put on top first. Each test then looks at the route names twice: with the lobby in front, and
 * after it is popped.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { routes } from '@/core/config/routes';
import { navigation, uncheckedNavigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { appState } from '@/core/services/appState';
import { passSlice } from '@/core/store/pass';
import { PauseMembershipController } from './pause/PauseMembershipController';
import { PassTrialController } from './trial/PassTrialController';

/**
 * Gives a time that many days from now as an ISO string; a day is 86,400,000 ms, so at(2) adds
 * 172,800,000.
 */
const at = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();
const used = { code: 200, status: 'trial_already_claimed' };
const noPass = { code: 200, status: 'success', data: { passes: [{ _id: 'pass' }] } };
const pause = { isPaused: true, pausedFrom: at(1), pausedTill: at(2) };

/** What the service answers to the one call that is slow. */
let arrive = (_reply: object) => undefined as void;
// The eligibility check is answered at once, a pause or claim stays pending, and other calls fail.
// Each pending call replaces arrive, so arrive does nothing useful until the request has gone out;
// hence the settle before it.
global.fetch = jest.fn(async (url: string) => {
  if (url.endsWith('eligible/check')) return new Response(JSON.stringify(used));
  if (!/membership\/(pause|free\/claim)$/.test(url)) throw new Error('no connection');
  return new Promise((resolve) => {
    arrive = (reply) => resolve(new Response(JSON.stringify({ code: 200, ...reply })));
  });
}) as never;

const names = () => navigation.getRoutes().map(({ name }) => name);
/**
 * The async form also lets promises run between timers, and act applies the state updates they
 * cause.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(50));

async function open(name: 'pauseMembership' | 'passTrial', Screen: ComponentType) {
  // Must come before render, which reads the current route for the context. Home lies underneath
  // so that a route is left when the page closes.
  uncheckedNavigation.reset([{ name: routes.home }, { name: routes[name] }]);
  render(
    <RouteContext value={navigation.getCurrentRoute()}>
      <Screen />
    </RouteContext>,
  );
  await settle();
}

beforeEach(() => {
  jest.useFakeTimers();
  appState.set({ userInfo: { userId: 'u1', token: 't1', name: 'Asha' } });
  // Both records are filled so that the pause form shows, and the 5 days keep its handler from
  // stopping early.
  const held = { planId: 'p', passId: 'pass', validTill: at(30), totalPauseDaysAvailable: 5 };
  passSlice.setPassData({ passBannerInfo: { minPlanPrice: 49 }, passPurchasedInfo: held });
});
afterEach(() => jest.useRealTimers());

test('a pause that is agreed on late closes its own page, not the lobby above', async () => {
  await open('pauseMembership', PauseMembershipController);
  fireEvent.press(screen.getByTestId('pauseMembership.pause'));
  await settle();
  act(() => uncheckedNavigation.navigate(routes.prizedQuizLobby));
  arrive({ status: 'success', data: { passOrderInfo: pause } });
  await settle();
  expect(names()).toEqual([routes.home, routes.pauseMembership, routes.prizedQuizLobby]);
  act(() => navigation.pop());
  expect(names()).toEqual([routes.home]);
});

test('a trial that turns out late to be used says so once the player is back', async () => {
  // Removes the plan that beforeEach stored.
  passSlice.clearPassData();
  // Kept before fetch is replaced, since the wrapper hands the other calls on to it.
  const answer = global.fetch;
  global.fetch = (async (url: string) =>
    url.endsWith('all/get') ? new Response(JSON.stringify(noPass)) : answer(url)) as never;
  await open('passTrial', PassTrialController);
  act(() => uncheckedNavigation.navigate(routes.prizedQuizLobby));
  arrive(used);
  await settle();
  expect(names()).toEqual([routes.home, routes.passTrial, routes.prizedQuizLobby]);
  act(() => navigation.pop());
  expect(names()).toEqual([routes.home, routes.passAlreadyClaimed]);
});
