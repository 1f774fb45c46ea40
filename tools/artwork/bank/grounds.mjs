// What the pictures of questions stand on. All take and give pieces of SVG.
import { putLifted } from '../drawing/canvas.mjs';
import { glow, gradient } from '../drawing/paint.mjs';

export const SCENE = { width: 320, height: 180 };
export const TILE = { width: 128, height: 128 };

const COLORS = {
  sky: ['#38BDF8', '#0B4F9E'],
  violet: ['#9A5CF0', '#3B1480'],
  pink: ['#F0588D', '#7E1345'],
  orange: ['#FFA62E', '#B8380C'],
  green: ['#3CCB83', '#0E5A47'],
  blue: ['#6F8CFF', '#27389E'],
  paper: ['#FFFFFF', '#E3DCF7'],
  clay: ['#B5532F', '#7A2E17'],
};

/** Fills the sheet from corner to corner with one of the colours. */
export const scene = (color, body) => ({
  size: SCENE,
  body:
    `<defs>${gradient('ground', ...COLORS[color])}${glow('halo', '#fff', color === 'paper' ? 0 : 0.4)}</defs>` +
    `<path d="M0 0H320V180H0z" fill="url(#ground)"/><ellipse cx="160" cy="90" rx="170" ry="110" fill="url(#halo)"/>${body}`,
});

/** A rounded card for one answer; `body` is drawn in a box of 100 x 100. */
export const tile = (color, body) => ({
  size: TILE,
  body:
    `<defs>${gradient('ground', ...COLORS[color])}</defs><rect width="128" height="128" rx="16" fill="url(#ground)"/>` +
    `<g transform="translate(14 14)">${body}</g>`,
});

/** One to three drawings of the family in a row. */
export function row(color, ...names) {
  const size = Math.min(130, 290 / names.length);
  const left = (SCENE.width - size * names.length) / 2;
  const put = (name, index) =>
    putLifted(name, left + size * (index + 0.05), 90 - size * 0.45, size * 0.9);
  return scene(color, names.map(put).join(''));
}

export const thing = (color, name) => tile(color, putLifted(name, 4, 4, 92));

export const pair = (color, left, right) =>
  tile(color, putLifted(left, -8, 4, 60) + putLifted(right, 48, 38, 60));
