import { StyleSheet } from 'react-native';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';

/** What all pages of the writing desk share. */
export const authoringStyles = stylesFor((colors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.backgroundThemePrimary },
    content: { ...column, gap: 20, paddingHorizontal: 16, paddingBottom: 32 },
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
    footer: {
      borderTopWidth: 1,
      borderColor: colors.separatorLessOpaque,
      backgroundColor: colors.backgroundThemePrimary,
    },
    buttons: { ...column, flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingTop: 12 },
  }),
);
