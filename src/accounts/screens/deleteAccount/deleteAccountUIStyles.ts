/*
 * Styles for the delete screen's page and its card of reasons, with the card's background taken
 * from the current theme.
 */
import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';

export const deleteAccountUIStyles = stylesFor((colors) =>
  StyleSheet.create({
    close: { marginStart: 8, marginBottom: 8 },
    content: { gap: 12 },
    card: {
      gap: 4,
      padding: 12,
      borderRadius: 20,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    reason: { flex: 1, lineHeight: 22 },
  }),
);
