import type { ReactNode } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import { useGrowth } from './useGrowth';

const bouncing = Easing.out(Easing.elastic(1.2));

type Props = { children: ReactNode; style?: StyleProp<ViewStyle>; testID?: string };

/** The moment of a result. */
export function GrowIn({ children, style, testID }: Props) {
  const scale = useGrowth(1000, bouncing);
  return (
    <Animated.View testID={testID} style={[style, { transform: [{ scale }] }]}>
      {children}
    </Animated.View>
  );
}
