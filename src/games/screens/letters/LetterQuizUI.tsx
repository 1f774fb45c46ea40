/*
 * Lays out the letter game: the bar, the question card and the help row in the page body, the
 * answer panel beneath, and an overlay while loaded is false. Play, prices and question arrive as
 * props, and taps leave through quiz or onBackPress. isDone is worked out once here and handed to
 * both the help row and the answer panel, so that the two agree on when a question is finished.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { FaintCircles } from '@/widgets/FaintCircles';
import { useFoot } from '@/widgets/layers/useFoot';
import { LoadingOverlay } from '@/widgets/LoadingOverlay';
import { Page } from '@/widgets/page/Page';
import { PageBody } from '@/widgets/page/PageBody';
import { usePageRoom } from '@/widgets/page/usePageRoom';
import type { LetterFamily } from '../../services/families';
import { isSolved, type GameQuestion } from '../../services/gameService';
import type { HelpPrices } from '../../services/helpCounter';
import type { LetterQuiz } from '../../services/letters/letterQuiz';
import type { LetterPlay } from '../../services/letters/letterRoom';
import { GameBar } from '../GameBar';
import { AnswerPanel } from './AnswerPanel';
import { HELP_HEIGHT, HelpRow } from './HelpRow';
import type { LetterLook } from './looks';
import { QuestionCard } from './QuestionCard';

/**
 * The card, the help row and the answer panel get these props by spreading, so a field added here
 * reaches them too.
 */
export type LetterQuizProps = {
  family: LetterFamily;
  look: LetterLook;
  play: LetterPlay;
  prices: HelpPrices;
  question: GameQuestion;
  questionCount: number;
  qlevel: number;
  /** Absent while they are unknown. */
  currentCoins?: number;
  /** False while an advert is loading. */
  loaded: boolean;
  /**
   * The calls the parts below may make. Starting the quiz and tracking its close stay with the
   * controller.
   */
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

/**
 * Used for the space between the body's parts, for the padding under them and, twice, in the
 * panel's foot, so the three change together.
 */
const GAP = 10;

/** Light in both themes, in the colours of its game. */
export function LetterQuizUI(props: LetterQuizProps) {
  const { look, play, question, loaded } = props;
  const { translationFn } = useCustomTranslation();
  // While its win is celebrated, the question stays as it was spelt.
  const isDone = play.phase === 'spelling' && isSolved(question);
  // The overlay leaves through the same onBackPress as the bar, so both ways out run the
  // controller's closing steps.
  return (
    <Page testID="letters" style={{ backgroundColor: look.ground }}>
      <FaintCircles color={look.panel} style={styles.circles} />
      <PageBody style={styles.body}>
        <GameBar
          testID="letters"
          quizLevel={props.qlevel}
          currentCoins={props.currentCoins}
          onBackPress={props.onBackPress}
        />
        <QuestionCard {...props} />
        <HelpRow {...props} isDone={isDone} />
      </PageBody>
      <Panel color={look.panel}>
        <AnswerPanel {...props} isDone={isDone} />
      </Panel>
      {loaded ? null : (
        <LoadingOverlay message={translationFn(textKeys.loading)} onLeave={props.onBackPress} />
      )}
    </Page>
  );
}

/**
 * The foot is the height of the help row plus 2 * 10 points: the gap above the row and the body's
 * padding below it. The bottom room is added as padding, not margin, so the panel's colour also
 * fills that strip.
 */
function Panel({ color, children }: { color: string; children: ReactNode }) {
  const { bottom } = usePageRoom();
  return (
    <View
      // Whoever taps a message to be rid of it must not buy the help below it.
      onLayout={useFoot(HELP_HEIGHT + 2 * GAP)}
      style={[styles.panel, { backgroundColor: color, paddingBottom: bottom }]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  circles: { opacity: 0.9 },
  body: { gap: GAP, paddingHorizontal: 10, paddingBottom: GAP },
  panel: {
    minHeight: '34%',
    paddingTop: 16,
    paddingHorizontal: 10,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
  },
});
