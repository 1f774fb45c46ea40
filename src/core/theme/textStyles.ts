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
type Weight = 'ExtraBold' | 'Bold' | 'SemiBold' | 'Medium' | 'Regular';

/** Every size in every weight, as in `bodyMedium`. */
type Sized = `${keyof typeof sizes}${Weight}`;

const display = 'VornelleDisplay-Regular';
const special = {
  buttonDefault: { fontFamily: 'Urbanist-SemiBold', fontSize: 12 },
  buttonSmall: { fontFamily: 'Urbanist-SemiBold', fontSize: 9 },
  paytoneExtraSmall: { fontFamily: display, fontSize: 20 },
  paytoneSmall: { fontFamily: display, fontSize: 32 },
  paytoneLarge: { fontFamily: display, fontSize: 50, lineHeight: 60 },
} as const;

export type TextStyleName = Sized | keyof typeof special | 'labelsSecondary' | 'labelsTertiary';

function getStyle(name: string, colors: Colors): TextStyle {
  // Laid over a sized style to weaken it.
  if (name === 'labelsSecondary' || name === 'labelsTertiary') return { color: colors[name] };
  const [, size, weight] = /^(.*?)(ExtraBold|Bold|SemiBold|Medium|Regular)$/.exec(name) ?? [];
  const font = size
    ? { fontFamily: `Urbanist-${weight}`, fontSize: sizes[size as keyof typeof sizes] }
    : special[name as keyof typeof special];
  return { ...font, letterSpacing: -0.02, color: colors.labelsPrimary };
}

/** Of the many styles a screen needs a few, so each is built when it is first asked for. */
export const textStyles = stylesFor(
  (colors) =>
    new Proxy<Record<string, TextStyle>>(
      {},
      {
        get: (built, name: string) =>
          (built[name] ??= StyleSheet.create({ text: getStyle(name, colors) }).text),
      },
    ) as Readonly<Record<TextStyleName, TextStyle>>,
);
