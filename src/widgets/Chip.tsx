import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { AppText } from './AppText';
import { Tappable } from './Tappable';

type Props = {
  text: string;
  /** Overhangs the chip's start. */
  picture?: ReactNode;
  onPress: () => void;
  /** What a screen reader says, where the text alone says little. */
  label?: string;
  testID: string;
};

/** A small pill to press, as in the bar of Home. */
export function Chip({ text, picture, onPress, label, testID }: Props) {
  const colors = useColors();
  const styles = chipStyles(colors);
  return (
    <Tappable
      testID={testID}
      label={label}
      hitSlop={7}
      onPress={onPress}
      style={[styles.chip, Boolean(picture) && styles.pictured]}
    >
      {picture}
      <AppText style={textStyles(colors).bodyBold}>{text}</AppText>
    </Tappable>
  );
}

const chipStyles = stylesFor((colors) =>
  StyleSheet.create({
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      minWidth: 50,
      height: 30,
      paddingHorizontal: 14,
      borderRadius: 20,
      backgroundColor: colors.fillTertiary,
    },
    pictured: { justifyContent: 'flex-end', paddingStart: 32, paddingEnd: 10 },
  }),
);
