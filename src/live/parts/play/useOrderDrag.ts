import { useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent } from 'react-native';
import { getNewIndex, PLACE_HEIGHT } from '../../rules/answering';

/** How many places an option makes way for the one that is dragged. */
function getShift(index: number, from: number, to: number) {
  if (from < index && index <= to) return -1;
  return to <= index && index < from ? 1 : 0;
}

/** The options of an ordering under the finger: one follows it, the others make way. */
export function useOrderDrag(count: number, moveOption: (from: number, to: number) => void) {
  const [offsets] = useState(() => Array.from({ length: count }, () => new Animated.Value(0)));
  const [draggedIndex, setDraggedIndex] = useState<number>();
  const target = useRef(0);
  const placeHeight = useRef(PLACE_HEIGHT);
  const getTarget = (from: number, distance: number) =>
    getNewIndex(from, (distance * PLACE_HEIGHT) / placeHeight.current, count);

  return {
    offsets,
    draggedIndex,

    measurePlace({ nativeEvent }: LayoutChangeEvent) {
      placeHeight.current = nativeEvent.layout.height;
    },

    begin(from: number) {
      target.current = from;
      setDraggedIndex(from);
    },

    move(from: number, distance: number) {
      offsets[from].setValue(distance);
      const to = getTarget(from, distance);
      if (to === target.current) return;
      target.current = to;
      offsets.forEach((offset, index) => {
        if (index === from) return;
        const toValue = getShift(index, from, to) * placeHeight.current;
        // The dragged option follows the finger in JavaScript, and one view cannot mix both drivers.
        Animated.timing(offset, { toValue, duration: 90, useNativeDriver: false }).start();
      });
    },

    end(from: number, distance: number) {
      offsets.forEach((offset) => {
        offset.stopAnimation();
        offset.setValue(0);
      });
      moveOption(from, getTarget(from, distance));
      setDraggedIndex(undefined);
    },
  };
}
