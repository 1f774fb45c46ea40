// Famous buildings, each on a sheet of 320 x 180.
import { putLifted } from '../drawing/canvas.mjs';
import { DOWN, gradient } from '../drawing/paint.mjs';
import { SCENE } from './grounds.mjs';

/**
 * The body is drawn over the sky and may bring gradients of its own, but the id sky is taken.
 */
const sheet = (top, bottom, body) => ({
  size: SCENE,
  body: `<defs>${gradient('sky', top, bottom, DOWN)}</defs><path d="M0 0H320V180H0z" fill="url(#sky)"/>${body}`,
});

/**
 * The matrix turns x into 320 - x: a minaret at 48 gets its twin at 272.
 */
const mirrored = (half) => half + `<g transform="matrix(-1 0 0 1 320 0)">${half}</g>`;

/**
 * Stands on y 134, and height reaches to the foot of its dome. The shaft narrows to 72 % of its
 * width, with ledges at 35 % and 70 % of the height. The sheet that uses it must define the
 * gradient marble.
 */
const minaret = (x, height, width) =>
  `<path d="M${x - width / 2} 134 ${x - width * 0.36} ${134 - height}H${x + width * 0.36}L${x + width / 2} 134z" fill="url(#marble)"/>` +
  `<path d="M${x - width * 0.62} ${134 - height * 0.35}h${width * 1.24}v3h${-width * 1.24}zM${x - width * 0.62} ${134 - height * 0.7}h${width * 1.24}v3h${-width * 1.24}z" fill="#E9D9D3"/>` +
  `<path d="M${x - width * 0.5} ${134 - height}q${width * 0.5}-${width * 1.1} ${width} 0z" fill="url(#marble)"/><path d="M${x} ${134 - height - width * 0.5}v-5" stroke="#C79B3B" stroke-width="1.2"/>`;

/**
 * Gives a tag that is still open: the caller adds the fill and closes it. The tip lies at base -
 * height. The minus signs stand in the path itself, so height must be positive, or two would meet.
 */
const arch = (x, base, width, height) =>
  `<path d="M${x - width / 2} ${base}v${-height * 0.6}q0-${height * 0.26} ${width / 2}-${height * 0.4}q${width / 2} ${height * 0.14} ${width / 2} ${height * 0.4}v${height * 0.6}z"`;

function tajMahal() {
  // The left half reaches exactly to x 160, where its mirrored twin takes over.
  const half =
    minaret(48, 78, 8) +
    minaret(82, 66, 6) +
    `<path d="M100 134V92l7-7H160V134z" fill="url(#marble)"/>` +
    `${arch(121, 134, 13, 22)} fill="#BFA6AE"/>${arch(121, 108, 13, 19)} fill="#BFA6AE"/>` +
    `<path d="M118 85v-9h18v9z" fill="#E9D9D3"/><path d="M116 77q1-5 6-9 5-3 5-7 0 4 5 7 5 4 6 9z" fill="url(#marble)"/>`;
  // Ripples grow wider and paler towards the viewer: the first runs from 134 to 186 at y 150, the
  // last from 106 to 214 at y 176.
  const pool = Array.from(
    { length: 5 },
    (_, index) =>
      `<path d="M${134 - index * 7} ${150 + index * 6.5}H${186 + index * 7}" stroke="#fff" stroke-opacity="${0.35 - index * 0.05}" stroke-width="1.4"/>`,
  );
  // Later pieces cover earlier ones: the lawn lies under the pool, and the middle block from 134
  // to 186 hides the seam between the halves.
  return sheet(
    '#5B7FD6',
    '#FFC9A3',
    `<defs>${gradient('marble', '#FFFFFF', '#E2CBC9')}${gradient('lawn', '#4FA35C', '#1E5E3C', DOWN)}</defs>` +
      '<circle cx="250" cy="52" r="17" fill="#FFF3D0" opacity=".9"/>' +
      '<path d="M0 142H320V180H0z" fill="url(#lawn)"/><path d="M138 142H182L216 180H104z" fill="#6FA8DC"/>' +
      pool.join('') +
      mirrored(half) +
      '<path d="M134 134V84h52v50z" fill="#F8EEEB" stroke="#DCC5C2" stroke-width=".8"/>' +
      `${arch(160, 134, 31, 44)} fill="#A98B97"/>${arch(160, 134, 14, 24)} fill="#6E5162"/>` +
      '<path d="M139 84v-8h42v8z" fill="#EBDAD6"/><path d="M137 77C128 58 150 48 160 30 170 48 192 58 183 77z" fill="url(#marble)"/><path d="M160 32V18" stroke="#C79B3B" stroke-width="2"/>' +
      '<path d="M30 134H290V143H30z" fill="#EAD9D5"/><path d="M30 141H290V143H30z" fill="#C9AFAE"/>',
  );
}

