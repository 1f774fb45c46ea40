/*
 * Shares out the height of the play screen between card and answers, in colours of the theme.
 */
import { StyleSheet } from 'react-native';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';

/**
 * The answers start at 368 and shrink far more readily than the card, but stop at 254: they give
 * up 114 at most, and the card yields the rest.
 */
export const participationUIStyles = stylesFor((colors) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      overflow: 'hidden',
      paddingHorizontal: 16,
      backgroundColor: colors.nonAdaptiveVividPurple,
    },
    column: { flex: 1, ...column, gap: 12 },
    shortColumn: { gap: 5 },
    cardPlace: { flexGrow: 1, flexShrink: 1 },
    // On a low screen it gives way to the card, as far as fingers allow.
    answerPlace: { flexShrink: 100, flexBasis: 368, minHeight: 254, gap: 12 },
    lifelinePlace: { height: 46 },
    message: {
      paddingHorizontal: 32,
      paddingVertical: 16,
      fontFamily: 'Urbanist-Bold',
      fontSize: 17,
      lineHeight: 25,
      textAlign: 'center',
    },
  }),
);
