import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';

export const deleteAccountUIStyles = stylesFor((colors) =>
  StyleSheet.create({
    screen: { flex: 1, width: '100%', maxWidth: 560, alignSelf: 'center', paddingHorizontal: 20 },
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
