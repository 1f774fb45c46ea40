// Written by tools/artwork: change it there.
/** The product's mark in a view box of 64 x 64: a line of the given width with round ends, and a dot. */
export const logo = {
  arms: 'M11 17 32 52 53 17',
  armWidth: 11,
  head: { cx: 32, cy: 16, r: 7.5 },
} as const;
