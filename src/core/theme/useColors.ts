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

/** What lies on a dark ground of its own, whatever the theme: its parts take the dark one's colours. */
export const OnDark = ({ children }: { children: ReactNode }) =>
  createElement(ColorsContext, { value: getTheme(true) }, children);

type StageProps = { paint: (colors: Colors) => Colors; children: ReactNode };

/**
 * Gives everything inside other colours under the same names. `paint` makes one record for each theme, as
 * `stylesFor` does.
 */
export function ColorStage({ paint, children }: StageProps) {
  return createElement(ColorsContext, { value: paint(useColors()) }, children);
}

/** The colours of the current theme, by semantic name. */
export const useColors = (): Colors => useContext(ColorsContext) ?? getColors();
