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

/** Places in a league move until its last minute. */
export const isPreliminary = ({ mcqType, endDate }: Partial<Mcq>, now: number): boolean =>
  mcqType === 'daily_prized_quiz_series' &&
  Boolean(endDate) &&
  !hasCurrentTimePassedUTC(endDate ?? '', now);

/** What a row says about the prize of its place, if anything. */
export function getShownPrize(
  row: LeaderboardRow,
  prize: RankPrize | undefined,
  mcqType: Mcq['mcqType'] | undefined,
): RankPrize | 'knockout' | undefined {
  if (mcqType === 'knockout') return prize && !isKnockedOut(row) ? prize : 'knockout';
  return row.isPreliminary ? undefined : prize;
}
