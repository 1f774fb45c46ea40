import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import { Path, Svg } from '@/widgets/svg/svg';

const STEP = 26;
const lines = Array.from(
  { length: 54 },
  (_, at) => `M0 ${at * STEP}H1400M${at * STEP} 0V1400`,
).join('');

/** Squared paper, hardly to be seen, under what the card shows. */
export const GridGround = memo(function GridGround() {
  const { nonAdaptiveVividPurple } = useColors();
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.ground]}>
      {/* No larger than what is seen: Android makes a picture of all of it. */}
      <Svg width="100%" height="100%">
        <Path d={lines} stroke={nonAdaptiveVividPurple} strokeOpacity={0.09} strokeWidth={1} />
      </Svg>
    </View>
  );
});

const styles = StyleSheet.create({ ground: { pointerEvents: 'none' } });
