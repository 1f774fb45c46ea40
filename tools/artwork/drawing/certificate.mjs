// The certificates of a quizathon, with a free line for the player's name.
import { put } from './canvas.mjs';
import { DISPLAY, letters } from './lettering.mjs';
import { logo } from './marks.mjs';
import { gradient } from './paint.mjs';

/**
 * The ornament is drawn for the upper left, with its right angle at 0 0 and 96 units along both
 * edges. Turning happens around that point before the move, so 180 at (width, height) makes it
 * point back into the sheet from the lower right.
 */
function corner(x, y, turn, color) {
  return (
    `<g transform="translate(${x} ${y}) rotate(${turn})"><path d="M0 0H96C62 8 34 22 22 34 12 46 6 66 0 96Z" fill="${color}"/>` +
    `<path d="M0 0H70C44 8 26 16 16 26 8 36 4 48 0 70Z" fill="#fff" opacity=".16"/></g>`
  );
}

/**
 * Sideways places are mostly shares of the width, but heights are fixed: the seal reaches from 196
 * to 258, so the sheet must be taller than that. `title` and `reason` keep their sizes however
 * long they are; the caller has to pass texts that fit. The rule at 158 has nothing above it back
 * to the text at 112, which leaves room for the name.
 */
function certificate({ width, height }, dark, light, title, reason, seal) {
  const middle = { x: width / 2, anchor: 'middle' };
  return (
    `<defs>${gradient('paper', '#FFFFFF', '#F7F1E1')}</defs><path d="M0 0H${width}V${height}H0z" fill="url(#paper)"/>` +
    corner(0, 0, 0, dark) +
    corner(width, height, 180, dark) +
    `<rect x="11" y="11" width="${width - 22}" height="${height - 22}" rx="6" fill="none" stroke="${light}" stroke-width="1.6"/>` +
    `<g transform="translate(${width / 2 - 17} 24) scale(.53)">${logo(dark)}</g>` +
    letters(title, { ...middle, y: 88, size: 25, font: DISPLAY, color: dark }) +
    letters('This certificate is awarded to', {
      ...middle,
      y: 112,
      size: 10.5,
      font: 'Urbanist-Medium',
      color: '#6B6478',
    }) +
    `<path d="M${width * 0.24} 158H${width * 0.76}" stroke="${light}" stroke-width="1.2"/>` +
    letters(reason, { ...middle, y: 178, size: 10.5, font: 'Urbanist-Medium', color: '#6B6478' }) +
    put(seal, width / 2 - 31, 196, 62) +
    letters('Vornelle', {
      x: width * 0.2,
      anchor: 'middle',
      y: 244,
      size: 13,
      font: DISPLAY,
      color: dark,
    }) +
    letters('Quizathon', {
      x: width * 0.8,
      anchor: 'middle',
      y: 244,
      size: 13,
      font: DISPLAY,
      color: dark,
    }) +
    `<path d="M${width * 0.12} 250H${width * 0.28}M${width * 0.72} 250H${width * 0.88}" stroke="${light}"/>`
  );
}

export const certificates = { certificate };
