/** An angle within the option's segment, at least 5 degrees from either edge. */
function getStop(segment: number, index: number, random: number): number {
  const half = Math.ceil(segment / 2);
  const centre = segment * index;
  const low = centre - half + 5;
  const high = centre + half - 5;
  return Math.floor(low + random * Math.max(0, high - low));
}

const FULL_TURNS = 5;

/** How far the wheel turns, in degrees, until the option stands under the pointer at its top. */
export const getTurn = (count: number, index: number, random = Math.random()): number =>
  (FULL_TURNS + 1) * 360 - getStop(360 / count, index, random);

/** Where on the wheel an option stands, in percent of its width from the middle, and how it is turned. */
export function calculateWheelItemPosition(index: number, count: number, radius: number) {
  const rotation = (360 / count) * index;
  const angle = (rotation * Math.PI) / 180;
  return {
    rotation,
    x: radius * Math.sin(angle) * 100,
    y: -radius * Math.cos(angle) * 100,
  };
}
