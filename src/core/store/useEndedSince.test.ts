/*
 * Checks that a mounted quiz list loads again once a new time measurement shows that one of its
 * quizzes has ended, using fake timers and a clock moved by hand.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';
import { serverClock } from '@/core/kit/serverClock';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { useQuizList } from './useQuizList';

const MINUTE = 60_000;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('after a sleep of the phone a list asks anew as soon as the service has told the time', async () => {
  const measure = () => serverClock.measure(async () => Date.now());
  await measure();
  // The quiz ends in five minutes and the clock later jumps ten, so its end is then past.
  const endDate = new Date(Date.now() + 5 * MINUTE).toISOString();
  const data = [{ _id: 'q', status: 'active', endDate }] as never[];
  const load = jest.fn(async () => ({ code: 200, status: 'success', data, total: 1 }));
  const value = navigation.getCurrentRoute();
  // The hook is rendered without a screen around it, so the route is supplied here.
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(RouteContext, { value }, children);
  renderHook(() => useQuizList('prizedQuizzesList', { key: 'all', load }), { wrapper });
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(load).toHaveBeenCalledTimes(1);

  // Only the clock on the wall has gone on.
  jest.setSystemTime(Date.now() + 10 * MINUTE);
  // The jump alone fires no timers; the new measurement brings the second load.
  await act(async () => void (await measure()));
  expect(load).toHaveBeenCalledTimes(2);
});
