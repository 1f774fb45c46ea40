/*
 * Builds the styles that the parts of the create form share from the theme colours passed in.
 */
import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';

/**
 * In feeRow the label may shrink, while the fee box keeps its width of 180.
 */
export const arenaCreateStyles = stylesFor((colors) =>
  StyleSheet.create({
    content: { gap: 12 },
    card: {
      gap: 12,
      padding: 14,
      borderRadius: 20,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    fee: { width: 180 },
    feeRow: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 12,
    },
    label: { flexShrink: 1 },
    error: { textAlign: 'right', color: colors.labelsRed },
    notes: { gap: 4 },
    icon: { width: 26, height: 26 },
  }),
);
