/*
 * Checks that news of a tier waits while the player moves on, and opens only once they stay at
 * Home.
 */
import { routes } from '@/core/config/routes';
import { uncheckedNavigation as navigation } from '@/core/navigation/navigation';
import { announceTier } from './announceTier';

test('whoever goes on from the screen where they were hears of their new tier at Home', async () => {
  const soon = () => new Promise(setImmediate);
  navigation.reset([{ name: routes.home }]);
  navigation.push(routes.prizedQuizLeaderboard);
  let tell = (_change: object) => {};
  // `announceTier` notes the current screen at once; `tell` settles the check only after that
  // screen has been replaced.
  void announceTier(new Promise((resolve) => (tell = resolve as never)));
  navigation.replace(routes.prizedQuizRegistrationSuccess);
  tell({ action: 'upgrade' });
  await soon();
  // Home is on top for no more than a moment.
  navigation.popToTop();
  // Pushed in the same tick as the pop, so Home is left before the news can open.
  navigation.push(routes.prizedQuizzesList);
  await soon();
  expect(navigation.getCurrentRoute().name).toBe(routes.prizedQuizzesList);
  navigation.popToTop();
  await soon();
  expect(navigation.getCurrentRoute().name).toBe(routes.vnrTierChangeController);
});
