import { englishTexts } from './englishTexts';

export type Texts = Readonly<Record<string, string>>;

/**
 * The texts of a language: `first` those of the first screens, `all` in time for any other. A phone
 * has them at hand; the browser, which fetches them, has a twin of this file.
 */
export const tables = {
  /** Without any reading. */
  english: englishTexts as Texts,
  en: {
    first: async (): Promise<Texts> => englishTexts,
    all: async (): Promise<Texts> => englishTexts,
  },
  hi: {
    first: (): Promise<Texts> => import('./hindiTexts').then((table) => table.hindiTexts),
    all: (): Promise<Texts> => import('./hindiTexts').then((table) => table.hindiTexts),
  },
};
