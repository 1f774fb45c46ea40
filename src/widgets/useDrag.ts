import { useState } from 'react';
import { PanResponder, type PanResponderGestureState } from 'react-native';
import { useNewest } from '@/core/kit/useNewest';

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
  const mayBegin = useNewest(drag.mayBegin);
  const onBegin = useNewest(() => drag.onBegin?.());
  const onMove = useNewest(drag.onMove);
  const onEnd = useNewest(drag.onEnd);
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
