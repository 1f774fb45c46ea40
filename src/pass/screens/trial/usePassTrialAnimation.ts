import { useState } from 'react';
import { Animated, Easing, useWindowDimensions } from 'react-native';
import { nativeDriver } from '@/core/kit/nativeDriver';
import { useLifetime } from '@/core/kit/useLifetime';
import { useReducedMotion } from '@/platform/useReducedMotion';

/** The panel's share of the window's height: at first more than all, to reach below the phone's bars. */
const PANEL_START = 1.2;
const PANEL_END = 0.32;

const createValues = () => ({
  proIconRotationAnimatedValue: new Animated.Value(-1),
  proIconScaleAnimatedValue: new Animated.Value(0),
  confettiAnimatedValue: new Animated.Value(0),
  proContentFullOpacityAnimatedValue: new Animated.Value(1),
  proContentHalfOpacityAnimatedValue: new Animated.Value(0),
});

/**
 * The emblem springs out of its box, the welcome fades, and the panel makes room for what the pass
 * brings. `onStart` is called as the emblem begins to move.
 */
export function usePassTrialAnimation(onStart: () => void) {
  const { height } = useWindowDimensions();
  const [values] = useState(createValues);
  const [collapse] = useState(() => new Animated.Value(0));
  const [gradientRadiusChanged, setGradientRadiusChanged] = useState(false);
  const [heightAnimationCompleted, setHeightAnimationCompleted] = useState(0);
  const { after, on } = useLifetime();
  const isStill = useReducedMotion();

  const move = (value: Animated.Value, toValue: number, more = {}) =>
    Animated.timing(value, {
      toValue,
      duration: 1000,
      useNativeDriver: nativeDriver,
      ...more,
      ...(isStill && { duration: 0 }),
    });
  const run = (animation: Animated.CompositeAnimation, next: () => void) => {
    on(animation.stop);
    animation.start(({ finished }) => finished && next());
  };
  const shrinkPanel = () => {
    setGradientRadiusChanged(true);
    // The native driver does not know heights.
    const easing = Easing.inOut(Easing.cubic);
    run(move(collapse, 1, { easing, useNativeDriver: false }), () =>
      setHeightAnimationCompleted(1),
    );
  };
  const celebrate = () => {
    onStart();
    const confetti = move(values.confettiAnimatedValue, 1, {
      duration: 3000,
      easing: Easing.linear,
    });
    on(confetti.stop);
    confetti.start();
    const spring = { easing: Easing.out(Easing.back(1.6)) };
    const scenes = Animated.sequence([
      Animated.parallel([
        move(values.proIconRotationAnimatedValue, 1),
        move(values.proIconScaleAnimatedValue, 1, spring),
      ]),
      Animated.delay(1000),
      Animated.parallel([
        // The welcome and the head lie over each other: the first is nearly gone before the second shows.
        move(values.proContentFullOpacityAnimatedValue, 0, { easing: Easing.out(Easing.cubic) }),
        move(values.proContentHalfOpacityAnimatedValue, 1, { easing: Easing.in(Easing.cubic) }),
      ]),
    ]);
    run(scenes, shrinkPanel);
  };

  return {
    ...values,
    gradientSectionHeightAnimatedValue: collapse.interpolate({
      inputRange: [0, 1],
      outputRange: [height * PANEL_START, height * PANEL_END],
    }),
    panelEndHeight: height * PANEL_END,
    gradientRadiusChanged,
    heightAnimationCompleted,
    startTrialPassAnimation: () => void after(500, celebrate),
  };
}

export type PassTrialAnimation = Omit<
  ReturnType<typeof usePassTrialAnimation>,
  'startTrialPassAnimation'
>;
