/** The phone shows its own picture until the app draws for the first time. */
export const launchPicture = {
  /** How many milliseconds it may stand for the splash. */
  patience: 0,
};
