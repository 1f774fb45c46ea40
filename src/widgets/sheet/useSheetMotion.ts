/*
 * Joins resting places, animation and pulling for one sheet. Letting go runs `settle`, which
 * either asks to close or slides to the nearest place; sliding out waits for `isLeaving`. The
 * motion and the pull handlers are made once, so they get at props through `useStableCallback`.
 */
import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { createPull } from './createPull';
import { createSheetMotion } from './createSheetMotion';
import { findRest, getRests } from './findRest';
import type { SheetLayerProps } from './SheetLayer';

export function useSheetMotion(props: Omit<SheetLayerProps, 'children' | 'scrollsItself'>) {
  const { isLeaving, isClosable, snapPoints } = props;
  const { limit, height, rests } = getRests(snapPoints, useWindowDimensions().height);
  const [motion] = useState(() => createSheetMotion(rests[0]));
  const onGone = useStableCallback(props.onGone);

  const settle = useStableCallback((distance: number, velocity: number) => {
    const drop = motion.getResting() + distance;
    // `Infinity` puts the closing place out of reach, so `findRest` cannot answer -1.
    const end = isClosable ? motion.getHeight() : Infinity;
    const next = findRest({ drop, velocity }, rests, end);
    if (next < 0) {
      props.onClose();
      return;
    }
    if (rests[next] !== motion.getResting()) props.onMove(next);
    motion.rest(rests[next]);
  });
  // With rests of 200 and 0, a sheet at 200 can go up, one at 0 cannot.
  const isFree = useStableCallback((isUp: boolean) =>
    isUp ? motion.getResting() > 0 : isClosable || rests.length > 1,
  );
  const [pull] = useState(() => createPull({ isFree, onPull: motion.pull, onRelease: settle }));

  // Before the first measurement `rest` only stores the place; `measure` then starts the rise.
  useEffect(() => {
    if (isLeaving) motion.leave(onGone);
    else motion.rest(motion.getResting());
  }, [isLeaving, motion, onGone]);

  // Without snap points `height` is undefined, and the content sets it, up to `maxHeight`.
  return { motion, pull, size: { maxHeight: limit, height } };
}
