import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';

export const vornelleRatingUIStyles = stylesFor((colors) =>
  StyleSheet.create({
    content: { gap: 20 },
    // The badge's ribbon hangs below its picture.
    badge: { alignItems: 'center', paddingBottom: 40 },
    paragraph: { gap: 5 },
    ladder: { gap: 20 },
    titles: { flexDirection: 'row', gap: 10, paddingHorizontal: 12 },
    // As wide as a badge and the gap after it, less the gap here.
    badgeTitle: { width: 55 },
    name: { flex: 1 },
    steps: {
      paddingHorizontal: 12,
      paddingVertical: 4,
      borderRadius: 20,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    step: { flexDirection: 'row', alignItems: 'center', gap: 25, paddingVertical: 10 },
    picture: { width: 40, height: 40 },
  }),
);
