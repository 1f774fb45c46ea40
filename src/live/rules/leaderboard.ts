import type { Board, BoardRow } from '@/core/services/records/board';
import type { Person } from '@/core/services/records/common';

/** Rows of the board between two questions. */
export const SHOWN_ROWS = 4;

/** Each kind of quiz names them in its own way. */
export const getPoints = (row?: BoardRow) =>
  row?.marksScored ?? row?.overallScore ?? row?.score ?? 0;

/** Infinity for who is not on the board. */
export function getOwnRank({ leaderboard, userParticipationInfo: own }: Board, playerId: string) {
  const place = leaderboard.findIndex(({ userInfo }) => userInfo._id === playerId);
  return own?.rank ?? (place < 0 ? Infinity : place + 1);
}

/** The first players; one who stands further down takes the place of the last. */
export function getShownRows(
  { leaderboard, userParticipationInfo: own }: Board,
  player: Pick<Person, '_id' | 'name' | 'profilePhoto'>,
): BoardRow[] {
  const rows = leaderboard.slice(0, SHOWN_ROWS).map((row, at) => ({ ...row, rank: at + 1 }));
  if (rows.length === 0 || rows.some(({ userInfo }) => userInfo._id === player._id)) return rows;
  const userInfo = { ...rows[0].userInfo, ...player };
  const ownRow = { _id: player._id, userInfo, marksScored: getPoints(own), rank: own?.rank };
  return [...rows.slice(0, SHOWN_ROWS - 1), ownRow];
}
