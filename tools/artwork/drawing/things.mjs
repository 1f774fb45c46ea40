// Pictures that stand free on any ground. Each takes the size in points and the words of its recipe.
import { put, putLifted, putSticker } from './canvas.mjs';
import { dye } from './dye.mjs';
import { DISPLAY, letters } from './lettering.mjs';
import { logo } from './marks.mjs';
import { DOWN, glow, gradient } from './paint.mjs';

const square = (width, height) => {
  const side = Math.min(width, height);
  return { side, left: (width - side) / 2, top: height - side };
};

/** One drawing; a second one stands before its lower right corner. */
function pic({ width, height }, main, second) {
  const { side, left, top } = square(width, height);
  if (!second) return put(main, left + side * 0.03, top / 2 + side * 0.03, side * 0.94);
  return (
    put(main, left, top / 2, side * 0.84) +
    put(second, left + side * 0.52, top / 2 + side * 0.52, side * 0.46)
  );
}

/** One drawing whose red parts have another hue, in degrees. */
const dyed = (size, name, hue) =>
  dye(pic(size, name), [
    [0, 30, Number(hue)],
    [320, 360, Number(hue)],
  ]);

const ON_HEAD = { 'graduation-cap': [0.24, -0.04, 0.56], crown: [0.33, 0, 0.36] };

/** The mascot with a thing in its hand or on its head. */
function owl({ width, height }, thing) {
  const { side, left, top } = square(width, height);
  const [x, y, size] = ON_HEAD[thing] ?? [0.58, 0.52, 0.42];
  return (
    put('owl', left + side * 0.1, top + side * 0.16, side * 0.8) +
    put(thing, left + side * x, top + side * y, side * size)
  );
}

const CLOUD =
  'M52 7C71 4 80 17 91 30 101 43 97 62 87 74 76 88 61 91 45 90 27 89 10 83 5 65 0 46 9 33 19 22 28 12 38 9 52 7Z';
const AROUND = [
  [0.03, 0.5, 0.3, -10],
  [0.72, 0.54, 0.3, 8],
  [0.08, 0.1, 0.22, -12],
  [0.73, 0.12, 0.22, 12],
];

/** A small scene for an empty list or the head of a form: a coloured cloud, the main drawing, things around it. */
function scene({ width, height }, color, main, ...things) {
  const { side, left, top } = square(width, height);
  const spread = Math.min(width / side, 1.45);
  const cloud = `translate(${width / 2 - side * 0.5 * spread} ${top + side * 0.03}) scale(${(side * spread) / 100} ${(side * 0.94) / 100})`;
  const dots = [
    [0.03, 0.26, 0.02],
    [0.965, 0.34, 0.024],
    [0.3, 0.04, 0.016],
    [0.93, 0.86, 0.016],
    [0.08, 0.88, 0.02],
  ];
  const at = (share) => width / 2 + (share - 0.5) * side * spread;
  return (
    `<path d="${CLOUD}" fill="${color}" transform="${cloud}"/>` +
    `<g fill="${color}">${dots.map(([x, y, r]) => `<circle cx="${at(x)}" cy="${top + y * side}" r="${r * side}"/>`).join('')}</g>` +
    put(main, left + side * 0.17, top + side * 0.18, side * 0.66) +
    things
      .map((name, index) => {
        const [x, y, size, turn] = AROUND[index];
        return put(name, at(x + size / 2) - (size * side) / 2, top + y * side, size * side, turn);
      })
      .join('')
  );
}

/** A heap of coins with sparkles. */
function heap({ width, height }) {
  const { side, left, top } = square(width, height);
  const part = (name, x, y, size, turn) =>
    put(name, left + side * x, top + side * y, side * size, turn);
  return (
    part('zelk-3d', 0, 0.42, 0.42, -8) +
    part('zelk-3d', 0.58, 0.4, 0.42, 24) +
    part('zelk', 0.21, 0.27, 0.58) +
    part('sparkles', 0.02, 0.08, 0.27) +
    part('glowing-star', 0.72, 0.06, 0.24)
  );
}

const TILE = 'M8 22Q8 8 24 8H74Q90 8 90 22V46Q90 62 74 62H24Q8 62 8 46Z';

/** A thick key of the level ladder. */
function tile({ width, height }, from, to) {
  return (
    `<defs>${gradient('face', from, to, DOWN)}</defs><g transform="scale(${width / 98} ${height / 77})">` +
    `<path d="${TILE}" fill="${to}" transform="translate(0 8)"/><path d="${TILE}" fill="#000" opacity=".28" transform="translate(0 8)"/>` +
    `<path d="${TILE}" fill="url(#face)"/><path d="M22 14H76" stroke="#fff" stroke-opacity=".5" stroke-width="4" stroke-linecap="round"/></g>`
  );
}

