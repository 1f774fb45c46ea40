// Lays all pictures of a folder side by side, to look at them together.
// Usage: node sheet.mjs folder out.png [ground colour] [tile size]
import { Buffer } from 'node:buffer';
import fs from 'node:fs';
import path from 'node:path';
import sharp from 'sharp';

const [folder, out, ground = '#12101C', size = '150'] = process.argv.slice(2);
const TILE = Number(size);
const LABEL = 18;
/**
 * The default tile of 150 takes 160 with its gap, so 9 fit in a row and the sheet is 1440 wide.
 */
const COLUMNS = Math.floor(1500 / (TILE + 10));

const files = fs
  .readdirSync(folder, { recursive: true })
  .filter((file) => /\.(png|webp|jpg|svg)$/.test(file))
  .sort();

/**
 * Gives two overlays, the picture and its label below. With 9 columns, index 10 falls in the
 * second column and second row: left 165, top 183.
 */
async function tile(file, index) {
  const left = (index % COLUMNS) * (TILE + 10) + 5;
  const top = Math.floor(index / COLUMNS) * (TILE + LABEL + 10) + 5;
  const picture = await sharp(path.join(folder, file))
    .resize(TILE, TILE, { fit: 'contain', background: '#0000' })
    .png()
    .toBuffer();
  // Only the nearest folder is kept, and the text is cut at 26 characters to stay near its tile.
  const name = path.join(path.basename(path.dirname(file)), path.basename(file)).slice(0, 26);
  const label = `<svg xmlns="http://www.w3.org/2000/svg" width="${TILE}" height="${LABEL}"><text y="12" font-family="sans-serif" font-size="10" fill="#888">${name}</text></svg>`;
  return [
    { input: picture, left, top },
    { input: Buffer.from(label), left, top: top + TILE },
  ];
}

// A last row that is not full still counts: 20 files in 9 columns need 3 rows.
await sharp({
  create: {
    width: COLUMNS * (TILE + 10),
    height: Math.ceil(files.length / COLUMNS) * (TILE + LABEL + 10),
    channels: 3,
    background: ground,
  },
})
  .composite((await Promise.all(files.map(tile))).flat())
  .png()
  .toFile(out);
