import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { useInsets } from '@/platform/Insets';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { FaintCircles } from '@/widgets/FaintCircles';
import { useFoot } from '@/widgets/layers/useFoot';
import { LoadingOverlay } from '@/widgets/LoadingOverlay';
import { isSolved, type GameQuestion } from '../../services/gameService';
import type { HelpPrices } from '../../services/helpCounter';
import type { LetterQuiz } from '../../services/letters/letterQuiz';
import type { LetterPlay } from '../../services/letters/letterRoom';
import { GameBar } from '../GameBar';
import { AnswerPanel } from './AnswerPanel';
import { HELP_HEIGHT, HelpRow } from './HelpRow';
import type { LetterLook } from './looks';
import { QuestionCard } from './QuestionCard';

export type LetterQuizProps = {
  /** Of the game. */
  title: TextKey;
  look: LetterLook;
  play: LetterPlay;
  prices: HelpPrices;
  question: GameQuestion;
  questionCount: number;
  qlevel: number;
  /** Absent while they are unknown. */
  currentCoins?: number;
  /** Not while an advert is on its way. */
  loaded: boolean;
  quiz: Pick<
    LetterQuiz,
    | 'help'
    | 'sendAgain'
    | 'goToNextQuestion'
    | 'goToPreviousQuestion'
    | 'handleCharacterSelect'
    | 'handleClearAnswer'
  >;
  onBackPress: () => void;
};

const GAP = 10;

/** Light in both themes, in the colours of its game. */
export function LetterQuizUI(props: LetterQuizProps) {
  const { look, play, question, loaded } = props;
  const { top, bottom } = useInsets();
  const { translationFn } = useCustomTranslation();
  // While its win is celebrated, the question stays as it was spelt.
  const isDone = play.phase === 'spelling' && isSolved(question);
  return (
    <View testID="letters" style={[styles.screen, { backgroundColor: look.ground }]}>
      <FaintCircles color={look.panel} style={styles.circles} />
      <View style={[styles.top, { paddingTop: top + 8 }]}>
        <GameBar
          testID="letters"
          quizLevel={props.qlevel}
          currentCoins={props.currentCoins}
          onBackPress={props.onBackPress}
        />
        <QuestionCard {...props} />
        <HelpRow {...props} isDone={isDone} />
      </View>
      <View
        // Whoever taps a message to be rid of it must not buy the help below it.
        onLayout={useFoot(HELP_HEIGHT + 2 * GAP)}
        style={[styles.panel, { backgroundColor: look.panel, paddingBottom: bottom + 12 }]}
      >
        <AnswerPanel {...props} isDone={isDone} />
      </View>
      {loaded ? null : <LoadingOverlay message={translationFn(textKeys.loading)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  circles: { opacity: 0.9 },
  top: { flex: 1, paddingHorizontal: 10, gap: GAP, paddingBottom: GAP },
  panel: {
    minHeight: '38%',
    paddingTop: 16,
    paddingHorizontal: 10,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
  },
});
