// Pictures that fill their whole frame: cards, wallpapers, posters, wheels, certificates and the app's icon.
import { put, putLifted, putOutline } from './canvas.mjs';
import { DISPLAY, letters, sizeFor } from './lettering.mjs';
import { logo } from './marks.mjs';
import { DOWN, glow, gradient } from './paint.mjs';

const fill = (width, height, paint) => `<path d="M0 0H${width}V${height}H0z" fill="${paint}"/>`;

/** Faint outlines in staggered rows, the same each time. */
function pattern({ width, height }, names, size, opacity) {
  const step = size * 1.9;
  const marks = [];
  for (let row = 0, y = -size * 0.3; y < height; row += 1, y += step * 0.78) {
    for (
      let column = 0, x = row % 2 ? -size * 0.2 : -step * 0.55;
      x < width;
      column += 1, x += step
    ) {
      const turn = ((row * 3 + column * 5) % 7) * 9 - 27;
      marks.push(putOutline(names[(row + column) % names.length], x, y, size, turn));
    }
  }
  return `<g opacity="${opacity}">${marks.join('')}</g>`;
}

const light = ({ width, height }) =>
  `<ellipse cx="${width * 0.12}" cy="0" rx="${width * 0.8}" ry="${height * 0.8}" fill="url(#light)"/>`;

/**
 * How large the drawings of a card are, and where they stand, in shares of its shorter side: from the
 * right and the lower edge. Over those of a square lie two lines of a title.
 */
const layouts = {
  square: { scale: 1, x: 0.3, y: 0.23, main: 0.5, side: [0.64, -0.1, 0.28] },
  banner: { scale: 1, x: 0.35, y: 0.33, main: 0.64, side: [0.58, -0.03, 0.35] },
  wide: { scale: 1.25, x: 0.35, y: 0.4, main: 0.64, side: [0.46, 0.06, 0.28] },
};

/** A coloured card; its drawings stand in the lower right, the upper left stays free for a title. */
function card({ width, height }, from, to, main, side) {
  const shape = width > 1.5 * height ? 'wide' : width > height ? 'banner' : 'square';
  const layout = layouts[shape];
  const size = Math.min(width, height) * layout.scale;
  const [x, y] = [width - size * layout.x, height - size * layout.y];
  const [left, top, sideSize] = layout.side.map((share) => share * size);
  const half = (layout.main * size) / 2;
  return (
    `<defs>${gradient('ground', from, to)}${glow('light', '#fff', 0.12)}${glow('halo', '#fff', 0.34)}</defs>` +
    fill(width, height, 'url(#ground)') +
    light({ width, height }) +
    `<g fill="#fff"><circle cx="${x}" cy="${y}" r="${size * 0.52}" opacity=".07"/><circle cx="${x}" cy="${y}" r="${size * 0.38}" opacity=".09"/></g>` +
    `<circle cx="${x}" cy="${y}" r="${size * 0.42}" fill="url(#halo)"/>` +
    (side ? putLifted(side, x - left, y + top, sideSize, -10) : '') +
    putLifted(main, x - half, y - half - size * 0.01, half * 2, 4)
  );
}

/** A coloured ground with a pattern and nothing on it. */
function wall({ width, height }, from, to, ...names) {
  const size = Math.min(width, height) * 0.2;
  return (
    `<defs>${gradient('ground', from, to, DOWN)}</defs>` +
    fill(width, height, 'url(#ground)') +
    pattern({ width, height }, names, size, 0.12)
  );
}

/** A drawing in the middle, whole in a circle as well as in a 2:1 frame; there two more may stand beside it. */
function medallion({ width, height }, from, to, main, left, right) {
  const size = Math.min(width, height);
  const [x, y] = [width / 2, height / 2];
  return (
    `<defs>${gradient('ground', from, to)}${glow('light', '#fff', 0.12)}${glow('halo', '#fff', 0.4)}</defs>` +
    fill(width, height, 'url(#ground)') +
    pattern({ width, height }, [main], size * 0.2, 0.1) +
    light({ width, height }) +
    `<circle cx="${x}" cy="${y}" r="${size * 0.46}" fill="url(#halo)"/>` +
    (left ? putLifted(left, x - size * 0.86, y - size * 0.08, size * 0.42, -10) : '') +
    (right ? putLifted(right, x + size * 0.44, y - size * 0.32, size * 0.42, 10) : '') +
    putLifted(main, x - size * 0.35, y - size * 0.35, size * 0.7)
  );
}

