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

const withBlanks = (category: string) => category.replaceAll('_', ' ');
const isSame = (one: string, other: string) => withBlanks(one) === withBlanks(other);

/**
 * Those of a league, in the order of the service's list; what is not listed comes last. They keep the league's own
 * names, by which it is played. Nobody waits for pictures: until the list has come, the names do.
 */
export function getCategoryOptions(
  allowed: readonly string[] = [],
  listed?: readonly Listed[],
): CategoryOption[] {
  if (!listed) return allowed.map((value) => ({ value }));
  const inOrder = listed.flatMap(({ name }) => allowed.filter((own) => isSame(own, name)));
  return [...new Set([...inOrder, ...allowed])].map((value) => ({
    value,
    imageUrl: listed.find(({ name }) => isSame(name, value))?.imageUrl ?? '',
  }));
}

/** "movies and series" is the text `moviesAndSeries`. Not every category has one. */
export const findCategoryText = (category: string): TextKey | string | undefined =>
  findTextKey(category.replace(/[ _](\w)/g, (_, first: string) => first.toUpperCase()));

/** What a category is called, the same everywhere. One without a text keeps the service's name. */
export const getCategoryName = (category: string, translate: Translate): string =>
  translate(findCategoryText(category)) || sentenceCase(withBlanks(category));
