import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';

/** The card in the middle of the play, whatever it shows. */
export const cardStyles = stylesFor((colors) =>
  StyleSheet.create({
    card: {
      flex: 1,
      overflow: 'hidden',
      borderRadius: 28,
      borderWidth: 6,
      borderColor: colors.nonAdaptableLightText,
      backgroundColor: colors.nonAdaptableLightText,
    },
    helpedCard: { borderColor: colors.shadesGoldYellow },
    tag: {
      alignSelf: 'center',
      paddingHorizontal: 18,
      paddingBottom: 5,
      borderBottomLeftRadius: 14,
      borderBottomRightRadius: 14,
      backgroundColor: colors.shadesGoldYellow,
    },
    tagText: { fontFamily: 'Urbanist-ExtraBold', fontSize: 14, color: colors.nonAdaptableDarkText },

    face: { flex: 1, paddingHorizontal: 14 },
    content: { flexGrow: 1, justifyContent: 'center', gap: 16, paddingVertical: 12 },
    lowContent: { gap: 6, paddingVertical: 6 },
    question: {
      fontFamily: 'Urbanist-Bold',
      fontSize: 23,
      lineHeight: 30,
      textAlign: 'center',
      color: colors.nonAdaptableDarkText,
    },
    longQuestion: { fontSize: 18, lineHeight: 25 },
    lowQuestion: { fontSize: 17, lineHeight: 22 },
    audio: { width: '85%', height: 60, alignSelf: 'center' },

    result: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 12 },
    animation: { flexShrink: 1, width: 220, height: 220 },
    // It has room for its rings all round.
    tick: { flexShrink: 1, width: 190, height: 190, marginBottom: -20 },
    verdict: {
      fontFamily: 'VornelleDisplay-Regular',
      fontSize: 26,
      textAlign: 'center',
      color: colors.nonAdaptableDarkText,
    },
    gain: { fontFamily: 'VornelleDisplay-Regular', fontSize: 38, color: colors.shadesGreen },
    good: { color: colors.shadesGreen },
    bad: { color: colors.shadesRed },
    cheer: { fontSize: 27 },
    large: { fontSize: 42 },
  }),
);
