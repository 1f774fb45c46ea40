import type { Lifetime } from '@/core/kit/createLifetime';
import { createSignal } from '@/core/kit/createSignal';
import type { Id } from '@/core/services/records/common';
import type { KbcQuestion, ShowLifeline } from '../../rules/showQuestion';
import type { About } from '../kbcService';

/**
 * open: options and lifelines can be taken. asking: a lifeline is on its way, and the clock stands.
 * sending: the answer is locked in. unsent: nobody has heard it yet, so it is sent again and again.
 * revealed: it counts, and one sees whether it was right. explained: and why. over: on to the result.
 * refused: the service knows of another run. timeUp: back to the ladder.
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
  /** As it stands on the card: after a flip another one. */
  question: KbcQuestion;
  picks: readonly Id[];
  hidden: readonly Id[];
  lifeline?: ShowLifeline;
  /** The one that is on its way. */
  asked?: ShowLifeline;
};

export type ShowInput = {
  level: About;
  question: KbcQuestion;
  /** From 0. */
  questionIndex: number;
  flipQuestion?: KbcQuestion;
  /** Ends with the screen. */
  lifetime: Lifetime;
};

/** What the parts of a question share. */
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
