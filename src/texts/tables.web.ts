/*
 * Gives the browser its English first texts at once, from a JSON table; the full tables and the
 * Hindi ones come by dynamic import when asked for.
 */
import firstTexts from './firstTexts.en.json';
import type { Texts } from './tables';

export const tables = {
  english: firstTexts as Texts,
  en: {
    first: async (): Promise<Texts> => firstTexts,
    all: (): Promise<Texts> => import('./englishTexts').then((table) => table.englishTexts),
  },
  hi: {
    first: (): Promise<Texts> => import('./firstTexts.hi.json').then((table) => table.default),
    all: (): Promise<Texts> => import('./hindiTexts').then((table) => table.hindiTexts),
  },
};
