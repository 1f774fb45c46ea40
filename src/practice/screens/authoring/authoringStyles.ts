import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';

/** Shared by all parts of the screen on which a quiz is written. */
export const authoringStyles = stylesFor((colors) =>
  StyleSheet.create({
    /** Over the page below. */
    cover: { ...StyleSheet.absoluteFill, zIndex: 2 },
    content: { gap: 20 },
    group: { gap: 10 },
    row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
    spread: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
    share: { flex: 1 },
    counter: { marginTop: 4, marginRight: 4, textAlign: 'right' },
    error: { fontSize: 14, color: colors.labelsRed },
    card: {
      gap: 12,
      padding: 16,
      borderRadius: 20,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    dashed: {
      alignItems: 'center',
      justifyContent: 'center',
      gap: 6,
      minHeight: 50,
      padding: 16,
      borderRadius: 16,
      borderWidth: 1.5,
      borderStyle: 'dashed',
      borderColor: colors.separatorOpaque,
    },
    picture: {
      width: '100%',
      maxWidth: 300,
      aspectRatio: 16 / 9,
      borderRadius: 12,
      backgroundColor: colors.fillTertiary,
    },
    framed: { alignSelf: 'center', width: '100%', maxWidth: 300 },
    remove: { position: 'absolute', top: -10, right: -10 },
  }),
);
