/*
 * Shares the lobby's measures and colours among its parts, from the bar and the tabs to the
 * countdown's seconds. The styles take their colours from the theme, so they are built by a
 * function of those colours.
 */
import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';

/**
 * Some numbers must change together. The radius 18 of the tab strip less its padding 4 gives the
 * 14 of a tab, so the corners run parallel. A face 34 wide is round with a radius of 17. The
 * seconds have a minHeight equal to their lineHeight of 60, so nothing below them jumps while the
 * text is empty.
 */
export const lobbyUIStyles = stylesFor((colors) =>
  StyleSheet.create({
    content: { flex: 1 },
    // The stickers lie over the end.
    scrolled: { paddingBottom: 190 },
    column: { gap: 20, padding: 16 },

    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: 16,
      paddingBottom: 10,
      borderBottomWidth: 1,
      borderColor: colors.separatorLessOpaque,
    },
    tabs: {
      flexDirection: 'row',
      gap: 4,
      padding: 4,
      borderRadius: 18,
      backgroundColor: colors.fillTertiary,
    },
    tab: { flex: 1, alignItems: 'center', paddingVertical: 10, borderRadius: 14 },
    chosenTab: { backgroundColor: colors.shadesSunnyYellow },
    chosenTabText: { color: colors.nonAdaptableDarkText },
    person: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      padding: 12,
      borderRadius: 16,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    face: { width: 34, height: 34, borderRadius: 17 },
    people: { gap: 8 },
    notice: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 10,
      padding: 12,
      borderRadius: 16,
      backgroundColor: colors.shadowsRedSmoothShadow,
    },
    noticeText: { flex: 1 },

    failed: { justifyContent: 'center' },
    cancelled: { marginTop: 12, paddingHorizontal: 28, textAlign: 'center' },
    goBack: { alignSelf: 'center', minWidth: 180, marginTop: 16 },

    preparing: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
    animation: { width: 300, height: 300 },
    seconds: { minHeight: 60, fontFamily: 'VornelleDisplay-Regular', fontSize: 44, lineHeight: 60 },
  }),
);
