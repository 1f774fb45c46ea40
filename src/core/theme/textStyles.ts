import { StyleSheet, type TextStyle } from 'react-native';
import { stylesFor } from './stylesFor';
import type { Colors } from './themes';

const sizes = {
  extraLargeHeadline: 28,
  largeHeadline: 24,
  headline: 18,
  subHeadline: 16,
  body: 14,
  caption: 12,
  caption2: 10,
} as const;
const weights = ['ExtraBold', 'Bold', 'SemiBold', 'Medium', 'Regular'] as const;

type Size = keyof typeof sizes;
type Weight = (typeof weights)[number];

/** Every size in every weight, as in `bodyMedium`. */
function buildScale(text: (fontFamily: string, fontSize: number) => TextStyle) {
  const styles = Object.entries(sizes).flatMap(([name, size]) =>
    weights.map((weight) => [`${name}${weight}`, text(`Urbanist-${weight}`, size)]),
  );
  return Object.fromEntries(styles) as Record<`${Size}${Weight}`, TextStyle>;
}

const buildTextStyles = ({ labelsPrimary, labelsSecondary, labelsTertiary }: Colors) => {
  const text = (fontFamily: string, fontSize: number): TextStyle => ({
    fontFamily,
    fontSize,
    letterSpacing: -0.02,
    color: labelsPrimary,
  });
  const display = 'VornelleDisplay-Regular';
  return StyleSheet.create({
    ...buildScale(text),
    buttonDefault: text('Urbanist-SemiBold', 12),
    buttonSmall: text('Urbanist-SemiBold', 9),
    paytoneExtraSmall: text(display, 20),
    paytoneSmall: text(display, 32),
    paytoneLarge: { ...text(display, 50), lineHeight: 60 },
    // Laid over a sized style to weaken it.
    labelsSecondary: { color: labelsSecondary },
    labelsTertiary: { color: labelsTertiary },
  });
};

export const textStyles = stylesFor(buildTextStyles);
