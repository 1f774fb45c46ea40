import { Animated, Easing } from 'react-native';
import { nativeDriver } from '@/core/kit/nativeDriver';

/** Below every window: nothing shows before the sheet has been measured. */
const OUT_OF_SIGHT = 4000;

/** How a sheet rises, rests and goes. Works on animated values alone, so nothing is drawn anew. */
export function createSheetMotion(firstPlace: number) {
  const drop = new Animated.Value(OUT_OF_SIGHT);
  const shade = new Animated.Value(0);
  let height = 0;
  let resting = firstPlace;

  const slide = (toValue: number, duration: number, onEnd?: () => void) =>
    Animated.timing(drop, {
      toValue,
      duration,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: nativeDriver,
    }).start(({ finished }) => finished && onEnd?.());

  const dim = (toValue: number) =>
    Animated.timing(shade, { toValue, duration: 160, useNativeDriver: nativeDriver }).start();

  return {
    drop,
    shade,
    getHeight: () => height,
    getResting: () => resting,

    /** The sheet rises once it is known how high it is. */
    measure(measured: number) {
      const isFirst = height === 0;
      height = measured;
      if (!isFirst) return;
      drop.setValue(height);
      slide(resting, 260);
      dim(1);
    },

    rest(place: number) {
      resting = place;
      if (height === 0) return;
      slide(place, 220);
      dim(1);
    },

    pull: (distance: number) => drop.setValue(Math.max(0, resting + distance)),

    leave(onGone: () => void) {
      if (height === 0) {
        onGone();
        return;
      }
      dim(0);
      slide(height, 180, onGone);
    },
  };
}

export type SheetMotion = ReturnType<typeof createSheetMotion>;
