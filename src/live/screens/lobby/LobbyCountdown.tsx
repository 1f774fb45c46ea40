/*
 * Counts down to a start date, either as a plain text or as a big clock with a ring. Both forms
 * take the seconds from useSecondsTo and show no number once none are left. In the last ten
 * seconds the clock changes colour and size, and useBeat makes the number jump with each new
 * second.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { nativeDriver } from '@/core/kit/nativeDriver';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { useReducedMotion } from '@/platform/useReducedMotion';
import { AppText } from '@/widgets/AppText';
import { Circle, Svg } from '@/widgets/svg/svg';
import { useSecondsTo } from '@/widgets/useSecondsTo';

type Props = { startDate: string };

const FINALE = 10;

export function SecondsText({ startDate, style }: Props & { style?: StyleProp<TextStyle> }) {
  const seconds = useSecondsTo(startDate);
  return <AppText style={style}>{seconds > 0 ? `${seconds}s` : ''}</AppText>;
}

const SIZE = 148;
const RADIUS = 66;
/**
 * The way once round the ring, about 414.7 units; a dash of this length closes it.
 */
const LENGTH = 2 * Math.PI * RADIUS;

/** The big clock: its ring runs empty, and the last seconds beat. */
export function LobbyCountdown({ startDate, from }: Props & { from: number }) {
  const colors = useColors();
  const styles = countdownStyles(colors);
  const seconds = useSecondsTo(startDate);
  const isFinale = seconds <= FINALE;
  const ink = isFinale ? colors.shadesSunnyYellow : colors.nonAdaptableLightText;
  const beat = useBeat(seconds, isFinale);
  const ring = { cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, fill: 'none', strokeWidth: 8 };
  // With from at 300 and 75 seconds left, the dash is about 103.7 long, a quarter of the ring. The
  // cap keeps the ring full while more than from seconds remain. At zero the circle is not drawn,
  // as round caps would leave a dot even on an empty dash.
  const left = LENGTH * Math.min(1, seconds / from);
  return (
    <View role="timer" testID="lobby.countdown" style={styles.box}>
      <View aria-hidden style={styles.ring}>
        <Svg width={SIZE} height={SIZE} viewBox={`0 0 ${SIZE} ${SIZE}`}>
          <Circle {...ring} stroke={colors.nonAdaptableLightText} strokeOpacity={0.22} />
          {seconds > 0 ? (
            <Circle
              {...ring}
              stroke={ink}
              strokeLinecap="round"
              strokeDasharray={`${left} ${LENGTH}`}
            />
          ) : null}
        </Svg>
      </View>
      <Animated.View style={{ transform: [{ scale: beat }] }}>
        <AppText style={[styles.seconds, isFinale && styles.lastSeconds, { color: ink }]}>
          {seconds > 0 ? `${seconds}s` : ''}
        </AppText>
      </Animated.View>
    </View>
  );
}

function useBeat(seconds: number, isBeating: boolean) {
  const isStill = useReducedMotion();
  // The initialiser keeps one value for the life of the component; a new one at each render would
  // lose the running spring.
  const [scale] = useState(() => new Animated.Value(1));
  // The effect does not read seconds, but needs it in its list: each change stops the old spring,
  // jumps to 1.35 and settles at 1 again.
  useEffect(() => {
    if (!isBeating || isStill) return;
    scale.setValue(1.35);
    const rest = Animated.spring(scale, { toValue: 1, friction: 5, useNativeDriver: nativeDriver });
    rest.start();
    return () => rest.stop();
  }, [scale, seconds, isBeating, isStill]);
  return scale;
}

const countdownStyles = stylesFor(() =>
  StyleSheet.create({
    box: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
    // From twelve o'clock on.
    ring: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
    seconds: { fontFamily: 'VornelleDisplay-Regular', fontSize: 44, lineHeight: 56 },
    lastSeconds: { fontSize: 60, lineHeight: 74 },
  }),
);
