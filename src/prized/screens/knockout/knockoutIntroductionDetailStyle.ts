/*
 * Holds the themed styles for a page of cards, texts and steps, with colours taken from the theme
 * that stylesFor passes in. Steps wrap two to a line at 48% each, and the 4% left over becomes the
 * space between them.
 */
import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';

/**
 * The wide styles hold just what differs, so they belong after the plain ones in a style array:
 * wideStep then overrides the 48% of step but keeps its padding and background.
 */
export const knockoutIntroductionDetailStyle = stylesFor((colors) =>
  StyleSheet.create({
    content: { gap: 20 },
    card: {
      aspectRatio: 3,
      overflow: 'hidden',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 4,
      borderRadius: 25,
      backgroundColor: colors.shadesBlueViolet,
    },
    light: { color: colors.nonAdaptableLightText },
    words: { gap: 8 },
    text: { lineHeight: 23 },
    steps: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 14 },
    step: {
      width: '48%',
      gap: 10,
      padding: 14,
      borderRadius: 25,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    wideStep: { width: '100%', flexDirection: 'row', alignItems: 'center' },
    picture: { width: '100%', height: 100 },
    widePicture: { width: 100, height: 100 },
    stepWords: { gap: 4 },
    wideWords: { flex: 1 },
    stepText: { lineHeight: 17 },
    centred: { textAlign: 'center' },
    line: { height: StyleSheet.hairlineWidth, backgroundColor: colors.separatorNonOpaque },
  }),
);
