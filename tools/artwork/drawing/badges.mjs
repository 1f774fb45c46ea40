// Shields with a drawing: of achievements, and of the tiers of the player rating.
import { putLifted } from './canvas.mjs';
import { SHIELD } from './marks.mjs';
import { DOWN, gradient } from './paint.mjs';

const LEVEL_STAR = 'M0-5 1.5-1.7 5-1.3 2.4 1.1 3.1 4.7 0 2.9-3.1 4.7-2.4 1.1-5-1.3-1.5-1.7Z';
const rays = Array.from(
  { length: 12 },
  (_, turn) => `<path d="M50 50 44-20H56Z" transform="rotate(${turn * 30} 50 50)"/>`,
).join('');
const SHINE =
  '<path d="M-10 66 66-10H86L-10 86Z" opacity=".5"/><path d="M-10 98 98-10H104L-10 104Z" opacity=".4"/>';

/** Metal rim, coloured field, and what lies on it. */
function plate(light, dark, field, content) {
  const inner = 'translate(7.5 7.6) scale(.85)';
  return (
    `<defs>${gradient('rim', light, dark)}${gradient('field', field, '#1B1030', 'x2=".3" y2="2"')}<clipPath id="inside"><path d="${SHIELD}" transform="${inner}"/></clipPath><clipPath id="whole"><path d="${SHIELD}"/></clipPath></defs>` +
    `<path d="${SHIELD}" fill="${dark}"/><path d="${SHIELD}" fill="url(#rim)" transform="translate(1.5 .8) scale(.97)"/>` +
    `<path d="${SHIELD}" fill="#140a2e" opacity=".35" transform="translate(6 6) scale(.88)"/>` +
    `<path d="${SHIELD}" fill="url(#field)" transform="${inner}"/>` +
    `<g clip-path="url(#inside)"><g fill="#fff" opacity=".09">${rays}</g><path d="M0 0H100L0 62Z" fill="#fff" opacity=".1"/></g>` +
    content
  );
}

const inMiddle = ({ width, height }, body) => {
  const scale = Math.min(width, height) / 106;
  return `<g transform="translate(${(width - 100 * scale) / 2} 0) scale(${scale})">${body}</g>`;
};

/** An achievement, with one to three stars for its level. */
function shield(size, light, dark, field, name, level) {
  const count = Number(level) || 0;
  const stars = Array.from({ length: count }, (_, index) => {
    const x = 50 + (index - (count - 1) / 2) * 13;
    const y = count === 3 && index !== 1 ? 76 : 78.5;
    return `<path d="${LEVEL_STAR}" fill="${light}" stroke="#fff" stroke-width=".8" transform="translate(${x} ${y}) scale(1.15)"/>`;
  }).join('');
  const drawing = putLifted(name, count ? 25 : 21, count ? 17 : 20, count ? 50 : 58);
  return inMiddle(size, plate(light, dark, field, drawing + stars));
}

// The higher the tier, the larger its wings. Of each feather on the right: where the upper edge
// begins, the tip, the outer and the inner end of the lower edge.
const large = ['72 24 101.5 3 96 34 80 46', '78 38 100 31 93 56 78 64', '78 56 94 55 84 78 70 82'];
const TIERS = {
  novice: { size: 0.94, feathers: [] },
  enthusiast: { size: 0.88, feathers: ['78 46 95 41 91 58 78 66'] },
  challenger: { size: 0.86, feathers: ['76 32 98 25 93 46 80 54', '78 50 94 49 88 68 76 72'] },
  conqueror: {
    size: 0.84,
    feathers: ['74 26 101 14 95 39 80 47', '78 42 98 38 92 59 78 65', '78 58 93 58 84 78 70 82'],
  },
  master: { size: 0.84, feathers: large },
  grandMaster: {
    size: 0.8,
    feathers: large,
    crest:
      'M50 1 54.2 10.6 64.6 11.6 56.8 18.6 59 28.8 50 23.5 41 28.8 43.2 18.6 35.4 11.6 45.8 10.6Z',
  },
};

/** A feather and its mirror image. Both run clockwise: parts of one path that overlap stay filled. */
function pair(feather) {
  const [x1, y1, x2, y2, x3, y3, x4, y4] = feather.split(' ').map(Number);
  const [overX, overY, underY] = [(x1 + x2) / 2 + 2, y1 - 2, (y2 + y3) / 2 + 3];
  const m = (x) => Number((100 - x).toFixed(2));
  return (
    `M${x1} ${y1}Q${overX} ${overY} ${x2} ${y2} ${x2} ${underY} ${x3} ${y3}L${x4} ${y4}Z` +
    `M${m(x4)} ${y4} ${m(x3)} ${y3}Q${m(x2)} ${underY} ${m(x2)} ${y2} ${m(overX)} ${overY} ${m(x1)} ${y1}Z`
  );
}

/** The shield stands on its point whatever its size. */
const placeOf = (size) => [size, 50 * (1 - size), 102 * (1 - size)];

function drawOutline({ size, feathers, crest = '' }) {
  const [scale, right, down] = placeOf(size);
  const moved = (value, by) => Number((value * scale + by).toFixed(1));
  const body = SHIELD.replace(
    /([\d.]+) ([\d.]+)/g,
    (_, x, y) => `${moved(x, right)} ${moved(y, down)}`,
  );
  return body + feathers.map(pair).join('') + crest;
}

/** The whole of each tier's badge as one line, in the grid of SHIELD. */
export const tierOutlines = Object.fromEntries(
  Object.entries(TIERS).map(([tier, parts]) => [tier, drawOutline(parts)]),
);

/** The badge of a tier; `shine` for light on it. */
function tierBadge(size, tier, light, dark, field, name, shine) {
  const { size: share, feathers, crest } = TIERS[tier];
  const [scale, right, down] = placeOf(share);
  const [from, to, edge] = crest ? ['#FFE692', '#E08A1E', '#A9502F'] : [light, dark, dark];
  const part = (line, width) =>
    `<path d="${line}" fill="url(#wing)" stroke="${edge}" stroke-width="${width}" stroke-linejoin="round"/>`;
  const gleam = shine ? `<g clip-path="url(#whole)" fill="#fff">${SHINE}</g>` : '';
  const drawing = putLifted(name, 20, crest ? 22 : 17, 60);
  return inMiddle(
    size,
    `<defs>${gradient('wing', from, to, DOWN)}</defs>` +
      part(feathers.map(pair).join(''), 1.1) +
      `<g transform="translate(${right} ${down}) scale(${scale})">${plate(light, dark, field, drawing + gleam)}</g>` +
      (crest ? part(crest, 1.3) : ''),
  );
}

export const badges = { shield, tierBadge };
