/*
 * Checks when the result screen guards its route against the swipe back: after a test it does,
 * coming from the ladder it does not.
 */
import { renderHook, render } from '@testing-library/react-native';
import { routes } from '@/core/config/routes';
import { useGuards } from '@/core/navigation/backGuards';
import { uncheckedNavigation as navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { SscScoreInsightsController } from './SscScoreInsightsController';

// The controller alone sets the guard, so its page can stay empty.
jest.mock('./SscScoreInsightsUI', () => ({ SscScoreInsightsUI: () => null }));

test.each([
  ['a swipe leads back to the ladder', 'SscLevelSelection', true],
  ['right after the test a swipe would lead to its level, and does nothing', 'SscQuizUI', false],
])('%s', (_, fromScreen, hasSwipe) => {
  // The level screen lies below, as it would in use.
  navigation.reset([
    { name: routes.sscLevelSelection },
    { name: routes.sscScoreInsights, params: { data: { quizData: {}, fromScreen } } },
  ]);
  const route = navigation.getCurrentRoute();
  render(
    <RouteContext value={route}>
      <SscScoreInsightsController />
    </RouteContext>,
  );
  // Guards are kept by route key, so the key of the rendered route is asked for.
  expect(renderHook(useGuards).result.current.isGuarded(route.key)).toBe(!hasSwipe);
});
