import { useSyncExternalStore } from 'react';
import { createSignal } from '@/core/kit/createSignal';
import type { Language } from '@/core/services/appState';
import { logger } from '@/core/services/logger';
import { loadedTexts, loadTexts } from './loadedTexts';
import type { TextKey } from './textKeys';

type Translate = (entry: TextKey | string | null | undefined) => string;

const translateTo =
  (language: Language): Translate =>
  (entry) => {
    if (!entry || typeof entry === 'string') return entry ?? '';
    const { key, translationEnabled } = entry;
    return (translationEnabled && loadedTexts[language][key]) || loadedTexts.en[key] || key;
  };

const current = createSignal(translateTo('en'));
let wanted: Language = 'en';
let extent: 'first' | 'all' = 'first';

/** For services; components take it from `useAppProvider()`, which draws them anew. */
export const translationFn: Translate = (entry) => current.get()(entry);

/**
 * The texts stay as they are until those of the new language are there. When they cannot be
 * read, the next call tries again.
 */
export async function changeLanguage(language: Language): Promise<void> {
  wanted = language;
  try {
    await loadTexts(language, extent);
  } catch (error) {
    logger.error('ERROR ::: found in translation inside changeLanguage', error);
    return;
  }
  // The player may have chosen again meanwhile.
  if (language === wanted) current.set(translateTo(language));
}

/** For everything but the first screens, whose texts are there from the start. */
export async function loadAllTexts(): Promise<void> {
  extent = 'all';
  await Promise.all([loadTexts('en', extent), loadTexts(wanted, extent)]);
}

export function useCustomTranslation() {
  const translate = useSyncExternalStore(current.subscribe, current.get, current.get);
  return { translationFn: translate, changeLanguage };
}
