import { useEffect } from 'react';
import { ChallengeRequestPopup } from './challengeRequest/ChallengeRequestPopup';
import { followPlayer } from './followPlayer';

/** Drawn with the first sign-in, and never taken away. */
export function PlayerParts() {
  useEffect(followPlayer, []);
  return <ChallengeRequestPopup />;
}
