// The emoji of a guitar is an electric one; flamenco needs a round sound hole.
import { gradient } from '../drawing/paint.mjs';

const pegs = [-7, -2, 3]
  .flatMap((y) => [44.4, 55.6].map((x) => `<circle cx="${x}" cy="${y}" r="1.7" fill="#F3E7D2"/>`))
  .join('');
const strings = [47.9, 49.3, 50.7, 52.1]
  .map((x) => `<path d="M${x} -6V81" stroke="#FFF3DC" stroke-width=".5"/>`)
  .join('');

/** Drawn in a box of 100 x 100. */
export const acousticGuitar =
  `<defs>${gradient('top', '#FFCB75', '#D9822B')}</defs>` +
  `<g transform="rotate(40 50 50) translate(0 4)">${pegs}` +
  '<path d="M50 97C27 97 26 74 34 66C38 62 36 59 35 54C34 44 42 39 50 39C58 39 66 44 65 54C64 59 62 62 66 66C74 74 73 97 50 97z" fill="url(#top)" stroke="#7A3B12" stroke-width="2.4"/>' +
  '<path d="M47 4H53V50H47zM45.2 -11H54.8L53.4 5H46.6z" fill="#6B3413"/>' +
  '<circle cx="50" cy="58" r="7.4" fill="#A8551C"/><circle cx="50" cy="58" r="5.8" fill="#3A1808"/>' +
  `<rect x="42" y="80" width="16" height="3.4" rx="1.5" fill="#6B3413"/>${strings}</g>`;
