/*
 * A route without a screen makes getScreen throw and fails the test.
 */
import { routes } from '@/core/config/routes';
import { getScreen } from './screens';

test('every name leads to a screen', () => {
  expect(Object.values(routes).map(getScreen)).not.toContain(undefined);
});
