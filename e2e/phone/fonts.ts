import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const FOLDER = 'src/assets/fonts';
/** What a font lacks, such as a picture, is as wide as it is high. */
const UNKNOWN = 1;

/** For a font size of 1. */
export interface Font {
  lineHeight: number;
  widthOf(letter: string): number;
}

/** Reads where the tables of a font file stand, and from them how wide each letter is. */
function readFont(file: Buffer): Font {
  const tables = new Map<string, number>();
  for (let at = 12; at < 12 + 16 * file.readUInt16BE(4); at += 16)
    tables.set(file.toString('latin1', at, at + 4), file.readUInt32BE(at + 8));
  const open = (name: string) => {
    const start = tables.get(name) ?? 0;
    return {
      whole: (at: number) => file.readUInt16BE(start + at),
      signed: (at: number) => file.readInt16BE(start + at),
      long: (at: number) => file.readUInt32BE(start + at),
    };
  };
  const [head, hhea, hmtx, cmap] = ['head', 'hhea', 'hmtx', 'cmap'].map(open);
  const unit = head.whole(18);
  const lastWidth = hhea.whole(34) - 1;
  const widths = new Map<number, number>();
  for (let table = 0; table < cmap.whole(2); table += 1) {
    const start = cmap.long(8 + 8 * table);
    // The format of all letters that a keyboard has.
    if (cmap.whole(start) !== 4) continue;
    const length = cmap.whole(start + 6);
    for (let at = start + 14; at < start + 14 + length; at += 2) {
      const last = cmap.whole(at);
      const first = cmap.whole(at + length + 2);
      const shift = cmap.signed(at + 2 * length + 2);
      const rangeAt = at + 3 * length + 2;
      const range = cmap.whole(rangeAt);
      for (let code = first; code <= last && code < 0xffff; code += 1) {
        const glyph = range
          ? cmap.whole(rangeAt + range + 2 * (code - first))
          : (code + shift) & 0xffff;
        if (glyph) widths.set(code, hmtx.whole(4 * Math.min(glyph, lastWidth)) / unit);
      }
    }
  }
  return {
    lineHeight: (hhea.signed(4) - hhea.signed(6)) / unit,
    widthOf: (letter) => widths.get(letter.codePointAt(0) ?? 0) ?? UNKNOWN,
  };
}

/** The app's own fonts, by the names that styles use. */
const fonts = new Map(
  readdirSync(FOLDER)
    .filter((name) => name.endsWith('.ttf'))
    .map((name) => [name.replace(/\.\w+$/, ''), readFont(readFileSync(join(FOLDER, name)))]),
);

/** The phone's own font is much like the app's. */
export const findFont = (name: string): Font =>
  fonts.get(name) ?? fonts.get('Urbanist-Regular') ?? [...fonts.values()][0];
