/** The page has the picture in itself: see index.html. */
export const launchPicture = { patience: 400 };
