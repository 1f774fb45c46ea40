/** A browser closes only the pages that a script opened. */
export const exitApp = (): void => window.close();
