// Written by tools/artwork: change it there.
/** Phones have the fonts built in: see the fonts in app.json. */
export const loadFonts = (): Promise<void> => Promise.resolve();
