import type { TextKey } from '@/texts/textKeys';
import { findTextKey } from '@/texts/textKeys';

/** One of the categories in which quizzes are played. */
export type CategoryOption = {
  /** As the service spells it: "movies and series". */
  value: string;
  /** "" where the service has no picture. */
  imageUrl: string;
};

type Listed = { name: string; imageUrl?: string };

/** In the order of the service; with `allowed`, only those. */
export const getCategoryOptions = (
  listed: readonly Listed[] = [],
  allowed?: readonly string[],
): CategoryOption[] =>
  listed
    .filter(({ name }) => !allowed || allowed.includes(name))
    .map(({ name, imageUrl = '' }) => ({ value: name, imageUrl }));

/** "movies and series" is the text `moviesAndSeries`. Not every category has one. */
export const findCategoryText = (category: string): TextKey | string | undefined =>
  findTextKey(category.replace(/[ _](\w)/g, (_, first: string) => first.toUpperCase()));
