/** A finger that lets go while it moves throws the sheet as far as it would go in this time. */
const THROW_MS = 200;

type Release = {
  /** How far the sheet's top stands below its highest place. */
  drop: number;
  /** Points a millisecond, downwards. */
  velocity: number;
};

/** The place nearest to where the sheet was thrown, by its index; -1: it goes. */
export function findRest({ drop, velocity }: Release, rests: readonly number[], height: number) {
  const aim = drop + velocity * THROW_MS;
  const distances = [...rests, height].map((place) => Math.abs(place - aim));
  const nearest = distances.indexOf(Math.min(...distances));
  return nearest === rests.length ? -1 : nearest;
}

/**
 * The heights that a sheet rests at, from low to high, and how far below its highest place each of
 * them is. Without any it rests where all of its content shows.
 */
export function getRests(snapPoints: readonly (number | string)[], window: number) {
  const limit = window * 0.9;
  const heights = snapPoints
    .map((point) => (typeof point === 'number' ? point : (parseFloat(point) / 100) * window))
    .map((height) => Math.min(limit, height))
    .sort((one, other) => one - other);
  const height = heights.at(-1);
  const rests = height === undefined ? [0] : heights.map((each) => height - each);
  return { limit, heights, height, rests };
}
