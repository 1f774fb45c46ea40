import { useRef, useState } from 'react';
import { Animated } from 'react-native';
import { getNewIndex, PLACE_HEIGHT } from '../../rules/answering';

/** How far an option makes way for the one that is dragged. */
function getShift(index: number, from: number, to: number) {
  if (from < index && index <= to) return -PLACE_HEIGHT;
  return to <= index && index < from ? PLACE_HEIGHT : 0;
}

/** The options of an ordering under the finger: one follows it, the others make way. */
export function useOrderDrag(count: number, moveOption: (from: number, to: number) => void) {
  const [offsets] = useState(() => Array.from({ length: count }, () => new Animated.Value(0)));
  const [draggedIndex, setDraggedIndex] = useState<number>();
  const target = useRef(0);

  return {
    offsets,
    draggedIndex,

    begin(from: number) {
      target.current = from;
      setDraggedIndex(from);
    },

    move(from: number, distance: number) {
      offsets[from].setValue(distance);
      const to = getNewIndex(from, distance, count);
      if (to === target.current) return;
      target.current = to;
      offsets.forEach((offset, index) => {
        if (index === from) return;
        const toValue = getShift(index, from, to);
        // The finger moves the dragged one, so the others are not the phone's to move either.
        Animated.timing(offset, { toValue, duration: 90, useNativeDriver: false }).start();
      });
    },

    end(from: number, distance: number) {
      offsets.forEach((offset) => {
        offset.stopAnimation();
        offset.setValue(0);
      });
      moveOption(from, getNewIndex(from, distance, count));
      setDraggedIndex(undefined);
    },
  };
}
