import type { Board } from '@/core/services/records/board';
import type { QuestionReply } from '@/core/services/records/question';
import { getOwnRank } from './leaderboard';
import type { LiveQuiz } from './quizRecord';

/** How many players win: the last rank that the prize table names ("1", "2", "4-10" gives 10). */
export const getKnockoutMaxWinnersCount = ({ prizePoolDistributionInfo = {} }: Partial<LiveQuiz>) =>
  Math.max(
    0,
    ...Object.keys(prizePoolDistributionInfo).flatMap((ranks) => ranks.split('-').map(Number)),
  );

/** Whether a player who comes back is out: each question so far needs an answer. */
export function hasMissedQuestion(reply: QuestionReply): boolean {
  const index = reply.ongoingQuestion?.ongoingQuestionIndex ?? 0;
  if (index === 0) return false;
  const { questionIdToResponseInfoObject: responses = {} } = reply;
  const expected = reply.hasUserAlreadyRespondedOnQuestion ? index + 1 : index;
  return Object.keys(responses).length !== expected;
}

/**
 * Whether the player has won, once a question has left no more players than there are prizes, or was the last. The
 * board of the question lists those who are still in first.
 */
export function findKnockoutResult(
  board: Board,
  playerId: string,
  { places, isLast }: { places: number; isLast: boolean },
): 'won' | 'lost' | undefined {
  const right = board.participationMetricsInfo?.answeredCorrectlyCount;
  if (!right || (right > places && !isLast)) return undefined;
  return getOwnRank(board, playerId) <= Math.min(places, right) ? 'won' : 'lost';
}
