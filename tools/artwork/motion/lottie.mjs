// Small words for writing Lottie animations at 30 frames a second, on a stage of 300 x 300 unless told otherwise.
import fs from 'node:fs';
import path from 'node:path';
import { strToU8, zipSync } from 'fflate';
import { put, render } from '../drawing/canvas.mjs';

export const MIDDLE = [150, 150, 0];
export const size = (percent) => [percent, percent, 100];

const still = (value) => ({ a: 0, k: value });
const pace = (leave, arrive) => ({
  i: { x: [arrive[0]], y: [arrive[1]] },
  o: { x: [leave[0]], y: [leave[1]] },
});
const SOFT = pace([0.4, 0], [0.3, 1]);
const SLOWING = pace([0.2, 0.5], [0.6, 1]);
const HASTENING = pace([0.5, 0], [0.8, 0.7]);

/** A list of [frame, value, pace to the next one]. */
const moving = (list) => ({
  a: 1,
  k: list.map(([frame, value, way], index) => ({
    t: frame,
    s: [value].flat(),
    ...(index < list.length - 1 && way),
  })),
});

/** A value that changes softly: a list of [frame, value]. */
export const keys = (...list) => moving(list.map(([frame, value]) => [frame, value, SOFT]));

/** The way of something thrown, from [x, y] over its highest point at frame `turn` to where it lands. */
export const thrown = ({ start, turn, end }, from, top, to) => ({
  s: true,
  x: moving([
    [start, from[0], SLOWING],
    [end, to[0]],
  ]),
  y: moving([
    [start, from[1], SLOWING],
    [turn, top, HASTENING],
    [end, to[1]],
  ]),
});

// A plain value stands still, one made with `keys` or `thrown` moves.
const animated = (value) => (value?.k || value?.s ? value : still(value));

const transform = ({
  place = MIDDLE,
  scale = size(100),
  turn = 0,
  opacity = 100,
  anchor = [0, 0, 0],
}) => ({
  p: animated(place),
  s: animated(scale),
  r: animated(turn),
  o: animated(opacity),
  a: animated(anchor),
});

const rgb = (hex) => [1, 3, 5].map((at) => parseInt(hex.slice(at, at + 2), 16) / 255).concat(1);
const fill = (hex) => ({ ty: 'fl', c: still(rgb(hex)), o: still(100), r: 1 });
const group = (...items) => ({
  ty: 'gr',
  it: [
    ...items,
    {
      ty: 'tr',
      p: still([0, 0]),
      a: still([0, 0]),
      s: still([100, 100]),
      r: still(0),
      o: still(100),
    },
  ],
});

export const disc = (width, hex, at = [0, 0]) =>
  group({ ty: 'el', p: still(at), s: still([width, width]) }, fill(hex));

export const box = (width, height, hex, { radius = 2, at = [0, 0] } = {}) =>
  group({ ty: 'rc', p: still(at), s: still([width, height]), r: still(radius) }, fill(hex));

/** A line through points; each may bring its two handles. With `draw` it draws itself between two frames. */
export function line(points, { hex = '#FFFFFF', width = 15, draw } = {}) {
  const bent = points.map((point) => (Array.isArray(point[0]) ? point : [point]));
  const column = (index) => bent.map((point) => point[index] ?? [0, 0]);
  const outline = { c: false, v: column(0), i: column(1), o: column(2) };
  const trim = draw && {
    ty: 'tm',
    s: still(0),
    e: keys([draw[0], 0], [draw[1], 100]),
    o: still(0),
    m: 1,
  };
  const stroke = { ty: 'st', c: still(rgb(hex)), o: still(100), w: still(width), lc: 2, lj: 2 };
  return group(...[{ ty: 'sh', ks: still(outline) }, trim, stroke].filter(Boolean));
}

/** A layer of shapes that is there from frame `from` to frame `to`. */
export const layer = (shapes, moves, from, to) => ({
  ty: 4,
  ks: transform(moves),
  shapes,
  ip: from,
  op: to,
});

/** The animation's one drawing. */
export const drawing = (moves, to) => ({
  ty: 2,
  refId: 'drawing',
  ks: transform({ anchor: [128, 128, 0], ...moves }),
  ip: 0,
  op: to,
});

async function asset(name) {
  const png = await (
    await render(256 / 3, 256 / 3, put(name, 0, 0, 256 / 3))
  )
    .png({ palette: true })
    .toBuffer();
  return {
    id: 'drawing',
    w: 256,
    h: 256,
    u: '',
    e: 1,
    p: `data:image/png;base64,${png.toString('base64')}`,
  };
}

/** Writes an animation; the first layer is the uppermost. */
export async function save(folder, name, frames, layers, { picture, stage = [300, 300] } = {}) {
  const animation = {
    v: '5.9.0',
    fr: 30,
    ip: 0,
    op: frames,
    w: stage[0],
    h: stage[1],
    nm: name,
    ddd: 0,
    assets: picture ? [await asset(picture)] : [],
    layers: layers.map((item, index) => ({
      ddd: 0,
      ind: index + 1,
      nm: `${index + 1}`,
      sr: 1,
      ao: 0,
      st: 0,
      bm: 0,
      ...item,
    })),
  };
  const manifest = { version: '1', generator: 'vornelle', animations: [{ id: name }] };
  const files = {
    'manifest.json': strToU8(JSON.stringify(manifest)),
    [`animations/${name}.json`]: strToU8(JSON.stringify(animation)),
  };
  // A fixed date, so that an unchanged animation gives an unchanged file.
  const zipped = zipSync(files, { mtime: new Date(2000, 0, 1), level: 9 });
  fs.mkdirSync(folder, { recursive: true });
  fs.writeFileSync(path.join(folder, `${name}.lottie`), zipped);
}
