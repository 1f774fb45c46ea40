// What the films of the lobby show. Each scene draws one moment, `now` running from 0 to 1.
import { put } from '../drawing/canvas.mjs';
import { letters } from '../drawing/lettering.mjs';

/**
 * Coordinates in the scenes are fixed numbers within this size, so another size means moving them
 * too. Both sides must stay even, since the films are encoded as yuv420p, which halves the colour
 * planes.
 */
export const WIDTH = 640;
export const HEIGHT = 360;

const INK = '#3B2A78';
const FAINT = '#D9D2F3';
const CHOSEN = '#FFC547';
const RIGHT = '#34C759';
const WRONG = '#FF5A50';

/** How far something has come that begins and ends at these moments, soft at both ends. */
function way(now, begins, ends) {
  // Clamped, so the result is exactly 0 before the span and exactly 1 after it; matchUp and jumble
  // compare with 1. A quarter of the span gives 0.15625, half gives 0.5. `begins` must lie before
  // `ends`, as their distance is the divisor.
  const share = Math.min(1, Math.max(0, (now - begins) / (ends - begins)));
  return share * share * (3 - 2 * share);
}
const between = (from, to, share) => from + (to - from) * share;

/**
 * Low bars get half their height as radius and so have round ends: 12 high gives 6, while 60 high
 * stops at 18. `more` goes into the tag as it is and must be finished attributes.
 */
const box = (x, y, width, height, fill, more = '') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${Math.min(18, height / 2)}" fill="${fill}" ${more}/>`;
/**
 * The opacity sits on the group, so overlapping shapes fade as one and do not show through each
 * other.
 */
const faded = (opacity, body) => `<g opacity="${opacity}">${body}</g>`;
/**
 * Here y is the middle of the text, not its baseline, which lies 0.36 of the size lower: 8.64 for
 * size 24.
 */
const label = (text, x, y, size = 24, color = INK) =>
  letters(text, {
    x,
    y: y + size * 0.36,
    size,
    color,
    anchor: 'middle',
    font: 'Urbanist-ExtraBold',
  });

/** A hand that goes from place to place and presses there: [moment, x, y]. */
function hand(now, ...stops) {
  // Stops must be in order of time, as the first one later than `now` is the goal. After the last
  // stop the index is -1, for which `at` gives the last stop, and a share of 1 keeps the hand
  // there.
  const next = stops.findIndex(([moment]) => moment > now);
  const [until, x, y] = stops.at(next);
  const [from, fromX, fromY] = stops[Math.max(0, next - 1)] ?? stops[0];
  // The hand rests for the first 40 percent of a stretch and arrives 0.02 early. Between stops at
  // 0 and 0.32 it moves from 0.128 to 0.3.
  const share = next < 0 ? 1 : way(now, from + (until - from) * 0.4, until - 0.02);
  // Near any stop, the first and last included, the hand jumps up by 6.
  const press = stops.some(([moment]) => Math.abs(moment - now) < 0.025) ? 6 : 0;
  return put(
    'backhand-index-pointing-up',
    between(fromX, x, share) - 22,
    between(fromY, y, share) - 4 - press,
    56,
  );
}

const places = [
  [40, 150],
  [330, 150],
  [40, 224],
  [330, 224],
];
/**
 * Half of an option's 270 x 60 is added to its corner, so the first centre is [175, 180]. Change
 * these numbers together with the box in `option`.
 */
const CENTRES = places.map(([x, y]) => [x + 135, y + 30]);

/** An answer to choose: a letter and a line that stands for its text. */
function option(index, { fill = '#FFFFFF', opacity = 1 } = {}) {
  const [x, y] = places[index];
  // On a coloured fill the circle and the text bar turn white, otherwise they would be hard to
  // see.
  const isPlain = fill === '#FFFFFF';
  return faded(
    opacity,
    box(x, y, 270, 60, fill) +
      `<circle cx="${x + 34}" cy="${y + 30}" r="17" fill="${isPlain ? FAINT : '#FFFFFF'}"/>` +
      label('ABCD'[index], x + 34, y + 30, 20) +
      box(x + 66, y + 24, [150, 110, 130, 165][index], 12, isPlain ? FAINT : '#FFFFFF'),
  );
}

