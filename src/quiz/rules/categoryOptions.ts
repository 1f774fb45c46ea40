import { sentenceCase } from '@/core/kit/text';
import type { Translate } from '@/core/services/translation';
import type { TextKey } from '@/texts/textKeys';
import { findTextKey } from '@/texts/textKeys';

/** One of the categories in which quizzes are played. */
export type CategoryOption = {
  /** As the service spells it: "movies and series". */
  value: string;
  /** "" where the service has no picture; absent until it has said. */
  imageUrl?: string;
};

type Listed = { name: string; imageUrl?: string };

/**
 * Those of a league, in the order of the service. Nobody waits for pictures: until the service's list has
 * come, the names do.
 */
export const getCategoryOptions = (
  allowed: readonly string[] = [],
  listed?: readonly Listed[],
): CategoryOption[] =>
  listed
    ? listed
        .filter(({ name }) => allowed.includes(name))
        .map(({ name, imageUrl = '' }) => ({ value: name, imageUrl }))
    : allowed.map((value) => ({ value }));

/** "movies and series" is the text `moviesAndSeries`. Not every category has one. */
export const findCategoryText = (category: string): TextKey | string | undefined =>
  findTextKey(category.replace(/[ _](\w)/g, (_, first: string) => first.toUpperCase()));

/** What a category is called, the same everywhere. One without a text keeps the service's name. */
export const getCategoryName = (category: string, translate: Translate): string =>
  translate(findCategoryText(category)) || sentenceCase(category.replaceAll('_', ' '));
