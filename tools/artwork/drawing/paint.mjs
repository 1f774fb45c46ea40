// Colours that change over a shape.

/** From one corner to the other, or as `end` says. */
export const gradient = (id, from, to, end = 'x2="1" y2="1"') =>
  `<linearGradient id="${id}" x1="0" y1="0" ${end}><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

/** From top to bottom: fewer colours, so PNG files stay small and free of bands. */
export const DOWN = 'x2="0" y2="1"';

/** From the middle to nothing. */
export const glow = (id, color, strength) =>
  `<radialGradient id="${id}"><stop stop-color="${color}" stop-opacity="${strength}"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>`;
