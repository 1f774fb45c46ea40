import { hasCurrentTimePassedUTC } from '@/core/kit/dates';
import type { Photo } from '@/core/services/appState';
import type { BoardRow } from '@/core/services/records/board';
import type { Mcq } from '@/core/services/records/mcq';
import type { RankPrize } from '@/quiz/rules/prizedQuizManager';

/** What a row of the leaderboard needs of a player. */
export type LeaderboardRow = Omit<BoardRow, '_id' | 'userInfo'> & {
  userInfo?: { name?: string; profileThumbnailPhoto?: Photo };
};

/** Leagues add up the scores of their quizzes. */
export const getScore = (row: LeaderboardRow, mcqType: Mcq['mcqType'] | undefined): number =>
  (mcqType === 'daily_prized_quiz_series' ? (row.overallScore ?? row.score) : row.marksScored) ?? 0;

const isKnockedOut = ({ isUserKnockedOut, userMcqResponse }: LeaderboardRow) =>
  Boolean(isUserKnockedOut || userMcqResponse?.isUserKnockedOut);

/** What a row says about the prize of its place, if anything. */
export function getShownPrize(
  row: LeaderboardRow,
  prize: RankPrize | undefined,
  { mcqType, endDate }: Partial<Mcq>,
  now: number,
): RankPrize | 'knockout' | undefined {
  if (mcqType === 'knockout') return prize && !isKnockedOut(row) ? prize : 'knockout';
  // Places in a league move until its last minute.
  const isOpen =
    mcqType === 'daily_prized_quiz_series' && endDate && !hasCurrentTimePassedUTC(endDate, now);
  return isOpen ? undefined : prize;
}
