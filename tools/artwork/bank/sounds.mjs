// Every sound of the question bank by its file name.
import { echo, hz, noise, strip } from '../sound/synth.mjs';
import { add, bell, brass, flute, organ, piano, pluck, skin, strings } from './instruments.mjs';
import * as noises from './noises.mjs';
import { play, tunes } from './tunes.mjs';

/** Room for so many seconds, filled when the sound is written. */
const lasting = (seconds, fill) => () => {
  // The strip is made inside the returned function, so each call fills a new one and loading the
  // module computes no sound. What fill returns is ignored, which lets the callbacks below be
  // short arrows.
  const to = strip(seconds);
  fill(to);
  return to;
};

/**
 * The caller's settings come after the default hold and so replace it, as fur_elise does with 3.
 * The beat has no default here or in play and must be given.
 */
const melody = (seconds, notes, how) =>
  lasting(seconds, (to) => play(to, piano, notes, { hold: 1.6, ...how }));

/**
 * The seconds must cover the last note with its hold. Twinkle has 16 beats of 0.4; its last note
 * starts at 5.6 and sounds for 2 x 0.4 x 1.6 = 1.28, so it ends at 6.88 within the 7 seconds.
 */
const music = {
  twinkle: melody(7, tunes.twinkle, { beat: 0.4 }),
  frere_jacques: melody(6.8, tunes.frereJacques, { beat: 0.4 }),
  good_morning: melody(6.9, tunes.goodMorning, { beat: 0.52 }),
  jingle_bells: lasting(5.6, (to) => {
    play(to, piano, tunes.jingleBells, { beat: 0.34, hold: 1.5, shift: 5 });
    // The interval equals the beat of the tune above; change both together or the noise drifts off
    // the notes.
    noises.every(0.34, 5, (at) => noise(to, at, 0.12, { gain: 0.32, open: 0.95 }));
  }),
  beethoven_fifth: lasting(5.6, (to) => {
    // The same line in three octaves. Each voice is quieter than play's default of 0.4 because the
    // three sound together.
    for (const shift of [0, -12, -24])
      play(to, strings, tunes.fifthSymphony, { beat: 0.46, shift, loud: 0.22, hold: 0.92 });
    // The echo is handed only the strip, so it has to come after the notes are in it.
    echo(to, 0.13, 0.25);
  }),
  bridal_chorus: lasting(5.4, (to) => {
    play(to, organ, tunes.bridalChorus, { beat: 0.62, loud: 0.3 });
    // The chords add up to 8 beats like the melody, and both use the same beat, so they end
    // together. They are softer to leave the melody in front.
    play(to, organ, tunes.bridalChords, { beat: 0.62, loud: 0.12 });
    echo(to, 0.17, 0.25);
  }),
  fur_elise: melody(5, tunes.furElise, { beat: 0.17, hold: 3 }),
  the_entertainer: melody(4.8, tunes.entertainer, { beat: 0.125, hold: 2, shift: 12 }),
  ode_to_joy: melody(6.6, tunes.odeToJoy, { beat: 0.38, shift: 5 }),
  mary_lamb: melody(7, tunes.maryLamb, { beat: 0.38 }),
  london_bridge: melody(6.9, tunes.londonBridge, { beat: 0.38 }),
  auld_lang_syne: melody(8, tunes.auldLangSyne, { beat: 0.44 }),
  swan_lake: lasting(7, (to) => {
    play(to, strings, tunes.swanLake, { beat: 0.21, loud: 0.3, hold: 0.95 });
    echo(to, 0.15, 0.25);
  }),
  mountain_king: lasting(7.6, (to) =>
    play(to, pluck, tunes.mountainKing, { beat: 0.2, loud: 0.7, hold: 1.5 }),
  ),
  blue_danube: lasting(8, (to) => {
    play(to, strings, tunes.blueDanube, { beat: 0.31, loud: 0.28, hold: 0.85 });
    echo(to, 0.13, 0.2);
  }),
  westminster: lasting(8, (to) => play(to, bell, tunes.westminster, { beat: 0.55, hold: 3 })),
  korobeiniki: lasting(6.8, (to) =>
    play(to, pluck, tunes.korobeiniki, { beat: 0.2, loud: 0.6, hold: 1.6 }),
  ),
  william_tell: lasting(5, (to) =>
    play(to, brass, tunes.williamTell, { beat: 0.26, shift: 8, loud: 0.24, hold: 0.7 }),
  ),
  turkish_march: melody(5, tunes.turkishMarch, { beat: 0.125, hold: 1.3 }),
  spring: lasting(7, (to) => {
    play(to, strings, tunes.spring, { beat: 0.4, shift: 12, loud: 0.28, hold: 0.85 });
    echo(to, 0.13, 0.2);
  }),
  zarathustra: lasting(8.6, (to) => {
    // One low note lies under nearly the whole piece: 15 beats of 0.56 are 8.4 seconds.
    play(to, organ, '36/15', { beat: 0.56, loud: 0.12 });
    // Three notes of 6.5 beats in all, starting at 0.5, end at 0.5 + 6.5 x 0.56 = 4.14, which is
    // where the chords below begin. A new beat means a new start for them.
    play(to, brass, '60/2 67/2 72/2.5', { beat: 0.56, at: 0.5, loud: 0.2 });
    play(to, brass, '60+64+67+72+76/.35 60+63+67+72+75/3.4', { beat: 0.56, at: 4.14, loud: 0.1 });
    // Enters just after the second chord, which ends at about 6.24. The last stroke starts at 7.91
    // and rings for 0.62, just inside the 8.6 seconds.
    play(to, skin, '48 43 48 43 48 43 48', { beat: 0.26, at: 6.35, loud: 0.5, hold: 2.4 });
    echo(to, 0.16, 0.2);
  }),
};

