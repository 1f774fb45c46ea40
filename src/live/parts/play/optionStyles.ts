import { StyleSheet, type ViewStyle } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';
import type { Colors } from '@/core/theme/themes';
import type { OptionLook } from '../../rules/optionLook';

/** Ground and ink of an option. */
export const getOptionStyle = (look: OptionLook, colors: Colors) =>
  ({
    correct: { ground: colors.shadesMediumSpringGreen, ink: colors.nonAdaptableDarkText },
    wrong: { ground: colors.shadesSalmonRed, ink: colors.nonAdaptableDarkText },
    selected: { ground: colors.nonAdaptableLightText, ink: colors.nonAdaptableDarkText },
    disabled: {
      ground: colors.nonAdaptiveRoyalPurple,
      ink: colors.nonAdaptiveLightGrayTransparent,
    },
    open: { ground: colors.nonAdaptiveRoyalPurple, ink: colors.nonAdaptableLightText },
  })[look];

/** A finger on an answer means the answer, never its text. */
export const unselectable = { userSelect: 'none' } as ViewStyle;

export const optionStyles = stylesFor((colors) =>
  StyleSheet.create({
    list: { flex: 1, gap: 8 },
    row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, maxHeight: 62 },
    gone: { opacity: 0 },
    box: {
      ...unselectable,
      flex: 1,
      height: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 8,
      paddingHorizontal: 14,
      borderRadius: 18,
      borderBottomWidth: 4,
      borderColor: colors.nonAdaptableMidnightBlue,
    },
    text: { flexShrink: 1, fontFamily: 'Urbanist-Bold', fontSize: 16, textAlign: 'center' },
    longText: { fontSize: 14 },
    longestText: { fontSize: 12, lineHeight: 13.5 },
    rival: { position: 'absolute', right: 8 },
  }),
);
