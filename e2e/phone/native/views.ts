import type { MeasureFunction } from 'yoga-layout/load';
import { checkProps } from './checks';
import { host, isIOS, nothing } from './host';

export type Props = Record<string, unknown>;

/** A view of the phone. It stays the same one however often it is drawn. */
export interface View {
  tag: number;
  name: string;
  /** What React recognises it by in events. */
  handle: unknown;
  /** As it was drawn last; nothing while it is not on the screen. */
  drawn?: Drawing;
  /** The view that it lies in. */
  parent?: View;
}

/** By which a fault names a view: its own id, or that of what it lies in. */
export const idOf = (view?: View): string =>
  view ? String(view.drawn?.props.testID ?? idOf(view.parent)) : 'nothing';

/** One state of a view. React never changes one, it makes another. */
export class Drawing {
  constructor(
    readonly view: View,
    readonly props: Props,
    readonly children: Drawing[] = [],
  ) {}

  but({ props, children = this.children }: { props?: Props; children?: Drawing[] }): Drawing {
    return new Drawing(this.view, props ? { ...this.props, ...props } : this.props, children);
  }
}

/** What a kind of view does by itself. Most do nothing, and need no fake. */
export interface ViewFake {
  /** It has come onto the screen. */
  appeared?: (view: View) => void;
  /** The app has given it other properties. */
  changed?: (view: View, from: Props) => void;
  /** A finger pulls it down to the window's foot. */
  pulled?: (view: View) => void;
  /** The size that it has by itself. */
  measure?: (drawing: Drawing) => MeasureFunction;
  /** What the phone's own code adds to its style. */
  style?: (props: Props) => Props;
  /** How far it moves what lies in it. */
  shift?: (view: View) => readonly number[];
  commands?: Record<string, (view: View, ...values: unknown[]) => void>;
}

export const viewFakes = new Map<string, ViewFake>();

// --- Events

/** As React numbers them. */
export const priorities = { discrete: 2, continuous: 8, default: 32, idle: 268_435_456 };
let priority = priorities.default;
export const getPriority = (): number => priority;

let tellReact: (handle: unknown, event: string, body: object) => void = nothing;
export const hearEvents = (listener: typeof tellReact): void => void (tellReact = listener);

/** Tells the app what has happened to a view. What a finger does goes before all else. */
export function fire(view: View, event: string, body: object = {}): void {
  if (!view.drawn) return;
  priority = /Touch|Change|Focus|Blur/.test(event) ? priorities.discrete : priorities.default;
  try {
    tellReact(view.handle, event, { target: view.tag, ...body });
  } finally {
    priority = priorities.default;
  }
}

export const fireLater = (view: View, event: string, body?: object, milliseconds = 1): void =>
  void host.after(milliseconds, () => fire(view, event, body));

// --- The screen

/** Built before it is opened, a screen lies above the others and cannot be seen. */
export const isOpen = ({ view, props }: Drawing) =>
  view.name === 'RNSScreen' && props.activityState !== 0;

const isDisplayed = ({ props }: Drawing) => props.display !== 'none';

/** An iPhone takes down what is not displayed; on Android it stays, without a size. */
export const mounted = (drawings: readonly Drawing[]): readonly Drawing[] =>
  isIOS ? drawings.filter(isDisplayed) : drawings;

/** What can be seen of all that lies side by side. A screen hides those below it. */
export function uncovered(drawings: readonly Drawing[]): Drawing[] {
  const top = drawings.findLast(isOpen);
  return drawings.filter(
    (drawing) => isDisplayed(drawing) && (drawing.view.name !== 'RNSScreen' || drawing === top),
  );
}

let screen: Drawing[] = [];
export const getScreen = (): readonly Drawing[] => screen;

export function walk(visit: (drawing: Drawing, parent?: Drawing) => void, parent?: Drawing): void {
  mounted(parent?.children ?? screen).forEach((drawing) => {
    visit(drawing, parent);
    walk(visit, drawing);
  });
}

/** Whether no other screen lies above it. */
export function isUncovered(view: View): boolean {
  const { drawn, parent } = view;
  if (!drawn) return false;
  const siblings = parent?.drawn?.children ?? screen;
  return uncovered(siblings).includes(drawn) && (!parent || isUncovered(parent));
}

const checked = new WeakSet<Props>();

/** Puts onto the screen what React has drawn. The result is what has gone. */
export function show(drawings: Drawing[]): Iterable<View> {
  const gone = new Set<View>();
  walk(({ view }) => void gone.add(view));
  screen = drawings;
  const fresh: View[] = [];
  const changed: [View, Props][] = [];
  walk((drawing, parent) => {
    const { view, props } = drawing;
    if (!gone.delete(view)) fresh.push(view);
    else if (view.drawn && view.drawn.props !== props) changed.push([view, view.drawn.props]);
    view.drawn = drawing;
    view.parent = parent?.view;
    if (!checked.has(props)) checkProps(view.name, props, parent?.view.name);
    checked.add(props);
  });
  gone.forEach((view) => (view.drawn = undefined));
  fresh.forEach((view) => viewFakes.get(view.name)?.appeared?.(view));
  changed.forEach(([view, from]) => viewFakes.get(view.name)?.changed?.(view, from));
  return gone;
}
