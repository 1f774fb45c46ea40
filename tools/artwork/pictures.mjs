// Draws pictures from a list of one-line recipes. Usage: node pictures.mjs list outDir [part of a file name]
import fs from 'node:fs';
import path from 'node:path';
import { badges } from './drawing/badges.mjs';
import { render, save } from './drawing/canvas.mjs';
import { certificates } from './drawing/certificate.mjs';
import { games } from './drawing/games.mjs';
import { grounds } from './drawing/grounds.mjs';
import { questions } from './drawing/questions.mjs';
import { things } from './drawing/things.mjs';
import { wheels } from './drawing/wheel.mjs';

const kinds = {
  ...things,
  ...badges,
  ...grounds,
  ...wheels,
  ...questions,
  ...certificates,
  ...games,
};
const [list, out, only = ''] = process.argv.slice(2);

// file, width x height in points, kind, words; a text with blanks stands in quotes
const wordsOf = (line) =>
  [...line.matchAll(/"([^"]*)"|(\S+)/g)].map(([, quoted, plain]) => quoted ?? plain);

async function draw(line) {
  const [file, size, kind, ...words] = wordsOf(line);
  const [width, height] = size.split('x').map(Number);
  if (!kinds[kind]) throw new Error(`${file}: no recipe of the kind ${kind}`);
  const target = path.join(out, file);
  fs.mkdirSync(path.dirname(target), { recursive: true });
  await save(await render(width, height, kinds[kind]({ width, height }, ...words)), target);
}

const lines = fs
  .readFileSync(list, 'utf8')
  .split('\n')
  .filter((line) => line.trim() && !line.startsWith('//') && line.includes(only));

// Some at a time: each picture is large while it is drawn.
const waiting = [...lines];
async function drawNext() {
  for (let line = waiting.shift(); line; line = waiting.shift()) await draw(line);
}
await Promise.all(Array.from({ length: 6 }, drawNext));
console.log(`${lines.length} pictures in ${out}`);
