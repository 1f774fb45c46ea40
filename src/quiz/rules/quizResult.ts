import { roundToPaise } from '@/core/kit/money';
import type { McqResponse } from '@/core/services/records/mcq';

export type QuizResult = {
  place?: string;
  /** Of the rating; 0 when it stayed or is not known. */
  ratingChange: number;
  /** What was won: rupees, and Zelks beside them. */
  rupees: number;
  zelks: number;
};

type Response = Pick<
  McqResponse,
  'position' | 'vnr' | 'newVnr' | 'prizeAmountInInr' | 'prizeAmountInZelks'
>;

/** What a player has made of a finished quiz, or nothing when there is nothing to tell. */
export function getQuizResult(response: Response | undefined): QuizResult | undefined {
  const {
    position = '',
    vnr,
    newVnr,
    prizeAmountInInr = 0,
    prizeAmountInZelks = 0,
  } = response ?? {};
  const result: QuizResult = {
    place: position.split('_')[0] || undefined,
    ratingChange: vnr && newVnr ? newVnr - vnr : 0,
    // The whole prize holds its part in Zelks.
    rupees: Math.max(0, roundToPaise(prizeAmountInInr - prizeAmountInZelks)),
    zelks: prizeAmountInZelks,
  };
  return Object.values(result).some(Boolean) ? result : undefined;
}
