import type { Language } from '@/core/services/appState';
import { tables, type Texts } from './tables';

/** The texts that are there, by language. */
export const loadedTexts: Record<Language, Texts> = { en: tables.english, hi: {} };

type Extent = 'first' | 'all';

const readings: Partial<Record<`${Language} ${Extent}`, Promise<void>>> = {};

/** Brings texts of a language once; when that fails, the next call tries again. */
export function loadTexts(language: Language, extent: Extent): Promise<void> {
  const name = `${language} ${extent}` as const;
  async function read() {
    const texts = await tables[language][extent]();
    loadedTexts[language] = { ...loadedTexts[language], ...texts };
  }
  readings[name] ??= read().catch((error) => {
    readings[name] = undefined;
    throw error;
  });
  return readings[name];
}
