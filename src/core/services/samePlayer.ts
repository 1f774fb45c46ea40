import { appState } from './appState';

/**
 * Taken before a call, it tells afterwards whether the same player is still there, or the one that is named: what was
 * asked for one must not reach the next.
 */
export const samePlayer =
  (playerId = appState.getUser()?.userId) =>
  (): boolean =>
    appState.getUser()?.userId === playerId;
