/*
 * Holds the styles that the parts of the referral screen share. Components call referralStyles
 * with the current colours and combine the entries in arrays, where a later entry overrides an
 * earlier one.
 */
import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';

/**
 * Some entries are meant to be laid over another: marked over mark, code over line, and done over
 * a text style whose colour it replaces. The marked circle makes its border transparent instead of
 * dropping it, so its content box stays the same. A radius of 11 on a side of 22 makes it round.
 */
export const referralStyles = stylesFor((colors) =>
  StyleSheet.create({
    content: { gap: 50 },
    centred: { lineHeight: 32, textAlign: 'center' },
    line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
    grow: { flex: 1 },

    card: {
      gap: 20,
      padding: 16,
      borderRadius: 20,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    gift: {
      width: 64,
      height: 64,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 18,
      backgroundColor: colors.shadesGoldYellow,
    },
    giftPicture: { width: 44, height: 44 },

    tiers: { gap: 14 },
    mark: {
      width: 22,
      height: 22,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 11,
      borderWidth: 1,
      borderColor: colors.separatorNonOpaque,
    },
    marked: { borderColor: 'transparent', backgroundColor: colors.shadesGreen },
    done: { textDecorationLine: 'line-through', color: colors.labelsTertiary },

    code: { paddingTop: 16, borderTopWidth: 1, borderColor: colors.separatorLessOpaque },
    spaced: { letterSpacing: 2 },

    ring: {
      alignSelf: 'center',
      width: 218,
      height: 218,
      alignItems: 'center',
      justifyContent: 'center',
      gap: 2,
    },
    ringPicture: { width: 40, height: 40 },
    ringCount: { flexDirection: 'row', alignItems: 'center' },
  }),
);
