const mostAtStake = 32;

/** The rating after a duel: the stronger the other side was, the more there is to win. */
export const eloAfter = (rating: number, other: number, hasWon: boolean) => {
  const expected = 1 / (1 + 10 ** ((other - rating) / 400));
  // The app takes a rating of 0 for a failed call.
  return Math.max(1, Math.round(rating + mostAtStake * ((hasWon ? 1 : 0) - expected)));
};