/** The same key to be tinted: a tint keeps only the opacity, so light and shade are made of that. */
function tintTile({ width, height }) {
  return (
    `<defs><mask id="side"><path d="M0 0H98V77H0z" fill="#fff"/><path d="${TILE}"/></mask><mask id="top"><path d="M0 0H98V77H0z" fill="#fff"/><path d="M22 14H76" stroke="#000" stroke-opacity=".3" stroke-width="4" stroke-linecap="round"/></mask></defs>` +
    `<g transform="scale(${width / 98} ${height / 77})" fill="#fff"><g mask="url(#side)"><path d="${TILE}" transform="translate(0 8)" opacity=".6"/></g><path d="${TILE}" mask="url(#top)"/></g>`
  );
}

/** A round chip for the corner of a card. */
function chip({ width, height }, from, to, name) {
  const { side, left, top } = square(width, height);
  const [x, y, r] = [left + side / 2, top + side / 2, side / 2];
  return (
    `<defs>${gradient('face', from, to)}</defs><circle cx="${x}" cy="${y}" r="${r}" fill="#fff"/><circle cx="${x}" cy="${y}" r="${r * 0.9}" fill="url(#face)"/>` +
    putLifted(name, x - r * 0.74, y - r * 0.74, r * 1.48)
  );
}

/** The brown pill of pass members. */
function proPill({ width, height }) {
  return (
    `<defs>${gradient('face', '#8F5400', '#3D2400')}</defs><rect x=".75" y=".75" width="${width - 1.5}" height="${height - 1.5}" rx="${height / 2}" fill="url(#face)" stroke="#FFC852" stroke-width="1.2"/>` +
    put('crown', height * 0.26, height * 0.13, height * 0.72) +
    letters('PRO', {
      x: height * 1.12,
      y: height * 0.69,
      size: height * 0.54,
      font: 'Urbanist-ExtraBold',
      color: '#FFE692',
    })
  );
}

/** A sticker that players throw at each other. */
function sticker({ width, height }, color, name) {
  const size = Math.min(width, height) * 0.84;
  return putSticker(name, (width - size) / 2, (height - size) / 2, size, color);
}

/** A player without a photo. */
function person({ width, height }, from, to) {
  const { side, left, top } = square(width, height);
  return (
    `<defs>${gradient('ground', from, to)}<clipPath id="round"><circle cx="32" cy="32" r="31"/></clipPath></defs><g transform="translate(${left} ${top}) scale(${side / 64})" clip-path="url(#round)">` +
    '<path d="M0 0H64V64H0z" fill="url(#ground)"/><circle cx="32" cy="25" r="11" fill="#fff" opacity=".92"/><path d="M10 64C10 47 20 40 32 40S54 47 54 64z" fill="#fff" opacity=".92"/></g>'
  );
}

/** A fighter before a sign, in a costume and a cape of the given hues. */
function fighter({ width, height }, color, sign, name, costume, cape) {
  const { side, left, top } = square(width, height);
  const clothes = [
    [190, 250, Number(costume)],
    [328, 352, Number(cape)],
  ];
  return (
    `<defs>${glow('aura', color, 0.8)}</defs><circle cx="${width / 2}" cy="${height / 2}" r="${side / 2}" fill="url(#aura)"/>` +
    put(sign, left + side * 0.16, top, side * 0.68) +
    dye(put(name, left + side * 0.08, top + side * 0.14, side * 0.86), clothes)
  );
}

/** The ribbon under the big emblem of the pass. */
function ribbon({ width, height }, from, to) {
  const [w, h] = [width, height];
  const fold = (x, turn) =>
    `<path d="M0 0H${w * 0.24}V${h * 0.66}H0L${w * 0.08} ${h * 0.33}Z" fill="${to}" transform="translate(${x} ${h * 0.3}) scale(${turn} 1)"/>`;
  return (
    `<defs>${gradient('silk', from, to, DOWN)}</defs>${fold(0, 1)}${fold(w, -1)}` +
    `<path d="M${w * 0.14} ${h * 0.06}H${w * 0.86}V${h * 0.72}H${w * 0.14}Z" fill="url(#silk)"/>` +
    `<path d="M${w * 0.14} ${h * 0.72}H${w * 0.24}V${h * 0.96}ZM${w * 0.86} ${h * 0.72}H${w * 0.76}V${h * 0.96}Z" fill="#3D2400"/>` +
    letters('PRO PASS', {
      x: w / 2,
      y: h * 0.53,
      size: h * 0.4,
      font: DISPLAY,
      color: '#3D2400',
      anchor: 'middle',
    })
  );
}

/** The product's mark alone, filling `share` percent of the picture. */
function mark({ width, height }, color, share) {
  const side = (Math.min(width, height) * Number(share)) / 100;
  return `<g transform="translate(${(width - side) / 2} ${(height - side) / 2}) scale(${side / 64})">${logo(color)}</g>`;
}

export const things = {
  pic,
  dyed,
  owl,
  scene,
  heap,
  tile,
  tintTile,
  chip,
  proPill,
  sticker,
  person,
  fighter,
  ribbon,
  mark,
};
