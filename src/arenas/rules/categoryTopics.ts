import { textKeys, type TextKey } from '@/texts/textKeys';

/** What the questions of a category are about. */
export const categoryTopics: Readonly<Record<string, TextKey | undefined>> = {
  culture: textKeys.qLCategoryCulture,
  entertainment: textKeys.qLCategoryEntertainment,
  'movies and series': textKeys.qLCategoryMoviesAndSeries,
  sports: textKeys.qLCategorySports,
  tech: textKeys.qLCategoryTech,
  travel: textKeys.qLCategoryTravel,
  trivia: textKeys.qLCategoryTrivia,
};
