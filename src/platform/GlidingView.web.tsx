import { View, type ViewStyle } from 'react-native';

import type { GlidingViewProps } from './GlidingView';

export function GlidingView({ x, ms, style, children }: GlidingViewProps) {
  const glide = {
    transform: [{ translateX: x }],
    transitionProperty: 'transform',
    transitionDuration: `${ms}ms`,
    transitionTimingFunction: 'linear',
  } as ViewStyle;
  return <View style={[style, glide]}>{children}</View>;
}
