import { StyleSheet } from 'react-native';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';

export const deleteAccountUIStyles = stylesFor((colors) =>
  StyleSheet.create({
    screen: { flex: 1, ...column, paddingHorizontal: 20 },
    content: { gap: 12, paddingVertical: 20 },
    card: {
      gap: 4,
      padding: 12,
      borderRadius: 20,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    reason: { flex: 1, lineHeight: 22 },
  }),
);
