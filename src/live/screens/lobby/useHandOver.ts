import { useEffect } from 'react';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { useRoute } from '@/core/navigation/useRoute';
import { useBuiltAhead } from '../../parts/useBuiltAhead';
import { getPlayTerms, type LiveQuiz } from '../../rules/quizRecord';
import { mcqSocketService } from '../../services/mcqSocketService';

/**
 * Puts the play in the lobby's place. It is built while the player waits; the open connection goes
 * with it, and the quiz, which the store need not hold.
 */
export function useHandOver(mcqId: string, quiz: LiveQuiz | undefined, isWaiting: boolean) {
  const { key } = useRoute();
  const play = { data: { mcqId, quiz } };
  useBuiltAhead(isWaiting && quiz ? getPlayTerms(quiz) : undefined, () =>
    navigation.preload(routes.prizedQuizParticipation, play),
  );
  useEffect(
    () => () => {
      // On every other way out of the lobby the connection ends.
      const { name } = navigation.getCurrentRoute();
      if (name !== routes.prizedQuizParticipation) mcqSocketService.disconnectSocket({ mcqId });
    },
    [mcqId],
  );
  return function navigateToParticipation() {
    const all = navigation.getRoutes();
    const place = all.findIndex((route) => route.key === key);
    // The player has left the lobby; its screen is still sliding away.
    if (place < 0) return;
    // The player may be buying something: what lies over the lobby goes too.
    navigation.pop(all.length - 1 - place);
    navigation.replace(routes.prizedQuizParticipation, play);
  };
}
