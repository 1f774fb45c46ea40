import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';

import type { LottieViewProps } from './LottieView';
import { readDotLottie } from './readDotLottie';

const load = (source: LottieViewProps['source']) =>
  Promise.all([import('lottie-web/build/player/lottie_light'), readDotLottie(String(source))]);

/** The browser keeps the files. */
export const prepareAnimation = async (source: LottieViewProps['source']): Promise<void> => {
  await load(source).catch(() => undefined);
};

const filling = { position: 'absolute', inset: 0 } as const;

export function LottieView({
  source,
  loop = false,
  frames,
  onEnd,
  style,
  testID,
}: LottieViewProps) {
  const stage = useRef<HTMLDivElement>(null);
  const tellEnd = useEffectEvent(() => onEnd?.());
  const [from, to] = frames ?? [];

  useEffect(() => {
    let stop = () => {};
    let isWanted = true;
    async function play() {
      const [{ default: lottie }, animationData] = await load(source);
      if (!isWanted || !stage.current) return;
      const animation = lottie.loadAnimation({
        container: stage.current,
        renderer: 'svg',
        loop,
        animationData,
        initialSegment: from === undefined || to === undefined ? undefined : [from, to],
      });
      animation.addEventListener('complete', tellEnd);
      stop = () => animation.destroy();
    }
    play().catch(() => undefined);
    return () => {
      isWanted = false;
      stop();
    };
  }, [source, loop, from, to]);

  return (
    <View style={style} testID={testID}>
      <div ref={stage} style={filling} />
    </View>
  );
}
