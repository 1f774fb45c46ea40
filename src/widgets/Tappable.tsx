import { useEffect, useId, type ComponentRef, type Ref } from 'react';
import {
  Pressable,
  StyleSheet,
  type StyleProp,
  type View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { isSecondTapOfAnother, noteGone } from './secondTap';

export type TappableProps = Omit<ViewProps, 'style' | 'aria-label'> & {
  ref?: Ref<ComponentRef<typeof View>>;
  disabled?: boolean;
  /** Answers a press by something of its own, not by dimming. */
  isSteady?: boolean;
  onPress?: () => void;
  /** What a screen reader says; texts inside speak for themselves. */
  label?: string;
  style?: StyleProp<ViewStyle>;
};

/** Something to press that dims under the finger. */
export function Tappable(props: TappableProps) {
  const { label, style, isSteady = false, onPress, role = 'button', children, ...rest } = props;
  const id = useId();
  useEffect(() => () => noteGone(id), [id]);
  // A screen reader would take it for one thing, and never reach the buttons in it.
  const isGroup = role === 'group';
  return (
    <Pressable
      {...(isGroup ? { focusable: false } : { role, 'aria-label': label })}
      accessible={!isGroup && !rest['aria-hidden']}
      {...rest}
      onPress={(event) => {
        if (!isSecondTapOfAnother(id, event)) onPress?.();
      }}
      style={({ pressed }) => [style, pressed && !isSteady && styles.pressed]}
    >
      {isGroup ? <GroupButton label={label} onPress={onPress} /> : null}
      {children}
    </Pressable>
  );
}

/** What a screen reader presses for the whole group. It lies behind all else, and no finger finds it. */
const GroupButton = ({ label, onPress }: Pick<TappableProps, 'label' | 'onPress'>) => (
  <Pressable
    role="button"
    aria-label={label}
    onPress={onPress}
    onAccessibilityTap={onPress}
    style={styles.behind}
  />
);

const styles = StyleSheet.create({
  pressed: { opacity: 0.8 },
  behind: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
