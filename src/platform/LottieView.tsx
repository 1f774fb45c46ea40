import type Lottie from 'lottie-react-native';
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
  if (!loaded) return <View style={style} testID={testID} />;
  const start = (view: Lottie | null) => view?.play(...(frames ?? []));
  return (
    <loaded.default
      ref={start}
      source={source as string}
      loop={loop}
      onAnimationFinish={(isCancelled) => !isCancelled && onEnd?.()}
      style={style}
      testID={testID}
    />
  );
}
