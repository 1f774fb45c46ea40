import { useSyncExternalStore } from 'react';
import { appState } from '@/core/services/appState';
import { darkTheme, lightTheme, type Colors } from './themes';

const getColors = (): Colors => (appState.get().darkMode ? darkTheme : lightTheme);

/** The colours of the current theme, by semantic name. */
export const useColors = () => useSyncExternalStore(appState.subscribe, getColors, getColors);
