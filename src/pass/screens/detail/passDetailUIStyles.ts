/*
 * Holds the styles shared by the detail page, its plan cards and the plan sheet, built from the
 * theme colours. Several entries are used in more than one of them, so a change to card, row or
 * the price styles shows in both the list and the sheet.
 */
import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';

/**
 * Some values depend on each other. The offered style must follow card in a style array, and its
 * paddingTop of 24 then replaces the 16 at the top only. The info button's margins of -8 pull it
 * into the card's padding of 16, leaving 8 to the edge. A fact's text starts 84 + 14 = 98 from the
 * row's start. The tag needs overflow hidden because iOS does not otherwise clip a text background
 * to its rounded corners.
 */
export const passDetailUIStyles = stylesFor((colors) =>
  StyleSheet.create({
    absent: { flex: 1 },
    body: { gap: 24 },
    sheet: { gap: 24, padding: 16, paddingTop: 24 },

    saving: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
    savingWords: { flex: 1, gap: 2 },
    savingText: {
      fontFamily: 'Urbanist-SemiBold',
      fontSize: 16,
      lineHeight: 22,
      color: colors.nonAdaptableLightText,
    },
    savingPass: { fontFamily: 'Urbanist-ExtraBold', color: colors.shadesAmber },
    savingAmount: {
      fontFamily: 'VornelleDisplay-Regular',
      fontSize: 36,
      lineHeight: 46,
      color: colors.shadesAmber,
    },
    savingPicture: { width: 90, height: 90 },

    plans: { gap: 24 },
    card: {
      gap: 14,
      padding: 16,
      borderRadius: 20,
      borderWidth: 1,
      borderColor: colors.separatorLessOpaque,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    /** A card with a tag leaves room for it at the top. */
    offered: { paddingTop: 24 },
    row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
    price: { flex: 1, gap: 4 },
    prices: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
    fullPrice: { fontFamily: 'Urbanist-Medium', fontSize: 16, color: colors.labelsSecondary },
    saved: { color: colors.labelsGreen },
    info: { alignSelf: 'flex-start', marginTop: -8, marginEnd: -8 },
    facts: { gap: 8 },
    fact: { flexDirection: 'row', alignItems: 'center', gap: 14 },
    factMark: { width: 84, alignItems: 'center' },
    factIcon: { width: 20, height: 20 },
    factText: { flex: 1, lineHeight: 20 },
    tag: {
      position: 'absolute',
      // Half of the tag stands out of the card.
      top: -13,
      left: 16,
      zIndex: 1,
      overflow: 'hidden',
      paddingHorizontal: 12,
      paddingVertical: 4,
      borderRadius: 13,
      color: colors.nonAdaptableDarkText,
      backgroundColor: colors.shadesAmber,
    },
    choice: { gap: 8 },
    centred: { textAlign: 'center' },
  }),
);
