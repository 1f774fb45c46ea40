import type Lottie from 'lottie-react-native';
import { useEffect, useRef } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useLoaded } from './useLoaded';

export interface LottieViewProps {
  /** A packed .lottie file. */
  source: number | string;
  loop?: boolean;
  /** Only the part between these two frames. */
  frames?: [from: number, to: number];
  onEnd?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const library = () => import('lottie-react-native');

/** Reads an animation ahead, for a moment at which the network may be gone. */
export const prepareAnimation = async (_source: LottieViewProps['source']): Promise<void> => {
  await library();
};

/** Plays an animation as soon as it is drawn: once, or without end with `loop`. */
export function LottieView({
  source,
  loop = false,
  frames,
  onEnd,
  style,
  testID,
}: LottieViewProps) {
  const loaded = useLoaded(library);
  const view = useRef<Lottie>(null);
  const [from, to] = frames ?? [];

  useEffect(() => view.current?.play(from, to), [loaded, from, to]);

  if (!loaded) return <View style={style} testID={testID} />;
  return (
    <loaded.default
      ref={view}
      source={source as string}
      loop={loop}
      // An iPhone cannot play what it has not read yet, and forgets that it was told to.
      autoPlay={!frames}
      onAnimationLoaded={() => frames && view.current?.play(from, to)}
      onAnimationFinish={(isCancelled) => !isCancelled && onEnd?.()}
      style={style}
      testID={testID}
    />
  );
}
