// Melodies whose composers died long ago, and a way to write them down.
import { hz } from '../sound/synth.mjs';

/** "60 62/2 -": MIDI notes with their beats, one when nothing is said; "-" is a rest, "+" joins notes. */
export function play(to, instrument, notes, { beat, at = 0, shift = 0, loud = 0.4, hold = 1 }) {
  // The clock for the whole line of notes, in seconds from the start of the strip.
  let now = at;
  for (const word of notes.split(' ')) {
    // Words must be exactly one space apart: an empty word would be read as MIDI note 0 lasting
    // one beat.
    const [keys, beats = '1'] = word.split('/');
    const length = Number(beats) * beat;
    if (keys !== '-') {
      // Joined notes all start at the same moment, and the shift in semitones applies to each of
      // them.
      for (const key of keys.split('+'))
        instrument(to, now, hz(Number(key) + shift), length * hold, loud);
    }
    // Moves on by the written length, without hold, and for rests too. With a beat of 0.4 and a
    // hold of 1.6, 67/2 sounds for 1.28 seconds but the next note comes after 0.8, so hold changes
    // the overlap and never the rhythm.
    now += length;
  }
}

/**
 * Beats are relative, and their real length comes from the caller, so one beat is 0.17 seconds in
 * furElise but 0.62 in bridalChorus. Pitches may be moved there as well: jingleBells starts on 64
 * and is played with a shift of 5, from 69.
 */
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
  maryLamb: '64 62 60 62 64 64 64/2 62 62 62/2 64 67 67/2',
  londonBridge: '67/1.5 69/.5 67 65 64 65 67/2 62 64 65/2 64 65 67/2',
  auldLangSyne: '60 65/1.5 65/.5 65 69 67/1.5 65/.5 67 69 65/1.5 65/.5 69 72 74/3',
  swanLake: '76/4 69 71 72 74 76/3 72 76/3 72 76/3 69 72 69 65 72 69/4',
  mountainKing:
    '47 49 50 52 54 50 54/2 53 49 53/2 52 48 52/2 47 49 50 52 54 50 54 59 57 54 50 54 57/4',
  blueDanube: '62 62 66 69 69/2 81 81/2 78 78/2 62 62 66 69 69/2 81 81/2 79 79/2',
  westminster: '64 68 66 59/3 64 66 68 64/3',
  korobeiniki: '76/2 71 72 74/2 72 71 69/2 69 72 76/2 74 72 71/3 72 74/2 76/2 72/2 69/2 69/2',
  williamTell:
    '59/.5 59/.5 59 59/.5 59/.5 59 59/.5 59/.5 64 66 68 59/.5 59/.5 59 59/.5 59/.5 59 59/.5 59/.5 64 68 66 63 59',
  turkishMarch: '71 69 68 69 72/4 74 72 71 72 76/4 77 76 75 76 83 81 80 81 83 81 80 81 84/4',
  spring: '64 68 68 68 66/.5 64/.5 71/3 71/.5 69/.5 68 68 68 66/.5 64/.5 71/3',
};
