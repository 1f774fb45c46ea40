// Writes the app's sounds as mono MP3 files. Usage: node sounds.mjs outDir
import { Buffer } from 'node:buffer';
import fs from 'node:fs';
import path from 'node:path';
import { createMp3Encoder } from 'wasm-media-encoders';
import { fanfare, thinkingMusic } from './sound/music.mjs';
import { RATE, echo, hz, master, melody, noise, strip, tone } from './sound/synth.mjs';

const out = process.argv[2];

function wheelRatchet(to) {
  // Each gap is 4.5 percent longer than the one before, so the wheel seems to slow down. The last
  // click comes at about 5.6 s, within the 6 s of the strip.
  for (let at = 0, gap = 0.045; at < 5.8; at += gap, gap *= 1.045) {
    noise(to, at, 0.012, { gain: 1.1, open: 0.7 });
    tone(to, at, hz(86), 0.025, { gain: 0.3, voice: 'reed' });
  }
}

// name: [seconds, how it is made]
const EFFECTS = {
  sd_option_select: [
    0.14,
    (to) => {
      tone(to, 0, hz(79), 0.09, { gain: 0.5, fall: 6 });
      noise(to, 0, 0.02, { open: 0.6 });
    },
  ],
  sd_correct_answer: [
    1.1,
    (to) => {
      melody(to, [72, 76, 79, 84], 0.08, 0.7, { gain: 0.34, voice: 'bell', fall: 5 });
      echo(to);
    },
  ],
  sd_wrong_answer: [
    0.7,
    (to) => {
      tone(to, 0, hz(67), 0.26, { gain: 0.5, voice: 'reed', end: hz(65), fall: 2 });
      // Starts before the first tone ends at 0.26 s, so the two overlap.
      tone(to, 0.18, hz(61), 0.5, { gain: 0.55, voice: 'reed', end: hz(58), fall: 3 });
    },
  ],
  sd_times_up: [
    1.2,
    (to) => {
      melody(to, [81, 81, 81], 0.16, 0.12, { voice: 'reed', fall: 2 });
      // The third beep is over at 0.44 s, just before this falling tone.
      tone(to, 0.5, hz(69), 0.65, { gain: 0.45, voice: 'reed', end: hz(57), fall: 3 });
    },
  ],
  sd_flip: [
    0.35,
    (to) => {
      noise(to, 0, 0.3, { gain: 1.1, open: 0.05, end: 0.7, fall: 1.5 });
      tone(to, 0.2, hz(84), 0.12, { gain: 0.22 });
    },
  ],
  sd_50_50: [
    0.7,
    (to) => {
      tone(to, 0, hz(88), 0.3, { gain: 0.35, end: hz(64), fall: 1 });
      tone(to, 0.28, hz(76), 0.35, { voice: 'bell' });
    },
  ],
  sd_bonus: [
    0.9,
    (to) => {
      melody(to, [76, 81, 88, 93], 0.06, 0.5, { gain: 0.3, voice: 'bell', fall: 5 });
      // The echo feeds on itself: repeats come every 0.12 s at 0.3, then 0.09 of the first
      // loudness.
      echo(to, 0.12, 0.3);
    },
  ],
  sd_knocked_in: [
    1.2,
    (to) => {
      melody(to, [67, 72, 76, 79], 0.1, 0.8, { gain: 0.32 });
      echo(to);
    },
  ],
  sd_knocked_out: [
    1.3,
    (to) => {
      noise(to, 0, 0.12, { gain: 1.4, open: 0.25 });
      melody(to, [64, 60, 55, 52], 0.16, 0.5, { gain: 0.38, voice: 'reed', fall: 3 });
    },
  ],
  sd_you_won: [2.4, (to) => fanfare(to, 67)],
  sd_quiz_completed: [2.4, (to) => fanfare(to, 62)],
  sd_pass_purchase: [
    2.8,
    (to) => {
      // Added before the fanfare, whose closing echo then repeats this noise too.
      noise(to, 0, 0.5, { gain: 0.5, open: 0.02, end: 0.6, fall: 0.5 });
      fanfare(to, 70);
    },
  ],
  sd_lucky_wheel_spin: [6, wheelRatchet],
};

/**
 * Seconds, then the options for `thinkingMusic`. Where these are left out, its own root of 57 and
 * 112 beats apply.
 */
const MUSIC = {
  ...Object.fromEntries(
    [10, 20, 30, 40, 50, 60].map((seconds) => [`sd_question_audio_${seconds}s`, [seconds]]),
  ),
  sd_kbc_participation_30: [30, { root: 52, beats: 96 }],
  sd_fff_participation_24: [24, { root: 59, beats: 126 }],
};

/**
 * Each file gets its own encoder. `finalize` must follow `encode`, as it hands out the frames
 * still held back.
 */
async function save(name, samples, bitrate) {
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: RATE, channels: 1, bitrate });
  // Copied at once: the encoder uses its memory again.
  const start = Buffer.from(encoder.encode([samples]));
  fs.writeFileSync(path.join(out, `${name}.mp3`), Buffer.concat([start, encoder.finalize()]));
}

fs.mkdirSync(out, { recursive: true });
for (const [name, [seconds, make]] of Object.entries(EFFECTS)) {
  // The strip starts silent and every sound adds to it, so each effect needs a new one. `master`
  // then evens out the sum, so the gains above matter only in relation to each other within an
  // effect.
  const samples = strip(seconds);
  make(samples);
  await save(name, master(samples, 0.8), 96);
}
// Music stays behind the effects: the app plays both at full volume.
for (const [name, [seconds, how]] of Object.entries(MUSIC)) {
  const samples = strip(seconds);
  // Gets the same length as the strip, so that the hurried last 5 seconds end with the file.
  thinkingMusic(samples, seconds, how);
  await save(name, master(samples, 0.45), 64);
}
