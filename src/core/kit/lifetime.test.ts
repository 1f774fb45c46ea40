/*
 * Checks that timers, listeners and requests stop counting once their owner has ended, and that an
 * action cannot run twice at a time. Time is jest's fake clock, so no timer fires until a test
 * advances it. Promises are settled by hand through `later`, which lets a test choose when and in
 * what order answers come. Unmounting a rendered hook stands for the component going away.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createLifetime } from './createLifetime';
import { useNewestRequest } from './useNewestRequest';
import { useLifetime } from './useLifetime';
import { useOneAtATime } from './useOneAtATime';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** A promise that the test settles. */
function later<Value>() {
  let resolve: (value: Value) => void = () => undefined;
  let reject: (error: Error) => void = () => undefined;
  // The executor runs synchronously, so both placeholders are replaced before the object below is
  // built with them.
  const promise = new Promise<Value>((...settle) => ([resolve, reject] = settle));
  return { promise, resolve, reject };
}

describe('a lifetime', () => {
  test('ends its timers and listeners, once each', () => {
    const lifetime = createLifetime();
    const run = jest.fn();
    const remove = jest.fn();
    lifetime.after(100, run);
    lifetime.every(100, run);
    lifetime.on({ remove });
    const stopEarly = lifetime.on(remove);
    stopEarly();
    expect(remove).toHaveBeenCalledTimes(1);

    jest.advanceTimersByTime(250);
    // By 250 ms the single timer has run at 100 and the repeating one at 100 and 200.
    expect(run).toHaveBeenCalledTimes(3);
    lifetime.end();
    jest.advanceTimersByTime(1_000);
    expect(run).toHaveBeenCalledTimes(3);
    // The end adds one call for the first listener; the one stopped early is not removed again.
    expect(remove).toHaveBeenCalledTimes(2);
  });

  test('lets what nobody looks at wait for the screen, also while nothing is painted', () => {
    const lifetime = createLifetime();
    const run = jest.fn();
    lifetime.afterPaint(run);
    expect(run).not.toHaveBeenCalled();
    jest.advanceTimersByTime(200);
    expect(run).toHaveBeenCalledTimes(1);

    // With this mock no frame ever calls back, so the work has to run within 200 ms without one.
    const frames = jest.spyOn(globalThis, 'requestAnimationFrame').mockReturnValue(0);
    lifetime.afterPaint(run);
    jest.advanceTimersByTime(200);
    expect(run).toHaveBeenCalledTimes(2);
    frames.mockRestore();

    lifetime.afterPaint(run);
    lifetime.end();
    jest.advanceTimersByTime(200);
    expect(run).toHaveBeenCalledTimes(2);
  });

  test('ends at once what is set up after it is over, a late listener too', async () => {
    const lifetime = createLifetime();
    const listener = later<() => void>();
    lifetime.on(listener.promise);
    lifetime.end();
    const run = jest.fn();
    lifetime.after(0, run);
    lifetime.every(1, run);
    jest.advanceTimersByTime(100);
    expect(run).not.toHaveBeenCalled();

    const remove = jest.fn();
    listener.resolve(remove);
    // Reactions attached to this promise earlier run before the test goes on.
    await listener.promise;
    expect(remove).toHaveBeenCalledTimes(1);
  });

  test('lasts as long as its component', () => {
    const run = jest.fn();
    const { result, unmount } = renderHook(useLifetime);
    result.current.after(100, run);
    unmount();
    jest.advanceTimersByTime(100);
    expect(run).not.toHaveBeenCalled();
    expect(result.current.isOver()).toBe(true);
  });
});

describe('useNewestRequest', () => {
  test('gives the answer of the newest call only, whatever order they come in', async () => {
    const answers = { first: later<string>(), second: later<string>() };
    const { result } = renderHook(() =>
      useNewestRequest((name: 'first' | 'second') => answers[name].promise),
    );
    const first = result.current('first');
    const second = result.current('second');
    answers.second.resolve('new');
    // The outdated call must swallow its failure: it resolves with undefined below instead of
    // rejecting.
    answers.first.reject(new Error('too late to matter'));
    expect(await second).toBe('new');
    expect(await first).toBeUndefined();
  });

  test('gives nothing once the component is gone', async () => {
    const answer = later<string>();
    const { result, unmount } = renderHook(() => useNewestRequest(() => answer.promise));
    const asked = result.current();
    unmount();
    answer.resolve('late');
    expect(await asked).toBeUndefined();
  });
});

test('useOneAtATime ignores a second press in the same instant and allows one after a failure', async () => {
  const runs: ReturnType<typeof later<void>>[] = [];
  const { result } = renderHook(() =>
    useOneAtATime(() => {
      runs.push(later<void>());
      return runs[runs.length - 1].promise;
    }),
  );
  const [press] = result.current;
  let first = Promise.resolve();
  await act(async () => {
    first = press();
    // Both presses come from the same render, before state can update, so a busy flag held only in
    // state would let the second through.
    void press();
  });
  expect(runs).toHaveLength(1);
  expect(result.current[1]).toBe(true);

  await act(async () => {
    runs[0].reject(new Error('failed'));
    // The failure still reaches whoever pressed; awaiting it inside `act` also lets the busy state
    // settle before it is read.
    await expect(first).rejects.toThrow('failed');
  });
  expect(result.current[1]).toBe(false);
  // The second run is never settled, so the press is not awaited.
  await act(async () => void press());
  expect(runs).toHaveLength(2);
});
