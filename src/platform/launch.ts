import { inFront } from './inFront';

/** How the life of the app begins. */
export const launch = {
  /**
   * A message may run the app without any screen, or behind a locked one, where iOS hands out no
   * secrets: `start` waits until somebody looks.
   */
  begin(start: () => void, draw: () => void): void {
    draw();
    void inFront().then(start);
  },

  /** How many milliseconds the system's first picture may stand for the splash. */
  patience: 0,

  /** Phones take that picture away by themselves. */
  removePicture: (): void => undefined,
};
