import { StyleSheet } from 'react-native';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';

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
    notice: {
      position: 'absolute',
      // Over the balances: nothing that can be pressed lies below.
      top: -4,
      left: 0,
      right: 50,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 10,
      padding: 12,
      borderRadius: 14,
      backgroundColor: colors.nonAdaptableDarkText,
    },
    noticeText: {
      flex: 1,
      fontFamily: 'Urbanist-Bold',
      fontSize: 14,
      color: colors.nonAdaptableLightText,
    },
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
