/*
 * Lies over a field as its placeholder and moves up, smaller, when the field is raised. The caller
 * says which of the two holds; one animated value between 0 and 1 drives both the move and the
 * shrinking.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { nativeDriver } from '@/core/kit/nativeDriver';
import { AppText } from './AppText';
import { useColors } from '@/core/theme/useColors';

/** Makes room for a field's text as soon as there may be some. */
export function FloatingLabel({ text, isRaised }: { text: string; isRaised: boolean }) {
  const { labelsSecondary } = useColors();
  // Made once and kept. It starts where the label belongs, so a field that is filled from the
  // beginning shows no movement.
  const [height] = useState(() => new Animated.Value(isRaised ? 1 : 0));
  useEffect(() => {
    const toValue = isRaised ? 1 : 0;
    Animated.timing(height, { toValue, duration: 120, useNativeDriver: nativeDriver }).start();
  }, [height, isRaised]);
  // Only transforms are animated, as the native driver cannot animate layout or font size.
  // Halfway, the label is 5.5 higher and at 0.875 of its size.
  const translateY = height.interpolate({ inputRange: [0, 1], outputRange: [0, -11] });
  const scale = height.interpolate({ inputRange: [0, 1], outputRange: [1, 0.75] });
  return (
    <Animated.View aria-hidden style={[styles.place, { transform: [{ translateY }, { scale }] }]}>
      <AppText numberOfLines={isRaised ? 1 : 2} style={[styles.label, { color: labelsSecondary }]}>
        {text}
      </AppText>
    </Animated.View>
  );
}

/**
 * Shrinking from the left keeps the start of the text in line with the field.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 54,
    justifyContent: 'center',
    transformOrigin: 'left',
    pointerEvents: 'none',
  },
  label: { fontSize: 16 },
});
