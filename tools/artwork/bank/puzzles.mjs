// Patterns, shapes and small puzzles to look at.
import { scene, tile } from './grounds.mjs';

/**
 * Up, right, down, left, as y grows downwards. The clockwise order matters: each bow in kolam
 * starts where the one before it ended.
 */
const SIDES = [
  [0, -1],
  [1, 0],
  [0, 1],
  [-1, 0],
];

/** A rhombus of dots. The line runs on to a neighbouring dot and swings around where there is none. */
function kolam() {
  // The step is half the distance between two dots. With 7 rows the middle is 3, and the dots lie
  // 22 apart, from 94 to 226 across and from 24 to 156 down.
  const [rows, step] = [7, 11];
  const middle = (rows - 1) / 2;
  const isDot = (x, y) => Math.abs(x) + Math.abs(y) <= middle;
  // Traces the closed loop around one dot. Offsets count in steps from that dot, so 1 is halfway
  // to its neighbour.
  const around = (x, y) => {
    const at = (dx, dy) =>
      `${(160 + (2 * x + dx) * step).toFixed(2)} ${(90 + (2 * y + dy) * step).toFixed(2)}`;
    const bows = SIDES.map(([dx, dy]) => {
      // From the middle of one slanting side over this corner to the middle of the next.
      const [along, across] = [-dy, dx];
      // For the upper side, dx 0 and dy -1 give along 1 and across 0, so the bow ends at 0.5,
      // -0.5, where the right side begins.
      const to = at((dx + along) / 2, (dy + across) / 2);
      // The corner is the point halfway between two dots, and the neighbour's loop passes through
      // the same point, so the two lines cross there.
      if (isDot(x + dx, y + dy)) return `L${at(dx, dy)}L${to}`;
      // Both control points sit close to the corner, a little before and after it, so the curve
      // rounds it off at about 0.85 of a step.
      const bend = (turn) => at(dx * 0.96 + along * turn, dy * 0.96 + across * turn);
      return `C${bend(-0.04)} ${bend(0.04)} ${to}`;
    });
    // Starts at the left end of the upper side. The last bow comes back to this point, so the path
    // needs no closing command.
    return `M${at(-0.5, -0.5)}${bows.join('')}`;
  };
  const numbers = Array.from({ length: rows }, (_, index) => index - middle);
  // Keeps 1, 3, 5, 7, 5, 3 and 1 dots for x from -3 to 3, 25 in all.
  const dots = numbers.flatMap((x) => numbers.filter((y) => isDot(x, y)).map((y) => [x, y]));
  return scene(
    'clay',
    `<path d="${dots.map(([x, y]) => around(x, y)).join('')}" fill="none" stroke="#fff" stroke-width="2.6" stroke-linejoin="round"/>` +
      dots
        .map(
          ([x, y]) =>
            `<circle cx="${160 + 2 * x * step}" cy="${90 + 2 * y * step}" r="2.6" fill="#FFD55A"/>`,
        )
        .join(''),
  );
}

function polygon(sides) {
  const corner = (_, index) => {
    // The quarter turn taken off puts the first corner at the top, at 50, 6; the others follow
    // clockwise.
    const angle = (index / sides) * 2 * Math.PI - Math.PI / 2;
    return `${(50 + 44 * Math.cos(angle)).toFixed(2)} ${(50 + 44 * Math.sin(angle)).toFixed(2)}`;
  };
  const corners = Array.from({ length: sides }, corner);
  return tile(
    'violet',
    `<path d="M${corners.join('L')}z" fill="#FFD55A" stroke="#fff" stroke-width="3" stroke-linejoin="round"/>`,
  );
}

/**
 * The tip is at x, y. With turn 1 the open ends lie 16 to the right of it, with -1 to the left, so
 * the upper line gets its barbs folded inwards and the lower one outwards.
 */
const arrowhead = (x, y, turn) =>
  `M${x + 16 * turn} ${y - 14}L${x} ${y}L${x + 16 * turn} ${y + 14}`;

// Both lines reach from 95 to 225.
const twoLines = scene(
  'paper',
  '<g fill="none" stroke="#2A1B5E" stroke-width="3.4" stroke-linecap="round" stroke-linejoin="round">' +
    `<path d="${arrowhead(95, 58, 1)}${arrowhead(225, 58, -1)}${arrowhead(95, 122, -1)}${arrowhead(225, 122, 1)}"/>` +
    '<path d="M95 58H225M95 122H225" stroke="#2F6BFF" stroke-width="4.4"/></g>',
);

/**
 * Two lines from the top cut the base at 130 and 190. With the sides that makes four lines from
 * one point, and so 3 + 2 + 1 = 6 triangles.
 */
const triangles = scene(
  'paper',
  '<path d="M160 18 66 160H254zM160 18 130 160M160 18 190 160" fill="#FFE9A8" stroke="#2A1B5E" stroke-width="4" stroke-linejoin="round"/>',
);

/** Six dots on top, two and three on the sides that one sees. */
function die() {
  const dots = (places) =>
    places.map(([x, y]) => `<circle cx="${x}" cy="${y}" r="8" fill="#2A1B5E"/>`).join('');
  // Each face is drawn flat in a square of 100 and then slanted by its matrix, so places are given
  // in flat coordinates.
  const face = (matrix, color, places) =>
    `<g transform="matrix(${matrix})"><rect width="100" height="100" rx="9" fill="${color}" stroke="#C9BFE8" stroke-width="1.5"/>${dots(places)}</g>`;
  const six = [24, 50, 76].flatMap((x) => [
    [x, 28],
    [x, 72],
  ]);
  // The matrices must agree at the shared corners. The upper face sends its corners to 160 16, 226
  // 49, 160 82 and 94 49; the left face starts at 94 49 and reaches 160 82, and the right one goes
  // on from there to 226 49.
  return scene(
    'green',
    '<ellipse cx="164" cy="158" rx="82" ry="12" fill="#062B20" opacity=".35"/>' +
      face('.66 .33 -.66 .33 160 16', '#FFFFFF', six) +
      face('.66 .33 0 .76 94 49', '#DCD3F2', [
        [28, 28],
        [72, 72],
      ]) +
      face('.66 -.33 0 .76 160 82', '#EEE8FB', [
        [26, 26],
        [50, 50],
        [74, 74],
      ]),
  );
}

export const puzzles = {
  kolam: kolam(),
  two_lines: twoLines,
  triangles,
  die: die(),
  shape_pentagon: polygon(5),
  shape_hexagon: polygon(6),
  shape_heptagon: polygon(7),
  shape_octagon: polygon(8),
};
