import { hearHolder } from './finger';
import { complain, nothing } from './host';
import { boxOf } from './layout';
import { watch } from './modules';
import { placeOf } from './places';
import { draw } from './screen';
import { offsetOf, roomOf } from './scrolling';
import { Drawing, getPriority, hearEvents, priorities, viewFakes, type Props } from './views';

type Tell = (...values: number[]) => void;

function measure({ view }: Drawing, tell: Tell) {
  const { left, top, width, height } = boxOf(view);
  const { x, y } = placeOf(view);
  tell(left, top, width, height, x, y);
}

function measureInWindow({ view }: Drawing, tell: Tell) {
  const { x, y, width, height } = placeOf(view);
  tell(x, y, width, height);
}

function measureLayout(it: Drawing, from: Drawing, _fail: () => void, tell: Tell) {
  const { x, y, width, height } = placeOf(it.view);
  const around = placeOf(from.view);
  tell(x - around.x, y - around.y, width, height);
}

/** What the app may ask of a view that is there. */
export const elements = {
  measure,
  measureInWindow,
  measureLayout,
  setNativeProps: nothing,
};

/** What a browser's page would ask of them. */
export const dom = {
  isConnected: ({ view }: Drawing) => view.drawn !== undefined,
  getParentNode: ({ view }: Drawing) => view.parent?.handle ?? null,
  getBoundingClientRect({ view }: Drawing) {
    const { x, y, width, height } = placeOf(view);
    return [x, y, width, height];
  },
  getInnerSize: ({ view }: Drawing) => [boxOf(view).width, boxOf(view).height],
  getScrollPosition: ({ view }: Drawing) => offsetOf(view),
  getScrollSize({ view }: Drawing) {
    const [right, down] = roomOf(view);
    return [boxOf(view).width + right, boxOf(view).height + down];
  },
};

/** What React draws with. */
const painter = {
  ...elements,
  createNode: (tag: number, name: string, _root: number, props: Props | null, handle: unknown) =>
    new Drawing({ tag, name, handle }, props ?? {}),
  cloneNodeWithNewChildren: (old: Drawing) => old.but({ children: [] }),
  cloneNodeWithNewProps: (old: Drawing, props: Props) => old.but({ props }),
  cloneNodeWithNewChildrenAndProps: (old: Drawing, props: Props) =>
    old.but({ props, children: [] }),
  appendChild: (parent: Drawing, child: Drawing) => void parent.children.push(child),
  createChildSet: () => [],
  appendChildToSet: (set: Drawing[], child: Drawing) => void set.push(child),
  completeRoot: (_root: number, drawings: Drawing[]) => draw(drawings),
  registerEventHandler: hearEvents,
  dispatchCommand({ view }: Drawing, name: string, values: unknown[]) {
    const command = viewFakes.get(view.name)?.commands?.[name];
    if (command) command(view, ...values);
    else complain(`No fake for the command ${name} of ${view.name}`);
  },
  setIsJSResponder: hearHolder,
  configureNextLayoutAnimation: nothing,
  sendAccessibilityEvent: nothing,
  unstable_DefaultEventPriority: priorities.default,
  unstable_DiscreteEventPriority: priorities.discrete,
  unstable_ContinuousEventPriority: priorities.continuous,
  unstable_IdleEventPriority: priorities.idle,
  unstable_getCurrentEventPriority: getPriority,
};

export const drawing = { nativeFabricUIManager: watch('the painter', painter) };
