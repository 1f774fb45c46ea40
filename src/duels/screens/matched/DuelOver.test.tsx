/*
 * Follows a player who closes the result and goes on to search for the next duel before the rating
 * check has answered.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { routes } from '@/core/config/routes';
import { navigation, uncheckedNavigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { compareTiers } from '@/quiz/rules/tierChange';
import { vnrManager } from '@/quiz/services/vnrManager';
import { DuelOver } from './DuelOver';

// A bare button stands in for the page, as only the leaving matters here. Jest lifts this call
// above the imports, so the factory fetches `Pressable` itself.
jest.mock('./DuelOverUI', () => {
  const { Pressable } = jest.requireActual('react-native');
  return {
    DuelOverUI: ({ onClose }: { onClose: () => void }) => (
      <Pressable testID="close" onPress={onClose} />
    ),
  };
});

const getPlace = () => navigation.getCurrentRoute().name;

test('a player who is in the next duel when their new tier is known hears of it when they are back', async () => {
  // Replaced below by the function that settles the rating check, which lets the test choose the
  // moment.
  let answer = () => {};
  jest.spyOn(vnrManager, 'checkVNRating').mockReturnValue(
    new Promise((resolve) => {
      answer = () => resolve(compareTiers(900, 1900));
    }),
  );
  uncheckedNavigation.reset([
    { name: routes.home },
    { name: routes.challengeHomeController },
    { name: routes.challengeMatchedController },
  ]);
  render(
    <RouteContext value={navigation.getCurrentRoute()}>
      <DuelOver result={{ newVnr: 1900 } as never} />
    </RouteContext>,
  );
  fireEvent.press(screen.getByTestId('close'));
  expect(getPlace()).toBe(routes.challengeHomeController);
  uncheckedNavigation.push(routes.challengeSearchController);
  await act(async () => answer());
  // The answer is there, but the search stays on top. The tier shows only after the return to the
  // duel home.
  expect(getPlace()).toBe(routes.challengeSearchController);
  await act(async () => navigation.pop());
  expect(getPlace()).toBe(routes.vnrTierChangeController);
});
