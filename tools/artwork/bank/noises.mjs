// Things that one hears rather than plays.
import { RATE, echo, hz, noise, tone } from '../sound/synth.mjs';
import { add, bell, metal, skin, thud, wood } from './instruments.mjs';

const TURN = 2 * Math.PI;

/** Runs `act` again and again, `gap` seconds apart. */
export function every(gap, until, act) {
  // Times are multiplied, not summed up, so rounding errors don't grow. The end is exclusive: a
  // gap of 0.045 until 0.4 gives nine calls, the last at 0.36. The gap must be above 0, or the
  // loop would not end.
  for (let index = 0; index * gap < until; index += 1) act(index * gap, index);
}

const MORSE = { e: '.', j: '.---', q: '--.-', y: '-.--', sos: '...---...' };
/**
 * Takes a key of MORSE, not a text to spell: sos is one entry, and its nine signs follow without
 * longer gaps between the letters. An unknown key throws in the loop.
 */
export function morse(to, letters) {
  const unit = 0.11;
  let at = 0.1;
  for (const sign of MORSE[letters]) {
    const length = sign === '.' ? unit : unit * 3;
    // Fades of 6 ms at both ends keep the tone from clicking.
    add(
      to,
      at,
      length,
      (time) =>
        0.5 * Math.sin(TURN * 700 * time) * Math.min(1, time / 0.006, (length - time) / 0.006),
    );
    at += length + unit;
  }
}

/** Lub-dub. The second sound is higher and follows after a third of the beat. */
export function heart(to, beatsAMinute, seconds) {
  const beat = 60 / beatsAMinute;
  // Both sounds shorten with the beat so that they stay apart. At 60 beats a thump lasts 0.16 s
  // and the second comes after 0.3 s; at 120 it is 0.15 and 0.18.
  const thump = Math.min(0.16, beat * 0.3);
  every(beat, seconds - 0.1, (at) => {
    thud(to, at, 112, thump, 0.9);
    thud(to, at + Math.min(0.3, beat * 0.36), 146, thump * 0.8, 0.6);
  });
}

/** Wings push the air at every beat; from some hundred beats on one hears a tone. */
export function wings(to, beatsASecond, seconds) {
  // Slow wings are separate bursts of air; from 20 beats on, the beat itself becomes the pitch of
  // a tone.
  if (beatsASecond < 20) {
    every(1 / beatsASecond, seconds - 0.1, (at) =>
      noise(to, at, 0.09, { gain: 1.1, open: 0.06, end: 0.22, fall: 2 }),
    );
    return;
  }
  let phase = 0;
  add(to, 0, seconds, (time, share) => {
    // The pitch wavers, so the phase is summed sample by sample; frequency times time would bend
    // the pitch wrongly.
    phase +=
      (beatsASecond *
        (1 + 0.03 * Math.sin(TURN * 1.3 * time) + 0.012 * Math.sin(TURN * 7 * time))) /
      RATE;
    const sound = [1, 0.7, 0.5, 0.35, 0.25, 0.18].reduce(
      (sum, gain, index) => sum + gain * Math.sin(TURN * phase * (index + 1)),
      0,
    );
    return 0.3 * sound * Math.sin(Math.PI * share) ** 0.5;
  });
}

/** A horn that comes, passes and goes: near to far, its pitch falls by a quarter. */
export function passingHorn(to, seconds) {
  let phase = 0;
  add(to, 0, seconds, (time) => {
    const distance = (time - seconds / 2) * 22;
    // Runs from nearly -1 through 0 at half time to nearly 1, which takes the pitch from about 469
    // Hz through 415 to 361.
    const approach = distance / Math.hypot(distance, 5);
    phase += (415 * (1 - 0.13 * approach)) / RATE;
    const sound = [1, 1.26].reduce(
      (sum, ratio) =>
        sum +
        Math.sin(TURN * phase * ratio) +
        0.5 * Math.sin(TURN * 2 * phase * ratio) +
        0.3 * Math.sin(TURN * 3 * phase * ratio),
      0,
    );
    return (2.4 * sound) / (7 + Math.abs(distance));
  });
}

