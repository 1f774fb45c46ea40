import { checkProps } from './checks';
import { host, nothing } from './host';

export type Props = Record<string, unknown>;

/** A view of the phone. It stays the same one however often it is drawn. */
export interface View {
  tag: number;
  name: string;
  /** What React recognises it by in events. */
  handle: unknown;
  /** As it was drawn last; nothing while it is not on the screen. */
  drawn?: Drawing;
}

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

export const WIDTH = 390;
export const HEIGHT = 844;

/** Nothing is laid out here: a view has a likely size. */
export const sizeOf = ({ name }: View) => ({
  width: WIDTH,
  height: /Scroll|Screen|Provider|Stack|Modal/.test(name) ? HEIGHT : 96,
});

let screen: Drawing[] = [];
export const getScreen = (): readonly Drawing[] => screen;

function walk(visit: (drawing: Drawing, parent?: Drawing) => void, parent?: Drawing): void {
  (parent?.children ?? screen).forEach((drawing) => {
    visit(drawing, parent);
    walk(visit, drawing);
  });
}

const checked = new WeakSet<Props>();

/** Puts onto the screen what React has drawn. */
export function show(drawings: Drawing[]): void {
  const gone = new Set<View>();
  walk(({ view }) => void gone.add(view));
  screen = drawings;
  const fresh: View[] = [];
  walk((drawing, parent) => {
    const { view, props } = drawing;
    if (!gone.delete(view)) fresh.push(view);
    view.drawn = drawing;
    if (!checked.has(props)) checkProps(view.name, props, parent?.view.name);
    checked.add(props);
  });
  gone.forEach((view) => (view.drawn = undefined));
  fresh.forEach((view) => {
    if (view.drawn?.props.onLayout) {
      fireLater(view, 'topLayout', { layout: { x: 0, y: 0, ...sizeOf(view) } });
    }
    viewFakes.get(view.name)?.appeared?.(view);
  });
}
