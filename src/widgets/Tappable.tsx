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
export function Tappable({ label, style, isSteady = false, onPress, ...props }: TappableProps) {
  const id = useId();
  useEffect(() => () => noteGone(id), [id]);
  return (
    <Pressable
      role="button"
      aria-label={label}
      {...props}
      onPress={(event) => {
        if (!isSecondTapOfAnother(id, event)) onPress?.();
      }}
      style={({ pressed }) => [style, pressed && !isSteady && styles.pressed]}
    />
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.8 } });
