import type { Colors } from '@/core/theme/themes';

/** The categories that have a colour and pictures of their own. */
export const quizCategoriesColors: Readonly<Record<string, keyof Colors | undefined>> = {
  culture: 'shadesNonAdaptableLightPinkColor',
  entertainment: 'shadesNonAdaptablePurpleColor',
  'movies and series': 'shadesNonAdaptableSkyBlueColor',
  sports: 'shadesNonAdaptableOliveGreenColor',
  travel: 'shadesNonAdaptableMinGreenColor',
  tech: 'shadesNonAdaptableBluePurpleColor',
  trivia: 'shadesNonAdaptableDarkPinkColor',
};