/** A banner with a title, whose lines are parted by `|`, and a smaller text below. */
function poster({ width, height }, from, to, title, text, main, side) {
  const flat = width > 3 * height;
  const x = height * (flat ? 0.2 : 0.13);
  const most = width - height * (flat ? 1.28 : 1.15);
  const lines = title.split('|');
  const large = {
    font: DISPLAY,
    size: sizeFor(lines, { font: DISPLAY, size: height * (flat ? 0.28 : 0.18), most }),
  };
  const small = { font: 'Urbanist-SemiBold' };
  small.size = sizeFor([text], { ...small, size: height * (flat ? 0.165 : 0.105), most });
  const step = large.size * 1.08;
  const first = (height - step * lines.length - small.size * 1.3) / 2 + large.size * 0.82;
  return (
    card({ width, height }, from, to, main, side) +
    lines.map((line, index) => letters(line, { ...large, x, y: first + index * step })).join('') +
    letters(text, { ...small, x, y: first + (lines.length - 1) * step + small.size * 1.75 })
  );
}

/** A player's ready-made face. */
function avatar({ width, height }, from, to, name) {
  return (
    `<defs>${gradient('ground', from, to)}${glow('light', '#fff', 0.35)}</defs>` +
    fill(width, height, 'url(#ground)') +
    light({ width, height }) +
    put(name, width * 0.08, height * 0.16, width * 0.84)
  );
}

/** The face of a player who has chosen none: the first letter of the name. */
function initial({ width, height }, from, to, letter) {
  const size = height * 0.56;
  return (
    `<defs>${gradient('ground', from, to)}${glow('light', '#fff', 0.3)}</defs>` +
    fill(width, height, 'url(#ground)') +
    light({ width, height }) +
    letters(letter, {
      x: width / 2,
      y: height / 2 + size * 0.35,
      size,
      font: DISPLAY,
      anchor: 'middle',
    })
  );
}

/** The app's icon: the mark on a coloured ground. */
function appIcon({ width, height }, from, to, color) {
  const side = width * 0.56;
  return (
    `<defs>${gradient('ground', from, to, DOWN)}</defs>` +
    fill(width, height, 'url(#ground)') +
    `<g transform="translate(${(width - side) / 2} ${(height - side) / 2}) scale(${side / 64})"><g opacity=".22" transform="translate(0 2.2)">${logo('#120A2E')}</g>${logo(color)}</g>`
  );
}

/** Hills with a fair on them, under an open sky: for the foot of a page. */
function fair({ width, height }, far, middle, near, ...inSky) {
  const [w, h] = [width, height];
  const hill = (paint, from, top, to) =>
    `<path d="M0 ${h * from}C${w * 0.25} ${h * top} ${w * 0.6} ${h * (top + 0.16)} ${w} ${h * to}V${h}H0z" fill="${paint}"/>`;
  const on = (name, x, foot, size, turn) =>
    put(name, w * x - (size * h) / 2, h * (foot - size), size * h, turn);
  const places = [
    [0.14, 0.3],
    [0.86, 0.24],
    [0.52, 0.16],
  ];
  return (
    inSky.map((name, index) => on(name, ...places[index], 0.16)).join('') +
    hill(far, 0.62, 0.42, 0.5) +
    on('ferris-wheel', 0.74, 0.6, 0.44) +
    on('circus-tent', 0.27, 0.62, 0.34) +
    hill(middle, 0.7, 0.56, 0.66) +
    on('evergreen-tree', 0.08, 0.76, 0.24) +
    on('deciduous-tree', 0.92, 0.8, 0.28) +
    on('owl', 0.5, 0.88, 0.34) +
    on('trophy', 0.625, 0.88, 0.16) +
    hill(near, 0.84, 0.8, 0.8)
  );
}

export const grounds = { card, wall, medallion, poster, avatar, initial, appIcon, fair };
