import { StyleSheet } from 'react-native';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';

export const arenaCreateStyles = stylesFor((colors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.backgroundThemePrimary },
    room: { flex: 1 },
    content: { ...column, gap: 12, paddingHorizontal: 16, paddingBottom: 24 },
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
    foot: {
      ...column,
      paddingTop: 12,
      paddingHorizontal: 16,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separatorNonOpaque,
    },
    icon: { width: 26, height: 26 },
  }),
);
