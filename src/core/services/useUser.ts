import { useSyncExternalStore } from 'react';
import { appState } from './appState';

/** The signed-in player, or nothing. */
export const useUser = () =>
  useSyncExternalStore(appState.subscribe, appState.getUser, appState.getUser);
