import { host, isIOS } from './host';
import { boxOf } from './layout';
import { fire, isInSight, walk, type View } from './views';

/*
 * Lists and pages that scroll. They slide step by step, tell of each step as the phone does, and hold their
 * place when something above it grows.
 */

const SLIDING = 300;
const FRAME = 16;

const offsets = new WeakMap<View, readonly number[]>();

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

export function scrollTo(view: View, ...to: readonly number[]): void {
  const room = roomOf(view);
  const from = offsetOf(view);
  const next = to.map((wish, at) => Math.min(Math.max(0, wish), room[at]));
  if (next.every((value, at) => value === from[at])) return;
  offsets.set(view, next);
  fire(view, 'topScroll', describe(view));
}

/** It tells of as many steps as the app wants to hear of. */
export function slideTo(view: View, ...to: readonly number[]): void {
  const from = offsetOf(view);
  const pause = Math.max(FRAME, Number(view.drawn?.props.scrollEventThrottle) || SLIDING);
  for (let time = pause; time < SLIDING; time += pause) {
    const step = (wish: number, at: number) => from[at] + ((wish - from[at]) * time) / SLIDING;
    host.after(time, () => scrollTo(view, ...to.map(step)));
  }
  host.after(SLIDING, () => {
    scrollTo(view, ...to);
    fire(view, 'topMomentumScrollEnd', describe(view));
  });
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
  autoscrollToTopThreshold?: number;
}

interface Hold {
  list: View;
  row: View;
  /** Where the row stood in the content. */
  place: number;
  wish: Wish;
}

const endOf = (row: View, axis: 0 | 1) =>
  axis ? boxOf(row).top + boxOf(row).height : boxOf(row).left + boxOf(row).width;
const startOf = (row: View, axis: 0 | 1) => (axis ? boxOf(row).top : boxOf(row).left);
const axisOf = ({ drawn, name }: View) =>
  name.includes('Horizontal') || drawn?.props.horizontal ? 0 : 1;

/** Before something new is drawn: each list holds the first row that can be seen, or the last there is. */
export function takeHold(): Hold[] {
  const holds: Hold[] = [];
  walk(({ view: list, props, children: [content] }) => {
    const wish = props.maintainVisibleContentPosition as Wish | null | undefined;
    if (!wish || !content || !(isIOS || isInSight(list))) return;
    const axis = axisOf(list);
    const rows = content.children.slice(wish.minIndexForVisible).map(({ view }) => view);
    const row = rows.find((each) => endOf(each, axis) > offsetOf(list)[axis]) ?? rows.at(-1);
    if (row) holds.push({ list, row, place: startOf(row, axis), wish });
  });
  return holds;
}

/** Afterwards it moves as far as that row has moved. */
export function keepHold({ list, row, place, wish }: Hold): void {
  if (!list.drawn || !row.drawn) return;
  const axis = axisOf(list);
  const way = startOf(row, axis) - place;
  if (Math.abs(way) < 1) return;
  const from = offsetOf(list);
  scrollTo(list, ...from.map((value, at) => (at === axis ? value + way : value)));
  const { autoscrollToTopThreshold: threshold } = wish;
  if (threshold !== undefined && from[axis] <= threshold) slideTo(list, 0, 0);
}
