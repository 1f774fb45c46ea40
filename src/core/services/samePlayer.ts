import { appState } from './appState';

/**
 * Taken before a call, it tells afterwards whether the same player is still there: what was asked for
 * one must not reach the next.
 */
export function samePlayer(): () => boolean {
  const playerId = appState.getUser()?.userId;
  return () => appState.getUser()?.userId === playerId;
}
