import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';

export interface GlidingViewProps {
  /** Where it goes, in points to the right of its place. */
  x: number;
  /** How long it takes, at an even pace. At 0 it is there at once. */
  ms: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Moves by itself: between two changes of its target the app has nothing to do. */
export function GlidingView({ x, ms, style, children }: GlidingViewProps) {
  const [translateX] = useState(() => new Animated.Value(x));
  useEffect(() => {
    const glide = Animated.timing(translateX, {
      toValue: x,
      duration: ms,
      easing: Easing.linear,
      useNativeDriver: true,
    });
    glide.start();
    return () => glide.stop();
  }, [translateX, x, ms]);
  return <Animated.View style={[style, { transform: [{ translateX }] }]}>{children}</Animated.View>;
}
