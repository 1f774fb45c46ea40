// The lucky wheel: its face for any number of options, its pointer and its stand.
import { DOWN, gradient } from './paint.mjs';

// Light enough for the dark texts that the app writes on them.
const COLORS = ['#FFD35C', '#FF8A8E', '#7CC4FF', '#86E3A0', '#CBA1FF'];

/**
 * Degrees count clockwise from the top, because 90 is taken off and y grows downwards in SVG.
 * point(0, 88) gives "100.00 12.00" and point(90, 88) gives "188.00 100.00". The result is path
 * text, so a caller that needs x and y apart has to split it at the space.
 */
const point = (degrees, radius) => {
  const turn = ((degrees - 90) * Math.PI) / 180;
  return `${(100 + radius * Math.cos(turn)).toFixed(2)} ${(100 + radius * Math.sin(turn)).toFixed(2)}`;
};

/**
 * Colours repeat after five, so with 6 or 11 options the last segment would get the colour of the
 * first, which it touches. It takes colour 2 instead, which also differs from colour 4 just before
 * it.
 */
function segmentColor(index, count) {
  const last = index === count - 1 && index % COLORS.length === 0;
  return COLORS[last ? 2 : index % COLORS.length];
}

/** `count` equal segments; the first is centred at the top, the rest follow clockwise. */
export function wheel({ width, height }, options) {
  const count = Number(options);
  const angle = 360 / count;
  const segments = Array.from({ length: count }, (_, index) => {
    // The half step centres segment 0 at the top: with 4 options it runs from -45 to 45 degrees.
    const [from, to] = [(index - 0.5) * angle, (index + 0.5) * angle];
    return (
      `<path d="M100 100L${point(from, 88)}A88 88 0 ${angle > 180 ? 1 : 0} 1 ${point(to, 88)}Z" fill="${segmentColor(index, count)}"/>` +
      `<path d="M100 100L${point(to, 88)}" stroke="#fff" stroke-opacity=".75" stroke-width="1.2"/>`
    );
  });
  // The offset of 7.5 degrees leaves the very top free, and radius 93.5 is midway between the
  // face's edge at 88 and the rim's at 99.
  const bulbs = Array.from({ length: 24 }, (_, index) => {
    const [x, y] = point(index * 15 + 7.5, 93.5).split(' ');
    return `<circle cx="${x}" cy="${y}" r="2.2" fill="${index % 2 ? '#FFF3C4' : '#FFC93C'}"/>`;
  });
  // Later shapes cover earlier ones: the shade must follow the segments, and the hub comes last to
  // hide the point where they meet.
  return (
    `<defs>${gradient('rim', '#7C4DFF', '#35189A')}${gradient('hub', '#FFE27A', '#E07F22')}<radialGradient id="depth"><stop offset=".6" stop-opacity="0"/><stop offset="1" stop-opacity=".16"/></radialGradient></defs>` +
    `<g transform="scale(${width / 200} ${height / 200})"><circle cx="100" cy="100" r="99" fill="url(#rim)"/>` +
    `${segments.join('')}<circle cx="100" cy="100" r="88" fill="url(#depth)"/>${bulbs.join('')}` +
    '<circle cx="100" cy="101.5" r="15" fill="#140a2e" opacity=".25"/><circle cx="100" cy="100" r="14" fill="#fff"/><circle cx="100" cy="100" r="11" fill="url(#hub)"/></g>'
  );
}

/**
 * The tip is at the bottom centre, (20, 49) in a box of 40 x 50. The coloured shape is smaller
 * than the white one below it, which leaves a white edge.
 */
function wheelPointer({ width, height }) {
  return (
    `<defs>${gradient('metal', '#FF7A7E', '#C81E3A')}</defs><g transform="scale(${width / 40} ${height / 50})">` +
    '<path d="M20 49C14 36 3 29 3 18a17 17 0 0 1 34 0c0 11-11 18-17 31Z" fill="#fff"/><path d="M20 43.5C15 33 6.5 27 6.5 18a13.5 13.5 0 0 1 27 0c0 9-8.5 15-13.5 25.5Z" fill="url(#metal)"/>' +
    '<circle cx="20" cy="18" r="5.5" fill="#fff"/></g>'
  );
}

/**
 * The bar starts at 50 and the post ends at 54, so the bar has to be drawn after the post to hide
 * its foot.
 */
function wheelStand({ width, height }) {
  return (
    `<defs>${gradient('wood', '#7C4DFF', '#2E1580', DOWN)}${gradient('step', '#9A78FF', '#5B35C9', DOWN)}</defs><g transform="scale(${width / 150} ${height / 80})">` +
    '<path d="M46 0H104C106 26 114 42 126 54H24C36 42 44 26 46 0Z" fill="url(#wood)"/><path d="M54 0H64C62 26 54 42 42 54H32C44 42 52 26 54 0Z" fill="#fff" opacity=".16"/>' +
    '<rect x="16" y="50" width="118" height="11" rx="5.5" fill="#FFC93C"/><rect x="4" y="60" width="142" height="18" rx="9" fill="url(#step)"/></g>'
  );
}

export const wheels = { wheel, wheelPointer, wheelStand };
