import type { Node } from 'yoga-layout/load';
import { host } from './host';
import { measureText } from './texts';
import { mounted, viewFakes, type Drawing, type Props, type View } from './views';

/*
 * The phone's screen in points: React Native's own layout engine says where each view stands. Only what has
 * been drawn anew since is measured again.
 */

const { yoga, width, height, scale } = host;

const config = yoga.Config.create();
config.setPointScaleFactor(scale);
config.setErrata(yoga.ERRATA_ALL);

/** Properties whose values are words: what the engine calls them, and their words. */
const words = {
  alignContent: ['AlignContent', 'ALIGN'],
  alignItems: ['AlignItems', 'ALIGN'],
  alignSelf: ['AlignSelf', 'ALIGN'],
  display: ['Display', 'DISPLAY'],
  flexDirection: ['FlexDirection', 'FLEX_DIRECTION'],
  flexWrap: ['FlexWrap', 'WRAP'],
  justifyContent: ['JustifyContent', 'JUSTIFY'],
  overflow: ['Overflow', 'OVERFLOW'],
  position: ['PositionType', 'POSITION_TYPE'],
} as const;

const isWord = (name: string): name is keyof typeof words => name in words;

const lengths =
  /^(flex|flexGrow|flexShrink|flexBasis|aspectRatio|width|height|(min|max)(Width|Height))$/;
const gaps = /^(gap|rowGap|columnGap)$/;
const ofEdges = /^(margin|padding|border|inset)(\w*?)(Width)?$/;
const places = /^(left|right|top|bottom|start|end)$/;

/** "marginHorizontal", "insetInlineStart" and "left" each speak of one edge or of several. */
const edgeOf = (name: string): number =>
  ({
    '': yoga.EDGE_ALL,
    Block: yoga.EDGE_VERTICAL,
    BlockEnd: yoga.EDGE_BOTTOM,
    BlockStart: yoga.EDGE_TOP,
    Inline: yoga.EDGE_HORIZONTAL,
    InlineEnd: yoga.EDGE_END,
    InlineStart: yoga.EDGE_START,
  })[name] ?? Reflect.get(yoga, `EDGE_${name.toUpperCase()}`);

const upper = (name: string) => name[0].toUpperCase() + name.slice(1);

type Set = (...values: unknown[]) => void;

/** Hands a view's style to the engine. What it does not know is only a matter of looks. */
function setStyle(node: Node, props: Props): void {
  const set = (name: string, ...values: unknown[]) =>
    (Reflect.get(node, `set${name}`) as Set).apply(node, values);
  Object.entries(props).forEach(([name, value]) => {
    if (value === null || value === undefined) return;
    const [, kind, edge = ''] = ofEdges.exec(name) ?? [];
    if (isWord(name)) {
      const [own, list] = words[name];
      const word = value === 'nowrap' ? 'no_wrap' : String(value);
      set(own, Reflect.get(yoga, `${list}_${word.toUpperCase().replace(/-/g, '_')}`));
    } else if (lengths.test(name)) set(upper(name), value);
    else if (gaps.test(name))
      set(
        'Gap',
        Reflect.get(yoga, `GUTTER_${name.replace(/gap/i, '').toUpperCase() || 'ALL'}`),
        value,
      );
    else if (places.test(name)) set('Position', edgeOf(name), value);
    else if (kind === 'inset') set('Position', edgeOf(edge), value);
    else if (kind === 'border' && name.endsWith('Width')) set('Border', edgeOf(edge), value);
    else if (kind === 'margin' || kind === 'padding') set(upper(kind), edgeOf(edge), value);
  });
}

type Laid = { node: Node; drawing?: Drawing; children: readonly Drawing[] };

const laid = new Map<View, Laid>();
const blank = yoga.Node.create(config);
const root = yoga.Node.create(config);
root.setWidth(width);
root.setHeight(height);
let top: readonly Drawing[] = [];

/** Texts and pictures have a size of their own, and what lies in them no place in the layout. */
const isLeaf = ({ name }: View) =>
  /^(RCTText|RCTImageView)$|TextInput|^RNSVGSvgView|Slider$/.test(name);

function findNode(view: View): Laid {
  const known = laid.get(view);
  if (known) return known;
  const fresh: Laid = { node: yoga.Node.create(config), children: [] };
  laid.set(view, fresh);
  return fresh;
}

const areSame = (some: readonly Drawing[], others: readonly Drawing[]) =>
  some.length === others.length && some.every(({ view }, at) => view === others[at].view);

/** What has changed since the last time, down to where nothing has. */
function update(drawings: readonly Drawing[], changes: (() => void)[]): void {
  drawings.forEach((drawing) => {
    const { view, props } = drawing;
    const children = mounted(drawing.children);
    const own = findNode(view);
    if (own.drawing === drawing) return;
    const { drawing: last, children: before, node } = own;
    own.drawing = drawing;
    const fake = viewFakes.get(view.name);
    if (last?.props !== props) {
      node.copyStyle(blank);
      setStyle(node, { ...props, ...fake?.style?.(props) });
    }
    if (isLeaf(view)) {
      const measure = view.name === 'RCTText' ? measureText : fake?.measure;
      node.setMeasureFunc(measure?.(drawing) ?? null);
      if (measure) node.markDirty();
      return;
    }
    own.children = children;
    if (!areSame(before, children)) {
      before.forEach(
        (child) =>
          laid.get(child.view)?.node.getParent() && node.removeChild(findNode(child.view).node),
      );
      changes.push(() =>
        children.forEach((child, at) => node.insertChild(findNode(child.view).node, at)),
      );
    }
    update(children, changes);
  });
}

/** Measures what is on the screen. */
export function layOut(drawings: readonly Drawing[]): void {
  const changes: (() => void)[] = [];
  if (!areSame(top, drawings)) {
    top.forEach(({ view }) => root.removeChild(findNode(view).node));
    changes.push(() =>
      drawings.forEach(({ view }, at) => root.insertChild(findNode(view).node, at)),
    );
  }
  top = drawings;
  update(drawings, changes);
  // A view may have moved from one parent to another: first they all let go.
  changes.forEach((change) => change());
  root.calculateLayout(width, height, yoga.DIRECTION_LTR);
}

/** What has gone from the screen takes no memory. */
export function forget(views: Iterable<View>): void {
  for (const view of views) {
    laid.get(view)?.node.free();
    laid.delete(view);
  }
}

export interface Box {
  left: number;
  top: number;
  width: number;
  height: number;
}

const nowhere: Box = { left: 0, top: 0, width: 0, height: 0 };

/** Where a view stands in the one around it. */
export const boxOf = (view: View): Box => laid.get(view)?.node.getComputedLayout() ?? nowhere;
