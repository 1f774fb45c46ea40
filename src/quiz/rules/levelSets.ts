/** Open to everybody. */
const FREE_LEVELS = 2;

/** The highest level that may be played with the sets that the player has bought. */
export const getLastOpenLevel = (boughtSets: readonly { endSet: number }[] = []): number =>
  Math.max(FREE_LEVELS, ...boughtSets.map(({ endSet }) => endSet));
