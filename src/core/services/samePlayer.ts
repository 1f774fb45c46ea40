import { appState } from './appState';

/**
 * Taken before a call, it tells afterwards whether the same player is still there: what was asked for one must not
 * reach the next. Without an id it means whoever is signed in now.
 */
export const samePlayer =
  (playerId = appState.getUser()?.userId) =>
  (): boolean =>
    appState.getUser()?.userId === playerId;
