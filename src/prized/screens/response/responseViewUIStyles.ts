/*
 * Holds the layout of the response page and its summary, built from the current colours: the
 * list's content, its header, and the rows of figures.
 */
import { StyleSheet } from 'react-native';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';

/**
 * The page padding follows the spread of `column`, so it wins over a horizontal padding from
 * there. Figures in a row share its width equally.
 */
export const responseViewUIStyles = stylesFor((colors) =>
  StyleSheet.create({
    content: { ...column, paddingHorizontal: 16 },
    header: { gap: 20, marginBottom: 12 },
    summary: {
      gap: 10,
      padding: 14,
      borderRadius: 24,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    centred: { textAlign: 'center' },
    prize: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'center',
      paddingVertical: 4,
    },
    row: { flexDirection: 'row', gap: 10 },
    figure: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: 2,
      minHeight: 64,
      padding: 8,
      borderRadius: 16,
      backgroundColor: colors.fillTertiary,
    },
  }),
);
