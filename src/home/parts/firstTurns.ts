import { startTransition, useEffect, useState } from 'react';
import { createSignal } from '@/core/kit/createSignal';
import { useLifetime } from '@/core/kit/useLifetime';

/**
 * What follows the ways to play when the landing is first drawn. They can be pressed as soon as they are
 * seen: before each turn there is time for a finger.
 */
const turns = { pictures: 1, rest: 2 };
const PAUSE = 40;

const turn = createSignal(0);

/** Runs the turns, one after the other. The landing calls it once. */
export function useFirstTurns(): void {
  const { after } = useLifetime();
  useEffect(() => {
    // Not an interval: on a slow phone it would catch up, and the pictures wait for the rest.
    const goOn = () => {
      if (turn.get() === turns.rest) return;
      after(PAUSE, () => {
        turn.set(turn.get() + 1);
        goOn();
      });
    };
    goOn();
  }, [after]);
}

/** Whether it may be drawn. That is done in pieces that let a finger through. */
export function useHasTurnCome(part: keyof typeof turns): boolean {
  const [shown, setShown] = useState(turn.get);
  useEffect(() => {
    const follow = () => startTransition(() => setShown(turn.get()));
    follow();
    return turn.subscribe(follow);
  }, []);
  return shown >= turns[part];
}
