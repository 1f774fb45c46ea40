import type Lottie from 'lottie-react-native';
import { useEffect, useRef } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useLibrary } from './useLibrary';
import { useReducedMotion } from './useReducedMotion';

export interface LottieViewProps {
  /** A packed .lottie file. */
  source: number | string;
  loop?: boolean;
  /** Only the part between these two frames. */
  frames?: [from: number, to: number];
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const library = () => import('lottie-react-native');

/** Reads an animation ahead, for a moment at which the network may be gone. */
export const prepareAnimation = async (_source: LottieViewProps['source']): Promise<void> => {
  await library();
};

/** Its file comes with the app. */
export const fetchAnimation = prepareAnimation;

/** Where an animation that must not move stands still: at its first picture, or just before its end. */
const getStill = (loop: boolean) => (loop ? 0 : 0.98);

/** Plays an animation as soon as it is drawn: once, or without end with `loop`. */
export function LottieView({ source, loop = false, frames, style, testID }: LottieViewProps) {
  const loaded = useLibrary(library);
  const isStill = useReducedMotion();
  const view = useRef<Lottie>(null);
  const [from, to] = frames ?? [];

  useEffect(() => {
    if (!isStill) view.current?.play(from, to);
  }, [isStill, loaded, from, to]);

  if (!loaded) return <View style={style} testID={testID} />;
  if (isStill) {
    return (
      <loaded.default
        source={source as string}
        progress={getStill(loop)}
        style={style}
        testID={testID}
      />
    );
  }
  return (
    <loaded.default
      ref={view}
      source={source as string}
      loop={loop}
      // An iPhone cannot play what it has not read yet, and forgets that it was told to.
      autoPlay={!frames}
      onAnimationLoaded={() => frames && view.current?.play(from, to)}
      style={style}
      testID={testID}
    />
  );
}
