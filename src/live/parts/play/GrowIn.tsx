/*
 * Wraps its children in an animated view whose scale runs through a growth hook over 1000 ms,
 * applied after the caller's style.
 */
import type { ReactNode } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import { useGrowth } from '@/widgets/useGrowth';

/**
 * Run outwards, the back curve overshoots its end and then settles on it, which makes the bounce.
 */
const bouncing = Easing.out(Easing.back(1.8));

type Props = {
  children: ReactNode;
  /** Milliseconds before it begins. */
  delay?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Grows into view with a bounce. */
export function GrowIn({ children, delay, style, testID }: Props) {
  const scale = useGrowth(1000, bouncing, delay);
  return (
    <Animated.View testID={testID} style={[style, { transform: [{ scale }] }]}>
      {children}
    </Animated.View>
  );
}
