/*
 * Checks that waiting for a covered screen goes on when the screen is on top for just a moment.
 */
import { routes } from '@/core/config/routes';
import { uncheckedNavigation as navigation } from './navigation';
import { whenOnTop } from './whenOnTop';

test('a screen that something else covers in the same moment is not gone', async () => {
  navigation.reset([{ name: routes.home }]);
  navigation.push(routes.passDetail);
  const { key } = navigation.getCurrentRoute();
  navigation.push(routes.settings);
  const onTop = jest.fn();
  void whenOnTop(key).then(onTop);
  // The pop and the push run in one go, so when whenOnTop looks again, leagueList already covers
  // passDetail.
  navigation.pop();
  navigation.push(routes.leagueList);
  await new Promise(setImmediate);
  expect(onTop).not.toHaveBeenCalled();
  navigation.pop();
  await new Promise(setImmediate);
  expect(onTop).toHaveBeenCalledWith(true);
});
