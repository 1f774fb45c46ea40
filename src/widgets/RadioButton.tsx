import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { defaultTheme } from '@/core/theme/defaultTheme';
import { Tappable } from './Tappable';

type Props = {
  selected?: boolean;
  onPress?: () => void;
  content?: ReactNode;
  /** Whether the label stands before the mark or after it. */
  contentPosition?: 'start' | 'end';
  /** The ring, and the fill of a chosen mark that has no `selectedColor`. */
  color?: string;
  /** The dot, where no `selectedColor` is given. */
  innerColor?: string;
  selectedColor?: string;
  disabled?: boolean;
  testID?: string;
};

/** One of several choices. A press changes only its mark: the row does not dim. */
export function RadioButton(props: Props) {
  const { selected = false, onPress, content, contentPosition = 'end' } = props;
  const { disabled = false, testID } = props;
  return (
    <Tappable
      isSteady
      role="radio"
      aria-checked={selected}
      testID={testID}
      disabled={disabled}
      onPress={onPress}
      hitSlop={6}
      style={[styles.row, disabled && styles.disabled]}
    >
      {contentPosition === 'start' ? content : null}
      <RadioMark {...props} />
      {contentPosition === 'end' ? content : null}
    </Tappable>
  );
}

const { systemColorBlue75, systemGrey0 } = defaultTheme;

/** The mark alone, for a row that takes the press itself. */
export function RadioMark(
  props: Pick<Props, 'selected' | 'color' | 'innerColor' | 'selectedColor'>,
) {
  const { selected, color = systemColorBlue75, innerColor = systemGrey0, selectedColor } = props;
  if (!selected) return <View style={[styles.ring, { borderColor: color }]} />;
  const ring = selectedColor
    ? { borderColor: selectedColor }
    : { backgroundColor: color, borderColor: 'transparent' };
  return (
    <View style={[styles.ring, ring]}>
      <View style={[styles.dot, { backgroundColor: selectedColor ?? innerColor }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8 },
  disabled: { opacity: 0.5 },
  ring: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 2,
    marginHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
