import { hasCurrentTimePassedUTC } from '@/core/kit/dates';
import type { BoardRow } from '@/core/services/records/board';
import type { Mcq } from '@/core/services/records/mcq';
import type { RankPrize } from './prizedQuizManager';

type Row = Partial<Pick<BoardRow, 'isUserKnockedOut' | 'userMcqResponse'>>;
type Quiz = Partial<Pick<Mcq, 'mcqType' | 'endDate'>>;

const isKnockedOut = ({ isUserKnockedOut, userMcqResponse }: Row) =>
  Boolean(isUserKnockedOut || userMcqResponse?.isUserKnockedOut);

/** What a row of the leaderboard says about the prize of its place, if anything. */
export function getShownPrize(
  row: Row,
  prize: RankPrize | undefined,
  { mcqType, endDate }: Quiz,
  now: number,
): RankPrize | 'knockout' | undefined {
  if (mcqType === 'knockout') return prize && !isKnockedOut(row) ? prize : 'knockout';
  // Places in a league move until its last minute.
  const isOpen =
    mcqType === 'daily_prized_quiz_series' && endDate && !hasCurrentTimePassedUTC(endDate, now);
  return isOpen ? undefined : prize;
}
