import { useState, type ReactNode } from 'react';
import { Animated, Easing } from 'react-native';
import { useGrowth } from '@/widgets/useGrowth';

/** So many rows rise into their places one after the other; those below stand there from the start. */
const ROWS = 8;
const STEP = 90;
const landing = Easing.out(Easing.back(1));

/**
 * Whether the first rows are all in their places. Rows that are built after that, on the way down the
 * list, do not move.
 */
export type HaveArrived = () => boolean;

export const OWN_ROW_LANDS = ROWS * STEP;
export const ARRIVAL_TIME = OWN_ROW_LANDS + 700;

type Props = {
  haveArrived: HaveArrived;
  /** Places from the end of the list upwards; the player's own row is the last to come. */
  rank: number | 'own';
  children: ReactNode;
};

export function ArrivingRow({ haveArrived, rank, children }: Props) {
  const [isLate] = useState(haveArrived);
  if (isLate || (rank !== 'own' && rank > ROWS)) return children;
  return rank === 'own' ? <Landing>{children}</Landing> : <Rising rank={rank}>{children}</Rising>;
}

function Rising({ rank, children }: { rank: number; children: ReactNode }) {
  const opacity = useGrowth(300, undefined, (ROWS - rank) * STEP);
  const translateY = opacity.interpolate({ inputRange: [0, 1], outputRange: [14, 0] });
  return <Animated.View style={{ opacity, transform: [{ translateY }] }}>{children}</Animated.View>;
}

function Landing({ children }: { children: ReactNode }) {
  const scale = useGrowth(500, landing, OWN_ROW_LANDS);
  const opacity = scale.interpolate({ inputRange: [0, 0.3], outputRange: [0, 1] });
  return <Animated.View style={{ opacity, transform: [{ scale }] }}>{children}</Animated.View>;
}
