/*
 * Plays .lottie animations in the browser by moving a ready-built drawing into the view's own
 * node. Drawings wait in a module-wide map, at most one for a source. A view takes one out, or
 * builds it, and puts it back on unmount or when its inputs change. While in use a drawing is not
 * in the map, so no two views share one.
 */
import type { AnimationItem, AnimationSegment } from 'lottie-web';
import { useEffect, useRef, type ComponentRef } from 'react';
import { View } from 'react-native';

import type { LottieViewProps } from './LottieView';
import { readDotLottie } from './readDotLottie';
import { useReducedMotion } from './useReducedMotion';

interface Drawing {
  stage: HTMLElement;
  animation: AnimationItem;
  /**
   * Start and end frame of the file, kept so that a reused drawing can play whole after only a
   * part of it was played.
   */
  wholeLength: AnimationSegment;
}

/** Drawings that are not on the screen: every question ends with the same few, and they are slow to build. */
const putAway = new Map<LottieViewProps['source'], Drawing>();

async function build(source: LottieViewProps['source']): Promise<Drawing> {
  const [{ default: lottie }, data] = await Promise.all([
    import('lottie-web/build/player/lottie_light'),
    readDotLottie(String(source)),
  ]);
  const stage = document.createElement('div');
  stage.style.cssText = 'position: absolute; inset: 0';
  const animation = lottie.loadAnimation({
    container: stage,
    renderer: 'svg',
    autoplay: false,
    animationData: data,
  });
  return { stage, animation, wholeLength: [data.ip, data.op] };
}

function takeOut(source: LottieViewProps['source']): Drawing | undefined {
  const drawing = putAway.get(source);
  // Whoever takes it owns it alone; a second view of the same source has to build its own.
  putAway.delete(source);
  return drawing;
}

function putBack(source: LottieViewProps['source'], drawing: Drawing) {
  // Paused first, else it would go on running out of sight.
  drawing.animation.pause();
  drawing.stage.remove();
  // One of each is enough.
  if (putAway.has(source)) drawing.animation.destroy();
  else putAway.set(source, drawing);
}

export const prepareAnimation = async (source: LottieViewProps['source']): Promise<void> => {
  if (putAway.has(source)) return;
  // A failure is swallowed here: the view builds again when it is shown.
  await build(source).then(
    (drawing) => putBack(source, drawing),
    () => undefined,
  );
};

/** Has the browser keep the file. For what plays once: built, a big animation takes much memory. */
export const fetchAnimation = async (source: LottieViewProps['source']): Promise<void> => {
  await fetch(String(source)).then(
    (file) => file.arrayBuffer(),
    () => undefined,
  );
};

export function LottieView({ source, loop = false, frames, style, testID }: LottieViewProps) {
  const place = useRef<ComponentRef<typeof View>>(null);
  const isStill = useReducedMotion();
  const [from, to] = frames ?? [];

  useEffect(() => {
    let stop = () => {};
    let isWanted = true;
    async function play() {
      const drawing = takeOut(source) ?? (await build(source));
      const { stage, animation, wholeLength } = drawing;
      const node = place.current as unknown as HTMLElement | null;
      // The view may have gone, or its inputs changed, during the build; the drawing is then kept
      // for the next one.
      if (!isWanted || !node) return putBack(source, drawing);
      node.append(stage);
      stop = () => putBack(source, drawing);
      // With a length of [0, 60], an animation that plays once stands at 59 and one that loops at
      // 0.
      if (isStill) return animation.goToAndStop(loop ? 0 : wholeLength[1] - 1, true);
      animation.setLoop(loop);
      animation.playSegments(
        from === undefined || to === undefined ? wholeLength : [from, to],
        true,
      );
    }
    play().catch(() => undefined);
    return () => {
      // Before the build has ended stop does nothing, and this flag turns the drawing away;
      // afterwards stop puts it back.
      isWanted = false;
      stop();
    };
  }, [source, loop, from, to, isStill]);

  return <View ref={place} style={style} testID={testID} />;
}
