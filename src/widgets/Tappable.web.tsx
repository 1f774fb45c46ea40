import { useLayoutEffect, useRef, type KeyboardEvent, type MouseEvent } from 'react';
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
  const notePressed = useKeptKeyboard(rest['aria-busy'] === true);
  const press = (event: MouseEvent | KeyboardEvent) => {
    // A press on a button must not press the card around it too.
    event.stopPropagation();
    notePressed(event.currentTarget);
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

/** A button that is disabled loses the keyboard. What was pressed, and was busy for a moment, has it again. */
function useKeptKeyboard(isBusy: boolean) {
  const pressed = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const button = pressed.current;
    if (!isBusy || !button) return;
    return () => {
      if (document.activeElement === document.body) button.focus({ preventScroll: true });
    };
  }, [isBusy]);
  return (button: EventTarget) => void (pressed.current = button as HTMLElement);
}

const styles = StyleSheet.create({
  plain: { cursor: 'pointer', touchAction: 'manipulation', userSelect: 'none' } as ViewStyle,
});
