import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { useInsets } from '@/platform/Insets';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { FaintCircles } from '@/widgets/FaintCircles';
import { LoadingOverlay } from '@/widgets/LoadingOverlay';
import type { GameQuestion } from '../../services/gameService';
import type { HelpPrices } from '../../services/helpCounter';
import type { StatementPlay, StatementQuiz } from '../../services/statements/statementQuiz';
import { GameBar } from '../GameBar';
import { HelpButtons } from './HelpButtons';
import { INK } from './inks';
import { SIDES_HEIGHT, StatementCard } from './StatementCard';

export type TfQuizProps = {
  play: StatementPlay;
  prices: HelpPrices;
  question: GameQuestion;
  questionCount: number;
  quizLevel: number;
  /** Absent while they are unknown. */
  currentCoins?: number;
  /** Not while an advert is on its way. */
  loaded: boolean;
  quiz: Pick<StatementQuiz, 'handleSwipe' | 'help' | 'sendAgain'>;
  onBackPress: () => void;
};

const GAP = 14;

/** Light in both themes, like all games in which a level is played. */
export function TfQuizUI(props: TfQuizProps) {
  const { play, question, questionCount, loaded } = props;
  const { top, bottom } = useInsets();
  const { translationFn } = useCustomTranslation();
  const below = bottom + 16;
  return (
    <View
      testID="statements"
      style={[styles.screen, { paddingTop: top + 8, paddingBottom: below }]}
    >
      <FaintCircles color="#7FAAF5" style={styles.circles} />
      <GameBar testID="statements" {...props} />
      <AppText testID="statements.place" style={styles.place}>
        {`${translationFn(textKeys.question)}: ${play.index + 1} / ${questionCount}`}
      </AppText>
      <StatementCard key={question.questionId} {...props} />
      <HelpButtons {...props} room={below + GAP + SIDES_HEIGHT} />
      {loaded ? null : <LoadingOverlay message={translationFn(textKeys.loading)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    gap: GAP,
    paddingHorizontal: 10,
    overflow: 'hidden',
    backgroundColor: '#D6E4FF',
  },
  circles: { opacity: 0.9 },
  place: { fontFamily: 'Urbanist-Bold', fontSize: 16, color: INK, textAlign: 'center' },
});
