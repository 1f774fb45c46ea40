/*
 * Sets a text in the display font with a gradient of three golds, and hands size and style on to
 * `GradientText`.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import { GradientText } from '@/widgets/GradientText';

type Props = {
  /**
   * May come in any case, as it is turned into capitals here.
   */
  text: string;
  fontSize: number;
  style?: StyleProp<ViewStyle>;
};

/** Capitals of gold, for dark grounds. */
export function GoldText({ text, ...props }: Props) {
  const { shadesDarkOrange, shadesAmber, shadesSaffron } = useColors();
  return (
    <GradientText
      {...props}
      text={text.toUpperCase()}
      fontFamily="VornelleDisplay-Regular"
      colors={[shadesDarkOrange, shadesAmber, shadesSaffron]}
    />
  );
}
