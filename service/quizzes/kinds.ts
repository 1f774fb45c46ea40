import type { WalletFlow, ZelkFlow } from '../money/state';
import type { SavingsFlow } from '../pass/state';
import { rankByMarks, rankKnockout, type Contender, type Standing } from './rules/ranking';
import type { QuizKind } from './state';

/** In what the kinds of quizzes differ. What they do differently in live play: `play/customs.ts`. */
export type Kind = {
  /** The lists that show it; a list of its own shows duels and leagues. */
  list: 'prized' | 'arena' | 'duel' | 'league';
  lobbySeconds: number;
  /** Members pay less, or nothing. */
  hasPassBenefit: boolean;
  /** Under this name the pass remembers what it saved. */
  savings: SavingsFlow;
  /** Only members may register. */
  needsPass: boolean;
  /** One slip and the player is out. */
  endsWithMistake: boolean;
  /**
   * How often rivals are right, and between how many seconds they answer. Without this their skill
   * and the question decide.
   */
  rivalry?: { rightShare: number; seconds: [number, number] };
  rank: (contenders: Contender[], upTo: number) => Standing[];
  prizeFlow: WalletFlow & ZelkFlow;
  /** The figures of the profile that it counts for. */
  stats: 'prized' | 'leagues';
  /** The notification that names the prize. */
  prizeNews: string;
};

const prized: Kind = {
  list: 'prized',
  lobbySeconds: 300,
  hasPassBenefit: true,
  savings: 'prized_mcq_registration',
  needsPass: false,
  endsWithMistake: false,
  rank: rankByMarks,
  prizeFlow: 'mcq_winner_prize',
  stats: 'prized',
  prizeNews: 'mcq_winners_prize_credited',
};

export const kinds: Record<QuizKind, Kind> = {
  general: prized,
  closed: prized,
  pass_exclusive: { ...prized, needsPass: true, savings: 'prized_exclusive_mcq_registration' },
  knockout: { ...prized, hasPassBenefit: false, endsWithMistake: true, rank: rankKnockout },
  arena: {
    ...prized,
    list: 'arena',
    lobbySeconds: 600,
    hasPassBenefit: false,
    prizeFlow: 'arena_winner_prize',
    prizeNews: 'mcq_arena_winners_prize_credited',
  },
  duel: {
    ...prized,
    list: 'duel',
    hasPassBenefit: false,
    rivalry: { rightShare: 0.6, seconds: [3, 12] },
  },
  daily_prized_quiz_series: {
    ...prized,
    list: 'league',
    hasPassBenefit: false,
    prizeFlow: 'daily_series_mcq_winner_prize',
    stats: 'leagues',
    prizeNews: 'daily_series_mcq_winners_prize_credited',
  },
};
