/*
 * Checks how `useDrawnQuizzes` lets a long list grow and when it reports the list as whole. One
 * hook instance is taken through several lists in turn, so each expectation builds on the state
 * left by the steps before it.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { NativeScrollEvent } from 'react-native';
import type { Mcq } from '@/core/services/records/mcq';
import { useDrawnQuizzes } from './useDrawnQuizzes';
import type { ShownQuizzes } from './useEventQuizzes';

/**
 * Each choice is one shared object, because the hook compares choices by identity and not by
 * content.
 */
const allDays = {};
const oneDay = { value: '2026-01-10T00:00:00Z' };

const shown = (count: number, selectedFilter: object = allDays) =>
  ({
    isComing: false,
    groups: [
      { name: 'upcomingQuizzes', quizzes: Array.from({ length: count }, () => ({}) as Mcq) },
    ],
    selectedFilter,
  }) as unknown as ShownQuizzes;

/**
 * The distance left is 1700 - 900 - 800 = 0, less than one window of 800, so the hook draws more.
 */
const atItsEnd = {
  contentOffset: { y: 900 },
  contentSize: { height: 1700 },
  layoutMeasurement: { height: 800 },
} as NativeScrollEvent;

test('what follows the quizzes waits for the last one, and then stays however many more are read', () => {
  // None have come yet, or the service has failed.
  const { result, rerender } = renderHook(useDrawnQuizzes, { initialProps: shown(0) });
  // The empty list before was whole but did not mark the choice as finished, so these 400 are
  // still held back.
  rerender(shown(400));
  const look = () => [result.current.isWhole, result.current.drawn[0].quizzes.length];
  const [isWhole, windowful] = look();
  expect([isWhole, Number(windowful) < 20]).toEqual([false, true]);
  act(() => result.current.drawOn(atItsEnd));
  expect(look()).toEqual([false, 2 * Number(windowful)]);

  rerender(shown(5));
  expect(look()).toEqual([true, 5]);
  rerender(shown(50));
  expect(look()).toEqual([true, 50]);
  // Another list, which nobody has seen to its end.
  rerender(shown(400, oneDay));
  // The count of drawn quizzes outlives the change of choice, so the new list starts with two
  // windowfuls.
  expect(look()).toEqual([false, 2 * Number(windowful)]);
});
