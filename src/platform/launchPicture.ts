/** What the system shows before the app draws. Phones take theirs away by themselves. */
export const launchPicture = {
  /** How many milliseconds it may stand for the splash. */
  patience: 0,
  remove: (): void => undefined,
};
