import { createContext, useContext } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { drawsCutLines } from '@/platform/drawsCutLines';
import { getLetterRoom, useReach } from './letterRoom';

/** A run inside a text takes its font and colour from that text. */
const IsRun = createContext(false);

/** Every text of the app: drawn in the size that the design gives, whatever the phone's setting. */
export function AppText({ style, ...props }: TextProps) {
  const colors = useColors();
  const isRun = useContext(IsRun);
  const reach = useReach();
  const showsCut = drawsCutLines && (props.numberOfLines ?? 1) > 1;
  const room = reach > 0 && !isRun && !showsCut && getLetterRoom(style, reach);
  const text = (
    <Text
      allowFontScaling={false}
      {...props}
      style={isRun ? style : [base(colors).text, style, room]}
    />
  );
  const mayHoldRuns = !isRun && typeof props.children === 'object';
  return mayHoldRuns ? <IsRun value={true}>{text}</IsRun> : text;
}

const base = stylesFor((colors) =>
  StyleSheet.create({
    text: {
      fontFamily: 'Urbanist-Regular',
      color: colors.labelsPrimary,
      // Android would leave room above and below, so that texts stand too high and cards grow.
      includeFontPadding: false,
    },
  }),
);
