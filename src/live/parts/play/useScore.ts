import { useEffect, useState } from 'react';
import { useLifetime } from '@/core/kit/useLifetime';

/** What a right answer is worth, several times a second. For components that draw little else. */
export function useScore(getScore: () => number, isRunning: boolean): number {
  const { every } = useLifetime();
  const [score, setScore] = useState(getScore);
  const [wasRunning, setWasRunning] = useState(isRunning);
  if (isRunning !== wasRunning) {
    // Otherwise the last score of the question before would show for a moment.
    setWasRunning(isRunning);
    setScore(getScore());
  }
  useEffect(() => {
    if (isRunning) return every(100, () => setScore(getScore()));
  }, [every, getScore, isRunning]);
  return isRunning ? score : 0;
}
