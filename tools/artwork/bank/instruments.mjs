// Instruments made of numbers. Each plays one note: (strip, start, frequency, length, loudness).
import { RATE, noise } from '../sound/synth.mjs';

const TURN = 2 * Math.PI;

/** Adds `sampleAt(seconds, share of the length)` to a strip. */
export function add(to, at, length, sampleAt) {
  const first = Math.round(at * RATE);
  const count = Math.min(Math.round(length * RATE), to.length - first);
  for (let index = 0; index < count; index += 1) {
    to[first + index] += sampleAt(index / RATE, index / (length * RATE));
  }
}

/** Swells within `attack` seconds and closes gently. */
const breath = (time, length, attack, release = 0.08) =>
  Math.min(1, time / attack) * Math.min(1, Math.max(0, (length - time) / release));

/** A held note; the gains are those of its overtones, from the lowest. */
const held =
  ({ gains, attack, vibrato = 0, air = 0 }) =>
  (to, at, frequency, length, loud = 0.4) => {
    const audible = gains.filter((_, index) => frequency * (index + 1) < 9000);
    add(to, at, length, (time) => {
      const sway = vibrato * Math.min(1, time * 2) * Math.sin(TURN * 5.4 * time);
      const phase = TURN * (frequency * time + sway);
      const sound = audible.reduce(
        (sum, gain, index) => sum + gain * Math.sin((index + 1) * phase),
        0,
      );
      return loud * sound * breath(time, length, attack);
    });
    if (air) noise(to, at, length, { gain: air * loud, open: 0.35, fall: 1 });
  };

/** A struck thing rings: its overtones stand in odd proportions and die away one after the other. */
const ringing =
  (partials, fall) =>
  (to, at, frequency, length, loud = 0.4) =>
    add(to, at, length, (time, share) => {
      const sound = partials.reduce(
        (sum, [ratio, gain]) =>
          sum +
          gain *
            Math.sin(TURN * frequency * ratio * time) *
            Math.exp(-fall * Math.sqrt(ratio) * time),
        0,
      );
      return loud * sound * Math.min(1, time / 0.002) * Math.min(1, (1 - share) * 12);
    });

export const flute = held({ gains: [1, 0.28, 0.1, 0.03], attack: 0.06, vibrato: 0.09, air: 0.12 });
export const strings = held({
  gains: [1, 0.72, 0.55, 0.4, 0.34, 0.24, 0.2, 0.14, 0.1, 0.07],
  attack: 0.09,
  vibrato: 0.07,
});
export const organ = held({ gains: [1, 0.6, 0.22, 0.4, 0, 0.1, 0, 0.16], attack: 0.03 });
export const brass = held({
  gains: [0.8, 1, 0.9, 0.7, 0.5, 0.38, 0.26, 0.18, 0.1],
  attack: 0.05,
  vibrato: 0.02,
});
export const piano = ringing(
  [
    [1, 1],
    [2.002, 0.5],
    [3.006, 0.26],
    [4.012, 0.14],
    [5.02, 0.08],
    [6.03, 0.04],
  ],
  2.2,
);
export const bell = ringing(
  [
    [0.5, 0.3],
    [1, 1],
    [1.19, 0.5],
    [2, 0.55],
    [2.74, 0.35],
    [3.76, 0.22],
    [5.4, 0.14],
  ],
  1.1,
);
export const metal = ringing(
  [
    [1, 1],
    [1.52, 0.6],
    [2.65, 0.7],
    [3.9, 0.5],
    [5.2, 0.3],
  ],
  1.6,
);
export const wood = ringing(
  [
    [1, 1],
    [2.57, 0.4],
    [4.9, 0.2],
  ],
  42,
);

/** A plucked string: a short noise runs round and round and loses its edges. */
export function pluck(to, at, frequency, length, loud = 0.5) {
  const round = Math.round(RATE / frequency);
  const burst = new Float32Array(round * 2);
  noise(burst, 0, (round * 2) / RATE, { gain: 2.4, open: 0.8, fall: 0 });
  const string = burst.slice(0, round);
  let before = 0;
  add(to, at, length, (time, share) => {
    const place = Math.round(time * RATE) % round;
    const sample = string[place];
    string[place] = 0.997 * (0.5 * sample + 0.5 * before);
    before = sample;
    return loud * sample * Math.min(1, (1 - share) * 10);
  });
}

/** A dull blow: its pitch drops at once. */
export function thud(to, at, frequency, length, loud = 0.8) {
  let phase = 0;
  add(to, at, length, (time) => {
    phase += (frequency * (1 + 0.9 * Math.exp(-time * 38))) / RATE;
    const sound =
      Math.sin(TURN * phase) +
      0.35 * Math.sin(TURN * phase * 1.59) +
      0.2 * Math.sin(TURN * phase * 2.14);
    return loud * sound * Math.exp((-6 * time) / length) * Math.min(1, time / 0.002);
  });
}

/** A drum: the blow and the slap of the hand. */
export function skin(to, at, frequency, length, loud = 0.8) {
  thud(to, at, frequency, length, loud);
  noise(to, at, 0.03, { gain: loud, open: 0.6 });
}
