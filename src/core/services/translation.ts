import {
  createContext,
  createElement,
  useContext,
  useSyncExternalStore,
  type ReactNode,
} from 'react';
import { createSignal } from '@/core/kit/createSignal';
import { tellLanguage } from '@/platform/tellLanguage';
import { englishTexts } from '@/texts/englishTexts';
import type { TextKey } from '@/texts/textKeys';
import type { Language } from './appState';
import { logger } from './logger';

type Texts = Record<string, string>;
export type Translate = (entry: TextKey | string | null | undefined) => string;

const translateWith =
  (texts: Texts): Translate =>
  (entry) => {
    if (!entry || typeof entry === 'string') return entry ?? '';
    const { key, translationEnabled } = entry;
    return (translationEnabled && texts[key]) || (englishTexts as Texts)[key] || key;
  };

const translators: { en: Translate; hi?: Translate } = { en: translateWith(englishTexts) };
const current = createSignal(translators.en);
let wanted: Language = 'en';

/** For services; components take it from `useAppProvider()`, which draws them anew. */
export const translationFn: Translate = (entry) => current.get()(entry);

/**
 * The texts stay as they are until those of the new language are there. When they cannot be
 * read, the next call tries again.
 */
export async function changeLanguage(language: Language): Promise<void> {
  wanted = language;
  try {
    if (language === 'hi' && !translators.hi) {
      const { hindiTexts } = await import('@/texts/hindiTexts');
      translators.hi = translateWith(hindiTexts);
    }
  } catch (error) {
    logger.error('ERROR ::: found in translation inside changeLanguage', error);
  }
  const translate = translators[language];
  // The player may have chosen again meanwhile.
  if (!translate || language !== wanted) return;
  current.set(translate);
  tellLanguage(language);
}

const TextsContext = createContext<Translate | null>(null);

/** Follows the language once for the whole app. */
export function TextsProvider({ children }: { children: ReactNode }) {
  const value = useSyncExternalStore(current.subscribe, current.get, current.get);
  return createElement(TextsContext, { value }, children);
}

export function useCustomTranslation() {
  return { translationFn: useContext(TextsContext) ?? current.get(), changeLanguage };
}
