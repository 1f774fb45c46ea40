import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { connection } from '@/platform/connection';
import { useHomeFeed } from './useHomeFeed';

const MINUTE = 60_000;

test('a phone that falls asleep while Home is coming asks for all of it anew when it wakes up', async () => {
  jest.useFakeTimers();
  const onReturn = jest.spyOn(connection, 'onReturn');
  const asked: string[] = [];
  let answerLast = () => {};
  global.fetch = jest.fn(async (url: string) => {
    asked.push(url);
    // The last part of the feed is slow.
    if (url.includes('quizathon')) await new Promise<void>((resolve) => (answerLast = resolve));
    return new Response('{"code":200,"status":"success","data":[]}');
  }) as never;
  const value = navigation.getCurrentRoute();
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(RouteContext, { value }, children);
  renderHook(() => useHomeFeed(), { wrapper });
  await act(() => jest.advanceTimersByTimeAsync(100));
  const isPrized = (url: string) => url.includes('mcq/prized/all/get');
  expect(asked.filter(isPrized)).toHaveLength(1);

  // Only the clock on the wall has gone on.
  jest.setSystemTime(Date.now() + 30 * MINUTE);
  await act(async () => onReturn.mock.calls.forEach(([listener]) => listener('long')));
  answerLast();
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(asked.filter(isPrized)).toHaveLength(2);
  jest.useRealTimers();
});
