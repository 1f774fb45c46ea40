import { useEffect, useLayoutEffect } from 'react';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { readInput, useRoute } from '@/core/navigation/useRoute';
import { useBuiltAhead } from '../../parts/useBuiltAhead';
import { getPlayTerms, type LiveQuiz } from '../../rules/quizRecord';
import { mcqSocketService } from '../../services/mcqSocketService';

const { prizedQuizParticipation: play } = routes;

/** A quiz is played once at a time: whatever has led here leads back to the play that runs. */
function returnToPlay(mcqId: string): boolean {
  const all = navigation.getRoutes();
  const place = all.findIndex(
    (route) => route.name === play && readInput(route, play).mcqId === mcqId,
  );
  if (place < 0) return false;
  const above = all.length - 1 - place;
  if (above > 0) navigation.pop(above);
  return true;
}

/**
 * Puts the play in the lobby's place. It is built while the player waits; the open connection goes
 * with it, and the quiz, which the store need not hold.
 */
export function useHandOver(mcqId: string, quiz: LiveQuiz | undefined, isWaiting: boolean) {
  const { key } = useRoute();
  const input = { data: { mcqId, quiz } };
  useBuiltAhead(isWaiting && quiz ? getPlayTerms(quiz) : undefined, () =>
    navigation.preload(play, input),
  );
  // Before the lobby is seen.
  useLayoutEffect(() => void returnToPlay(mcqId), [mcqId]);
  useEffect(
    () => () => {
      // On every other way out of the lobby the connection ends.
      const { name } = navigation.getCurrentRoute();
      if (name !== play) mcqSocketService.disconnectSocket({ mcqId });
    },
    [mcqId],
  );
  return function navigateToParticipation() {
    if (returnToPlay(mcqId)) return;
    const all = navigation.getRoutes();
    const place = all.findIndex((route) => route.key === key);
    // The player has left the lobby; its screen is still sliding away.
    if (place < 0) return;
    const above = all.slice(place + 1);
    // The player was called to another quiz, and plays it: this one waits for them.
    if (above.some(({ name }) => name === play)) return;
    // The player may be buying something: what lies over the lobby goes too.
    navigation.pop(above.length);
    navigation.replace(play, input);
  };
}
