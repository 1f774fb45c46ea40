import { stylesFor } from '@/core/theme/stylesFor';
import { getTheme, type Colors } from '@/core/theme/themes';

/** Live quizzes are played in violet; duels in an old arena of wood and gold, by day and by night. */
export const duelColors = stylesFor<Colors>((colors) => ({
  ...colors,
  nonAdaptiveVividPurple: colors.nonAdaptableDarkBrown,
  nonAdaptiveRoyalPurple: colors.nonAdaptableFadedDarkBrown,
  nonAdaptableIndigoDeep: colors.nonAdaptableFadedDarkBrown,
  nonAdaptiveAmethystPurple: colors.nonAdaptableExtraDarkBrown,
  nonAdaptableMidnightBlue: colors.nonAdaptableExtraDarkBrown,
  nonAdaptablePickedOption: colors.nonAdaptableLightOrange,
  // Words on the card, which is light.
  shadesGreen: getTheme(false).labelsGreen,
  shadesRed: getTheme(false).labelsRed,
}));
