// A small synthesiser: tones, noises and echoes are added to a strip of samples.
export const RATE = 44100;
const TURN = 2 * Math.PI;

/** The frequency of a MIDI note; 69 is the A of 440 Hz. */
export const hz = (note) => 440 * 2 ** ((note - 69) / 12);

const sine = (phase) => Math.sin(TURN * phase);
const VOICES = {
  sine,
  reed: (phase) => 1 - 4 * Math.abs((phase % 1) - 0.5),
  soft: (phase) => sine(phase) + 0.28 * sine(2 * phase) + 0.1 * sine(3 * phase),
  bell: (phase) => sine(phase) + 0.3 * sine(2.76 * phase) + 0.1 * sine(5.4 * phase),
};

// Numbers that look random and are the same each time.
let seed = 99;
const random = () => {
  seed = (seed * 16807) % 2147483647;
  return (seed / 2147483647) * 2 - 1;
};

export const strip = (seconds) => new Float32Array(Math.ceil(seconds * RATE));

function add(to, at, length, sampleAt) {
  const first = Math.floor(at * RATE);
  const count = Math.min(Math.floor(length * RATE), to.length - first);
  for (let index = 0; index < count; index += 1)
    to[first + index] += sampleAt(index, index / (length * RATE));
}

/** A tone that may glide to the frequency `end`; a larger `fall` dies away sooner. */
export function tone(
  to,
  at,
  frequency,
  length,
  { gain = 0.4, voice = 'soft', end = frequency, fall = 4, rise = 0.005 } = {},
) {
  let phase = 0;
  add(to, at, length, (index, share) => {
    phase += (frequency + (end - frequency) * share) / RATE;
    return (
      VOICES[voice](phase) *
      gain *
      Math.min(1, index / (rise * RATE)) *
      Math.exp(-fall * share) *
      (1 - share)
    );
  });
}

/** Noise through a filter that opens from `open` to `end`, both between 0 and 1. */
export function noise(to, at, length, { gain = 0.3, open = 0.2, end = open, fall = 4 } = {}) {
  let level = 0;
  add(to, at, length, (_, share) => {
    level += (open + (end - open) * share) * (random() - level);
    return level * gain * Math.exp(-fall * share) * (1 - share);
  });
}

export function echo(to, delay = 0.16, gain = 0.28) {
  const distance = Math.floor(delay * RATE);
  for (let index = distance; index < to.length; index += 1)
    to[index] += to[index - distance] * gain;
}

/** Notes one after the other. */
export const melody = (to, notes, step, length, how) =>
  notes.forEach((note, index) => tone(to, index * step, hz(note), length, how));

/** Takes out what no speaker plays, brings the strip to `peak` without hard edges and fades its end. */
export function master(samples, peak) {
  let [before, level] = [0, 0];
  for (let index = 0; index < samples.length; index += 1) {
    level = 0.996 * (level + samples[index] - before);
    before = samples[index];
    samples[index] = level;
  }
  const loudest = samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
  const fade = 0.012 * RATE;
  return samples.map(
    (sample, index) =>
      ((peak * Math.tanh(sample / loudest)) / Math.tanh(1)) *
      Math.min(1, (samples.length - index) / fade),
  );
}
