import { roundToPaise } from '@/core/kit/money';
import type { Mcq, McqResponse } from '@/core/services/records/mcq';
import { isWonInZelks } from './isPaidInZelks';

export type QuizResult = {
  place?: string;
  /** Of the rating; 0 when it stayed or is not known. */
  ratingChange: number;
  /** What was won: rupees, and Zelks beside them. */
  rupees: number;
  zelks: number;
};

type Played = Partial<Pick<Mcq, 'mcqType' | 'allowedPaymentPlatforms'>> & {
  userMcqResponse?: Pick<
    McqResponse,
    'position' | 'vnr' | 'newVnr' | 'prizeAmountInInr' | 'prizeAmountInZelks'
  >;
};

/** What a player has made of a finished quiz, or nothing when there is nothing to tell. */
export function getQuizResult(quiz: Played): QuizResult | undefined {
  const { position = '', vnr, newVnr, prizeAmountInInr = 0 } = quiz.userMcqResponse ?? {};
  const { prizeAmountInZelks = isWonInZelks(quiz) ? prizeAmountInInr : 0 } =
    quiz.userMcqResponse ?? {};
  const result: QuizResult = {
    place: position.split('_')[0] || undefined,
    ratingChange: vnr === undefined || newVnr === undefined ? 0 : newVnr - vnr,
    // The whole prize holds its part in Zelks.
    rupees: Math.max(0, roundToPaise(prizeAmountInInr - prizeAmountInZelks)),
    zelks: prizeAmountInZelks,
  };
  return Object.values(result).some(Boolean) ? result : undefined;
}
