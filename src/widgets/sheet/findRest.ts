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
 * How far below the sheet's highest place each of its resting heights is. Without any it rests
 * where all of its content shows.
 */
export function getRests(snapPoints: readonly (number | string)[], window: number) {
  const limit = window * 0.9;
  const heights = snapPoints.map((point) =>
    Math.min(limit, typeof point === 'number' ? point : (parseFloat(point) / 100) * window),
  );
  const height = heights.length > 0 ? Math.max(...heights) : undefined;
  const rests = heights.map((each) => (height ?? 0) - each);
  return { limit, height, rests: rests.length > 0 ? rests : [0] };
}
