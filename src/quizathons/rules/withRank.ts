import type { LeaderboardRow } from './leaderboards';

/** Numbers the rows: the service sends no ranks, and two rows may have the same name. */
export const withRank = (item: LeaderboardRow, at: number) => ({
  _id: String(at + 1),
  item,
  rank: at + 1,
});
