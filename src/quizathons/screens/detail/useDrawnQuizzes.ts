import { startTransition, useState } from 'react';
import { useWindowDimensions, type NativeScrollEvent } from 'react-native';
import { takeFirst } from '../../rules/prepareQuizList';
import type { ShownQuizzes } from './useEventQuizzes';

/** No quiz is lower than that. */
const LOWEST = 150;

/**
 * The quizzes of a long event, about a window further than the player has come. What follows the last one waits for
 * it, so that nothing is ever pushed down.
 */
export function useDrawnQuizzes({ isComing, groups }: ShownQuizzes) {
  const windowful = Math.ceil(useWindowDimensions().height / LOWEST);
  const [count, setCount] = useState(windowful);
  const total = groups.reduce((sum, { quizzes }) => sum + quizzes.length, 0);
  const isWhole = !isComing && total <= count;
  return {
    drawn: takeFirst(groups, count),
    isWhole,
    drawAll: () => startTransition(() => setCount(Infinity)),
    drawOn({ contentOffset, contentSize, layoutMeasurement: { height } }: NativeScrollEvent) {
      const isNear = contentSize.height - contentOffset.y - height < height;
      if (isNear && !isWhole) setCount(count + windowful);
    },
  };
}