/**
 * Starts at 0.05 and sounds for 1.5, which leaves a short silence before the strip ends at 1.7.
 */
const svara = (note) => lasting(1.7, (to) => flute(to, 0.05, hz(note), 1.5));
const bowed = (notes) => lasting(2.8, (to) => play(to, strings, notes, { beat: 0.55, loud: 0.3 }));

/**
 * The bowed entries share one synthesized instrument and differ only in their notes: bowed_string,
 * viola, cello and double_bass play one figure, each 12 semitones below the one before.
 */
const instruments = {
  svara_re: svara(62),
  svara_ga: svara(64),
  svara_pa: svara(67),
  svara_ni: svara(71),
  drum: lasting(2.8, (to) =>
    play(to, skin, '40 52/.5 52/.5 40/.5 52/.5 52 40 52/.5 52/.5 40', {
      beat: 0.34,
      loud: 0.8,
      hold: 1.2,
    }),
  ),
  flute: lasting(3, (to) => play(to, flute, '67 69 72 74 72/2', { beat: 0.45 })),
  plucked_string: lasting(3.2, (to) => play(to, pluck, '48 60 64 67 72/2', { beat: 0.4, hold: 3 })),
  bowed_string: bowed('67 71 74 79/1.6'),
  violin_high: bowed('76 79 83 88/1.6'),
  viola: bowed('55 59 62 67/1.6'),
  cello: bowed('43 47 50 55/1.6'),
  double_bass: bowed('31 35 38 43/1.6'),
};

/** The same little figure, only the speed differs. */
const tempo = (beatsAMinute) =>
  lasting(4, (to) =>
    noises.every(60 / beatsAMinute, 3.6, (at, index) =>
      piano(to, at, hz([60, 67, 64, 67][index % 4]), 0.9),
    ),
  );

/**
 * The number becomes the gap between notes: 48 gives 60 / 48 = 1.25 seconds, 192 gives 0.3125. The
 * strip is 4 seconds long in each case, so a faster tempo has more notes, not a shorter sound.
 */
const tempos = {
  tempo_largo: tempo(48),
  tempo_andante: tempo(84),
  tempo_allegro: tempo(138),
  tempo_presto: tempo(192),
};

/**
 * The 62 is a frequency in hertz, not a MIDI note, as it does not pass through hz like the notes
 * below.
 */
const low = (to, at) => skin(to, at, 62, 0.3, 0.9);
const tick = (to, at) => noise(to, at, 0.05, { gain: 0.7, open: 0.9 });
/**
 * Three notes sound at once, so each gets only 0.16 of loudness.
 */
const chord = (to, at, length = 0.3) =>
  [64, 67, 72].forEach((note) => piano(to, at, hz(note), length, 0.16));