const question = (picture) =>
  box(40, 24, 560, 108, '#FFFFFF') +
  put(picture, 62, 38, 80) +
  box(166, 52, 380, 16, FAINT) +
  box(166, 84, 260, 16, FAINT);

const chip = (text, isPressed) =>
  box(260, 300, 120, 46, isPressed ? CHOSEN : '#FFFFFF') + label(text, 320, 323, 22);

/**
 * The moments are written twice: the hand presses at 0.32 and 0.78, and the chip and option B
 * change colour just after. Move both together, and keep the fading from 0.36 to 0.5 between them.
 */
function fiftyFifty(now) {
  const gone = 1 - way(now, 0.36, 0.5);
  const found = now > 0.78 ? { fill: RIGHT } : {};
  return (
    question('elephant') +
    option(0, { opacity: gone }) +
    option(1, found) +
    option(2) +
    option(3, { opacity: gone }) +
    chip('50:50', now > 0.32) +
    hand(now, [0, 480, 330], [0.32, 330, 326], [0.78, ...CENTRES[1]], [1, 520, 230])
  );
}

function flip(now) {
  const turn = way(now, 0.34, 0.56);
  // The width shrinks from 1 to almost nothing and grows back: a turn of 0.25 gives 0.5. The
  // picture is swapped at 0.5, when the card is narrowest and the change cannot be seen. The floor
  // of 0.02 keeps the scale from reaching zero.
  const width = Math.max(0.02, Math.abs(1 - 2 * turn));
  const card =
    question(turn < 0.5 ? 'elephant' : 'mango') +
    [0, 1, 2, 3]
      .map((index) => option(index, now > 0.8 && index === 2 ? { fill: RIGHT } : {}))
      .join('');
  // The two moves make the card shrink towards x = 320, the middle of the film, instead of the
  // left edge.
  return (
    `<g transform="translate(320 0) scale(${width} 1) translate(-320 0)">${card}</g>` +
    chip('Flip', now > 0.3) +
    hand(now, [0, 480, 330], [0.3, 330, 326], [0.8, ...CENTRES[2]], [1, 300, 300])
  );
}

function bonus(now) {
  const isShown = now > 0.82;
  // A pressed option first looks merely chosen, and its end colour waits until 0.82. At 0.7 both
  // pressed options are yellow; at 0.83 the first is red and the last green.
  const look = (moment, end) => (now > moment ? { fill: isShown ? end : CHOSEN } : {});
  return (
    question('penguin') +
    option(0, look(0.44, WRONG)) +
    option(1) +
    option(2) +
    option(3, look(0.68, RIGHT)) +
    chip('Bonus', now > 0.2) +
    hand(
      now,
      [0, 480, 330],
      [0.2, 330, 326],
      [0.44, ...CENTRES[0]],
      [0.68, ...CENTRES[3]],
      [1, 560, 300],
    )
  );
}

function slider(now) {
  // The knob overshoots to 0.78 and then goes back by 0.14, so it ends at 0.64. That is x = 390,
  // the middle of the green stretch from 350 to 430.
  const share = between(0.1, 0.78, way(now, 0.2, 0.5)) - 0.14 * way(now, 0.56, 0.7);
  const x = 70 + 500 * share;
  return (
    question('banana') +
    box(70, 246, 500, 16, '#FFFFFF') +
    box(70, 246, x - 70, 16, CHOSEN) +
    (now > 0.82 ? box(350, 246, 80, 16, RIGHT) : '') +
    `<circle cx="${x}" cy="254" r="20" fill="${CHOSEN}" stroke="#FFFFFF" stroke-width="6"/>` +
    box(x - 36, 172, 72, 46, '#FFFFFF') +
    label(String(Math.round(share * 100)), x, 195, 26) +
    (now < 0.8 ? put('backhand-index-pointing-up', x - 22, 262, 56) : '')
  );
}

