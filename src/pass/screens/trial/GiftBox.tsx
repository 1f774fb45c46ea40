/*
 * Draws a decorative gift box as SVG and tilts it from side to side while the caller waits. One
 * animated value, kept for the life of the component, is looped by an effect and read as degrees
 * by the wrapper's transform, so the swing needs no new render. The loop runs only while the flag
 * is set and the player has not asked for reduced motion.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { nativeDriver } from '@/core/kit/nativeDriver';
import { useColors } from '@/core/theme/useColors';
import { useReducedMotion } from '@/platform/useReducedMotion';
import { Path, Rect, Svg } from '@/widgets/svg/svg';

/** A gift box that rocks while the pass is being claimed. */
export function GiftBox({ isWaiting }: { isWaiting: boolean }) {
  const colors = useColors();
  const isStill = useReducedMotion();
  const rotate = useRocking(isWaiting && !isStill);
  return (
    <Animated.View aria-hidden style={{ transform: [{ rotate }] }}>
      <Svg width={170} height={170} viewBox="0 0 170 170">
        <Path
          d="M85 50C70 18 38 14 38 34S66 52 85 50C104 52 132 54 132 34S100 18 85 50Z"
          fill="none"
          stroke={colors.shadesSunnyYellow}
          strokeWidth={9}
          strokeLinejoin="round"
        />
        <Rect x={29} y={76} width={112} height={78} rx={10} fill={colors.shadesDarkOrange} />
        <Rect x={20} y={50} width={130} height={32} rx={9} fill={colors.shadesAmber} />
        <Rect x={74} y={50} width={22} height={104} fill={colors.shadesSunnyYellow} />
        <Rect x={29} y={82} width={112} height={6} fill={colors.shadesDarkCoffee} opacity={0.25} />
      </Svg>
    </Animated.View>
  );
}

function useRocking(isRocking: boolean) {
  const [angle] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Nothing needs stopping here: when the flag turns false, the cleanup of the run before has
    // already ended the loop.
    if (!isRocking) return;
    const lean = (toValue: number) =>
      Animated.timing(angle, {
        toValue,
        duration: 180,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: nativeDriver,
      });
    // One round is four leans of 180 ms and a rest of 300 ms, 1020 ms in all. It ends at 0, where
    // the next begins, so the box does not jump.
    const rocking = Animated.loop(
      Animated.sequence([lean(1), lean(-1), lean(0.6), lean(0), Animated.delay(300)]),
    );
    rocking.start();
    // `reset` also puts the angle back to 0; a mere stop would leave the box tilted where it was
    // caught.
    return () => rocking.reset();
  }, [angle, isRocking]);
  // The third lean, to 0.6, comes out as 3 degrees.
  return angle.interpolate({ inputRange: [-1, 1], outputRange: ['-5deg', '5deg'] });
}
