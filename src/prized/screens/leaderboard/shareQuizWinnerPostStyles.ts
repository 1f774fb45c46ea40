import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';

export const shareQuizWinnerPostStyles = stylesFor((colors) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      outlineWidth: 0,
      backgroundColor: colors.nonAdaptableExtraDarkBrown,
    },
    // Below the close button. The space between the two gives way on a low screen.
    content: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-evenly', gap: 12 },
    close: { position: 'absolute', left: 24 },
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
