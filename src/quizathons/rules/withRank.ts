import type { LeaderboardRow } from './leaderboards';

/** The place in the list is what a row stands for: the service sends no ranks, and names may repeat. */
export const withRank = (item: LeaderboardRow, at: number) => ({
  _id: String(at + 1),
  item,
  rank: at + 1,
});