export function steamTrain(to) {
  const whistle = (at, length) => {
    for (const note of [69, 73, 76])
      tone(to, at, hz(note), length, { gain: 0.2, fall: 0.3, rise: 0.06 });
    noise(to, at, length, { gain: 0.35, open: 0.5, fall: 0.4 });
  };
  whistle(0.1, 0.5);
  whistle(0.75, 1);
  // The time moves on by the old gap before the gap shrinks by 7 %, down to 0.13 at the least:
  // puffs come at 1.9, 2.36 and about 2.79.
  for (
    let at = 1.9, gap = 0.46, index = 0;
    at < 6.6;
    at += gap, gap = Math.max(0.13, gap * 0.93), index += 1
  ) {
    // A puff lasts at most 90 % of the gap, so it ends before the next. The first of four is the
    // loud one.
    noise(to, at, Math.min(0.3, gap * 0.9), {
      gain: index % 4 ? 1.2 : 2,
      open: 0.3,
      end: 0.08,
      fall: 3,
    });
  }
}

export function shipHorn(to) {
  // Adding the index starts the overtones at different phases. The wave then doesn't begin at
  // zero, which the slow swell covers.
  add(to, 0.1, 3.2, (time) => {
    const sound = [1, 0.8, 0.75, 0.6, 0.45, 0.3, 0.2, 0.12].reduce(
      (sum, gain, index) => sum + gain * Math.sin(TURN * 98 * (index + 1) * time + index),
      0,
    );
    return 0.3 * sound * Math.min(1, time / 0.25, (3.2 - time) / 0.3);
  });
  echo(to, 0.33, 0.25);
}

export function whistle(to) {
  const blow = (at, length) => {
    let phase = 0;
    add(to, at, length, (time) => {
      // The pea sways pitch and loudness together, 34 times a second: between 2620 and 2880 Hz,
      // and between 0.44 and 1.
      const pea = Math.sin(TURN * 34 * time);
      phase += (2750 + 130 * pea) / RATE;
      return (
        0.5 *
        Math.sin(TURN * phase) *
        (0.72 + 0.28 * pea) *
        Math.min(1, time / 0.02, (length - time) / 0.03)
      );
    });
    noise(to, at, length, { gain: 0.12, open: 0.9, fall: 0 });
  };
  blow(0.05, 0.25);
  blow(0.42, 0.9);
}

export function startingGun(to) {
  noise(to, 0.1, 0.5, { gain: 6, open: 0.9, end: 0.1, fall: 14 });
  skin(to, 0.1, 90, 0.25, 1.2);
  echo(to, 0.19, 0.22);
}

export const ringBell = (to) => [0.05, 0.42, 0.79].forEach((at) => metal(to, at, 780, 1.8, 0.5));

export const bicycleBell = (to) =>
  [0.05, 0.75].forEach((start) =>
    every(0.045, 0.4, (at) => metal(to, start + at, 2150, 0.7, 0.16)),
  );

/**
 * Three o'clock strikes at 0, 1.35 and 2.7. The 0.1 taken off keeps rounding from adding a stroke.
 */
export const clockStrikes = (to, hour) =>
  every(1.35, hour * 1.35 - 0.1, (at) => bell(to, at, 262, 2.6, 0.5));

/** Bat, table, bat, table: the table answers deeper. */
export const tableTennis = (to) =>
  every(0.29, 4, (at, index) => {
    const isBat = index % 2 === 0;
    // Shifts of 0, 12 and 24 ms make the rally a little uneven, as if played by hand.
    wood(to, at + (index % 3) * 0.012, isBat ? 1350 : 820, 0.16, isBat ? 0.8 : 0.55);
    noise(to, at + (index % 3) * 0.012, 0.012, { gain: isBat ? 0.9 : 0.4, open: 0.7 });
  });
