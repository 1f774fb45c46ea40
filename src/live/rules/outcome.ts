import type { Board } from '@/core/services/records/board';
import { prizedQuizManager, type RankPrize } from '@/quiz/rules/prizedQuizManager';
import type { LiveQuiz } from './quizRecord';

/** What a play has come to, once no answer can change it any more. */
export type Outcome = {
  rank?: number;
  score?: number;
  /** Absent when nothing was won. */
  prize?: RankPrize;
};

/** From the board as it stands after the end of the quiz. */
export function getOutcome(board: Board, quiz: LiveQuiz): Outcome {
  const { rank, marksScored: score, isUserKnockedOut } = board.userParticipationInfo ?? {};
  const prizes = prizedQuizManager.getRankBasedPrizeDistribution(quiz);
  const prize = rank && !isUserKnockedOut ? prizes[rank - 1] : undefined;
  return { rank, score, prize: prize?.totalPrize ? prize : undefined };
}

/** In a league the others play on: only the points of this play, which has a category, are final. */
export const getLeagueOutcome = (
  { userParticipationInfo: own }: Board,
  category: string | undefined,
): Outcome => ({
  score: own?.categoriesParticipatedScores?.findLast((one) => one.category === category)?.score,
});
