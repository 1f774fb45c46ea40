// Texts as outlines, so that a picture looks the same whatever fonts a machine has. Shapes Hindi rightly.
import fs from 'node:fs';
import path from 'node:path';
import * as harfbuzz from 'harfbuzzjs';

const FOLDER = path.join(import.meta.dirname, '../../../src/assets/fonts');
const fonts = new Map();

function fontOf(name) {
  if (!fonts.has(name)) {
    const face = new harfbuzz.Face(
      new harfbuzz.Blob(fs.readFileSync(path.join(FOLDER, `${name}.ttf`))),
    );
    const font = new harfbuzz.Font(face);
    font.setScale(1000, 1000);
    fonts.set(name, font);
  }
  return fonts.get(name);
}

// Letters of one script must be shaped together, those of two must not.
const runsOf = (text) => text.match(/[\u0900-\u097f\u200c\u200d]+|[^\u0900-\u097f]+/g) ?? [];

function shape(text, name) {
  const font = fontOf(name);
  let x = 0;
  let outlines = '';
  for (const run of runsOf(text)) {
    const buffer = new harfbuzz.Buffer();
    buffer.addText(run);
    buffer.guessSegmentProperties();
    harfbuzz.shape(font, buffer);
    const places = buffer.getGlyphPositions();
    buffer.getGlyphInfos().forEach(({ codepoint: glyph }, index) => {
      const { xAdvance, xOffset, yOffset } = places[index];
      outlines += `<path d="${font.glyphToPath(glyph)}" transform="translate(${x + xOffset} ${yOffset})"/>`;
      x += xAdvance;
    });
  }
  return { outlines, width: x };
}

/** The size at which every one of the texts fits into the width `most`. */
export function sizeFor(texts, { size, font, most }) {
  const widest = Math.max(...texts.map((text) => shape(text, font).width));
  return Math.min(size, (most * 1000) / widest);
}

/** One line of text on the base line y. */
export function letters(
  text,
  { x, y, size, font = 'Urbanist-Bold', color = '#fff', anchor = 'start' },
) {
  const { outlines, width } = shape(text, font);
  const scale = size / 1000;
  const left = x - { start: 0, middle: 0.5, end: 1 }[anchor] * width * scale;
  return `<g fill="${color}" transform="translate(${left} ${y}) scale(${scale} ${-scale})">${outlines}</g>`;
}

export const DISPLAY = 'VornelleDisplay-Regular';
