/** It lies over the app from the page's first moment: see index.html. */
export const launchPicture = {
  patience: 400,
  remove: (): void => document.getElementById('launch')?.remove(),
};
