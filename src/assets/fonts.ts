// Written by tools/artwork: change it there.
/** Phones have the fonts built in: see the fonts in app.json. */
export const addFonts = (): void => undefined;
export const loadFonts = (): Promise<unknown> => Promise.resolve();
