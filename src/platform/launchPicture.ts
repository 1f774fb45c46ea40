/** What the system shows before the app draws. */
export const launchPicture = {
  /** How many milliseconds it may stand for the splash. Phones take it away by themselves. */
  patience: 0,
  remove: (): void => undefined,
};
