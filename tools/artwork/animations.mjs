// Writes the app's animations. Usage: node animations.mjs outDir
import {
  MIDDLE,
  box,
  disc,
  drawing,
  keys,
  layer,
  line,
  save,
  size,
  thrown,
} from './motion/lottie.mjs';

const out = process.argv[2];
const PARTY = ['#FFC93C', '#FF5A5F', '#3DA5FF', '#5CD67B', '#B46BFF'];
const GREEN = '#2EB872';
const RED = '#F0484E';

/**
 * Pairs of frame and value: it overshoots to 115, dips to 95 and rests at 100 from frame 18.
 */
const pop = keys([0, size(0)], [9, size(115)], [14, size(95)], [18, size(100)]);
const tick = (width) =>
  line(
    [
      [-34, 2],
      [-10, 28],
      [38, -26],
    ],
    { draw: [10, 22], width },
  );
/**
 * Spreads to 165 while it fades from 45 to 0. The layer ends at 33, one frame after the last key.
 */
const halo = (width, hex) =>
  layer(
    [disc(width, hex)],
    { scale: keys([8, size(100)], [32, size(165)]), opacity: keys([8, 45], [32, 0]) },
    8,
    33,
  );

/** Flies apart, and sinks a little. Nothing sinks below `floor`: what would is thrown upwards. */
function confetti(count, start, end, floor = 400) {
  return Array.from({ length: count }, (_, index) => {
    // About the golden angle in radians, so pieces that follow one another spread round the circle
    // without lining up.
    const angle = index * 2.399;
    const far = 90 + ((index * 37) % 55);
    const [x, height] = [150 + Math.cos(angle) * far, Math.sin(angle) * far];
    // A piece ends 60 below y, so height + 210 is where it would come to rest. With a floor of
    // 215, a height of 50 would end at 260; it becomes -40 instead, which puts y at 110 and the
    // end at 170.
    const y = 150 + (height + 210 > floor ? -Math.abs(height) * 0.8 : height);
    const piece =
      index % 3
        ? box(7 + (index % 4), 11 + (index % 5), PARTY[index % 5])
        : disc(9, PARTY[index % 5]);
    // The times must rise: start + 16 has to lie before end - 1, so a burst needs more than 17
    // frames.
    const moves = {
      place: keys([start, MIDDLE], [start + 16, [x, y, 0]], [end - 1, [x, y + 60, 0]]),
      turn: keys([start, 0], [end - 1, index % 2 ? 360 : -360]),
      opacity: keys([start, 100], [end - 14, 100], [end - 1, 0]),
    };
    return layer([piece], moves, start, end);
  });
}

/** Two poppers at the edges of a stage throw their confetti over it. */
function poppers(count, frames, [width, height]) {
  // Scatter that can be repeated: the same index and salt give the same number on the next run.
  // The remainder keeps the sign of the sine, hence the absolute value in share.
  const chance = (index, salt) => (Math.sin((index + 1) * salt) * 43758.5453) % 1;
  const share = (index, salt) => Math.abs(chance(index, salt));
  return Array.from({ length: count }, (_, index) => {
    const isLeft = index % 2 === 0;
    // The left popper fires at frames 0 to 4, the right one at 6 to 10.
    const start = Math.floor(share(index, 12.9) * 5) + (isLeft ? 0 : 6);
    // With 90 frames, turn is at most 38 and end at least 68, so the times of a throw stay in
    // order.
    const turn = start + 16 + Math.round(share(index, 78.2) * 12);
    const end = frames - Math.round(share(index, 39.4) * 22);
    // The middle, where something stands to be read, stays free.
    const far = share(index, 93.9) * 0.27 * width;
    // On a stage 390 wide, x stays below 105.3 on the left and above 284.7 on the right.
    const x = isLeft ? far : width - far;
    const way = thrown(
      { start, turn, end },
      [isLeft ? -12 : width + 12, height * 0.62],
      height * (0.03 + share(index, 27.1) * 0.36),
      [x, height * (0.44 + share(index, 51.7) * 0.2)],
    );
    const hex = PARTY[index % 5];
    const piece = index % 4 ? box(8 + (index % 3) * 2, 13 + (index % 4), hex) : disc(10, hex);
    // Seven keys squeeze the height between 100 and 18 in turn, like paper that tumbles. Steps 0
    // and 6 are both even, so a piece starts and ends at full height.
    const flutter = Array.from({ length: 7 }, (__, step) => [
      start + ((end - start) * step) / 6,
      [100, step % 2 ? 18 : 100, 100],
    ]);
    const moves = {
      place: way,
      scale: keys(...flutter),
      turn: keys([start, index * 47], [end, index * 47 + (isLeft ? 420 : -420)]),
      opacity: keys([start, 100], [end - 22, 100], [end, 0]),
    };
    return layer([piece], moves, start, end);
  });
}

/** Dots on a ring; a swell runs round it without end. */
function ring(frames, count = 10) {
  // Sizes by distance from the swell: 125 on it, then 85 and 55, and 45 for dots further away.
  const swell = (distance) => size([125, 85, 55][distance] ?? 45);
  return Array.from({ length: count }, (_, index) => {
    // The quarter turn back puts the first dot at the top.
    const angle = (index / count) * 2 * Math.PI - Math.PI / 2;
    const steps = Array.from({ length: count + 1 }, (__, step) => {
      // The last step counts as step 0 again, so the end meets the beginning. The smaller of the
      // two ways round is taken below: of ten dots, dot 9 is 1 away from dot 0, not 9.
      const away = Math.abs((step % count) - index);
      return [(step * frames) / count, swell(Math.min(away, count - away))];
    });
    const place = [150 + Math.cos(angle) * 128, 150 + Math.sin(angle) * 128, 0];
    return layer(
      [disc(20, index % 2 ? '#FFC93C' : '#8B5CFF')],
      { place, scale: keys(...steps) },
      0,
      frames,
    );
  });
}

