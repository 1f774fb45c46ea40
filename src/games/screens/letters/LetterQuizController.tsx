/*
 * Plays a level's questions from the shared openLevelSlice, starting at the index in the route's
 * data. The outer component checks that this question is in the slice; the inner one creates the
 * quiz, starts it, and passes its state, prices and actions to LetterQuizUI. Questions are read
 * from the slice on render, so a change there reaches the card and the count given to useCoins.
 */
import { useEffect, useState } from 'react';
import { useLifetime } from '@/core/kit/useLifetime';
import { navigation } from '@/core/navigation/navigation';
import { useIsFocused, useRoute, useScreenData } from '@/core/navigation/useRoute';
import { useGoogleAdsMobInterstitialAdsService } from '@/core/services/interstitialAdsService';
import { useSlice } from '@/core/store/useSlice';
import { AbsentState } from '@/widgets/AbsentState';
import type { LetterFamily } from '../../services/families';
import { isSolved } from '../../services/gameService';
import { createLetterQuiz } from '../../services/letters/letterQuiz';
import { openLevelSlice } from '../../services/openLevel';
import { useCoins } from '../useCoins';
import { LetterQuizUI } from './LetterQuizUI';
import type { LetterLook } from './looks';

type Props = { family: LetterFamily; look: LetterLook };

/** The questions of the level that its grid has opened, answered letter by letter. */
export function LetterQuizController(props: Props) {
  const { questionIndex = 0 } = useScreenData(props.family.quiz);
  // On an array, `in` tests the index: with 10 questions 0 to 9 pass and 10 does not, and an empty
  // list fails even for 0.
  const isThere = useSlice(openLevelSlice, ({ questions }) => questionIndex in questions);
  const leave = () => navigation.pop();
  return isThere ? (
    <OpenLetterQuiz {...props} />
  ) : (
    <AbsentState phase="gone" onRetry={leave} onLeave={leave} style={{ flex: 1 }} />
  );
}

function OpenLetterQuiz({ family, look }: Props) {
  const { key } = useRoute();
  const { questionIndex = 0, qlevel = 1, qid = '' } = useScreenData(family.quiz);
  const lifetime = useLifetime();
  const { loaded, loadInterstitialAds } = useGoogleAdsMobInterstitialAdsService();
  // The initializer runs at mount, so later route data does not replace a quiz in progress.
  const [quiz] = useState(() =>
    createLetterQuiz({
      family,
      level: { quizId: qid, quizLevel: qlevel },
      startAt: questionIndex,
      lifetime,
      showAdvert: loadInterstitialAds,
    }),
  );
  useEffect(() => quiz.start(), [quiz]);

  const play = useSlice(quiz.play, (state) => state);
  const isOver = play.phase === 'over';
  const isFocused = useIsFocused();
  // If play ends while another screen has the focus, the dismissal waits until this one is focused
  // again.
  useEffect(() => {
    if (isOver && isFocused) navigation.dismiss(key);
  }, [isFocused, isOver, key]);

  const questions = useSlice(openLevelSlice, (level) => level.questions);
  return (
    <LetterQuizUI
      family={family}
      look={look}
      play={play}
      prices={useSlice(quiz.prices, (state) => state)}
      question={questions[play.index]}
      questionCount={questions.length}
      qlevel={qlevel}
      currentCoins={useCoins(quiz, questions.filter(isSolved).length)}
      loaded={loaded}
      quiz={quiz}
      onBackPress={() => {
        // Tracked first, while the quiz is still on screen.
        quiz.trackClose();
        navigation.dismiss(key);
      }}
    />
  );
}
