/*
 * Draws one line of text whose letters are filled with a gradient, by way of an SVG. The gradient
 * is defined under an id and the text refers to it as its fill. The view around it carries the
 * text as its label.
 */
import { useId } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Defs, LinearGradient, Stop, Svg, SvgText } from './svg/svg';

type Props = {
  /** One line, in the middle of the box. */
  text: string;
  fontFamily: string;
  fontSize: number;
  /** From left to right, evenly spread. */
  colors: readonly [string, string, ...string[]];
  style?: StyleProp<ViewStyle>;
};

/**
 * Box and baseline both follow from the font size: at 20 the box is 28 high and the letters stand
 * on 21, which leaves 7 for what hangs below. A height in `style` wins over the box's, but the
 * baseline stays where it was.
 */
export function GradientText({ text, fontFamily, fontSize, colors, style }: Props) {
  const id = useId();
  return (
    <View
      accessible
      role="img"
      aria-label={text}
      style={[{ width: '100%', height: fontSize * 1.4 }, style]}
    >
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id={id} x1="0%" y1="0%" x2="100%" y2="0%">
            {colors.map((color, at) => (
              <Stop key={at} offset={`${(at / (colors.length - 1)) * 100}%`} stopColor={color} />
            ))}
          </LinearGradient>
        </Defs>
        <SvgText
          x="50%"
          y={fontSize * 1.05}
          textAnchor="middle"
          fontFamily={fontFamily}
          fontSize={fontSize}
          fill={`url(#${id})`}
        >
          {text}
        </SvgText>
      </Svg>
    </View>
  );
}
