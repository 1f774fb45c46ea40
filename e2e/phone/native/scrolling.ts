import { complain, host, isIOS } from './host';
import { boxOf } from './layout';
import { fire, idOf, isUncovered, walk, type View } from './views';

/*
 * Lists and pages that scroll. They slide step by step, tell of each step as the phone does, and hold their
 * place when something above it grows.
 */

const SLIDING = 300;
const FRAME = 16;

const offsets = new WeakMap<View, readonly number[]>();
/** Those that a finger has pulled, or the app has scrolled. */
const moved = new WeakSet<View>();

/** How far its content has moved to the left and up. */
export const offsetOf = (view: View) => offsets.get(view) ?? [0, 0];

const contentOf = (view: View) => view.drawn?.children[0]?.view;

/** How far it can move. */
export function roomOf(view: View): readonly number[] {
  const content = contentOf(view);
  if (!content) return [0, 0];
  const { width, height } = boxOf(view);
  const inner = boxOf(content);
  return [Math.max(0, inner.width - width), Math.max(0, inner.height - height)];
}

function describe(view: View) {
  const [x, y] = offsetOf(view);
  const { width, height } = boxOf(view);
  const inner = boxOf(contentOf(view) ?? view);
  return {
    contentOffset: { x, y },
    contentSize: { width: inner.width, height: inner.height },
    layoutMeasurement: { width, height },
    contentInset: { top: 0, left: 0, right: 0, bottom: 0 },
    zoomScale: 1,
    // Only Android says that nobody's finger has moved it.
    ...(!isIOS && { responderIgnoreScroll: true }),
  };
}

const slides = new WeakMap<View, object>();

function clamp(view: View, to: readonly number[]) {
  const room = roomOf(view);
  return to.map((wish, at) => Math.min(Math.max(0, wish), room[at]));
}

function moveTo(view: View, to: readonly number[], isTold: boolean) {
  const from = offsetOf(view);
  const next = clamp(view, to);
  if (next.every((value, at) => value === from[at])) return;
  offsets.set(view, next);
  moved.add(view);
  if (isTold) fire(view, 'topScroll', describe(view));
}

/** Also ends a slide, as a finger does. */
export function scrollTo(view: View, ...to: readonly number[]): void {
  slides.delete(view);
  moveTo(view, to, true);
}

/** It tells of as many steps as the app wants to hear of. */
export function slideTo(view: View, ...to: readonly number[]): void {
  const from = offsetOf(view);
  const end = clamp(view, to);
  const pause = Number(view.drawn?.props.scrollEventThrottle) || 0;
  const slide = {};
  slides.set(view, slide);
  const step = (time: number, told: number) =>
    void host.after(FRAME, () => {
      if (slides.get(view) !== slide) return;
      const share = Math.min(1, time / SLIDING);
      const isTold = share === 1 || time - told >= pause;
      const place = end.map((value, at) => from[at] + (value - from[at]) * share);
      moveTo(view, place, isTold);
      if (share < 1) step(time + FRAME, isTold ? time : told);
      else fire(view, 'topMomentumScrollEnd', describe(view));
    });
  step(FRAME, 0);
}

/** A finger pulls it there. */
export function pullTo(view: View, ...to: readonly number[]): void {
  fire(view, 'topScrollBeginDrag', describe(view));
  scrollTo(view, ...to);
  fire(view, 'topScrollEndDrag', describe(view));
}

// --- What it holds on to

interface Wish {
  minIndexForVisible: number;
}

interface Hold {
  list: View;
  row: View;
  /** Where the row stood in the content. */
  place: number;
}

const endOf = (row: View, axis: 0 | 1) =>
  axis ? boxOf(row).top + boxOf(row).height : boxOf(row).left + boxOf(row).width;
const startOf = (row: View, axis: 0 | 1) => (axis ? boxOf(row).top : boxOf(row).left);
const axisOf = ({ drawn, name }: View) =>
  name.includes('Horizontal') || drawn?.props.horizontal ? 0 : 1;

const seen = new WeakSet<View>();
const hasHeld = new WeakSet<View>();

/** Android's lists hold nothing below another screen; those that have not been seen yet do. */
function isHolding(list: View): boolean {
  const isSeen = isUncovered(list);
  if (isSeen) seen.add(list);
  return isIOS || isSeen || !seen.has(list);
}

/** Before something new is drawn: each list holds the first row that can be seen, or the last there is. */
export function takeHold(): Hold[] {
  const holds: Hold[] = [];
  walk(({ view: list, props, children: [content] }) => {
    const wish = props.maintainVisibleContentPosition as Wish | null | undefined;
    // An iPhone would go after what it has held when it is to hold something again.
    if (!wish && hasHeld.has(list)) complain(`${idOf(list)} lets go of what it has held`);
    if (wish) hasHeld.add(list);
    if (!wish || !content || !isHolding(list)) return;
    const axis = axisOf(list);
    const rows = content.children.slice(wish.minIndexForVisible).map(({ view }) => view);
    const row = rows.find((each) => endOf(each, axis) > offsetOf(list)[axis]) ?? rows.at(-1);
    if (row) holds.push({ list, row, place: startOf(row, axis) });
  });
  return holds;
}

/** Afterwards it moves as far as that row has moved. */
export function keepHold({ list, row, place }: Hold): void {
  if (!list.drawn || !row.drawn) return;
  const axis = axisOf(list);
  const way = startOf(row, axis) - place;
  if (Math.abs(way) < 1) return;
  if (!moved.has(list)) complain(`${idOf(list)} moves although nobody has touched it`);
  const from = offsetOf(list);
  scrollTo(list, ...from.map((value, at) => (at === axis ? value + way : value)));
}
