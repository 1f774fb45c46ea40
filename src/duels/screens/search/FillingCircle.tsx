import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { nativeDriver } from '@/core/kit/nativeDriver';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';

const SIZE = 295;

/** A round vessel that fills with colour within so many seconds. */
export function FillingCircle({ time }: { time: number }) {
  const styles = circleStyles(useColors());
  const [level] = useState(() => new Animated.Value(SIZE));
  useEffect(() => {
    const filling = Animated.timing(level, {
      toValue: 0,
      duration: time * 1000,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: nativeDriver,
    });
    filling.start();
    return () => filling.stop();
  }, [level, time]);
  return (
    <View aria-hidden style={styles.vessel}>
      <Animated.View style={[styles.filling, { transform: [{ translateY: level }] }]} />
    </View>
  );
}

const circleStyles = stylesFor((colors) =>
  StyleSheet.create({
    vessel: {
      position: 'absolute',
      width: SIZE,
      height: SIZE,
      overflow: 'hidden',
      borderRadius: SIZE / 2,
      backgroundColor: colors.fillSecondary,
    },
    filling: { width: SIZE, height: SIZE, backgroundColor: colors.shadesSaffron },
  }),
);
