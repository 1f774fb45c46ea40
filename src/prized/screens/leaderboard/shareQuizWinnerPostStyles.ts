import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';

/** The button with the air above it. */
const CLOSE_AREA = 48;

export const shareQuizWinnerPostStyles = stylesFor((colors) =>
  StyleSheet.create({
    dialog: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
    screen: { backgroundColor: colors.nonAdaptableExtraDarkBrown },
    // The space between the card and the button gives way on a low screen.
    content: {
      alignItems: 'center',
      justifyContent: 'space-evenly',
      gap: 12,
      paddingTop: CLOSE_AREA,
    },
    // From the upper edge on, also behind the close button: there the card's glow would end in a line.
    scroll: { marginTop: -CLOSE_AREA },
    close: { zIndex: 1, marginStart: 24 },
    glow: { borderRadius: 45, boxShadow: `0 0 50px ${colors.shadesSunnyYellow}55` },
    card: {
      width: 300,
      overflow: 'hidden',
      alignItems: 'center',
      paddingHorizontal: 24,
      paddingVertical: 28,
      borderRadius: 45,
      backgroundColor: colors.shadesDarkCoffee,
    },
    headline: { width: '100%' },
    place: { marginTop: -25 },
    participated: { marginBottom: 28 },
    banner: {
      width: 200,
      height: 100,
      borderRadius: 14,
      borderWidth: 1,
      borderColor: colors.shadesGoldenBrown,
    },
    name: {
      marginTop: 12,
      fontFamily: 'Urbanist-ExtraBold',
      fontSize: 20,
      textAlign: 'center',
      textTransform: 'uppercase',
      color: colors.nonAdaptableLightText,
    },
    line: {
      marginTop: 6,
      fontFamily: 'Urbanist-SemiBold',
      fontSize: 15,
      lineHeight: 21,
      textAlign: 'center',
      color: colors.shadesDarkOrange,
    },
    logo: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 32 },
    product: {
      fontFamily: 'VornelleDisplay-Regular',
      fontSize: 22,
      color: colors.nonAdaptableLightText,
    },
  }),
);