const rhythms = {
  rhythm_waltz: lasting(4.4, (to) =>
    noises.every(0.36, 4.2, (at, index) => {
      // Beats two and three get the chord; the first of each three falls through to the drum and
      // bass.
      if (index % 3) return chord(to, at);
      low(to, at);
      // The bass alternates from bar to bar: index 0 gives 48, 3 gives 43 and 6 gives 48 again.
      piano(to, at, hz(index % 6 ? 43 : 48), 0.7, 0.5);
    }),
  ),
  rhythm_polka: lasting(3.6, (to) =>
    noises.every(0.24, 3.4, (at, index) => {
      // Drum and bass on even steps, a shorter chord on odd ones, as the steps are only 0.24
      // apart.
      if (index % 2) return chord(to, at, 0.2);
      low(to, at);
      piano(to, at, hz(index % 4 ? 43 : 48), 0.4, 0.5);
    }),
  ),
  rhythm_tango: lasting(4.6, (to) =>
    noises.every(1.1, 4.3, (at) => {
      // Shares of a bar of 1.1 seconds: the notes fall at 0, 0.4125, 0.55 and 0.825. The 1.1 is
      // written in the interval and in both products, so change all of them together.
      for (const [share, note] of [
        [0, 45],
        [0.375, 52],
        [0.5, 57],
        [0.75, 52],
      ]) {
        strings(to, at + share * 1.1, hz(note), 0.2, 0.3);
        // The note at 0.375 falls off the even quarters of the bar and gets no tick.
        if (share !== 0.375) tick(to, at + share * 1.1);
      }
    }),
  ),
  rhythm_disco: lasting(4, (to) =>
    noises.every(0.25, 3.9, (at, index) => {
      // Odd steps get a noise only. Even ones get the drum, and every second of those, at index 2,
      // 6, 10, a louder noise on top.
      if (index % 2) return noise(to, at, 0.16, { gain: 0.7, open: 0.95, fall: 2 });
      low(to, at);
      if (index % 4 === 2) noise(to, at, 0.1, { gain: 1.3, open: 0.5 });
    }),
  ),
};

/**
 * shapeOf receives the phase of a 220 Hz tone, from 0 up to but not including 1. The smallest of
 * the three factors shapes the loudness: up within 0.03 seconds, level at 1, down over the last
 * 0.05, so the tone does not click at its ends.
 */
const wave = (shapeOf) =>
  lasting(1.6, (to) =>
    add(
      to,
      0.05,
      1.4,
      (time) => 0.3 * shapeOf((time * 220) % 1) * Math.min(1, time / 0.03, (1.4 - time) / 0.05),
    ),
  );

/**
 * The levels differ by shape. The pulse is high for 8 percent of the time, and 1.8 x 0.08 nearly
 * cancels 0.16 x 0.92, so the wave stays centred close to zero.
 */
const waves = {
  wave_sine: wave((phase) => 1.4 * Math.sin(2 * Math.PI * phase)),
  wave_square: wave((phase) => (phase < 0.5 ? 1 : -1)),
  wave_sawtooth: wave((phase) => 2 * phase - 1),
  wave_pulse: wave((phase) => (phase < 0.08 ? 1.8 : -0.16)),
};

/**
 * A noise that needs only the strip is passed by name; those with further arguments are wrapped.
 * The letters make the keys morse_e, morse_q, morse_j and morse_y.
 */
const signals = {
  morse_sos: lasting(3.9, (to) => noises.morse(to, 'sos')),
  ...Object.fromEntries(
    ['e', 'q', 'j', 'y'].map((letter) => [
      `morse_${letter}`,
      lasting(1.7, (to) => noises.morse(to, letter)),
    ]),
  ),
  ring_bell: lasting(2.6, noises.ringBell),
  bicycle_bell: lasting(2, noises.bicycleBell),
  whistle: lasting(1.5, noises.whistle),
  starting_gun: lasting(1.3, noises.startingGun),
  ship_horn: lasting(4.3, noises.shipHorn),
  doppler: lasting(4, (to) => noises.passingHorn(to, 4)),
  steam_train: lasting(7, noises.steamTrain),
  table_tennis: lasting(4.2, noises.tableTennis),
  clock_strikes_four: lasting(7, (to) => noises.clockStrikes(to, 4)),
};

/**
 * The length stands twice in each entry, for the strip and for the noise that fills it. Keep the
 * two equal.
 */
const animals = {
  heartbeat_human: lasting(4.4, (to) => noises.heart(to, 70, 4.4)),
  heartbeat_elephant: lasting(5, (to) => noises.heart(to, 30, 5)),
  heartbeat_cat: lasting(3.2, (to) => noises.heart(to, 170, 3.2)),
  heartbeat_mouse: lasting(2.6, (to) => noises.heart(to, 600, 2.6)),
  wings_mosquito: lasting(2.2, (to) => noises.wings(to, 600, 2.2)),
  wings_honeybee: lasting(2.2, (to) => noises.wings(to, 230, 2.2)),
  wings_hummingbird: lasting(2.2, (to) => noises.wings(to, 50, 2.2)),
  wings_pigeon: lasting(2.2, (to) => noises.wings(to, 8, 2.2)),
};

/**
 * Each value is a function that returns a filled strip, not the sound itself. On a duplicate key
 * the later group wins.
 */
export const sounds = {
  ...music,
  ...instruments,
  ...tempos,
  ...rhythms,
  ...waves,
  ...signals,
  ...animals,
};
