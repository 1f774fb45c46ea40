/*
 * Puts together one card of the activity list: the result strip, the banner beside the lines of
 * text, and the buttons. The same layout serves both tabs, with the register tab giving more room
 * to the banner and the other one to the text and the outcome. A press on the card asks for the
 * detail of the quiz, while CardButtons gets the same handlers for its own presses. The card is
 * memoised, so it relies on the list passing the same item and handlers while nothing has changed.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type { Mcq } from '@/core/services/records/mcq';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { ProPassExclusiveChip } from '@/pass/parts/ProPassExclusiveChip';
import { CardBanner } from '@/quiz/parts/card/CardBanner';
import { CardFrame } from '@/quiz/parts/card/CardFrame';
import { PrizePool } from '@/quiz/parts/card/PrizePool';
import { QuizCounts } from '@/quiz/parts/card/QuizCounts';
import { useQuizMoments } from '@/quiz/parts/useQuizMoments';
import { isLeague } from '@/quiz/rules/isLeague';
import { getQuizResult } from '@/quiz/rules/quizResult';
import { AppText } from '@/widgets/AppText';
import { usePageWidth } from '@/widgets/usePageWidth';
import type { ActivityTab } from './ActivityUI';
import { CardButtons } from './CardButtons';
import { quizItemStyles } from './quizItemStyles';
import { QuizSchedule } from './QuizSchedule';
import { ResultStrip } from './ResultStrip';
import type { useActivityPresses } from './useActivityPresses';

export type QuizItemProps = ReturnType<typeof useActivityPresses> & {
  item: Mcq;
  selectedTab: ActivityTab;
};

/** A quiz or a league of the player, with what came of it and what is to do next. */
export const RenderQuizzesItem = memo(function QuizItem(props: QuizItemProps) {
  const { item: quiz, selectedTab, onQuizzesItemOrButtonPress } = props;
  const colors = useColors();
  const styles = quizItemStyles(colors);
  // Any tab other than 'register' gets the layout for finished quizzes.
  const isOnRegistered = selectedTab === 'register';
  // On the register tab the result is not even asked for; without one the strip is left out and
  // the card begins with its body.
  const result = isOnRegistered ? undefined : getQuizResult(quiz);
  // A hook, so it has to run on every draw of the card, before and outside any condition.
  useQuizMoments(quiz);
  // The card leaves 16 on either side of the page: 360 wide gives 328. The visible title is hidden
  // from screen readers because the frame carries it as its label. A league shows the prize pool
  // in place of the title; a single quiz on the register tab shows both.
  return (
    <CardFrame
      testID={`activity.quiz.${quiz._id}`}
      label={quiz.title}
      width={usePageWidth() - 32}
      onPress={() => onQuizzesItemOrButtonPress({ action: 'detail', item: quiz })}
    >
      {result ? <ResultStrip result={result} /> : null}
      <View style={styles.body}>
        <View style={styles.row}>
          <View style={[styles.banner, isOnRegistered ? styles.wide : styles.narrow]}>
            <ProPassExclusiveChip mcqType={quiz.mcqType} />
            <CardBanner address={quiz.thumbnailImage?.cfUrl} />
          </View>
          <View style={styles.lines}>
            {isOnRegistered || isLeague(quiz) ? <PrizePool quiz={quiz} /> : null}
            {isLeague(quiz) ? null : (
              <AppText
                aria-hidden
                numberOfLines={isOnRegistered ? 2 : 1}
                style={[textStyles(colors).bodySemiBold, styles.title]}
              >
                {quiz.title}
              </AppText>
            )}
            <QuizSchedule quiz={quiz} isOnRegistered={isOnRegistered} />
            <QuizCounts quiz={quiz} isOver={quiz.hasUserResponded} />
          </View>
        </View>
        <CardButtons {...props} />
      </View>
    </CardFrame>
  );
});
