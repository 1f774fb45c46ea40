/*
 * Gathers the state and handlers that success pages have in common. It starts the burst with its
 * sound, asks for suggested quizzes and reads them from the store, and decides where a press on
 * one of them leads. The quiz itself, the sharing and the list of registrations are left to the
 * caller.
 */
import { useEffect } from 'react';
import { routes } from '@/core/config/routes';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { navigation } from '@/core/navigation/navigation';
import { useRoute } from '@/core/navigation/useRoute';
import { SoundNames, useAudioManager } from '@/core/services/audioManager';
import { logger } from '@/core/services/logger';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { quizzesOf, quizzesSlice } from '@/core/store/quizzes';
import { useSlice } from '@/core/store/useSlice';
import { passManager } from '@/pass/services/passManager';
import { bringSuggestedQuizzes } from '../../services/bringSuggestedQuizzes';
import type { QuizzesPress } from '../PrizedQuizzes';
import { useBurst } from './useBurst';

const SUGGESTED = 6;

/** The props of `RegistrationSuccess` that are the same for quizzes, leagues and quizathons. */
export function useRegistrationSuccess() {
  const route = useRoute();
  const suggestedPrizedQuizzes = useSlice(quizzesSlice, quizzesOf('homeSuggested'));
  const { playSound } = useAudioManager();
  const burst = useBurst(() => playSound(SoundNames.YOU_WON));
  useEffect(() => {
    // The result reaches the page through the slice, not through this promise. A failure is just
    // logged, and the page goes on with what the slice holds.
    bringSuggestedQuizzes(SUGGESTED).catch((error) =>
      logger.logAPI(`ERROR ::: found in ${route.name} inside getSuggestedPrizedQuizzes`, error),
    );
  }, [route.name]);

  const onQuizzesItemOrButtonPress = useStableCallback((press: QuizzesPress) => {
    if (press.action === 'viewAll') return;
    const { _id: mcqId, mcqType, startDate } = press.quiz;
    // The detail asks for the code of a closed quiz, and offers what other quizzes need first.
    const isOpen = mcqType !== 'closed' && !passManager.isPassPausedOn(startDate);
    // Registration opens directly if the quiz is open and its register button was pressed. A
    // closed quiz leads to the detail, even from that button.
    const screen =
      isOpen && press.data?.action === 'register'
        ? routes.prizedQuizRegistration
        : routes.prizedQuizDetail;
    // Going back to the first screen comes before the new one opens, so that the success page is
    // not left beneath it.
    navigation.popToTop();
    navigateToComponent(screen, { mcqId });
  });

  return {
    ...burst,
    suggestedPrizedQuizzes,
    onQuizzesItemOrButtonPress,
    onBackPress: () => navigation.pop(),
  };
}
