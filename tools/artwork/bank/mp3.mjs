import { Buffer } from 'node:buffer';
import fs from 'node:fs';
import { createMp3Encoder } from 'wasm-media-encoders';
import { RATE, master } from '../sound/synth.mjs';

/** Mono and small: a question's sound is heard once, on a phone. */
export async function saveSound(samples, file) {
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: RATE, channels: 1, bitrate: 64 });
  // Copied at once: the encoder uses its memory again.
  const start = Buffer.from(encoder.encode([master(samples, 0.85)]));
  fs.writeFileSync(file, Buffer.concat([start, encoder.finalize()]));
}
