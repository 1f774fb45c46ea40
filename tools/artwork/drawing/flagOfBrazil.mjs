// The list of flags leaves out Brazil's stars and motto, but a question asks about them.
import { letters } from './lettering.mjs';

/** The sky over Rio on the morning of 15 November 1889, as the law places it: x, y and the radius of each star. */
const STARS = [
  [-600, -132, 31],
  [-535, 177, 31],
  [-625, 243, 26],
  [-463, 132, 15],
  [-382, 250, 26],
  [-404, 323, 21],
  [228, -228, 31],
  [515, 258, 31],
  [617, 265, 21],
  [545, 323, 26],
  [368, 477, 26],
  [367, 551, 21],
  [441, 419, 21],
  [500, 382, 26],
  [365, 405, 21],
  [-280, 30, 26],
  [200, -37, 21],
  [0, 330, 31],
  [85, 184, 26],
  [0, 118, 26],
  [-74, 184, 21],
  [-37, 235, 15],
  [220, 495, 26],
  [283, 430, 21],
  [162, 412, 21],
  [-295, 390, 31],
  [0, 575, 10],
];

const star = ([x, y, radius]) => {
  const corner = (_, index) => {
    const reach = index % 2 ? radius * 0.382 : radius;
    const turn = (index * Math.PI) / 5;
    return `${(x + reach * Math.sin(turn)).toFixed(1)} ${(y - reach * Math.cos(turn)).toFixed(1)}`;
  };
  return `M${Array.from({ length: 10 }, corner).join('L')}z`;
};

/** The band's arcs have their centre here, and the P stands in the middle of the flag. */
const CENTRE = { x: -420, y: 1470 };
const MOTTO = 'ORDEM E PROGRESSO';
const letter = (sign, index) => {
  const turn = 14 + (index - MOTTO.indexOf('P')) * 2.5;
  const body = letters(sign, { x: 0, y: -1697, size: 100, color: '#009b3a', anchor: 'middle' });
  return `<g transform="translate(${CENTRE.x} ${CENTRE.y}) rotate(${turn})">${body}</g>`;
};

export const flagOfBrazil =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="-2205 -1470 4410 2940">' +
  '<path fill="#009b3a" d="M-2205-1470h4410v2940h-4410z"/><path fill="#fedf00" d="M-1743 0 0-1113 1743 0 0 1113z"/>' +
  '<clipPath id="sky"><circle r="735"/></clipPath><circle r="735" fill="#002776"/>' +
  `<circle cx="${CENTRE.x}" cy="${CENTRE.y}" r="1732" fill="none" stroke="#fff" stroke-width="105" clip-path="url(#sky)"/>` +
  `${[...MOTTO].map(letter).join('')}<path fill="#fff" d="${STARS.map(star).join('')}"/></svg>`;
