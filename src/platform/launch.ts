/** How the life of the app begins. */
export const launch = {
  /**
   * A phone may run the app for a message, without any screen, so `start` waits for the first one: see
   * App.
   */
  begin: (_start: () => void, draw: () => void): void => draw(),

  /** How many milliseconds the system's first picture may stand for the splash. */
  patience: 0,

  /** Phones take that picture away by themselves. */
  removePicture: (): void => undefined,
};
