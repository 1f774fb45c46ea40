/*
 * Holds the styles that the plan screen shares with its header, card and savings section. They sit
 * in one sheet because row and words are used by more than one of them, so a change to either
 * shows in several places.
 */
import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';

/**
 * In a row, flex 1 on words takes the free width and pushes what follows to the far edge. The
 * member title and the active label have font sizes 24 and 16 but the same line height of 34,
 * which keeps them level at the top of the header. Flex 1 on button splits the width between two
 * buttons or gives it all to a single one. The badge is a circle, as its radius of 22 is half of
 * the icon's 44.
 */
export const purchasedPlanDetailUIStyles = stylesFor((colors) =>
  StyleSheet.create({
    body: { gap: 24 },
    row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    words: { flex: 1, gap: 2 },

    header: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
    member: { fontFamily: 'VornelleDisplay-Regular', fontSize: 24, lineHeight: 34 },
    active: {
      fontFamily: 'Urbanist-Bold',
      fontSize: 16,
      lineHeight: 34,
      color: colors.labelsGreen,
    },

    plan: { gap: 16, padding: 16 },
    product: {
      fontFamily: 'Urbanist-SemiBold',
      fontSize: 12,
      color: colors.nonAdaptableLightText,
    },
    pass: {
      fontFamily: 'VornelleDisplay-Regular',
      fontSize: 26,
      lineHeight: 36,
      color: colors.shadesAmber,
    },
    duration: {
      fontFamily: 'Urbanist-SemiBold',
      fontSize: 16,
      color: colors.nonAdaptableLightText,
    },
    remaining: { fontFamily: 'Urbanist-Bold', fontSize: 14, color: colors.shadesSalmonRed },
    planPicture: { width: 90, height: 90 },
    buttons: { flexDirection: 'row', gap: 12 },
    button: { flex: 1 },

    savings: { gap: 12 },
    card: {
      gap: 14,
      padding: 16,
      borderRadius: 20,
      borderWidth: 1,
      borderColor: colors.separatorLessOpaque,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    line: { height: 1, backgroundColor: colors.separatorLessOpaque },
    savingIcon: { width: 44, height: 44 },
    badge: {
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 6,
      borderRadius: 22,
      backgroundColor: colors.shadesDarkCoffee,
    },
    badgeText: {
      fontFamily: 'Urbanist-ExtraBold',
      fontSize: 8,
      textAlign: 'center',
      color: colors.shadesAmber,
    },
  }),
);
