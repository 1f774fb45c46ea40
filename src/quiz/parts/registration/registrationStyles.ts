/*
 * Makes the styles for the cards, rows and price lines of registration out of the theme's colours;
 * `card` and `options` take the same background, while `idle` dims an offer and leaves its place
 * as it was.
 */
import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';

export const registrationStyles = stylesFor((colors) =>
  StyleSheet.create({
    card: {
      gap: 10,
      padding: 16,
      borderRadius: 15,
      borderWidth: 1,
      borderColor: colors.separatorLessOpaque,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    options: { backgroundColor: colors.backgroundThemeSecondary },
    /** An offer that is not used, because another lowers the price more. */
    idle: { opacity: 0.5 },
    row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    words: { flex: 1, lineHeight: 20 },
    offer: { width: 36, height: 36 },
    breakup: { paddingHorizontal: 16 },
  }),
);
