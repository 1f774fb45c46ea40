/** Phones have the fonts built in: see the fonts in app.json. */
export const readFonts = (): void => undefined;
