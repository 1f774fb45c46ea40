/** Who stands in it: a player, or an organiser of quizzes, whom nothing but the place tells from others. */
type Row = { _id?: string; userInfo?: { _id?: string }; organiser?: object };

/** A row of a leaderboard with its place, the first being 1. */
export type Placed<One> = One & { rank: number };

/**
 * The rows of one page of a leaderboard; so many stand on the pages before. A place belongs to its row: pages are
 * of different age, so that the row may stand elsewhere in the list.
 */
export const withPlaces = <One extends Row>(rows: readonly One[] = [], before: number) =>
  rows.map((row, at) => {
    const rank = before + at + 1;
    return { ...row, _id: row._id || row.userInfo?._id || String(rank), rank };
  });

/** For a list, which stays where it is when other players come to the places that are seen. */
export const byPlace = <One>(rows: readonly Placed<One>[]) =>
  rows.map((row) => ({ _id: String(row.rank), row }));
