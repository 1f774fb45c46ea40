import type { Lifetime } from '@/core/kit/createLifetime';
import { createSignal } from '@/core/kit/createSignal';
import type { Id } from '@/core/services/records/common';
import type { KbcQuestion, ShowLifeline } from '../../rules/showQuestion';
import type { LevelRef } from '../kbcService';

/**
 * open: options and lifelines can be taken. asking: a lifeline is being paid, and the clock stands.
 * sending: the answer is on its way to the service. unsent: no reply has come to either, so it is sent again
 * and again. revealed: it counts, and the player sees whether it was right. explained: and why. over: the result
 * follows. refused: the service knows of another run. timeUp: the player reads that the time is up. left:
 * back to the money ladder.
 */
export type ShowPhase =
  | 'open'
  | 'asking'
  | 'sending'
  | 'unsent'
  | 'revealed'
  | 'explained'
  | 'over'
  | 'refused'
  | 'timeUp'
  | 'left';

export type ShowPlay = {
  phase: ShowPhase;
  /** On the card: after a flip another one than at first. */
  question: KbcQuestion;
  picks: readonly Id[];
  hidden: readonly Id[];
  lifeline?: ShowLifeline;
  /** The lifeline that is being paid. */
  asked?: ShowLifeline;
};

export type ShowInput = {
  level: LevelRef;
  question: KbcQuestion;
  /** From 0. */
  questionIndex: number;
  flipQuestion?: KbcQuestion;
  /** Ends with the screen. */
  lifetime: Lifetime;
};

/** What clock, answers and lifelines of a question share: its data, and how it stands. */
export function createShowRoom(input: ShowInput) {
  const play = createSignal<ShowPlay>({
    phase: 'open',
    question: input.question,
    picks: [],
    hidden: [],
  });
  return {
    ...input,
    play,
    change: (changes: Partial<ShowPlay>) => play.set({ ...play.get(), ...changes }),
  };
}

export type ShowRoom = ReturnType<typeof createShowRoom>;
