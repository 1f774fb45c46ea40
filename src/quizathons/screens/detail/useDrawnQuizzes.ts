import { startTransition, useState } from 'react';
import { useWindowDimensions, type NativeScrollEvent } from 'react-native';
import type { ChosenFilter } from '@/widgets/FilterMenu';
import { takeFirst } from '../../rules/prepareQuizList';
import type { ShownQuizzes } from './useEventQuizzes';

/** No quiz is lower than that. */
const LOWEST = 150;

/**
 * The quizzes of a long event, about a window further than the player has come. What follows the last one waits for
 * it, so that nothing is ever pushed down; once it is there it stays, also when more quizzes come.
 */
export function useDrawnQuizzes({ isComing, groups, selectedFilter }: ShownQuizzes) {
  const windowful = Math.ceil(useWindowDimensions().height / LOWEST);
  const [count, setCount] = useState(windowful);
  /** The choice of which all quizzes have been drawn. */
  const [finished, setFinished] = useState<ChosenFilter>();
  const total = groups.reduce((sum, { quizzes }) => sum + quizzes.length, 0);
  const isWhole = !isComing && (finished === selectedFilter || total <= count);
  if (isWhole && total > 0 && finished !== selectedFilter) setFinished(selectedFilter);
  return {
    drawn: isWhole ? groups : takeFirst(groups, count),
    isWhole,
    drawAll: () => startTransition(() => setCount(Infinity)),
    drawOn({ contentOffset, contentSize, layoutMeasurement: { height } }: NativeScrollEvent) {
      const isNear = contentSize.height - contentOffset.y - height < height;
      if (isNear && !isWhole) setCount(count + windowful);
    },
  };
}