const pairs = [
  ['camel', 'desert'],
  ['penguin', 'snowflake'],
  ['tropical-fish', 'water-wave'],
];

function matchUp(now) {
  // The row in which each animal starts. Each row must occur once, or two cards would lie on each
  // other.
  const from = [2, 0, 1];
  const rows = pairs.map(([animal, home], index) => {
    const y = 30 + index * 104;
    // Turns follow each other without overlap: 0.16 to 0.32, 0.38 to 0.54 and 0.6 to 0.76.
    const share = way(now, 0.16 + index * 0.22, 0.32 + index * 0.22);
    const animalY = between(30 + from[index] * 104, y, share);
    const isMatched = share === 1;
    return (
      box(330, y, 270, 88, isMatched ? RIGHT : '#FFFFFF') +
      put(home, 520, y + 12, 64) +
      box(between(40, 340, share), animalY + 6, 150, 76, isMatched ? '#FFFFFF' : CHOSEN) +
      put(animal, between(40, 340, share) + 45, animalY + 14, 60)
    );
  });
  return rows.join('');
}

function rearrange(now) {
  // Large to small; each step changes two neighbours.
  const animals = ['mouse-face', 'elephant', 'cat-face'];
  const sizes = [40, 76, 56];
  const first = way(now, 0.2, 0.38);
  const second = way(now, 0.52, 0.7);
  // Shifts in rows, not points. The mouse goes down one row per step, and the elephant and then
  // the cat go up one, so the order ends as elephant, cat, mouse.
  const spots = [first + second, -first, -second];
  // Drawn in reverse, so that the mouse comes last and passes over the others.
  return animals
    .map((animal, index) => {
      const y = 30 + (index + spots[index]) * 104;
      const size = sizes[index];
      const isMoving = index === 0 && ((now > 0.2 && now < 0.38) || (now > 0.52 && now < 0.7));
      const fill = now > 0.8 ? RIGHT : isMoving ? CHOSEN : '#FFFFFF';
      return (
        box(110, y, 420, 88, fill) +
        put(animal, 200 - size / 2, y + 44 - size / 2, size) +
        [0, 1, 2]
          .map((line) => box(450, y + 28 + line * 13, 46, 6, now > 0.8 ? '#FFFFFF' : FAINT))
          .join('')
      );
    })
    .reverse()
    .join('');
}

function jumble(now) {
  const words = ['Delhi', 'is', 'the', 'capital'];
  const widths = [120, 60, 80, 140];
  // A word starts after the widths before it plus a gap of 14 for each, counted from 84. This
  // gives 84, 218, 292 and 386.
  const ends = widths.map((_, index) =>
    widths.slice(0, index).reduce((sum, width) => sum + width + 14, 84),
  );
  const starts = [
    [330, 190],
    [130, 190],
    [390, 262],
    [150, 262],
  ];
  return (
    box(40, 50, 560, 96, '#FFFFFF', now > 0.84 ? `stroke="${RIGHT}" stroke-width="8"` : '') +
    words
      .map((word, index) => {
        // One word moves at a time, and the last arrives at 0.75, before the sentence turns green
        // at 0.84.
        const share = way(now, 0.12 + index * 0.17, 0.24 + index * 0.17);
        const x = between(starts[index][0], ends[index], share);
        const y = between(starts[index][1], 72, share);
        return (
          box(x, y, widths[index], 52, share === 1 && now > 0.84 ? RIGHT : CHOSEN) +
          label(word, x + widths[index] / 2, y + 26, 26)
        );
      })
      .join('')
  );
}

/**
 * The keys become the file names of the films. They are merged with those of the sponsors, where
 * an equal key would replace the scene here.
 */
export const scenes = {
  lifeline_fifty_fifty: fiftyFifty,
  lifeline_flip: flip,
  lifeline_bonus: bonus,
  question_slider: slider,
  question_match_up: matchUp,
  question_rearrange: rearrange,
  question_jumble: jumble,
};
