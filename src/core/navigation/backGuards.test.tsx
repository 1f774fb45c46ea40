/*
 * Replaces the platform's back key with a set of listeners, so that their order can be seen and
 * the newest called by hand.
 */
import { render } from '@testing-library/react-native';
import { backKey } from '@/platform/backKey';
import { useBackKey } from './backGuards';

const listeners = new Set<() => boolean>();
jest.spyOn(backKey, 'on').mockImplementation((listener) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
});

const closed: string[] = [];

function Layer({ name }: { name: string }) {
  // `push` returns the new length, so this is true and the key counts as handled.
  useBackKey(() => closed.push(name) > 0);
  return null;
}

test('the back key closes what has opened last, also when something below is drawn anew', () => {
  const film = render(<Layer name="film" />);
  render(<Layer name="call" />);
  film.rerender(<Layer name="film" />);
  [...listeners].at(-1)?.();
  expect(closed).toEqual(['call']);
});
