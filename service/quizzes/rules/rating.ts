/** The first of a quiz gains 20 points, the last loses 20, the others something in between. */
export const ratingAfter = (rating: number, rank: number, players: number) => {
  if (players < 2) return rating;
  const change = Math.round(20 - (40 * (rank - 1)) / (players - 1));
  // The app takes a rating of 0 for a failed call.
  return Math.max(1, rating + change);
};
