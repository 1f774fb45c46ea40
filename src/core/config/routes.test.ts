/*
 * Guards the route table against two keys that hold the same screen name.
 */
import { routes } from './routes';

test('no two screens share a name', () => {
  const names = Object.values(routes);
  // A set keeps equal names once, so a single duplicate among 10 names leaves 9 and fails the
  // test.
  expect(new Set(names).size).toBe(names.length);
});
