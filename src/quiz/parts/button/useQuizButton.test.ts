/*
 * Runs useQuizButton against the real navigation and stores, without rendering a screen. The first
 * table checks when a paused pass keeps a member from registering, the second where a visitor is
 * taken after signing in. Each case sets the user and the current route before it renders the
 * hook.
 */
import { act, renderHook } from '@testing-library/react-native';
import { routes, type RouteName } from '@/core/config/routes';
import { uncheckedNavigation as navigation } from '@/core/navigation/navigation';
import { appState } from '@/core/services/appState';
import { askForLoginBottomSheetWithRef } from '@/core/services/askForLoginBottomSheetWithRef';
import type { Mcq } from '@/core/services/records/mcq';
import { passSlice } from '@/core/store/pass';
import { useQuizButton } from './useQuizButton';

/**
 * Dates are relative to now, so the pause stays in the future whenever the tests run; at(2) is 48
 * hours ahead.
 */
const at = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();

// The pause runs from day 1 to day 3: a start on day 2 falls in it, one on day 4 does not. The
// league rows give no date and so keep the default of day 2 from the press below; only the screen
// differs between them.
test.each<[string, Partial<Mcq>, RouteName, boolean]>([
  ['a quiz in the pause', { startDate: at(2) }, routes.home, false],
  ['a quiz after it', { startDate: at(4) }, routes.home, true],
  ['a league in it, on Home', { mcqType: 'daily_prized_quiz_series' }, routes.home, false],
  ['the same among the leagues', { mcqType: 'daily_prized_quiz_series' }, routes.leagueList, true],
])('a member with a pause presses %s', (_, quiz, flow, isLetIn) => {
  appState.set({ userInfo: { userId: 'u1', token: 't1', name: 'Asha' } });
  // Only the dates count.
  const pause = { isPaused: false, pausedFrom: at(1), pausedTill: at(3) };
  passSlice.setPassData({ passPurchasedInfo: { validTill: at(30), ...pause } });
  navigation.reset([{ name: flow }]);
  const { result } = renderHook(() => useQuizButton(flow));
  act(() =>
    result.current.pressQuizButton({ _id: 'q', startDate: at(2), ...quiz } as Mcq, 'register'),
  );
  // Being held back means staying on the same route with the sheet open; being let in means the
  // reverse of both.
  expect(navigation.getCurrentRoute().name).toBe(isLetIn ? routes.prizedQuizRegistration : flow);
  const { phase } = result.current.sheets.passPausedBottomSheetRef;
  expect(phase.get()).toBe(isLetIn ? 'closed' : 'open');
});

test.each<[string, Partial<Mcq>, 'register' | 'pass_exclusive']>([
  ['for members', { mcqType: 'pass_exclusive' }, 'pass_exclusive'],
  ['for some ratings', { minAllowedVnr: 500, maxAllowedVnr: 1500 }, 'register'],
])('a visitor at a quiz %s comes back to it after signing in', (_, quiz, action) => {
  // The user set by the tests above would otherwise still be signed in.
  appState.set({ userInfo: undefined });
  navigation.reset([{ name: routes.home }]);
  const { result } = renderHook(() => useQuizButton(routes.home));
  act(() => result.current.pressQuizButton({ _id: 'q', ...quiz } as Mcq, action));
  // The login sheet must remember the quiz's own page, not the registration or the pass page that
  // a member would reach.
  expect(askForLoginBottomSheetWithRef.getNavigationParams()).toEqual({
    screenName: routes.prizedQuizDetail,
    mcqId: 'q',
  });
});
