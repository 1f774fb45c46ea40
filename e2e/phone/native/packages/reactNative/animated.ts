import { host } from '../../host';
import { listeners, quiet, type Members, type PackageFake } from '../../modules';

type End = (result: { finished: boolean; value: number }) => void;
interface Course {
  type: string;
  frames?: number[];
  toValue: number;
  iterations?: number;
}

const FRAMES_A_SECOND = 60;
const SPRING = 500;
const running = new Map<number, End>();

/** Ends an animation that still runs. */
function end(id: number, result: Parameters<End>[0]) {
  const tell = running.get(id);
  running.delete(id);
  tell?.(result);
}

/** Moves nothing, and says when it would have arrived. */
const animations: Members = {
  ...quiet('startOperationBatch', 'finishOperationBatch', 'createAnimatedNode', 'dropAnimatedNode'),
  ...quiet('connectAnimatedNodes', 'disconnectAnimatedNodes', 'restoreDefaultValues'),
  ...quiet('connectAnimatedNodeToView', 'disconnectAnimatedNodeFromView'),
  ...quiet('connectAnimatedNodeToShadowNodeFamily', 'updateAnimatedNodeConfig'),
  ...quiet('setAnimatedNodeValue', 'setAnimatedNodeOffset'),
  ...quiet('startListeningToAnimatedNodeValue', 'stopListeningToAnimatedNodeValue'),
  ...quiet('addAnimatedEventToView', 'removeAnimatedEventFromView'),
  ...listeners,
  // Only some builds of Android have it.
  queueAndExecuteBatchedOperations: undefined,
  getValue: (_node: number, tell: (value: number) => void) => tell(0),
  startAnimatingNode(id: number, _node: number, course: Course, tell: End) {
    const { frames, iterations = 1, toValue } = course;
    const once = frames ? (frames.length * 1000) / FRAMES_A_SECOND : SPRING;
    running.set(id, tell);
    // A loop has no end of its own.
    if (iterations < 0) return;
    host.after(once * iterations, () => end(id, { finished: true, value: toValue }));
  },
  stopAnimation: (id: number) => end(id, { finished: false, value: 0 }),
};

export const animated: PackageFake = {
  modules: { NativeAnimatedModule: animations, NativeAnimatedTurboModule: animations },
};
