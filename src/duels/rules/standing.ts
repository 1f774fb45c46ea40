import type { BoardRow } from '@/core/services/records/board';

type Row = Pick<BoardRow, 'userInfo' | 'marksScored' | 'overallScore'>;

/** What the last question has brought, before the board counts it. */
export type Question = {
  /** Of the player's own answer; 0 unless it was right. */
  gain: number;
  /** Both totals before the question. */
  userScore: number;
  opponentScore: number;
  /** The opponent's total after the answer, as the service has told it. */
  opponentTotal?: number;
};

export type Bar = {
  total: number;
  gain: number;
  /** Of the height that the leader's has. */
  share: number;
};

const getTotal = (row?: Row) => row?.marksScored || row?.overallScore || 0;

/** Where the two stand after a question; nothing until the board has come. */
export function getStanding(rows: readonly Row[], userId: string, question: Question) {
  if (rows.length === 0) return undefined;
  const own = getTotal(rows.find(({ userInfo }) => userInfo._id === userId));
  const other = getTotal(rows.findLast(({ userInfo }) => userInfo._id !== userId));
  const { gain, opponentScore, opponentTotal } = question;
  const most = Math.max(own, other);
  const shareOf = (total: number) => (own === other ? 1 : total / most);
  return {
    own: { total: own, gain, share: shareOf(own) },
    other: {
      total: other,
      gain: (opponentTotal || other) - opponentScore,
      share: shareOf(other),
    },
    /** Below 0 when the player is behind. */
    lead: own - other,
  };
}

export type Standing = NonNullable<ReturnType<typeof getStanding>>;
