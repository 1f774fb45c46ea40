/*
 * Loads a level of statements and then plays it. TfQuizController holds the questions: while there
 * are none, Entrance loads them and shows how that is going; once it hands them up, OpenQuiz takes
 * its place, creates the quiz and feeds its state to TfQuizUI. The list then stays the same for
 * the whole quiz, because Entrance, which alone sets it, is gone.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { routes } from '@/core/config/routes';
import { useLifetime } from '@/core/kit/useLifetime';
import { useLoaded } from '@/core/kit/useLoaded';
import { navigation } from '@/core/navigation/navigation';
import { useIsFocused, useRoute, useScreenData } from '@/core/navigation/useRoute';
import { useGoogleAdsMobInterstitialAdsService } from '@/core/services/interstitialAdsService';
import { useSlice } from '@/core/store/useSlice';
import { AbsentState } from '@/widgets/AbsentState';
import type { LevelRef, GameQuestion } from '../../services/gameService';
import { loadStatements } from '../../services/statements/loadStatements';
import { createStatementQuiz } from '../../services/statements/statementQuiz';
import { useCoins } from '../useCoins';
import { TfQuizUI } from './TfQuizUI';

/** A level of statements that are true or false. */
export function TfQuizController() {
  const { quizLevel = 1, quizId = '' } = useScreenData(routes.trueAndFalseQuiz);
  // Built anew at each render, so nothing below should depend on its identity.
  const level = { quizId, quizLevel };
  const [questions, begin] = useState<readonly GameQuestion[]>();
  return questions ? (
    <OpenQuiz level={level} questions={questions} />
  ) : (
    <Entrance level={level} onReady={begin} />
  );
}

type EntranceProps = { level: LevelRef; onReady: (questions: readonly GameQuestion[]) => void };

/** Gone once the level is there: a late sign-in would load it anew, in the middle of a statement. */
function Entrance({ level, onReady }: EntranceProps) {
  const { phase, value, reload } = useLoaded({
    key: `statements ${level.quizId}`,
    load: () => loadStatements(level),
  });
  // Handed up in an effect, as a component must not set its parent's state while rendering. The
  // state setter passed as onReady keeps its identity, so the effect runs again only for a new
  // value.
  useEffect(() => {
    if (value) onReady(value);
  }, [onReady, value]);
  return (
    <AbsentState
      phase={phase}
      onRetry={reload}
      onLeave={() => navigation.pop()}
      style={styles.absent}
    />
  );
}

function OpenQuiz({ level, questions }: { level: LevelRef; questions: readonly GameQuestion[] }) {
  const { key } = useRoute();
  const lifetime = useLifetime();
  const { loaded, loadInterstitialAds } = useGoogleAdsMobInterstitialAdsService();
  // Made once per mount; a second quiz would start the level over.
  const [quiz] = useState(() =>
    createStatementQuiz({ level, questions, lifetime, showAdvert: loadInterstitialAds }),
  );
  useEffect(() => quiz.start(), [quiz]);

  const play = useSlice(quiz.play, (state) => state);
  const isOver = play.phase === 'over';
  const isFocused = useIsFocused();
  // Both conditions are needed: a quiz that ends beneath another screen stays until it has the
  // focus again.
  useEffect(() => {
    if (isOver && isFocused) navigation.dismiss(key);
  }, [isFocused, isOver, key]);

  // Two of the props call hooks, so no return may be put above this one for some renders only.
  return (
    <TfQuizUI
      play={play}
      prices={useSlice(quiz.prices, (state) => state)}
      question={questions[play.index]}
      questionCount={questions.length}
      quizLevel={level.quizLevel}
      currentCoins={useCoins(quiz, 0)}
      loaded={loaded}
      quiz={quiz}
      onBackPress={() => {
        quiz.trackClose();
        navigation.dismiss(key);
      }}
    />
  );
}

const styles = StyleSheet.create({ absent: { flex: 1 } });
