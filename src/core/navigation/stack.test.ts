/*
 * Runs the stack without any drawing: each test builds its own, moves through it and compares
 * routes, keys or inputs. The table covers the order of screens after one action; the later tests
 * cover what a route keeps when it is returned to or was built ahead.
 */
import { routes } from '@/core/config/routes';
import { createStack, type Stack } from './stack';

const { home, login, prizedQuizDetail: detail, prizedQuizLobby: lobby, splash } = routes;

test.each<[string, (stack: Stack) => void, string[]]>([
  [
    'navigate opens a screen on top',
    (stack) => stack.navigate(login),
    [home, detail, lobby, login],
  ],
  ['navigate returns to a screen that is open', (stack) => stack.navigate(detail), [home, detail]],
  ['push opens the same screen again', (stack) => stack.push(lobby), [home, detail, lobby, lobby]],
  ['replace leaves the depth', (stack) => stack.replace(login), [home, detail, login]],
  ['the lowest screen always stays', (stack) => stack.pop(9), [home]],
  [
    'a swipe takes off the swiped screen with all above it',
    (stack) => stack.dismiss(stack.getRoutes()[1].key),
    [home],
  ],
  [
    'a swipe that comes after the screen has gone takes off nothing',
    (stack) => {
      // The key is read before `pop`, as afterwards the current route is another one.
      const { key } = stack.getCurrentRoute();
      stack.pop();
      stack.dismiss(key);
    },
    [home, detail],
  ],
])('%s', (_, act, names) => {
  const stack = createStack(splash);
  // Takes the place of splash, so each case begins with home, detail and lobby, lowest first.
  stack.reset([{ name: home }, { name: detail }, { name: lobby }]);
  act(stack);
  expect(stack.getRoutes().map(({ name }) => name)).toEqual(names);
});

test('a screen that is returned to gets the new input and keeps its state', () => {
  const stack = createStack(home);
  stack.navigate(detail, { data: { mcqId: 'one' } });
  // The same key later on proves that this is the same screen, with its state, and not a new one.
  const { key } = stack.getCurrentRoute();
  stack.navigate(lobby);
  stack.navigate(detail, { data: { mcqId: 'two' } });
  expect(stack.getCurrentRoute()).toEqual({
    key,
    name: detail,
    params: { data: { mcqId: 'two' } },
  });
});

test.each(['navigate', 'push', 'replace'] as const)(
  'a screen that was built ahead is the one that opens with %s',
  (open) => {
    const stack = createStack(home);
    const takeBack = stack.preload(lobby, { data: { mcqId: 'guess' } });
    // A screen built ahead already has its key but stands apart from the routes, whose number
    // stays 1.
    const [{ key }] = stack.getState().preloadedRoutes;
    expect(stack.getRoutes()).toHaveLength(1);
    stack[open](lobby, { data: { mcqId: 'one' } });
    expect(stack.getCurrentRoute()).toEqual({
      key,
      name: lobby,
      params: { data: { mcqId: 'one' } },
    });
    // Once opened, the screen belongs to the stack: taking it back late must not close it.
    takeBack();
    expect(stack.getCurrentRoute().key).toBe(key);
  },
);

test('a screen that was built ahead and not opened goes when it is taken back, or with a new beginning', () => {
  const stack = createStack(home);
  // `preload` returns the function that takes the screen back, called here at once.
  stack.preload(detail, {})();
  expect(stack.getState().preloadedRoutes).toEqual([]);
  stack.preload(detail, {});
  stack.reset([{ name: home }]);
  expect(stack.getState().preloadedRoutes).toEqual([]);
});