/** Three question cards: the upper one slides out and goes back below the others, again and again. */
function shuffle(step) {
  const colors = ['#8B5CFF', '#FFB32C', '#22C3A6'];
  const half = step / 2;
  const mark = line(
    [
      [
        [-20, -24],
        [0, 0],
        [0, -16],
      ],
      [
        [0, -42],
        [-14, 0],
        [14, 0],
      ],
      [
        [20, -22],
        [0, -14],
        [0, 16],
      ],
      [
        [0, 10],
        [0, -14],
        [0, 0],
      ],
    ],
    { width: 11 },
  );
  const card = (hex) => [
    mark,
    disc(13, '#FFFFFF', [0, 33]),
    box(118, 152, hex, { radius: 20 }),
    box(128, 162, '#FFFFFF', { radius: 24 }),
  ];
  // Depth 0 is the upper card. A deeper one lies 17 higher and is 8 smaller: depth 2 is at y 128
  // with size 84.
  const lying = (depth) => ({
    place: [150, 162 - depth * 17, 0],
    scale: size(100 - depth * 8),
    turn: [-3, 4, -6][depth],
  });
  const aside = { place: [226, 150, 0], scale: size(92), turn: 14 };
  // Walks through the parts of a, so b must have the same ones; lying and aside both give place,
  // scale and turn.
  const between = (a, b, from, to) =>
    Object.fromEntries(Object.keys(a).map((part) => [part, keys([from, a[part]], [to, b[part]])]));

  return colors.flatMap((_, round) => {
    const start = round * step;
    // The order moves on by one colour a round: round 1 has colours 1, 2 and 0.
    const [upper, second, third] = [0, 1, 2].map((place) => colors[(round + place) % 3]);
    const [turned, end] = [start + half, start + step];
    // What is listed first lies on top. The upper card goes from first to last in the list while
    // it is aside, and so each half of a round needs its own three layers.
    return [
      layer(card(upper), between(lying(0), aside, start, turned), start, turned),
      layer(card(second), lying(1), start, turned),
      layer(card(third), lying(2), start, turned),
      layer(card(second), between(lying(1), lying(0), turned, end), turned, end),
      layer(card(third), between(lying(2), lying(1), turned, end), turned, end),
      layer(card(upper), between(aside, lying(2), turned, end), turned, end),
    ];
  });
}

await save(out, 'correct', 60, [
  layer([tick()], {}, 8, 60),
  layer([disc(150, GREEN)], { scale: pop }, 0, 60),
  halo(150, GREEN),
  ...confetti(24, 8, 60),
]);

await save(out, 'success-tick', 50, [
  layer([tick(17)], {}, 8, 50),
  layer([disc(170, GREEN)], { scale: pop }, 0, 50),
  halo(170, GREEN),
]);

const screen = [390, 700];
await save(out, 'celebration', 90, poppers(84, 90, screen), { stage: screen });

const shake = keys(
  [20, MIDDLE],
  [23, [138, 150, 0]],
  [26, [162, 150, 0]],
  [29, [142, 150, 0]],
  [32, MIDDLE],
);
const cross = [
  line(
    [
      [-28, -28],
      [28, 28],
    ],
    { draw: [9, 15] },
  ),
  line(
    [
      [28, -28],
      [-28, 28],
    ],
    { draw: [14, 20] },
  ),
];
// Cross and disc share the shake, so they move as one.
await save(out, 'wrong', 50, [
  layer(cross, { place: shake }, 8, 50),
  layer([disc(150, RED)], { scale: pop, place: shake }, 0, 50),
]);

// The app plays frames 21 to 71.
const trophy = {
  place: [150, 160, 0],
  scale: keys([21, size(0)], [30, size(85)], [35, size(68)], [39, size(74)]),
  turn: keys([39, 0], [44, -6], [50, 6], [56, 0]),
};
await save(out, 'trophy', 72, [drawing(trophy, 72), ...confetti(32, 28, 72, 215)], {
  picture: 'trophy',
});

/**
 * First and last keys are equal, so the loop closes without a jump.
 */
const bobbing = {
  scale: size(90),
  place: keys([0, [150, 142, 0]], [30, [150, 162, 0]], [60, [150, 142, 0]]),
  turn: keys([0, -9], [30, 9], [60, -9]),
};
await save(out, 'lifeline', 60, [drawing(bobbing, 60)], { picture: 'ring-buoy' });

/**
 * At frame 23 the height drops to 12 while the width stays at 90: the eyes blink.
 */
const blinking = {
  scale: keys(
    [0, size(90)],
    [20, size(90)],
    [23, [90, 12, 100]],
    [26, size(90)],
    [40, size(100)],
    [60, size(90)],
  ),
  turn: keys([26, 0], [40, 7], [60, 0]),
};
await save(out, 'meme_eye_contact', 60, [drawing(blinking, 60)], { picture: 'eyes' });

// Three rounds of 36 frames fill the 108, and then the colours lie as at the start.
await save(out, 'preparing_question', 108, shuffle(36));
await save(out, 'setting_up', 90, ring(90));
