import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { animations } from '@/assets/lottie';
import { useLifetime } from '@/core/kit/useLifetime';
import { LottieView } from '@/platform/LottieView';

type Props = {
  /** Milliseconds before it begins. */
  delay?: number;
};

/** Confetti over the whole screen; what lies below can be pressed all the same. */
export function Celebration({ delay = 0 }: Props) {
  const { after } = useLifetime();
  const [isOn, setIsOn] = useState(delay === 0);
  useEffect(() => after(delay, () => setIsOn(true)), [after, delay]);
  return isOn ? (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.place]}>
      <LottieView source={animations.celebration} style={styles.confetti} />
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  place: { pointerEvents: 'none' },
  confetti: { width: '100%', aspectRatio: 390 / 700 },
});
