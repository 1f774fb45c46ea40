import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { useGrowth } from '@/widgets/useGrowth';

type Props = { children: ReactNode; style?: StyleProp<ViewStyle> };

/** Turns about its upright axis into view, like a card that is turned over. */
export function TurnIn({ children, style }: Props) {
  const growth = useGrowth(350);
  const rotateY = growth.interpolate({ inputRange: [0, 1], outputRange: ['-90deg', '0deg'] });
  return (
    <Animated.View style={[style, { transform: [{ perspective: 900 }, { rotateY }] }]}>
      {children}
    </Animated.View>
  );
}
