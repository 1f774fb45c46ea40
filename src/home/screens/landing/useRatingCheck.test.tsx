/*
 * Checks when the news of a changed tier may open its screen, with a mocked rating service. Each
 * test resets the navigation stack, mounts the hook in the route context of the Home entry, and
 * then looks at the current route or at the calls that the service received.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { routes } from '@/core/config/routes';
import { uncheckedNavigation as navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { appState, type UserInfo } from '@/core/services/appState';
import type { TierChangeResult } from '@/quiz/rules/tierChange';
import { vnrManager } from '@/quiz/services/vnrManager';
import { useRatingCheck } from './useRatingCheck';

const place = () => navigation.getCurrentRoute().name;

test('a change of tier that is known late does not cover a quiz; it is told back home', async () => {
  let answer = (_: TierChangeResult) => {};
  // Stays open until the test calls answer, so that a quiz can be opened between the request and
  // its reply.
  const reply = new Promise<TierChangeResult>((resolve) => (answer = resolve));
  jest.spyOn(vnrManager, 'checkVNRating').mockReturnValue(reply);
  appState.set({ userInfo: { userId: 'u1', token: 't1' } as UserInfo });
  navigation.reset([{ name: routes.home }]);
  const home = navigation.getCurrentRoute();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <RouteContext value={home}>{children}</RouteContext>
  );
  const goOn = jest.fn();
  renderHook(() => useRatingCheck(true, goOn), { wrapper });

  navigation.navigate(routes.prizedQuizParticipation);
  // Home is not the current route when the reply arrives, so the hook holds the result back. The
  // pop that follows is the change of route that lets it go on.
  await act(async () => answer({ action: 'promoted' } as TierChangeResult));
  expect(place()).toBe(routes.prizedQuizParticipation);
  act(() => navigation.pop());
  expect(place()).toBe(routes.vnrTierChangeController);
  act(() => navigation.pop());
  expect(place()).toBe(routes.home);
  expect(goOn).not.toHaveBeenCalled();
});

test('a screen that a link has opened over Home has the rating', () => {
  const load = jest.spyOn(vnrManager, 'getVNRating').mockResolvedValue();
  const check = jest.spyOn(vnrManager, 'checkVNRating').mockClear();
  // The context holds the first entry while the second is the current route. Their keys differ,
  // which makes the hook load the rating at once.
  navigation.reset([{ name: routes.home }, { name: routes.prizedQuizzesList }]);
  const [home] = navigation.getRoutes();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <RouteContext value={home}>{children}</RouteContext>
  );
  renderHook(() => useRatingCheck(true, jest.fn()), { wrapper });
  expect(load).toHaveBeenCalledTimes(1);
  // The news waits for the player to come home.
  expect(check).not.toHaveBeenCalled();
});
