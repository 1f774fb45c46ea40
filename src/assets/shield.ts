// Written by tools/artwork: change it there.
/** The outline of the tier badges in a view box of 106 x 106, for the shine that runs over them. */
export const shield = {
  viewBox: '-3 0 106 106',
  outline: 'M50 4 92 18V54C92 80 74 94 50 102 26 94 8 80 8 54V18Z',
} as const;
