import { appState } from './appState';

/**
 * Taken before a call, it tells afterwards whether the same player is still there: what was asked for
 * one must not reach the next.
 */
export function samePlayer(): () => boolean {
  const playerId = appState.getUser()?.userId;
  return () => appState.getUser()?.userId === playerId;
}

/** For what waits for its player: resolves once they are signed in again. */
export const playerIsBack = (userId: string) =>
  new Promise<void>((resolve) => {
    const stop = appState.subscribe(() => {
      if (appState.getUser()?.userId !== userId) return;
      stop();
      resolve();
    });
  });
