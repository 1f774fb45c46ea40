import type { KeyboardEvent, MouseEvent } from 'react';
import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { isSecondClickOfAnother } from './secondClick';
import type { TappableProps } from './Tappable';

/**
 * The browser presses by itself and dims what is pressed (see index.html): nothing is drawn anew
 * for a finger.
 */
export function Tappable(props: TappableProps) {
  const {
    label,
    style,
    disabled,
    isSteady,
    onPress,
    role = 'button',
    hitSlop,
    tabIndex = 0,
    ...rest
  } = props;
  const press = (event: MouseEvent | KeyboardEvent) => {
    // A press on a button must not press the card around it too.
    event.stopPropagation();
    if (!isSecondClickOfAnother(event) && !disabled) onPress?.();
  };
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.target !== event.currentTarget || !/^( |Enter)$/.test(event.key)) return;
    event.preventDefault();
    press(event);
  };
  const ways = {
    onClick: press,
    // Real buttons know the keyboard themselves.
    ...(role !== 'button' && { onKeyDown }),
    dataSet: { tappable: disabled || isSteady ? 'off' : 'on', reach: hitSlop ? 'wide' : undefined },
    tabIndex: disabled ? -1 : tabIndex,
  } as ViewProps;
  return (
    <View
      {...rest}
      {...ways}
      role={role}
      aria-label={label}
      aria-disabled={disabled ? true : undefined}
      style={[styles.plain, style]}
    />
  );
}

const styles = StyleSheet.create({
  plain: { cursor: 'pointer', touchAction: 'manipulation', userSelect: 'none' } as ViewStyle,
});
