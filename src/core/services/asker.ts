import { useSyncExternalStore } from 'react';
import { appState } from './appState';

/** The signed-in player and the language, as one text: with either, the service's answers change. */
export const getAsker = () => `${appState.getUser()?.userId} ${appState.get().language}`;

export const useAsker = () => useSyncExternalStore(appState.subscribe, getAsker, getAsker);
