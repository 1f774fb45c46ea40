/*
 * Draws the phone's stack with four screens, home, plain, guarded and game, and reads what reaches
 * the native side. The tests send a native event or read native props, then compare them with the
 * routes that `navigation` holds. That stack is shared by the whole module, so it is reset before
 * each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { routes, type RouteName } from '@/core/config/routes';
import { useBackKey } from './backGuards';
import { uncheckedNavigation as navigation } from './navigation';
import { ScreenStack } from './ScreenStack';
import type { Route } from './stack';
import { RouteContext } from './useRoute';

const { home, learnMore: plain, vnrTierChangeController: guarded, sscQuiz: game } = routes;

function Guarded() {
  useBackKey(stay);
  return null;
}
const stay = () => true;

const renderScreen = (route: Route) => (
  <RouteContext value={route}>
    <View testID={route.name} />
    {route.name === guarded ? <Guarded /> : null}
  </RouteContext>
);
/**
 * Only the game is marked `isGame`, which narrows its swipe to the edge.
 */
const getScreen = (name: RouteName) => ({ get: () => View, isGame: name === game });

beforeEach(() => {
  render(<ScreenStack renderScreen={renderScreen} getScreen={getScreen} />);
  act(() => navigation.reset([{ name: home }, { name: plain }, { name: guarded }, { name: game }]));
});

test('a long press on the back button of an iPhone takes several screens away at once', () => {
  // Two of four screens go with one event, so home and plain are left.
  fireEvent(screen.getByTestId(game), 'dismissed', { nativeEvent: { dismissCount: 2 } });
  expect(navigation.getRoutes().map(({ name }) => name)).toEqual([home, plain]);
  expect(screen.queryByTestId(game)).toBeNull();
  expect(screen.getByTestId(plain)).toBeVisible();
});

test('a swipe goes back from where the screen has no other use for it', () => {
  type Element = { type: unknown; props: Record<string, unknown> };
  const isScreen = ({ type }: Element) => type === 'RNSScreen';
  const screens: Element[] = screen.UNSAFE_root.findAll(isScreen);
  const swipes = screens.map(({ props }) => [props.gestureEnabled, props.fullScreenSwipeEnabled]);
  const anywhere = [true, 'undefined'];
  const fromTheEdge = [true, 'false'];
  const nowhere = [false, 'undefined'];
  // In stack order: the guarded screen loses its gesture because `Guarded` holds the back key
  // while mounted.
  expect(swipes).toEqual([anywhere, anywhere, nowhere, fromTheEdge]);
});
