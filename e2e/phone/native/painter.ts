import { complain, nothing } from './host';
import { watch } from './modules';
import {
  Drawing,
  getPriority,
  hearEvents,
  priorities,
  show,
  sizeOf,
  viewFakes,
  type Props,
} from './views';

type Tell = (...values: number[]) => void;

function measure({ view }: Drawing, tell: Tell) {
  const { width, height } = sizeOf(view);
  tell(0, 0, width, height, 0, 0);
}

/** What the app may ask of a view that is there. */
export const elements = {
  measure,
  measureInWindow: measure,
  measureLayout: (it: Drawing, _from: Drawing, _fail: () => void, tell: Tell) => measure(it, tell),
  setNativeProps: nothing,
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
  completeRoot: (_root: number, drawings: Drawing[]) => show(drawings),
  registerEventHandler: hearEvents,
  dispatchCommand({ view }: Drawing, name: string, values: unknown[]) {
    const command = viewFakes.get(view.name)?.commands?.[name];
    if (command) command(view, ...values);
    else complain(`No fake for the command ${name} of ${view.name}`);
  },
  setIsJSResponder: nothing,
  sendAccessibilityEvent: nothing,
  unstable_DefaultEventPriority: priorities.default,
  unstable_DiscreteEventPriority: priorities.discrete,
  unstable_ContinuousEventPriority: priorities.continuous,
  unstable_IdleEventPriority: priorities.idle,
  unstable_getCurrentEventPriority: getPriority,
};

export const drawing = { nativeFabricUIManager: watch('the painter', painter) };
