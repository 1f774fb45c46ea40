/*
 * Lays out the statement game: the bar, the place in the level and the card in the page body, the
 * lifelines below, and an overlay while loaded is false. The controller's props are spread on to
 * the bar, the card and the lifelines, and answers come back through quiz.
 */
import { StyleSheet } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { FaintCircles } from '@/widgets/FaintCircles';
import { LoadingOverlay } from '@/widgets/LoadingOverlay';
import { Page } from '@/widgets/page/Page';
import { PageBody } from '@/widgets/page/PageBody';
import type { GameQuestion } from '../../services/gameService';
import type { HelpPrices } from '../../services/helpCounter';
import type { StatementPlay, StatementQuiz } from '../../services/statements/statementQuiz';
import { GameBar } from '../GameBar';
import { HelpButtons } from './HelpButtons';
import { INK } from './inks';
import { StatementCard } from './StatementCard';

/**
 * StatementCard and HelpButtons take exactly these props, and CardContent adds its lesson to them.
 */
export type TfQuizProps = {
  play: StatementPlay;
  prices: HelpPrices;
  question: GameQuestion;
  questionCount: number;
  quizLevel: number;
  /** Absent while they are unknown. */
  currentCoins?: number;
  /** False while an advert is loading. */
  loaded: boolean;
  /**
   * What the card and the lifelines may call. Closing goes through onBackPress instead, so that
   * the controller can track it.
   */
  quiz: Pick<StatementQuiz, 'handleSwipe' | 'help' | 'sendAgain'>;
  onBackPress: () => void;
};

/** Light in both themes, like all games in which a level is played. */
export function TfQuizUI(props: TfQuizProps) {
  const { play, question, questionCount, loaded } = props;
  const { translationFn } = useCustomTranslation();
  // The card is keyed by its question: a new statement mounts a new card, with its own pan and
  // arrival, where otherwise it would inherit the position of the last one. A change of phase
  // keeps the key, and so the card.
  return (
    <Page testID="statements" style={styles.page}>
      <FaintCircles color="#7FAAF5" style={styles.circles} />
      <PageBody style={styles.body}>
        <GameBar testID="statements" {...props} />
        <AppText testID="statements.place" style={styles.place}>
          {`${translationFn(textKeys.question)}: ${play.index + 1} / ${questionCount}`}
        </AppText>
        <StatementCard key={question.questionId} {...props} />
      </PageBody>
      <HelpButtons {...props} />
      {loaded ? null : (
        <LoadingOverlay message={translationFn(textKeys.loading)} onLeave={props.onBackPress} />
      )}
    </Page>
  );
}

/**
 * The body has no padding at its foot because the row of lifelines brings its own 14 points above,
 * the same as the gap between the body's parts.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: '#D6E4FF' },
  body: { gap: 14, paddingHorizontal: 10, paddingBottom: 0 },
  circles: { opacity: 0.9 },
  place: { fontFamily: 'Urbanist-Bold', fontSize: 16, color: INK, textAlign: 'center' },
});