function eiffelTower() {
  // Half the width of the tower at each height: wide feet, a needle at the top.
  const half = (y) => 1.6 + 46 * ((y - 14) / 150) ** 2.3;
  // Runs from 14 to 164. Above the top, at y under 14, half would raise a negative number to 2.3
  // and give NaN.
  const heights = Array.from({ length: 16 }, (_, index) => 14 + index * 10);
  // One edge from top to bottom, -1 for the left and 1 for the right. The outline goes down the
  // left edge and up the reversed right one.
  const side = (turn) => heights.map((y) => `${160 + turn * half(y)} ${y}`);
  // The slice drops two heights in front, so index + 3 is the next height down: index 0 is y 34
  // and looks up 44. Dropping the last one keeps that lookup within the list.
  const lattice = heights.slice(2, -1).map((y, index) => {
    const [a, b] = [half(y), half(heights[index + 3])];
    return `M${160 - a} ${y}L${160 + b} ${y + 10}M${160 + a} ${y}L${160 - b} ${y + 10}`;
  });
  // The bar juts out 3 beyond the tower on either side.
  const floor = (y) =>
    `<rect x="${157 - half(y)}" y="${y}" width="${6 + 2 * half(y)}" height="4.5" rx="1" fill="#4A2C22"/>`;
  // The strip of ground from y 163 comes last and covers the feet, which end at 164.
  return sheet(
    '#3C4FA8',
    '#FFB88A',
    '<circle cx="78" cy="58" r="19" fill="#FFE9BD"/>' +
      '<path d="M0 140h24v-12h22v8h26v-16h18v20h26v-9h22v9h52v-14h24v8h28v-12h20v14h28v-8h30V180H0z" fill="#5A4A86" opacity=".65"/>' +
      '<path d="M0 158Q160 146 320 158V180H0z" fill="#2E5A46"/>' +
      `<path d="M${side(-1).join('L')}L${side(1).reverse().join('L')}z" fill="#7A4A35"/>` +
      `<path d="${lattice.join('')}" stroke="#F2B98A" stroke-opacity=".55" stroke-width="1"/>` +
      '<path d="M132 164q0-26 28-26t28 26z" fill="#FBB48A"/><path d="M132 164q0-26 28-26t28 26" fill="none" stroke="#4A2C22" stroke-width="3"/>' +
      floor(126) +
      floor(88) +
      '<path d="M157 14h6v-5h-6zM160 9V1" stroke="#4A2C22" stroke-width="1.6" fill="#4A2C22"/><path d="M0 163H320V180H0z" fill="#2E5A46"/>',
  );
}

function pyramids() {
  // The lit and the shaded face meet at 16 % of the width right of the tip. The far right corner
  // sits 3 above the base, which gives depth. For x 178 and width 148 the corners are at 104 and
  // 252, the edge at about 202.
  const pyramid = (x, base, width, height) =>
    `<path d="M${x} ${base - height}L${x - width / 2} ${base}H${x + width * 0.16}z" fill="url(#lit)"/>` +
    `<path d="M${x} ${base - height}L${x + width / 2} ${base - 3}L${x + width * 0.16} ${base}z" fill="#A8692F"/>`;
  // Drawn from far to near: the largest pyramid overlaps the two before it, then a dune covers its
  // foot and the camel stands in front.
  return sheet(
    '#4AA8E0',
    '#FFE0A6',
    `<defs>${gradient('lit', '#FFD98A', '#DD9C4A')}${gradient('sand', '#F2C274', '#C98A3F', DOWN)}</defs>` +
      '<circle cx="46" cy="38" r="16" fill="#FFF6CF"/><path d="M0 128Q160 116 320 128V180H0z" fill="url(#sand)"/>' +
      pyramid(256, 132, 92, 62) +
      pyramid(92, 136, 118, 82) +
      pyramid(178, 144, 148, 104) +
      '<path d="M0 150Q90 138 190 152T320 146V180H0z" fill="#E0A656"/>' +
      putLifted('camel', 34, 118, 46),
  );
}

export const landmarks = {
  taj_mahal: tajMahal(),
  eiffel_tower: eiffelTower(),
  pyramids: pyramids(),
};
