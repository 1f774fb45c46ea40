// Puts drawings on a sheet and turns the sheet into a picture file.
import { Buffer } from 'node:buffer';
import fs from 'node:fs';
import { createRequire } from 'node:module';
import sharp from 'sharp';
import { marks } from './marks.mjs';
import { wheel } from './wheel.mjs';

const load = createRequire(import.meta.url);
const coloured = load('@iconify-json/fluent-emoji/icons.json').icons;
const outlined = load('@iconify-json/fluent-emoji-high-contrast/icons.json').icons;

// Drawings of our own, in a box of 64 x 64. Recipes name them like the others.
const own = { ...marks, 'lucky-wheel': wheel({ width: 64, height: 64 }, 8) };

// Phones show up to three pixels a point.
export const SCALE = 3;

const SHADOW =
  '<filter id="lift" x="-30%" y="-30%" width="160%" height="170%"><feDropShadow dx="0" dy="1.1" stdDeviation="1.3" flood-color="#140a2e" flood-opacity=".42"/></filter>';

/** A drawing by name, its box at x, y with sides of `size`, turned by `turn` degrees. */
export function put(name, x, y, size, turn = 0) {
  const body = own[name] ?? coloured[name]?.body;
  if (!body) throw new Error(`no drawing named ${name}`);
  const place = `translate(${x} ${y}) rotate(${turn} ${size / 2} ${size / 2}) scale(${size / (own[name] ? 64 : 32)})`;
  return `<g transform="${place}">${body}</g>`;
}

/** The same with a soft shadow. Only for opaque grounds: on clear ones its edge would show. */
export function putLifted(name, x, y, size, turn = 0) {
  return `<g transform="translate(${x} ${y}) scale(${size / 32})"><g filter="url(#lift)">${put(name, 0, 0, 32, turn)}</g></g>`;
}

/** The same with a rim in one colour all round, like a sticker. */
export function putSticker(name, x, y, size, color) {
  const rim =
    `<filter id="rim" x="-20%" y="-20%" width="140%" height="140%"><feMorphology in="SourceAlpha" operator="dilate" radius="1.5"/>` +
    `<feGaussianBlur stdDeviation=".35"/><feComponentTransfer result="wide"><feFuncA type="linear" slope="4" intercept="-1.2"/></feComponentTransfer>` +
    `<feFlood flood-color="${color}"/><feComposite in2="wide" operator="in"/><feMerge><feMergeNode/><feMergeNode in="SourceGraphic"/></feMerge></filter>`;
  return `<defs>${rim}</defs><g transform="translate(${x} ${y}) scale(${size / 32})"><g filter="url(#rim)">${put(name, 0, 0, 32)}</g></g>`;
}

/** The outline of a drawing in one colour, for patterns. */
export function putOutline(name, x, y, size, turn = 0, color = '#fff') {
  const body = outlined[name]?.body;
  if (!body) throw new Error(`no outline named ${name}`);
  const place = `translate(${x} ${y}) rotate(${turn} ${size / 2} ${size / 2}) scale(${size / 32})`;
  return `<g transform="${place}" color="${color}">${body}</g>`;
}

/** Drawn at double size and reduced, which smooths the edges. */
export async function render(width, height, body) {
  const pixels = { width: Math.round(width * SCALE), height: Math.round(height * SCALE) };
  const svg =
    `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${pixels.width * 2}" height="${pixels.height * 2}" viewBox="0 0 ${width} ${height}">` +
    `<defs>${SHADOW}</defs>${body}</svg>`;
  const twice = await sharp(Buffer.from(svg), { unlimited: true })
    .png({ compressionLevel: 1 })
    .toBuffer();
  return sharp(
    await sharp(twice).resize(pixels.width, pixels.height).png({ compressionLevel: 1 }).toBuffer(),
  );
}

/** The picture's colours in patches of 8 x 8 pixels, as the eye takes them from afar. */
async function patches(png) {
  const { width, height } = await sharp(png).metadata();
  return sharp(png)
    .flatten({ background: '#808080' })
    .resize(Math.ceil(width / 8), Math.ceil(height / 8), { fit: 'fill' })
    .raw()
    .toBuffer();
}

/** With 256 colours a PNG is three times smaller. Where a patch changes visibly, it keeps them all. */
async function smallPng(picture) {
  const whole = await picture.png({ compressionLevel: 9, adaptiveFiltering: true }).toBuffer();
  const reduced = await sharp(whole).png({ palette: true, quality: 100, effort: 10 }).toBuffer();
  const [before, after] = await Promise.all([patches(whole), patches(reduced)]);
  const looksTheSame = before.every((value, index) => Math.abs(value - after[index]) < 9);
  return looksTheSame ? reduced : whole;
}

export async function save(picture, file) {
  if (file.endsWith('.webp'))
    return picture.webp({ quality: 82, alphaQuality: 90, effort: 6 }).toFile(file);
  if (file.endsWith('.jpg'))
    return picture.flatten().jpeg({ quality: 86, mozjpeg: true }).toFile(file);
  return fs.writeFileSync(file, await smallPng(picture));
}
