/*
 * Draws a dashed orange ring that fades in over 200 ms when it mounts. One pattern of 17 + 4.5 =
 * 21.5 goes about six times into the circumference, 2 * 3.1416 * 20.5 = 128.8, so the dashes close
 * almost without a seam.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { nativeDriver } from '@/core/kit/nativeDriver';
import { useColors } from '@/core/theme/useColors';
import { Circle, Svg } from '@/widgets/svg/svg';

/** Says that there is something to see behind the logo. */
export function HintRing() {
  const colors = useColors();
  // The initializer makes one animated value for the life of the component; a new one at each
  // render would lose the fade.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const timing = { toValue: 1, duration: 200, useNativeDriver: nativeDriver };
    Animated.timing(opacity, timing).start();
  }, [opacity]);
  return (
    <Animated.View style={[styles.ring, { opacity }]}>
      <Svg width={44} height={44} viewBox="0 0 44 44">
        <Circle
          cx={22}
          cy={22}
          r={20.5}
          fill="none"
          stroke={colors.shadesOrange}
          strokeWidth={3}
          strokeLinecap="round"
          strokeDasharray="17 4.5"
        />
      </Svg>
    </Animated.View>
  );
}

/**
 * The ring is 44 wide and starts 4 outside its parent, so it sits centred around a parent of 44 -
 * 2 * 4 = 36.
 */
const styles = StyleSheet.create({ ring: { position: 'absolute', top: -4, left: -4 } });
