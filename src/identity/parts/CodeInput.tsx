/*
 * Draws a row of one-digit fields that act as a single code input. Typing and deleting go through
 * the rules for the boxes, which return the new boxes and the place to focus. `take` then applies
 * that result in one go: state, focus and the parent's callback.
 */
import { useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { formatString } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { deleteBefore, emptyBoxes, enterInBox, type CodeBoxes } from '../rules/oneTimeCode';

/**
 * Called with all boxes after each change, also while some are still empty.
 */
type Props = { onChange: (boxes: CodeBoxes) => void };

/** One box for each digit of a code. The focus goes along with what is typed and deleted. */
export function CodeInput({ onChange }: Props) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  const styles = codeInputStyles(colors);
  // Filled by the ref callbacks by position, and set back to null when a field unmounts.
  const inputs = useRef<(TextInput | null)[]>([]);
  const [boxes, setBoxes] = useState(emptyBoxes);
  // The box with the focus, or -1 when none has it.
  const [focused, setFocused] = useState(-1);

  // `onChange` gets `next` and not `boxes`, which keeps the old digits until the next render. A
  // `focusAt` without a field moves nothing.
  const take = ({ boxes: next, focusAt }: ReturnType<typeof enterInBox>) => {
    setBoxes(next);
    inputs.current[focusAt]?.focus();
    onChange(next);
  };
  return (
    <View style={styles.row}>
      {boxes.map((digit, at) => (
        <TextInput
          key={at}
          ref={(input) => void (inputs.current[at] = input)}
          testID={`otp.box.${at}`}
          aria-label={formatString(translationFn(textKeys.digitOfCode), { place: at + 1 })}
          value={digit}
          autoFocus={at === 0}
          allowFontScaling={false}
          selectTextOnFocus
          keyboardType="number-pad"
          autoComplete={at === 0 ? 'one-time-code' : 'off'}
          textContentType="oneTimeCode"
          onFocus={() => setFocused(at)}
          onBlur={() => setFocused(-1)}
          onChangeText={(text) => take(enterInBox(boxes, at, text))}
          onKeyPress={({ nativeEvent }) => {
            // Deleting in an empty box changes no text, so `onChangeText` would stay silent. A
            // filled box is left to `onChangeText`; handling it here too would delete twice.
            if (nativeEvent.key === 'Backspace' && !digit) take(deleteBefore(boxes, at));
          }}
          style={[styles.box, focused === at && styles.focused]}
        />
      ))}
    </View>
  );
}

/**
 * React Native counts the border as part of the size, so a box stays 60 by 50 when its border
 * grows from 1 to 2.
 */
const codeInputStyles = stylesFor((colors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'space-between' },
    box: {
      width: 60,
      height: 50,
      borderRadius: 10,
      borderWidth: 1,
      borderColor: colors.labelsPrimary,
      outlineStyle: 'solid',
      outlineWidth: 0,
      textAlign: 'center',
      fontFamily: 'Urbanist-Bold',
      fontSize: 16,
      color: colors.labelsPrimary,
    },
    focused: { borderWidth: 2, backgroundColor: colors.fillTertiary },
  }),
);
