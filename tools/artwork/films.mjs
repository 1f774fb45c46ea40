// Writes the short films of the lobby and of sponsors. Usage: node films.mjs outDir [part of a name]. Needs ffmpeg.
import { Buffer } from 'node:buffer';
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import fs from 'node:fs';
import path from 'node:path';
import sharp from 'sharp';
import { gradient } from './drawing/paint.mjs';
import { HEIGHT, WIDTH, scenes } from './films/scenes.mjs';
import { sponsorScenes } from './films/sponsors.mjs';

const [out, wanted = ''] = process.argv.slice(2);
const RATE = 15;
const SECONDS = 6;

const ground = `<defs>${gradient('ground', '#8A61E9', '#51229D')}</defs><rect width="100%" height="100%" fill="url(#ground)"/>`;

function frame(scene, now) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${WIDTH}" height="${HEIGHT}">${ground}${scene(now)}</svg>`;
  return sharp(Buffer.from(svg)).removeAlpha().raw().toBuffer();
}

async function film(name, scene) {
  const input = `-f rawvideo -pix_fmt rgb24 -s ${WIDTH}x${HEIGHT} -r ${RATE} -i -`;
  // Readable by every phone, and playable from its first bytes on.
  const output = '-c:v libx264 -preset veryslow -crf 27 -pix_fmt yuv420p -movflags +faststart';
  const file = path.join(out, `${name}.mp4`);
  const encoder = spawn('ffmpeg', [...`-v error -y ${input} ${output}`.split(' '), file], {
    stdio: ['pipe', 'inherit', 'inherit'],
  });
  const count = RATE * SECONDS;
  for (let index = 0; index < count; index += 1) {
    // The last second stands still, so that one can see how it ends.
    const now = Math.min(1, index / (count - RATE));
    if (!encoder.stdin.write(await frame(scene, now))) await once(encoder.stdin, 'drain');
  }
  encoder.stdin.end();
  await once(encoder, 'close');
}

fs.mkdirSync(out, { recursive: true });
for (const [name, scene] of Object.entries({ ...scenes, ...sponsorScenes })) {
  if (name.includes(wanted)) await film(name, scene);
}
