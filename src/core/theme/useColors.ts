import {
  createContext,
  createElement,
  useContext,
  useSyncExternalStore,
  type ReactNode,
} from 'react';
import { appState } from '@/core/services/appState';
import { getTheme, type Colors } from './themes';

const getColors = (): Colors => getTheme(appState.get().darkMode);

const ColorsContext = createContext<Colors | null>(null);

/** Follows the theme once for the whole app: every text asks for its colour. */
export function ColorsProvider({ children }: { children: ReactNode }) {
  const value = useSyncExternalStore(appState.subscribe, getColors, getColors);
  return createElement(ColorsContext, { value }, children);
}

/** The colours of the current theme, by semantic name. */
export const useColors = (): Colors => useContext(ColorsContext) ?? getColors();
