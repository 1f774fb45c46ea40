/**
 * Begins the life of the app. A phone may run it for a message, without any screen, so `start` waits for
 * the first one: see App.
 */
export const launch = (_start: () => void, draw: () => void): void => draw();
