// The longer pieces: fanfares, and the music that runs while the player thinks.
import { echo, hz, melody, noise, tone } from './synth.mjs';

/**
 * Three quick notes of a major chord lead to the full chord at 0.44 s, which rings until 1.94 s.
 * The strip must be longer than that for the echo to be heard.
 */
export function fanfare(to, root) {
  melody(to, [root, root + 4, root + 7], 0.14, 0.3, { gain: 0.34, voice: 'bell' });
  for (const step of [0, 4, 7, 12]) tone(to, 0.44, hz(root + step), 1.5, { gain: 0.22, fall: 3 });
  for (let index = 0; index < 12; index += 1) {
    tone(to, 0.6 + index * 0.07, hz(root + 24 + [0, 4, 7, 12][index % 4]), 0.3, {
      gain: 0.08,
      voice: 'bell',
    });
  }
  // Comes last, since it repeats only what is already in the strip.
  echo(to, 0.18, 0.3);
}

/**
 * Semitones above or below the root; each chord lasts 16 steps, so the round starts again at step
 * 64.
 */
const CHORDS = [
  [0, 3, 7],
  [-4, 0, 3],
  [-7, -4, 0],
  [-2, 2, 5],
];
const HURRY = 5;

/** Pulse, bass, chords and a running figure. The last seconds hurry, so that one hears the time ending. */
export function thinkingMusic(to, seconds, { root = 57, beats = 112 } = {}) {
  // Half a beat in seconds, the length of one step: about 0.27 at 112 beats.
  const half = 30 / beats;
  // The small margin keeps a step from starting on the very end, where rounding could let it in.
  for (let step = 0; step * half < seconds - 0.02; step += 1) {
    const at = step * half;
    const chord = CHORDS[Math.floor(step / 16) % CHORDS.length];
    const hurry = seconds - at < HURRY;
    if (step % 2 === 0) tone(to, at, 140, 0.13, { gain: 0.4, voice: 'sine', end: 60 });
    noise(to, at, 0.03, { gain: step % 2 ? 0.14 : 0.06, open: 0.85 });
    if (step % 4 === 2) noise(to, at, 0.07, { gain: 0.34, open: 0.6 });
    if (step % 8 === 0)
      tone(to, at, hz(root - 12 + chord[0]), half * 7.2, { gain: 0.24, voice: 'reed', fall: 1.5 });
    if (step % 16 === 0) {
      for (const note of chord)
        tone(to, at, hz(root + note), half * 15.5, { gain: 0.07, fall: 0.6, rise: 0.25 });
    }
    // The last 8 of every 32 steps run an octave higher.
    const octave = step % 32 >= 24 ? 24 : 12;
    tone(to, at, hz(root + octave + chord[step % 3]), half * 1.8, { gain: hurry ? 0.2 : 0.13 });
    if (hurry) tone(to, at, hz(root + 31), 0.05, { gain: 0.2, voice: 'reed' });
  }
  echo(to, half * 1.5, 0.22);
}
