import { memo, type ComponentProps } from 'react';
import { quizzesOf, quizzesSlice } from '@/core/store/quizzes';
import { useSlice } from '@/core/store/useSlice';
import { QuizButtonSheets } from '@/quiz/parts/button/QuizButtonSheets';
import { HomeFeed } from './HomeFeed';
import { useQuizPresses } from './useQuizPresses';

const suggestedOf = quizzesOf('homeSuggested');
const prizedOf = quizzesOf('homePrized');
const leaguesOf = quizzesOf('homeLeague');

/** What the page tells its feed; the rest comes from the store. */
export type HomeQuizzesProps = Omit<
  ComponentProps<typeof HomeFeed>,
  | 'suggestedPrizedQuizzes'
  | 'activeLeague'
  | 'activePrizedQuizzes'
  | 'onQuizzesItemOrButtonPress'
  | 'onLeagueItemOrButtonPress'
>;

/** The sections of quizzes, and the sheets that a press on "Register" may open first. */
export const HomeQuizzes = memo(function HomeQuizzes(props: HomeQuizzesProps) {
  const { presses, sheets } = useQuizPresses();
  return (
    <>
      <HomeFeed
        {...props}
        {...presses}
        suggestedPrizedQuizzes={useSlice(quizzesSlice, suggestedOf)}
        activeLeague={useSlice(quizzesSlice, leaguesOf)}
        activePrizedQuizzes={useSlice(quizzesSlice, prizedOf)}
      />
      <QuizButtonSheets {...sheets} />
    </>
  );
});
