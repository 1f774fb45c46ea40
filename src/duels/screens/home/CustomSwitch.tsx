/*
 * Draws a switch whose state belongs to the caller. A press reports the opposite of `value` and
 * changes nothing here; the thumb slides once the new value comes back as a prop.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { nativeDriver } from '@/core/kit/nativeDriver';
import { useColors } from '@/core/theme/useColors';
import { Tappable } from '@/widgets/Tappable';

type Props = {
  value?: boolean;
  onChange?: (value: boolean) => void;
  label: string;
  testID?: string;
};

/**
 * The room left for the thumb: a track of 50, less 3 of padding on both sides, less the thumb's
 * 24, is 20. Change it together with those styles.
 */
const TRAVEL = 20;

/** Something that is on or off. */
export function CustomSwitch({ value = false, onChange, label, testID }: Props) {
  const { shadesGreen, labelsTertiary, nonAdaptableLightText } = useColors();
  // Created once and already at the right end, so a switch that starts on does not slide in when
  // it mounts.
  const [translateX] = useState(() => new Animated.Value(value ? TRAVEL : 0));
  useEffect(() => {
    const toValue = value ? TRAVEL : 0;
    const slide = Animated.timing(translateX, {
      toValue,
      duration: 200,
      useNativeDriver: nativeDriver,
    });
    slide.start();
    // Stops a running slide when the value flips again or the switch unmounts, so two timings do
    // not drive the same thumb.
    return () => slide.stop();
  }, [translateX, value]);
  return (
    <Tappable
      testID={testID}
      role="switch"
      label={label}
      aria-checked={value}
      hitSlop={9}
      onPress={() => onChange?.(!value)}
      style={[styles.track, { backgroundColor: value ? shadesGreen : labelsTertiary }]}
    >
      <Animated.View
        style={[
          styles.thumb,
          { backgroundColor: nonAdaptableLightText, transform: [{ translateX }] },
        ]}
      />
    </Tappable>
  );
}

const styles = StyleSheet.create({
  track: {
    width: 50,
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 3,
    borderRadius: 15,
  },
  thumb: { width: 24, height: 24, borderRadius: 12 },
});
