// An umpire with his signals, and a cricket field from above.
import { put } from '../drawing/canvas.mjs';
import { scene, tile } from './grounds.mjs';

/**
 * The round caps reach half the width beyond the ends of the line, so joints and shoulders look
 * closed.
 */
const limb = (d, color, width) =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
/**
 * The same line twice, the wider one first. The white one on top leaves a rim of 1 on both sides,
 * so the white sleeves keep an outline.
 */
const arm = (d) => limb(d, '#C9D4EE', 11.5) + limb(d, '#fff', 9.5);
const hand = (x, y) => `<circle cx="${x}" cy="${y}" r="5" fill="#C98A5E"/>`;

// In a box of 100 x 100; the umpire looks at us.
const ARMS = {
  six: arm('M39 50 33 34 31 16') + arm('M61 50 67 34 69 16') + hand(31, 10) + hand(69, 10),
  wide: arm('M39 51H8') + arm('M61 51H92') + hand(4, 51) + hand(96, 51),
  out:
    arm('M61 50 68 64 64 76') +
    hand(63, 81) +
    arm('M39 50 31 38 31 22') +
    hand(31, 16) +
    limb('M31 14V4', '#C98A5E', 3.4),
  noBall: arm('M39 51H8') + hand(4, 51) + arm('M61 50 68 64 64 76') + hand(63, 81),
};

/**
 * Later parts cover earlier ones: the coat hides the tops of the legs and the shoulder ends of the
 * arms, and the hat goes over the head. The signal must be a key of ARMS, or the word undefined
 * would land in the markup.
 */
const umpire = (signal) =>
  limb('M45 74V96M55 74V96', '#1E2340', 9) +
  ARMS[signal] +
  '<path d="M36 48q14-7 28 0l-1 32H37z" fill="#fff" stroke="#C9D4EE" stroke-width="1"/><path d="M50 46v33" stroke="#C9D4EE" stroke-width="1.2"/>' +
  '<path d="M46 45 50 51 54 45" fill="#1E2340"/>' +
  '<circle cx="50" cy="33" r="10" fill="#C98A5E"/><circle cx="46.5" cy="33" r="1.2" fill="#1E2340"/><circle cx="53.5" cy="33" r="1.2" fill="#1E2340"/>' +
  limb('M46.5 38q3.5 2.4 7 0', '#7A3F22', 1.3) +
  '<path d="M34 28.5q16-5 32 0-16 4.6-32 0z" fill="#fff" stroke="#C9D4EE" stroke-width=".8"/><path d="M41 26.5q0-10 9-10t9 10q-9 3-18 0z" fill="#fff" stroke="#C9D4EE" stroke-width=".8"/><path d="M41 26.5q9 3 18 0v-2.5q-9 3-18 0z" fill="#1E2340"/>';

/**
 * The yellow spot lies at height 64, level with the upper white line across the pitch; move them
 * together. It is painted last, its pale halo before its core. put throws when it finds no drawing
 * of that name, which here would stop the module from loading.
 */
const field =
  '<ellipse cx="160" cy="90" rx="150" ry="84" fill="#2E9C57" stroke="#fff" stroke-width="2"/><ellipse cx="160" cy="90" rx="84" ry="58" fill="none" stroke="#fff" stroke-opacity=".7" stroke-width="1.4" stroke-dasharray="5 5"/>' +
  '<rect x="150" y="56" width="20" height="68" fill="#E7C88F"/><path d="M146 64H174M146 116H174" stroke="#fff" stroke-width="1.4"/>' +
  '<path d="M156 59v5M160 59v5M164 59v5M156 116v5M160 116v5M164 116v5" stroke="#7A3F22" stroke-width="1.6"/>' +
  put('cricket-game', 172, 44, 26) +
  '<path d="M160 146V128" stroke="#fff" stroke-width="2.4"/><path d="M155.5 132 160 125 164.5 132z" fill="#fff"/><circle cx="160" cy="151" r="5" fill="#D7263D"/>' +
  '<circle cx="92" cy="64" r="13" fill="#FFD73B" opacity=".35"/><circle cx="92" cy="64" r="7.5" fill="#FFD73B" stroke="#7A5200" stroke-width="1.2"/>';

/**
 * The scene enlarges the box of 100 to 164, so it covers 82 to 246 across and 8 to 172 down. The
 * tiles take the same figure unscaled.
 */
export const sportsFigures = {
  umpire_wide_scene: scene(
    'green',
    `<g transform="translate(82 8) scale(1.64)">${umpire('wide')}</g>`,
  ),
  umpire_six: tile('green', umpire('six')),
  umpire_wide: tile('green', umpire('wide')),
  umpire_out: tile('green', umpire('out')),
  umpire_no_ball: tile('green', umpire('noBall')),
  fielding_point: scene('green', field),
};
