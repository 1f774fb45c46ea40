/*
 * Styles a view with a gold header beside an animation, a column of pack rows and a rounded green
 * square for a prize. The styles are a function of the theme's colours, so a component calls it
 * with its current colours and gets a matching sheet.
 */
import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';

/**
 * Each pack keeps a border 2 wide, transparent until selectedPack colours it, so selecting one
 * does not shift its contents. selectedPack must follow pack in a style array.
 */
export const lifelinePacksStyles = stylesFor((colors) =>
  StyleSheet.create({
    content: { gap: 16, padding: 16 },
    absent: { minHeight: 156 },

    header: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      paddingVertical: 8,
      paddingHorizontal: 16,
      backgroundColor: colors.shadesGoldYellow,
    },
    animation: { width: 100, height: 100 },
    headerWords: { flex: 1, gap: 2 },
    onHeader: { color: colors.nonAdaptableDarkText },
    introduction: { marginTop: -8, lineHeight: 20 },

    packs: { gap: 10 },
    pack: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      paddingVertical: 11,
      paddingHorizontal: 16,
      borderRadius: 15,
      borderWidth: 2,
      borderColor: 'transparent',
      backgroundColor: colors.backgroundSecondary,
    },
    selectedPack: { borderColor: colors.shadesSaffron },
    packWords: { flex: 1, gap: 4 },
    packCount: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 2 },
    packIcon: { width: 22, height: 22 },

    mainButton: { flex: 2 },

    prize: {
      width: 125,
      height: 125,
      alignItems: 'center',
      justifyContent: 'center',
      marginBottom: 12,
      borderRadius: 30,
      backgroundColor: colors.shadesGreen,
    },
    prizeIcon: { width: 80, height: 80 },
  }),
);
