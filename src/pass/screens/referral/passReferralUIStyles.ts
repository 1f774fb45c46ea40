/*
 * Holds the styles of the referral page and its rewards table, built from the theme's colours that
 * the caller passes in.
 */
import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';

/**
 * The widths of plan, own and friend add up to 100% of the row inside its padding, so widening one
 * means narrowing another, and a gap between the cells would push them past the edge. Rows draw
 * their line on top; tableHead comes after tableRow in the style list and sets that line to 0. The
 * table hides its overflow so that the dark head follows the rounded corners.
 */
export const passReferralUIStyles = stylesFor((colors) =>
  StyleSheet.create({
    body: { gap: 24 },
    card: {
      padding: 16,
      borderRadius: 20,
      borderWidth: 1,
      borderColor: colors.separatorLessOpaque,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
    words: { flex: 1 },

    rewards: { gap: 12 },
    steps: { flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 12 },
    step: { flex: 1, alignSelf: 'flex-start', alignItems: 'center', gap: 8 },
    stepPicture: { width: 56, height: 56 },
    stepText: { textAlign: 'center', lineHeight: 18, color: colors.labelsOrange },
    note: { lineHeight: 20 },

    table: {
      overflow: 'hidden',
      borderRadius: 15,
      borderWidth: 1,
      borderColor: colors.separatorLessOpaque,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    tableRow: {
      minHeight: 44,
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: 12,
      paddingVertical: 8,
      borderTopWidth: 1,
      borderColor: colors.separatorLessOpaque,
    },
    tableHead: { borderTopWidth: 0, backgroundColor: colors.shadesDarkCoffee },
    onHead: { color: colors.nonAdaptableLightText },
    plan: { width: '33%' },
    own: { width: '35%' },
    friend: { width: '32%' },
    gold: { color: colors.labelsOrange },
    zelks: { flexDirection: 'row', alignItems: 'center', gap: 6 },
    zelk: { width: 18, height: 18 },
  }),
);
