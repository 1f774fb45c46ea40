/** On the white card, in both themes. */
export const INK = '#0D0D0D';
export const TRUE_INK = '#17663A';
export const FALSE_INK = '#B3241B';
