// Pictures of the practice games: symbols that tell something together, signs, and countries.
import { createRequire } from 'node:module';
import { landmarks } from '../bank/landmarks.mjs';
import { shapeOf } from '../bank/outlines.mjs';
import { put } from './canvas.mjs';
import { DISPLAY, letters } from './lettering.mjs';
import { gradient } from './paint.mjs';
import { questions } from './questions.mjs';
import { sights } from './sights.mjs';

const icons = createRequire(import.meta.url)('@iconify-json/mdi/icons.json').icons;

const COLORS = {
  sky: ['#4CC3F7', '#1B6FC0'],
  violet: ['#A06BF0', '#4E2299'],
  pink: ['#F56C9C', '#A3205E'],
  orange: ['#FFB040', '#D2521B'],
  green: ['#48CB88', '#14715A'],
  night: ['#4A5BB5', '#1A1C4D'],
  sand: ['#FFE9BD', '#F0BE74'],
  paper: ['#FFFFFF', '#E6E0F6'],
};

const ground = ({ width, height }, color) =>
  `<defs>${gradient('ground', ...COLORS[color])}</defs><path d="M0 0H${width}V${height}H0z" fill="url(#ground)"/>`;

/** A sign in one colour, in a box with sides of `size`. */
function icon(name, x, y, size, color) {
  const body = icons[name]?.body;
  if (!body) throw new Error(`no icon named ${name}`);
  return `<g transform="translate(${x} ${y}) scale(${size / 24})" color="${color}">${body}</g>`;
}

const inBox = (body, x, y, size) =>
  `<g transform="translate(${x} ${y}) scale(${size / 100})">${body}</g>`;

/** A national flag, in a box with sides of `size`. */
function flag(code, x, y, size) {
  const sides = { width: size, height: (size * 2) / 3 };
  // The only one that is no rectangle: the white behind it is not part of it.
  const drawn = questions
    .flag(sides, code)
    .replace(code === 'NP' ? '<path fill="#FFF" d="M0 0h513v342H0z"/>' : '', '');
  return `<svg x="${x}" y="${y + size / 6}" width="${sides.width}" height="${sides.height}">${drawn}</svg>`;
}

function text(word, x, y, size) {
  const height = size / Math.max(1, word.length * 0.62);
  const base = y + size / 2 + height * 0.36;
  return letters(word, { x: x + size / 2, y: base, size: height, font: DISPLAY, anchor: 'middle' });
}

/** `tiger` is a drawing, `icon:heart` a white sign, `abc:3` letters, `flag:IN` a flag, `sight:windmill` a drawing of ours. */
function symbol(word, x, y, size) {
  const [kind, name] = word.split(':');
  if (kind === 'icon') return icon(name, x, y, size, '#fff');
  if (kind === 'abc') return text(name, x, y, size);
  if (kind === 'flag') return flag(name, x, y, size);
  if (kind === 'sight') return inBox(sights[name], x, y, size);
  return put(word, x, y, size);
}

// Where one to four symbols stand, read like a text: middle and side, as shares of the height.
// Lists cut off a tenth on the left and on the right.
const PLACES = [
  [[0, 0.5, 0.8]],
  [
    [-0.28, 0.5, 0.52],
    [0.28, 0.5, 0.52],
  ],
  [
    [-0.26, 0.27, 0.44],
    [0.26, 0.27, 0.44],
    [0, 0.74, 0.44],
  ],
  [
    [-0.26, 0.27, 0.44],
    [0.26, 0.27, 0.44],
    [-0.26, 0.74, 0.44],
    [0.26, 0.74, 0.44],
  ],
];

function symbols(size, color, ...words) {
  const { width, height } = size;
  const place = ([x, y, side], index) =>
    symbol(
      words[index],
      width / 2 + (x - side / 2) * height,
      (y - side / 2) * height,
      side * height,
    );
  return ground(size, color) + PLACES[words.length - 1].map(place).join('');
}

// Road signs in a box of 100 x 100, and where their picture stands.
const PLATES = {
  warning: {
    body: '<path d="M50 9 94 86H6z" fill="#fff" stroke="#D9232E" stroke-width="9" stroke-linejoin="round"/>',
    at: [31, 39, 38],
  },
  limit: {
    body: '<circle cx="50" cy="50" r="42" fill="#fff" stroke="#D9232E" stroke-width="9"/>',
    at: [22, 22, 56],
  },
  forbidden: {
    body: '<circle cx="50" cy="50" r="42" fill="#fff" stroke="#D9232E" stroke-width="9"/>',
    at: [24, 24, 52],
    over: '<path d="M20.5 20.5 79.5 79.5" stroke="#D9232E" stroke-width="8"/>',
  },
  order: {
    body: '<circle cx="50" cy="50" r="46" fill="#1D5FB8"/>',
    at: [18, 18, 64],
    color: '#fff',
  },
  place: {
    body: '<rect x="5" y="5" width="90" height="90" rx="10" fill="#1D5FB8"/>',
    at: [14, 14, 72],
    color: '#fff',
  },
  button: {
    body: '<rect x="5" y="5" width="90" height="90" rx="24" fill="#5B2FC0"/>',
    at: [18, 18, 64],
    color: '#fff',
  },
};

/** A sign on its plate: on the road, at a station, or on a phone. `abc:40` writes on it. */
function plate(size, kind, word) {
  const { width, height } = size;
  const { body, at, color = '#15151B', over = '' } = PLATES[kind];
  const inside = word.startsWith('abc:')
    ? letters(word.slice(4), { x: 50, y: 64, size: 40, color, anchor: 'middle' })
    : icon(word, ...at, color);
  const side = height * 0.84;
  return (
    ground(size, kind === 'button' ? 'paper' : 'sand') +
    inBox(body + inside + over, (width - side) / 2, (height - side) / 2, side)
  );
}

/** A flag with a rim, so that it stands out on any ground. */
function flagCard(size, code) {
  const { width, height } = size;
  const side = height * 1.08;
  const [left, top] = [(width - side) / 2, (height - side) / 2];
  if (code === 'NP') return ground(size, 'sand') + flag(code, left + side * 0.19, top, side);
  const rim = `<rect x="${left - 2}" y="${top + side / 6 - 2}" width="${side + 4}" height="${(side * 2) / 3 + 4}" rx="2" fill="#fff"/>`;
  return ground(size, 'sand') + rim + flag(code, left, top, side);
}

/** The middle of a landmark that was drawn for questions. */
const landmark = ({ width, height }, name) =>
  `<svg width="${width}" height="${height}" viewBox="0 0 320 180" preserveAspectRatio="xMidYMid slice">${landmarks[name].body}</svg>`;

/** A country's outline, named as in the maps of Natural Earth. */
function map(size, color, name) {
  const { width, height } = size;
  const side = height * 0.88;
  return (
    ground(size, color) +
    `<path d="${shapeOf(name, side)}" fill="#FFD55A" stroke="#fff" stroke-width=".8" stroke-linejoin="round" transform="translate(${(width - side) / 2} ${(height - side) / 2})"/>`
  );
}

export const games = { symbols, plate, map, landmark, 'flag-card': flagCard };
