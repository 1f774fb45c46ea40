/*
 * Draws a square, pressable box with either a given element or a picture from an address in its
 * middle. The outer component settles the box and hands its props on, with the final button size,
 * to the inner one, which works out the icon's size and picks the way to draw it.
 */
import { cloneElement, isValidElement, type ReactElement } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Picture } from '@/platform/Picture';
import { Tappable } from './Tappable';

type Props = {
  /** A drawing such as `<Icon name="share" />`, or the address of a picture. */
  imageSource: ReactElement<{ size?: number; color?: string }> | string;
  buttonSize?: number;
  /** The icon's side in percent of the button's. */
  iconSizePercent?: number;
  backgroundColor?: string;
  borderColor?: string;
  borderWidth?: number;
  borderRadius?: number;
  tintColor?: string;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  disabled?: boolean;
  /** What a screen reader says. */
  label?: string;
  testID?: string;
};

/** A square button with an icon. */
export function ImageButton(props: Props) {
  const { buttonSize = 40, backgroundColor, borderColor = 'transparent' } = props;
  const { borderWidth = 1, borderRadius = 11 } = props;
  const { style, onPress, disabled, label, testID } = props;
  // Comes last in the list of styles, so its size and border win over the caller's `style`, which
  // is left for such things as margins.
  const box: ViewStyle = {
    width: buttonSize,
    height: buttonSize,
    backgroundColor,
    borderColor,
    borderWidth,
    borderRadius,
  };
  // `hitSlop` widens the pressable area to 48: a button of 40 gets 4 more on each side, one of 48
  // or above gets none.
  return (
    <Tappable
      label={label}
      testID={testID}
      disabled={disabled}
      onPress={onPress}
      hitSlop={Math.max(0, (48 - buttonSize) / 2)}
      style={[style, styles.centred, box]}
    >
      <ButtonIcon {...props} buttonSize={buttonSize} />
    </Tappable>
  );
}

function ButtonIcon({ imageSource, tintColor, buttonSize = 0, iconSizePercent = 50 }: Props) {
  // A button of 40 at 50 percent gives an icon of 20.
  const size = (buttonSize * iconSizePercent) / 100;
  if (isValidElement(imageSource)) {
    // The size replaces the element's own. The colour is passed only if there is one, since an
    // undefined `color` would wipe out what the element was given.
    return cloneElement(imageSource, tintColor ? { size, color: tintColor } : { size });
  }
  // Without a source the button keeps its place and its press, with nothing drawn in it.
  if (!imageSource) return null;
  return (
    <Picture
      source={{ uri: imageSource }}
      resizeMode="contain"
      tintColor={tintColor}
      style={{ width: size, height: size }}
    />
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
