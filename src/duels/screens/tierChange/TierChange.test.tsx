/*
 * Checks the tier change screen against the real navigation stack: what it says for a move up or
 * down, when it can be closed, and where the player is afterwards. Timers are faked so that the
 * slide can be run through at once, and the back key is mocked so that its handler can be called
 * by hand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { uncheckedNavigation as navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { backKey } from '@/platform/backKey';
import { compareTiers } from '@/quiz/rules/tierChange';
import { VNRTierChangeController } from './VNRTierChangeController';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

jest.mock('@/platform/backKey', () => ({ backKey: { on: jest.fn(() => () => undefined) } }));

/** As after a quiz: its opener leaves the play for the leaderboard. */
function open(before: number, after: number) {
  const onBadgeClose = jest.fn(() => {
    navigation.pop();
    navigation.push('prizedQuizLeaderboard');
  });
  const data = { ...compareTiers(before, after), onBadgeClose };
  navigation.reset([{ name: 'Home' }]);
  navigation.push('PrizedQuizParticipation');
  navigation.push('VnrTierChangeController', { data });
  // The context must hold the current route, since the screen closes only if its own key is on
  // top.
  render(
    <RouteContext value={navigation.getCurrentRoute()}>
      <VNRTierChangeController />
    </RouteContext>,
  );
  return onBadgeClose;
}
const getStack = () => navigation.getRoutes().map(({ name }) => name);

test.each([
  ['up', 800, 1020, ['Congratulations !', 'You moved up to', 'Enthusiast', '1020 VNR']],
  ['down', 1020, 980, ['Oops !', 'You moved down to', 'Novice', '980 VNR']],
])('%s: the screen says so, and can be closed once the badges have changed', (...words) => {
  const [, before, after, texts] = words;
  const onBadgeClose = open(before, after);
  texts.forEach((text) => expect(screen.getByText(text)).toBeTruthy());
  expect(screen.queryByTestId('tierChange.close')).toBeNull();

  act(() => jest.advanceTimersByTime(2000));
  const button = screen.getByTestId('tierChange.close');
  fireEvent.press(button);
  // The second press finds another route on top and does nothing. The first took the stack from
  // Home, play and tier change to Home and play; the opener then swapped the play for the
  // leaderboard.
  fireEvent.press(button);
  expect(onBadgeClose).toHaveBeenCalledTimes(1);
  expect(getStack()).toEqual(['Home', 'prizedQuizLeaderboard']);
});

test('the back key closes it like the button', () => {
  const onBadgeClose = open(800, 1020);
  // The handler that the screen registered last. No time has passed here, so the back key works
  // before the close button is there.
  const pressBack = jest.mocked(backKey.on).mock.lastCall?.[0];
  expect(pressBack?.()).toBe(true);
  expect(onBadgeClose).toHaveBeenCalledTimes(1);
  expect(getStack()).toEqual(['Home', 'prizedQuizLeaderboard']);
});
