/*
 * Builds the styles for buying a set from the theme's colours: header, list of sets, prices,
 * button and the block shown with a prize and a community. Colours come in through the callback,
 * so none is fixed here.
 */
import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';

/**
 * `selectedSet` holds a border colour alone, so it has to follow `set` in a style array, which
 * brings the border's width. In `saving`, the hidden overflow lets the rounded corners clip the
 * background of a text on iOS too.
 */
export const setPurchaseStyles = stylesFor((colors) =>
  StyleSheet.create({
    header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
    emblem: { width: 120, alignItems: 'center', gap: 4 },
    logo: { width: 90, height: 90 },
    headerWords: { flex: 1, gap: 6 },
    onHeader: { color: colors.nonAdaptableLightText },
    label: { textAlign: 'center', textTransform: 'uppercase' },
    upperCase: { textTransform: 'uppercase' },

    content: { gap: 16, padding: 16 },
    sets: { gap: 10 },
    set: {
      gap: 8,
      padding: 14,
      borderRadius: 15,
      borderWidth: 1,
      borderColor: colors.separatorNonOpaque,
      backgroundColor: colors.backgroundSecondary,
    },
    selectedSet: { borderColor: colors.labelsPrimary },
    row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    words: { flex: 1, gap: 4 },
    prices: { alignItems: 'flex-end', gap: 4 },
    saving: {
      paddingHorizontal: 8,
      paddingVertical: 3,
      borderRadius: 8,
      overflow: 'hidden',
      color: colors.nonAdaptableDarkText,
      backgroundColor: colors.shadesGoldYellow,
    },
    limited: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 },

    button: { flex: 1 },

    prize: { width: 125, height: 125, marginBottom: 8 },
    centred: { textAlign: 'center' },
    community: {
      width: '100%',
      gap: 10,
      marginTop: 16,
      padding: 14,
      borderRadius: 15,
      backgroundColor: colors.backgroundSecondary,
    },
  }),
);
