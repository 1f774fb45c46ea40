// Melodies whose composers died long ago, and a way to write them down.
import { hz } from '../sound/synth.mjs';

/** "60 62/2 -": MIDI notes with their beats, one when nothing is said; "-" is a rest, "+" joins notes. */
export function play(to, instrument, notes, { beat, at = 0, shift = 0, loud = 0.4, hold = 1 }) {
  let now = at;
  for (const word of notes.split(' ')) {
    const [keys, beats = '1'] = word.split('/');
    const length = Number(beats) * beat;
    if (keys !== '-') {
      for (const key of keys.split('+'))
        instrument(to, now, hz(Number(key) + shift), length * hold, loud);
    }
    now += length;
  }
}

export const tunes = {
  twinkle: '60 60 67 67 69 69 67/2 65 65 64 64 62 62 60/2',
  frereJacques: '60 62 64 60 60 62 64 60 64 65 67/2 64 65 67/2',
  goodMorning: '67/.75 67/.25 69 67 72 71/2 67/.75 67/.25 69 67 74 72/2',
  jingleBells: '64 64 64/2 64 64 64/2 64 67 60/1.5 62/.5 64/3',
  fifthSymphony: '-/.5 67/.5 67/.5 67/.5 63/3 -/.5 65/.5 65/.5 65/.5 62/4',
  bridalChorus: '60 65/.75 65/.25 65/2 60 67/.75 64/.25 65/2',
  bridalChords: '- 53+57/1 53+57/2 - 52+58/1 53+57/2',
  furElise: '76 75 76 75 76 71 74 72 69/3 60 64 69 71/3 64 68 71 72/4',
  entertainer: '62 63 64 72/2 64 72/2 64 72/5 72 74 75 76 72 74 76/2 71 74/2 72/4',
  odeToJoy: '64 64 65 67 67 65 64 62 60 60 62 64 64/1.5 62/.5 62/2',
};
