/*
 * Draws a text input in a bordered box with a floating label, an optional icon, a mark at the end
 * and an error line below. The caller owns the text: what is typed goes through `readText` to
 * `onChangeText`, and comes back as `value`. Focus is kept here, and together with `value` it
 * decides where the label stands. An error reaches the border, the end mark, the line below and
 * `useAnnouncement`.
 */
import { useState, type ComponentRef, type ReactElement, type Ref } from 'react';
import { StyleSheet, TextInput, View, type TextInputProps } from 'react-native';
import type { IconName } from '@/assets/icons';
import { readDigits } from '@/core/kit/digits';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { AppText } from './AppText';
import { FloatingLabel } from './FloatingLabel';
import { Icon } from './Icon';
import { Tappable } from './Tappable';
import { useAnnouncement } from './useAnnouncement';

/**
 * The caller remembers whether the text shows: `onToggle` has to change `isVisible`, as nothing
 * here does.
 */
type Secret = { isVisible: boolean; onToggle: () => void };

/**
 * `secureTextEntry` is worked out from `secret`. `value` is required because a missing one would
 * differ from '' and keep the label raised over an empty field.
 */
type Props = Omit<TextInputProps, 'placeholder' | 'secureTextEntry' | 'style' | 'value'> & {
  ref?: Ref<ComponentRef<typeof TextInput>>;
  /** Stands where the text will be, and above it once there is some. */
  label: string;
  value: string;
  /** What is wrong with the text. */
  error?: string | false;
  /**
   * A name is drawn in the size and colour set here; an element is drawn as it comes.
   */
  icon?: IconName | ReactElement;
  /** For passwords: whether the text shows, and what the eye does. */
  secret?: Secret;
  testID: string;
};

/**
 * One matching prop is enough. The patterns cover the whole name, and a missing prop is tested as
 * '', which matches neither.
 */
const isForNumbers = ({ keyboardType, inputMode }: TextInputProps) =>
  /^(number-pad|decimal-pad|numeric|phone-pad)$/.test(keyboardType ?? '') ||
  /^(numeric|decimal|tel)$/.test(inputMode ?? '');

/**
 * Numbers and codes are never Hindi words: their digits are read whichever keyboard has written them. A code is
 * pasted with the blanks around it: these go before it is cut to its length.
 */
function readText(input: TextInputProps, text: string) {
  if (isForNumbers(input)) return readDigits(text);
  // With a `maxLength` of 4, ' AB 12' becomes 'AB12'; cut first, it would be ' AB ' and end as
  // 'AB'. Without a `maxLength`, `slice` keeps everything.
  return isCode(input) ? readDigits(text).replace(/\s/g, '').slice(0, input.maxLength) : text;
}

/**
 * No prop of its own marks a code, so setting this capitalisation on an ordinary field also takes
 * the blanks out of its text.
 */
const isCode = ({ autoCapitalize }: TextInputProps) => autoCapitalize === 'characters';

/**
 * The props left in `input`, `ref` among them, are spread onto the `TextInput`. Those set after
 * the spread win, so the handlers here must call the caller's own, or these would be lost.
 * `allowFontScaling` comes before it and can be overridden.
 */
export function TextField({ label, error, icon, secret, testID, ...input }: Props) {
  const colors = useColors();
  const styles = textFieldStyles(colors);
  const [isFocused, setIsFocused] = useState(false);
  // Text keeps the label up after the focus has gone; it comes down only over an empty field
  // without focus.
  const isRaised = isFocused || input.value !== '';
  // An `error` of false or '' counts as none, here as in the drawing below.
  useAnnouncement(error || undefined);
  // `wrong` comes after `focused` in the box's styles, so an error keeps its border colour while
  // the field has the focus.
  return (
    <View>
      <View style={[styles.box, isFocused && styles.focused, Boolean(error) && styles.wrong]}>
        {typeof icon === 'string' ? (
          <Icon name={icon} size={22} color={colors.labelsSecondary} />
        ) : (
          icon
        )}
        <View style={styles.place}>
          <FloatingLabel text={label} isRaised={isRaised} />
          <TextInput
            allowFontScaling={false}
            {...input}
            maxLength={isCode(input) ? undefined : input.maxLength}
            onChangeText={(text) => input.onChangeText?.(readText(input, text))}
            testID={testID}
            aria-label={label}
            secureTextEntry={secret && !secret.isVisible}
            onFocus={(event) => {
              setIsFocused(true);
              input.onFocus?.(event);
            }}
            onBlur={(event) => {
              setIsFocused(false);
              input.onBlur?.(event);
            }}
            style={[
              styles.input,
              input.multiline && (isRaised ? styles.linesBelowLabel : styles.lines),
            ]}
          />
        </View>
        <EndMark label={label} hasError={Boolean(error)} secret={secret} testID={testID} />
      </View>
      {error ? (
        <AppText testID={`${testID}.error`} style={styles.error}>
          {error}
        </AppText>
      ) : null}
    </View>
  );
}

type EndMarkProps = { label: string; hasError: boolean; secret?: Secret; testID: string };

/** An error mark, else the eye of a password; both turn whether a password shows. */
function EndMark({ label, hasError, secret, testID }: EndMarkProps) {
  const { labelsSecondary, shadesRed } = useColors();
  // The icon shows what a press will do, not how things stand.
  const eye = secret?.isVisible ? 'visibilityOff' : 'visibility';
  const mark = hasError ? (
    <Icon name="error" size={22} color={shadesRed} />
  ) : (
    <Icon name={eye} size={22} color={labelsSecondary} />
  );
  // Without a secret there is nothing to press, so an error mark stands bare. With one, whichever
  // mark was picked goes inside the switch, and a wrong password can still be shown.
  if (!secret) return hasError ? mark : null;
  return (
    <Tappable
      role="switch"
      aria-checked={secret.isVisible}
      label={label}
      testID={`${testID}.visibility`}
      hitSlop={13}
      onPress={secret.onToggle}
    >
      {mark}
    </Tappable>
  );
}

/**
 * The two multiline styles take up the same height, 100 against 72 and a margin of 28, so the box
 * does not jump when the label rises.
 */
const textFieldStyles = stylesFor((colors) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      minHeight: 56,
      paddingHorizontal: 14,
      borderRadius: 12,
      borderWidth: 1,
      borderColor: colors.separatorNonOpaque,
      backgroundColor: colors.fillQuaternary,
    },
    focused: { borderColor: colors.labelsPrimary },
    wrong: { borderColor: colors.shadesRed },
    place: { flex: 1, alignSelf: 'stretch' },
    input: {
      flexGrow: 1,
      paddingTop: 20,
      paddingBottom: 6,
      paddingHorizontal: 0,
      outlineStyle: 'solid',
      outlineWidth: 0,
      fontFamily: 'Urbanist-Medium',
      fontSize: 16,
      color: colors.labelsPrimary,
    },
    lines: { minHeight: 100, paddingTop: 28, textAlignVertical: 'top' },
    // What is scrolled up goes behind its edge, not behind the label.
    linesBelowLabel: { minHeight: 72, marginTop: 28, paddingTop: 0, textAlignVertical: 'top' },
    error: { marginTop: 4, marginLeft: 14, fontSize: 12, color: colors.labelsRed },
  }),
);
