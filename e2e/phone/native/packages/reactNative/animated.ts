import { host } from '../../host';
import { listeners, quiet, type Members, type PackageFake } from '../../modules';
import type { Props, View } from '../../views';

type End = (result: { finished: boolean; value: number }) => void;
interface Course {
  type: string;
  frames?: number[];
  toValue: number;
  iterations?: number;
}

/** Whatever the app computes its moving styles with: a value, or something made of one. */
interface Node {
  type: string;
  value?: number;
  inputRange?: number[];
  outputRange?: unknown[];
  props?: Props;
  style?: Record<string, number>;
  transforms?: { property: string; type: string; nodeTag: number; value: unknown }[];
}

const FRAMES_A_SECOND = 60;
const SPRING = 500;
const running = new Map<number, End>();
const nodes = new Map<number, Node>();
const parents = new Map<number, number>();
/** By the tags of the views that they move. */
const moving = new Map<number, number>();

function interpolate({ inputRange = [], outputRange = [] }: Node, value: number): unknown {
  const end = inputRange.findIndex((limit, at) => at > 0 && value <= limit);
  const at = end < 0 ? inputRange.length - 1 : end;
  const [from, to] = [outputRange[at - 1], outputRange[at]];
  if (typeof from !== 'number' || typeof to !== 'number') return to;
  const [start, stop] = [inputRange[at - 1], inputRange[at]];
  return from + ((to - from) * (value - start)) / (stop - start || 1);
}

function valueOf(tag: number): unknown {
  const node = nodes.get(tag);
  if (!node) return undefined;
  if (node.type !== 'interpolation') return node.value ?? 0;
  return interpolate(node, Number(valueOf(parents.get(tag) ?? 0)));
}

/** What the phone itself moves a view by, without the app's help. */
export function movedBy({ tag }: View): Props {
  const style = nodes.get(Number(nodes.get(moving.get(tag) ?? 0)?.props?.style))?.style ?? {};
  const moves = nodes.get(style.transform)?.transforms;
  if (!moves) return {};
  return {
    transform: moves.map(({ property, type, nodeTag, value }) => ({
      [property]: type === 'animated' ? valueOf(nodeTag) : value,
    })),
  };
}

const change = (tag: number, changes: Partial<Node>) =>
  void nodes.set(tag, { ...(nodes.get(tag) ?? { type: 'value' }), ...changes });

/** Ends an animation that still runs. */
function end(id: number, result: Parameters<End>[0]) {
  const tell = running.get(id);
  running.delete(id);
  tell?.(result);
}

/** A view stays where it is until its time is over, and then stands at the end of its way. */
const animations: Members = {
  ...quiet('startOperationBatch', 'finishOperationBatch'),
  ...quiet('restoreDefaultValues', 'connectAnimatedNodeToShadowNodeFamily'),
  ...quiet('startListeningToAnimatedNodeValue', 'stopListeningToAnimatedNodeValue'),
  ...quiet('addAnimatedEventToView', 'removeAnimatedEventFromView'),
  ...listeners,
  // Only some builds of Android have it.
  queueAndExecuteBatchedOperations: undefined,
  createAnimatedNode: (tag: number, node: Node) => void nodes.set(tag, node),
  updateAnimatedNodeConfig: change,
  dropAnimatedNode: (tag: number) => void nodes.delete(tag),
  connectAnimatedNodes: (parent: number, child: number) => void parents.set(child, parent),
  disconnectAnimatedNodes: (_parent: number, child: number) => void parents.delete(child),
  connectAnimatedNodeToView: (node: number, view: number) => void moving.set(view, node),
  disconnectAnimatedNodeFromView: (_node: number, view: number) => void moving.delete(view),
  setAnimatedNodeValue: (tag: number, value: number) => change(tag, { value }),
  getValue: (tag: number, tell: (value: number) => void) => tell(Number(valueOf(tag))),
  startAnimatingNode(id: number, tag: number, course: Course, tell: End) {
    const { frames, iterations = 1, toValue } = course;
    const once = frames ? (frames.length * 1000) / FRAMES_A_SECOND : SPRING;
    running.set(id, tell);
    // A loop has no end of its own.
    if (iterations < 0) return;
    host.after(once * iterations, () => {
      if (running.has(id)) change(tag, { value: toValue });
      end(id, { finished: true, value: toValue });
    });
  },
  stopAnimation: (id: number) => end(id, { finished: false, value: 0 }),
};

export const animated: PackageFake = {
  modules: { NativeAnimatedModule: animations, NativeAnimatedTurboModule: animations },
};
