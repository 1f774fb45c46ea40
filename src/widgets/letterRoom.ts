import {
  createContext,
  createElement,
  useContext,
  useSyncExternalStore,
  type ReactNode,
} from 'react';
import { PixelRatio, StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { appState, type Language } from '@/core/services/appState';

/**
 * How far letters reach below the box of their text, by its size: those of दुनिया and हुई do. Phones draw
 * nothing there.
 */
const reaches: Record<Language, number> = { en: 0, hi: 0.16 };

const getReach = () => reaches[appState.get().language];

const ReachContext = createContext<number | null>(null);

/** Follows the language once for the whole app: every text asks. */
export function ReachProvider({ children }: { children: ReactNode }) {
  const value = useSyncExternalStore(appState.subscribe, getReach, getReach);
  return createElement(ReachContext, { value }, children);
}

/** For what speaks all languages at once. */
export const InAllLanguages = ({ children }: { children: ReactNode }) =>
  createElement(ReachContext, { value: Math.max(...Object.values(reaches)) }, children);

export const useReach = () => useContext(ReachContext) ?? getReach();

type Length = TextStyle['padding'];
const isNumber = (length: Length) => typeof length === 'number';

/** The first of these that is given, as style sheets read them. */
const pick = (...lengths: Length[]) => lengths.find(isNumber) ?? 0;

/**
 * Android draws letters in the padding only where it ends on a whole pixel. The hair more is for screens
 * whose pixels are no round part of a point.
 */
const toPixels = (length: number) =>
  (Math.ceil(length * PixelRatio.get()) / PixelRatio.get()) * 1.000001;

/** Lets the box of a text reach further down, and takes that back from its margin: nothing moves. */
export function getLetterRoom(style: StyleProp<TextStyle>, reach: number): TextStyle {
  const { padding, margin, ...text } = StyleSheet.flatten(style) ?? {};
  const top = pick(text.paddingTop, text.paddingVertical, padding);
  const bottom = pick(text.paddingBottom, text.paddingVertical, padding);
  // A ground of its own would grow with it. There is room around such a text.
  const needed = text.backgroundColor ? 0 : reach * (text.fontSize ?? 14);
  const paddingTop = toPixels(top);
  const paddingBottom = toPixels(Math.max(bottom, needed));
  const growth = paddingTop + paddingBottom - top - bottom;
  const grow = (length: Length) => (isNumber(length) ? length + growth : length);
  return {
    paddingTop,
    paddingBottom,
    marginBottom: pick(text.marginBottom, text.marginVertical, margin) - growth,
    height: grow(text.height),
    minHeight: grow(text.minHeight),
  };
}
