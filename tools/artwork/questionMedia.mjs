// Writes the pictures and sounds of the question bank.
// Usage: node questionMedia.mjs outDir [part of a name]
import fs from 'node:fs';
import path from 'node:path';
import { pictures } from './bank/pictures.mjs';
import { saveSound } from './bank/mp3.mjs';
import { sounds } from './bank/sounds.mjs';
import { render, save } from './drawing/canvas.mjs';

const [out, only = ''] = process.argv.slice(2);
const chosen = (all) => Object.entries(all).filter(([name]) => name.includes(only));

fs.mkdirSync(out, { recursive: true });
for (const [name, { size, body }] of chosen(pictures)) {
  await save(await render(size.width, size.height, body), path.join(out, `${name}.webp`));
}
for (const [name, make] of chosen(sounds)) await saveSound(make(), path.join(out, `${name}.mp3`));
console.log(`${chosen(pictures).length} pictures, ${chosen(sounds).length} sounds in ${out}`);
