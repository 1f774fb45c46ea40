/*
 * Builds the style sheet that the parts of the explaining page share, from the colours they pass
 * in. Some entries depend on each other: the name starts 5 from the left and is 55 wide, so it
 * stays within the picture's 80, and two steps of 47.5% fill a row with 5% between them.
 */
import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';

export const learnMoreUIStyles = stylesFor((colors) =>
  StyleSheet.create({
    line: {
      height: StyleSheet.hairlineWidth,
      marginVertical: 32,
      backgroundColor: colors.separatorNonOpaque,
    },
    introduction: { flexDirection: 'row', gap: 16 },
    picture: { width: 80, height: 80, borderRadius: 10 },
    name: {
      position: 'absolute',
      top: 5,
      left: 5,
      width: 55,
      lineHeight: 14,
      color: colors.nonAdaptableLightText,
    },
    words: { flex: 1, gap: 5 },
    point: { gap: 5 },
    text: { lineHeight: 20 },
    section: { gap: 20 },
    steps: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 16 },
    step: {
      width: '47.5%',
      gap: 6,
      padding: 14,
      borderRadius: 25,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    stepPicture: { width: '100%', height: 100 },
    centred: { textAlign: 'center' },
  }),
);
