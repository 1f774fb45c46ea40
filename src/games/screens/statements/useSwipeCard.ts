import { useEffect, useRef } from 'react';
import { Animated, Easing } from 'react-native';
import { nativeDriver } from '@/core/kit/nativeDriver';
import { useReducedMotion } from '@/platform/useReducedMotion';
import { useDrag } from '@/widgets/useDrag';
import { REVEAL } from '../../services/statements/statementQuiz';

/** A card that is let go further out than this flies off. */
const LIMIT = 100;
const OUT = 500;
const LIFT = 20;
const TREMBLE = 8;

const clamp = (distance: number) => Math.max(-LIFT, Math.min(LIFT, distance));

type Swipe = {
  /** How far the card is from its place. */
  pan: Animated.ValueXY;
  /** Whether a finger can take hold of the card. */
  isOpen: boolean;
  /** The right side, to which the card flies by itself when the player has bought the answer. */
  revealed?: boolean;
  onSwipe: (side: boolean) => void;
};

/** A card that follows the finger, leans, takes the colour of its side, and flies off or comes back. */
export function useSwipeCard({ pan, isOpen, revealed, onSwipe }: Swipe) {
  const isStill = useReducedMotion();
  const isAway = useRef(false);

  const move = (x: number, y: number, duration: number) =>
    Animated.timing(pan, {
      toValue: { x, y },
      duration: isStill ? 0 : duration,
      easing: Easing.out(Easing.quad),
      useNativeDriver: nativeDriver,
    });

  /** A card that flies off is an answer, also when the player leaves the screen before it is gone. */
  function fly(side: boolean) {
    if (isAway.current) return;
    isAway.current = true;
    move(side ? OUT : -OUT, 0, 220).start(() => {
      isAway.current = false;
      pan.setValue({ x: 0, y: 0 });
      onSwipe(side);
    });
  }

  const hasSide = revealed !== undefined;
  useEffect(() => {
    if (!hasSide) return;
    const goBack = () => pan.setValue({ x: 0, y: 0 });
    if (isStill) {
      pan.setValue({ x: revealed ? LIMIT : -LIMIT, y: 0 });
      return goBack;
    }
    const flight = Animated.timing(pan, {
      toValue: { x: revealed ? OUT : -OUT, y: -30 },
      duration: REVEAL,
      useNativeDriver: nativeDriver,
    });
    flight.start();
    return () => {
      flight.stop();
      goBack();
    };
  }, [hasSide, isStill, pan, revealed]);

  const handlers = useDrag({
    // A finger that presses one of the buttons trembles.
    mayBegin: ({ dx, dy }) => isOpen && !isAway.current && Math.hypot(dx, dy) > TREMBLE,
    onMove: ({ dx, dy }) => isOpen && !isAway.current && pan.setValue({ x: dx, y: clamp(dy) }),
    onEnd({ dx }) {
      if (!isOpen || isAway.current) return;
      if (Math.abs(dx) > LIMIT) fly(dx > 0);
      else move(0, 0, 200).start();
    },
  });

  const between = <Value extends string | number>(range: number, values: Value[]) =>
    pan.x.interpolate({
      inputRange: [-range, 0, range],
      outputRange: values as string[],
      extrapolate: 'clamp',
    });
  return {
    handlers,
    /** For the buttons on the card. */
    swipe: (side: boolean) => isOpen && fly(side),
    transform: [
      { translateX: pan.x },
      { translateY: pan.y },
      { rotate: between(150, ['-15deg', '0deg', '15deg']) },
    ],
    falseTint: between(200, [1, 0, 0]),
    trueTint: between(200, [0, 0, 1]),
  };
}
