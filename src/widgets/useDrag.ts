import { useState } from 'react';
import { PanResponder, type PanResponderGestureState } from 'react-native';
import { useStableCallback } from '@/core/kit/useStableCallback';

type Drag = {
  /** How a finger that has moved takes hold. */
  mayBegin: (gesture: PanResponderGestureState) => boolean;
  onBegin?: () => void;
  onMove: (gesture: PanResponderGestureState) => void;
  /** Also when something else has taken the finger over. */
  onEnd: (gesture: PanResponderGestureState) => void;
};

/** Handlers for something that is moved by the finger. They stay the same. */
export function useDrag(drag: Drag) {
  const mayBegin = useStableCallback(drag.mayBegin);
  const onBegin = useStableCallback(() => drag.onBegin?.());
  const onMove = useStableCallback(drag.onMove);
  const onEnd = useStableCallback(drag.onEnd);
  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, gesture) => mayBegin(gesture),
      onPanResponderGrant: onBegin,
      onPanResponderMove: (_, gesture) => onMove(gesture),
      onPanResponderRelease: (_, gesture) => onEnd(gesture),
      onPanResponderTerminate: (_, gesture) => onEnd(gesture),
      onPanResponderTerminationRequest: () => false,
    }),
  );
  return responder.panHandlers;
}
