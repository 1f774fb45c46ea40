/*
 * Measures of the activity card, shared by the card and its buttons; the banner takes its
 * percentage first and `lines` fills the rest of the row.
 */
import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';

export const quizItemStyles = stylesFor(() =>
  StyleSheet.create({
    body: { gap: 12, padding: 12 },
    row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    banner: { overflow: 'hidden', borderRadius: 10 },
    wide: { width: '58%' },
    narrow: { width: '33%' },
    lines: { flex: 1, gap: 5 },
    title: { lineHeight: 18 },
    buttons: { flexDirection: 'row', gap: 12 },
  }),
);
