// The shapes of our own: the product's mark, the badge outline and the coins. View boxes are named beside each.
import { gradient } from './paint.mjs';

// 64 x 64: a rounded V with a dot between its arms, a person cheering.
export const LOGO = {
  arms: 'M11 17 32 52 53 17',
  armWidth: 11,
  head: { cx: 32, cy: 16, r: 7.5 },
};

// 100 x 106: the outline of every shield. Each number has its partner, so that it can be moved.
export const SHIELD = 'M50 4 92 18 92 54C92 80 74 94 50 102 26 94 8 80 8 54L8 18Z';

/**
 * Gives bare shapes in the 64 x 64 box, so the caller has to move and scale them: a certificate's
 * .53 makes the mark about 34 wide, hence its shift by 17. It needs no ids, so one picture can
 * hold it twice, as the app's icon does for a shadow.
 */
export const logo = (color) => {
  const { cx, cy, r } = LOGO.head;
  return (
    `<path d="${LOGO.arms}" fill="none" stroke="${color}" stroke-width="${LOGO.armWidth}" stroke-linecap="round" stroke-linejoin="round"/>` +
    `<circle cx="${cx}" cy="${cy}" r="${r}" fill="${color}"/>`
  );
};

/**
 * Both gold coins carry these definitions, because their shapes find the paint by id; `gold-edge`
 * serves the tilted one.
 */
const GOLD =
  gradient('gold-rim', '#FFE27A', '#E07F22') +
  gradient('gold-face', '#F7A935', '#FFD055') +
  gradient('gold-edge', '#E58A2C', '#A94F32');
/**
 * Spans 20.5 to 43.5 across, so its middle is x = 32, that of the coin.
 */
const Z = 'M21 20H43V26.5L30.5 38.5H43.5V45H20.5V38.5L33 26.5H21Z';
/**
 * The pale copy lies 1.3 lower and comes first, so that just a light lower edge shows under the
 * dark one.
 */
const letter = `<path d="${Z}" fill="#FFEDB0" transform="translate(0 1.3)"/><path d="${Z}" fill="#A9502F"/>`;

/**
 * Painted from the rim inwards. The shine is an arc of radius 21.7 around the coin's middle, which
 * keeps it inside the face of 23.5.
 */
const front =
  '<circle cx="32" cy="32" r="30" fill="url(#gold-rim)"/>' +
  '<circle cx="32" cy="32" r="23.5" fill="url(#gold-face)" stroke="#C06A26" stroke-opacity=".6" stroke-width="1.4"/>' +
  '<path d="M11.5 25A21.7 21.7 0 0 1 32 10.3" fill="none" stroke="#fff" stroke-opacity=".55" stroke-width="2.4" stroke-linecap="round"/>' +
  letter;

/**
 * Two ellipses 8 apart, joined by a bar from x = 29 to 37, make the thick edge. The letter is
 * narrowed like the face, and the shift by 4.2 brings its middle back onto it: 32 * .775 + 4.2 =
 * 29.
 */
const tilted =
  '<g transform="rotate(-14 32 32)">' +
  '<ellipse cx="37" cy="32" rx="23" ry="29" fill="url(#gold-edge)"/><path d="M29 3h8v58h-8z" fill="url(#gold-edge)"/>' +
  '<ellipse cx="29" cy="32" rx="23" ry="29" fill="url(#gold-rim)"/><ellipse cx="29" cy="32" rx="17.6" ry="22.8" fill="url(#gold-face)" stroke="#C06A26" stroke-opacity=".5" stroke-width="1.2"/>' +
  '<path d="M13.5 25A16 21 0 0 1 27 10.8" fill="none" stroke="#fff" stroke-opacity=".55" stroke-width="2.2" stroke-linecap="round"/>' +
  `<g transform="translate(4.2 0) scale(.775 1)">${letter}</g></g>`;

/**
 * The gradients stand here without `defs`; they paint nothing by themselves.
 */
const rupee =
  gradient('green-rim', '#4BE0A6', '#0D7F56') +
  gradient('green-face', '#1FAE79', '#35D39A') +
  '<circle cx="32" cy="32" r="30" fill="url(#green-rim)"/>' +
  '<circle cx="32" cy="32" r="23.5" fill="url(#green-face)" stroke="#0B6B49" stroke-opacity=".5" stroke-width="1.4"/>' +
  '<path d="M11.5 25A21.7 21.7 0 0 1 32 10.3" fill="none" stroke="#fff" stroke-opacity=".55" stroke-width="2.4" stroke-linecap="round"/>' +
  '<path d="M23 20H42M23 28H42M23 20H28C40 20 40 36 28 36H23L36 47" fill="none" stroke="#fff" stroke-width="4.6" stroke-linecap="round" stroke-linejoin="round"/>';

const plus =
  '<circle cx="32" cy="32" r="29" fill="#fff"/><circle cx="32" cy="32" r="25" fill="#22B573"/>' +
  '<path d="M32 20V44M20 32H44" stroke="#fff" stroke-width="7" stroke-linecap="round"/>';

/**
 * The ledge overlaps the frame's lower edge by 1, and the chalk comes last so that it lies on top.
 */
const blackboard =
  gradient('slate', '#3E8F6B', '#1E5B45') +
  '<rect x="2" y="9" width="60" height="43" rx="4" fill="#C98442"/><rect x="7" y="14" width="50" height="33" rx="1.5" fill="url(#slate)"/>' +
  '<path d="M14 38 20 22 26 38M16.2 32.5H23.8M33 23H50M33 30.5H46M33 38H50" fill="none" stroke="#fff" stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round"/>' +
  '<rect x="6" y="51" width="52" height="5" rx="2.5" fill="#A5642B"/><rect x="37" y="48.5" width="11" height="3" rx="1.5" fill="#fff"/>';

// 64 x 64 each.
export const marks = {
  zelk: `<defs>${GOLD}</defs>${front}`,
  'zelk-3d': `<defs>${GOLD}</defs>${tilted}`,
  rupee,
  'plus-badge': plus,
  blackboard,
  logo: logo('#fff'),
};
