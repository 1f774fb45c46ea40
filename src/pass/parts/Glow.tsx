/*
 * Paints a round gradient that fades out towards its rim, centred over the whole parent. It takes
 * no touches and is hidden from screen readers, so it can lie behind other content without getting
 * in its way.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import { Circle, Defs, RadialGradient, Stop, Svg } from '@/widgets/svg/svg';

/** A golden light behind whatever stands in the middle of the same parent. */
export function Glow({ size }: { size: number }) {
  const { shadesSaffron } = useColors();
  // Each glow needs an id of its own: on the web `url(#…)` is looked up in the whole document, and
  // two glows would share one gradient.
  const id = useId();
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.place]}>
      <View style={{ width: size, height: size }}>
        <Svg width="100%" height="100%" viewBox="0 0 100 100">
          <Defs>
            <RadialGradient id={id} cx="50%" cy="50%" r="50%">
              <Stop offset="0%" stopColor={shadesSaffron} stopOpacity={0.55} />
              <Stop offset="60%" stopColor={shadesSaffron} stopOpacity={0.15} />
              <Stop offset="100%" stopColor={shadesSaffron} stopOpacity={0} />
            </RadialGradient>
          </Defs>
          <Circle cx={50} cy={50} r={50} fill={`url(#${id})`} />
        </Svg>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
