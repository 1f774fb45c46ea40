export const launch = {
  /** A page is always seen: the service answers its first question while React is read. */
  begin(start: () => void, draw: () => void): void {
    start();
    setTimeout(draw);
  },

  patience: 400,

  /** It lies over the app from the page's first moment: see index.html. */
  removePicture: (): void => document.getElementById('launch')?.remove(),
};
