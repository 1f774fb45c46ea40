/*
 * Builds the styles that the prize sheet and the view of the player's certificate share, from the
 * colours given. Both pictures have a width and an aspect ratio, and their height follows from
 * these.
 */
import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';

export const certificateStyles = stylesFor((colors) =>
  StyleSheet.create({
    content: { gap: 16, padding: 16, paddingTop: 24 },
    words: { lineHeight: 20 },
    card: {
      gap: 12,
      padding: 14,
      borderRadius: 15,
      borderWidth: 1,
      borderColor: colors.separatorLessOpaque,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    side: { flex: 1, gap: 10 },
    sample: { width: '40%', height: 'auto', aspectRatio: 1.4, borderRadius: 8 },
    certificate: { width: '100%', height: 'auto', aspectRatio: 1.41, borderRadius: 10 },
  }),
);
