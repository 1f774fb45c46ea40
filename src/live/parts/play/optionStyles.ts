/*
 * Holds the colours and measures of the answer options. `getOptionStyle` turns a look into a
 * ground and an ink, and a new look needs an entry there. `optionStyles` builds the sheet from the
 * theme's colours and has two sets of rows, one that shares a fixed height and one that grows for
 * long answers.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';
import type { Colors } from '@/core/theme/themes';
import type { OptionLook } from '../../rules/optionLook';

/** Ground and ink of an option. */
export const getOptionStyle = (look: OptionLook, colors: Colors) =>
  ({
    correct: { ground: colors.shadesMediumSpringGreen, ink: colors.nonAdaptableDarkText },
    wrong: { ground: colors.shadesSalmonRed, ink: colors.nonAdaptableDarkText },
    selected: { ground: colors.nonAdaptablePickedOption, ink: colors.nonAdaptableDarkText },
    disabled: {
      ground: colors.nonAdaptiveRoyalPurple,
      ink: colors.nonAdaptiveLightGrayTransparent,
    },
    open: { ground: colors.nonAdaptiveRoyalPurple, ink: colors.nonAdaptableLightText },
  })[look];

/** A finger on an answer means the answer, never its text. */
export const unselectable = { userSelect: 'none' } as ViewStyle;

/**
 * Four short rows take at most 4 × 62 + 3 × 8 = 272, whereas long rows start at 44 and have no
 * upper bound. `gone` clears the opacity alone, so a removed option keeps its place and the others
 * do not move. The rival's photo lies over the box and takes no width from the text.
 */
export const optionStyles = stylesFor((colors) =>
  StyleSheet.create({
    list: { flex: 1, gap: 8 },
    row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, maxHeight: 62 },
    longList: { flexGrow: 1, gap: 8 },
    longRow: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
    gone: { opacity: 0 },
    box: {
      ...unselectable,
      flex: 1,
      alignSelf: 'stretch',
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 8,
      paddingHorizontal: 14,
      paddingVertical: 5,
      borderRadius: 18,
      borderBottomWidth: 4,
      borderColor: colors.nonAdaptableMidnightBlue,
    },
    // Without a least width of its own a long word breaks.
    text: {
      flexShrink: 1,
      minWidth: 0,
      fontFamily: 'Urbanist-Bold',
      fontSize: 16,
      textAlign: 'center',
    },
    longText: { fontSize: 14, lineHeight: 17 },
    longestText: { fontSize: 13, lineHeight: 16 },
    rival: { position: 'absolute', right: 8 },
  }),
);
