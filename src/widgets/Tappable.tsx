import { useEffect, useId, type ComponentRef, type Ref } from 'react';
import {
  Platform,
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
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
  const isGroup = role === 'group';
  return (
    <Pressable
      {...(isGroup ? group : { role, 'aria-label': label })}
      accessible={!(isGroup && isIOS) && !rest['aria-hidden']}
      {...rest}
      onPress={(event) => {
        if (!isSecondTapOfAnother(id, event)) onPress?.();
      }}
      style={({ pressed }) => [style, pressed && !isSteady && styles.pressed]}
    >
      {isGroup ? <GroupName label={label} onPress={onPress} /> : null}
      {children}
    </Pressable>
  );
}

const isIOS = Platform.OS === 'ios';

/**
 * On Android a button may hold others: a screen reader stops at them too, and says all else with the name of the
 * whole. An iPhone would take it for one thing and never reach them, so there the name is a button beside them.
 */
const group = isIOS ? { focusable: false } : ({ role: 'button' } as const);

/** It lies behind all else, and no finger finds it. */
const GroupName = ({ label, onPress }: Pick<TappableProps, 'label' | 'onPress'>) => (
  <View
    aria-label={label}
    accessible={isIOS}
    focusable={isIOS}
    role={isIOS ? 'button' : undefined}
    onAccessibilityTap={onPress}
    style={styles.behind}
  />
);

const styles = StyleSheet.create({
  pressed: { opacity: 0.8 },
  behind: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
