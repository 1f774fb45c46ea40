import { useSyncExternalStore } from 'react';
import { appState } from './appState';

/** What the service answers hangs on who asks, and in which language. */
export const getAsker = () => `${appState.getUser()?.userId} ${appState.get().language}`;

export const useAsker = () => useSyncExternalStore(appState.subscribe, getAsker, getAsker);
