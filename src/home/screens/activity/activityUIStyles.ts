import { StyleSheet } from 'react-native';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';

export const activityUIStyles = stylesFor((colors) =>
  StyleSheet.create({
    // The ground of the open folder: it goes on below the last card.
    screen: { flex: 1, backgroundColor: colors.backgroundThemeSecondary },
    // The header has its own ground, up to the top.
    content: { paddingTop: 0 },
    header: { marginBottom: 4, backgroundColor: colors.backgroundThemePrimary },
    column: { ...column },
    tools: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      alignContent: 'center',
      minHeight: 40,
      gap: 12,
      paddingHorizontal: 16,
    },
    tabs: { flexDirection: 'row', marginTop: 16, paddingStart: 20 },
    folderEdge: {
      height: 20,
      borderTopLeftRadius: 20,
      borderTopRightRadius: 20,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    row: { alignItems: 'center', paddingBottom: 16 },
  }),
);
