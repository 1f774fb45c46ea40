// What the films of a quizathon's sponsors show. Each scene draws one moment, `now` running from 0 to 1.
import { put } from '../drawing/canvas.mjs';
import { DISPLAY, letters } from '../drawing/lettering.mjs';
import { gradient } from '../drawing/paint.mjs';
import { HEIGHT, WIDTH } from './scenes.mjs';

/**
 * Slow at both ends and clamped outside the span, so things rest before and after their move. The
 * span must not be empty.
 */
const share = (now, begins, ends) => {
  const part = Math.min(1, Math.max(0, (now - begins) / (ends - begins)));
  return part * part * (3 - 2 * part);
};

/**
 * The id differs from the 'ground' gradient that films.mjs puts into the same SVG; with equal ids
 * one would take the other's colours.
 */
const sky = (from, to) =>
  `<defs>${gradient('sky', from, to)}</defs><rect width="${WIDTH}" height="${HEIGHT}" fill="url(#sky)"/>`;

/** A name and a line below it that come up at the end. */
function closing(now, name, line) {
  // The text is fully visible from 0.8 on and stays through the still last second.
  const middle = { x: WIDTH / 2, anchor: 'middle' };
  return (
    `<g opacity="${share(now, 0.6, 0.8)}">` +
    letters(name, { ...middle, y: 290, size: 42, font: DISPLAY }) +
    letters(line, { ...middle, y: 324, size: 20, font: 'Urbanist-SemiBold' }) +
    '</g>'
  );
}

function sunnySide(now) {
  const rise = share(now, 0, 0.55);
  const snacks = ['popcorn', 'peanuts', 'pretzel'].map((name, index) => {
    // Each snack starts 0.12 after the one before. It falls from -110, out of sight above the
    // picture, to 140, and its tilt of 40 degrees is gone on landing.
    const fall = share(now, 0.2 + index * 0.12, 0.45 + index * 0.12);
    return put(name, 150 + index * 120, -110 + 250 * fall, 100, 40 * (1 - fall));
  });
  return (
    sky('#FFB648', '#D9480F') +
    put('sun', 200, 300 - 260 * rise, 240, 30 * rise) +
    snacks.join('') +
    closing(now, 'Sunny Side Snacks', 'Roasted, never fried')
  );
}

function farAndNear(now) {
  // The locomotive starts at 650, just beyond the right edge, and stops at 60.
  const way = share(now, 0, 0.7);
  return (
    sky('#38BDF8', '#0B4F9E') +
    put('globe-showing-asia-australia', 220, 40, 200, -20 + 40 * way) +
    put('locomotive', 650 - 590 * way, 150, 90) +
    put('cloud', 60 + 60 * way, 40, 90) +
    put('cloud', 500 - 50 * way, 80, 70) +
    closing(now, 'Far & Near Travels', 'Slow trains, good stories')
  );
}

/**
 * The keys become file names and must differ from those of the lobby's scenes.
 */
export const sponsorScenes = {
  sponsor_sunny_side: sunnySide,
  sponsor_far_and_near: farAndNear,
};
