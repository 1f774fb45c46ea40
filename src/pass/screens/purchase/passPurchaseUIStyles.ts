/*
 * Holds the styles shared by the purchase page, its cards and the welcome dialog, built from the
 * colours that the caller passes in. Components call it with the result of useColors, so the
 * styles follow the theme.
 */
import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';

export const passPurchaseUIStyles = stylesFor((colors) => {
  // The common look of a card, without padding. The plain card adds its own padding of 16, while
  // priceCard leaves it out so that the gradient head reaches the edges, and hides the overflow so
  // that the head is cut to the rounded corners.
  const card = {
    borderRadius: 15,
    borderWidth: 1,
    borderColor: colors.separatorLessOpaque,
    backgroundColor: colors.backgroundThemeSecondary,
  } as const;
  // The parts of priceCard bring their own padding instead: 16 at the sides of head, plan and
  // rows, which keeps their text in one line down the card. The negative margins of close pull the
  // button 8 points towards the dialog's corner.
  return StyleSheet.create({
    body: { gap: 16 },
    card: { ...card, gap: 8, padding: 16 },
    row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    words: { flex: 1, lineHeight: 20 },
    icon: { width: 32, height: 32 },
    options: { backgroundColor: colors.backgroundThemeSecondary },

    priceCard: { ...card, overflow: 'hidden' },
    head: { flexDirection: 'row', alignItems: 'center', padding: 16 },
    headProduct: {
      fontFamily: 'Urbanist-SemiBold',
      fontSize: 14,
      color: colors.nonAdaptableLightText,
    },
    headPass: {
      fontFamily: 'VornelleDisplay-Regular',
      fontSize: 28,
      lineHeight: 38,
      color: colors.shadesAmber,
    },
    emblem: { width: 64, height: 64 },
    plan: {
      flexDirection: 'row',
      gap: 12,
      paddingHorizontal: 16,
      paddingVertical: 14,
      borderBottomWidth: 1,
      borderColor: colors.separatorLessOpaque,
    },
    validity: { lineHeight: 18, textAlign: 'right' },
    rows: { padding: 16 },

    tickBox: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10 },
    // The field grows when an error shows below it; what stands beside it stays where it is.
    codeRow: { flexDirection: 'row', gap: 12 },
    beside: { minWidth: 64, height: 56, alignItems: 'center', justifyContent: 'center' },
    hint: { marginTop: 4, marginLeft: 14 },

    dialog: { backgroundColor: colors.shadesDarkCoffee },
    welcome: { alignItems: 'center', gap: 6 },
    close: { alignSelf: 'flex-end', marginTop: -8, marginEnd: -8 },
    memberName: {
      fontFamily: 'Urbanist-ExtraBold',
      fontSize: 24,
      textAlign: 'center',
      color: colors.nonAdaptableLightText,
    },
    youAreA: { fontSize: 16, color: colors.nonAdaptableSecondaryDarkText },
    badge: { marginVertical: 12 },
    badgeEmblem: { width: 150, height: 150 },
  });
});
