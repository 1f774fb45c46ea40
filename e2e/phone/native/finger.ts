import { complain, host } from './host';
import { getKeyboardTop, keyboard } from './keyboard';
import { corner, innerShiftOf, placeOf, type Place } from './places';
import { offsetOf, pullTo, roomOf } from './scrolling';
import {
  fire,
  getScreen,
  idOf,
  isUncovered,
  viewFakes,
  walk,
  type Drawing,
  type View,
} from './views';
import { fromAbove, type Layer } from './stacking';

/*
 * A finger on the glass. What lies on top where it comes down gets it, by the rules of React Native's native
 * side; who of the views around that keeps it is up to the app.
 */

/** How long a tap takes. */
const TAP = 50;
/** No finger lies still. */
const TREMBLE = 2;
/** Two taps so near each other, and so soon, are a double tap: for two things a player takes longer. */
const NEAR = 50;
const SOON = 300;

const isScroller = ({ name }: View) => /ScrollView$/.test(name);
const clips = ({ view, props }: Drawing) =>
  isScroller(view) || props.overflow === 'hidden' || props.overflow === 'scroll';

interface Spot {
  x: number;
  y: number;
}

/** Some views take a finger that comes down beside them, too. */
function isInside({ props }: Drawing, { x, y, width, height }: Place, spot: Spot, isWide = true) {
  const slop = (isWide ? (props.hitSlop ?? {}) : {}) as Record<string, number | undefined>;
  const { left = 0, right = 0, top = 0, bottom = 0 } = slop;
  return (
    spot.x >= x - left &&
    spot.x < x + width + right &&
    spot.y >= y - top &&
    spot.y < y + height + bottom
  );
}

/** The view that gets a finger there. */
function findIn(layers: readonly Layer[], spot: Spot): View | undefined {
  for (const { drawing, place, inner } of layers) {
    const { view, props } = drawing;
    const { pointerEvents } = props;
    if (pointerEvents === 'none' || (clips(drawing) && !isInside(drawing, place, spot))) continue;
    const isWhole = pointerEvents === 'box-only' || view.name === 'RCTText';
    const found = !isWhole && findIn(fromAbove(inner, place, innerShiftOf(view), drawing), spot);
    if (found) return found;
    if (pointerEvents !== 'box-none' && isInside(drawing, place, spot)) return view;
  }
  return undefined;
}

export const findUnder = (spot: Spot): View | undefined =>
  findIn(fromAbove(getScreen(), corner, [0, 0]), spot);

export function isWithin(inner: View | undefined, outer: View): boolean {
  for (let view = inner; view; view = view.parent) if (view === outer) return true;
  return false;
}

const middleOf = ({ x, y, width, height }: Place): Spot => ({
  x: x + width / 2,
  y: y + height / 2,
});

// --- What it does

let isDown = false;
let lastTap = { view: undefined as View | undefined, x: 0, y: 0, at: -Infinity };
let holder: View | undefined;

/** The view that the app has given the finger to. */
export function hearHolder({ view }: Drawing, isHolder: boolean): void {
  if (isHolder) holder = view;
  else if (holder === view) holder = undefined;
}

function touch(view: View, event: string, { x, y }: Spot, isOn: boolean) {
  const from = placeOf(view);
  const finger = {
    identifier: 0,
    target: view.tag,
    timestamp: performance.now(),
    pageX: x,
    pageY: y,
    locationX: x - from.x,
    locationY: y - from.y,
  };
  const touches = isOn ? [finger] : [];
  fire(view, event, { ...finger, touches, changedTouches: [finger], targetTouches: touches });
}

function press(pressed: View, target: View, spot: Spot, time: number): void {
  isDown = true;
  touch(target, 'topTouchStart', spot, true);
  const first = holder;
  const end = { x: spot.x + TREMBLE, y: spot.y + TREMBLE };
  host.after(time / 2, () => touch(target, 'topTouchMove', end, true));
  host.after(time, () => {
    if (first && isWithin(pressed, first) && holder !== first)
      complain(`${idOf(holder)} takes the finger from ${idOf(pressed)}`);
    touch(target, 'topTouchEnd', end, false);
    keyboard.touch(target);
    isDown = false;
    lastTap = { view: pressed, ...end, at: performance.now() };
  });
}

/** React Native gives a touch to one view at a time: a second finger would press in vain. */
export const hasLeft = (): boolean => !isDown;

/** The middle of what can be seen of a page: its ends may lie under bars. */
function findFree(page: View, top: number, bottom: number): number {
  const { x, width } = placeOf(page);
  const heights = Array.from({ length: 9 }, (_, at) => top + ((at + 1) * (bottom - top)) / 10);
  const free = heights.filter((y) => isWithin(findUnder({ x: x + width / 2, y }), page));
  return free[Math.floor(free.length / 2)] ?? (top + bottom) / 2;
}

/** Pulls whatever it lies in, until its middle can be seen. Whether nothing had to be pulled. */
function bringUp(view: View): boolean {
  for (let around = view.parent; around; around = around.parent) {
    if (!isScroller(around)) continue;
    const room = roomOf(around);
    const { x, y, width, height } = placeOf(around);
    const bottom = Math.min(y + height, getKeyboardTop());
    const spot = middleOf(placeOf(view));
    const isIn = spot.x >= x && spot.x < x + width && spot.y >= y && spot.y < bottom;
    if (isIn && isWithin(findUnder(spot), view)) continue;
    const aim = { x: x + width / 2, y: findFree(around, y, bottom) };
    const offset = offsetOf(around);
    const wish = [offset[0] + spot.x - aim.x, offset[1] + spot.y - aim.y];
    const to = wish.map((value, at) => Math.min(Math.max(0, value), room[at]));
    if (to.every((value, at) => Math.abs(value - offset[at]) < 1)) continue;
    pullTo(around, ...to);
    return false;
  }
  return true;
}

/** A link in a text has no place of its own. */
const boxed = (view: View): View =>
  view.name === 'RCTVirtualText' && view.parent ? boxed(view.parent) : view;

let thief = '';
/** Who has got the last finger that could not press what it was to press. */
export const getThief = (): string => thief;

const isDoubleTap = (view: View, { x, y }: Spot) =>
  view !== lastTap.view &&
  performance.now() - lastTap.at < SOON &&
  Math.hypot(x - lastTap.x, y - lastTap.y) < NEAR;

const looks = new WeakMap<View, Spot>();

/** Nobody presses what has just come, or still moves. */
function isAtRest(view: View, spot: Spot): boolean {
  const before = looks.get(view);
  looks.set(view, spot);
  return before !== undefined && before.x === spot.x && before.y === spot.y;
}

/** Presses a view in its middle, if the finger finds it there. */
export function tap(view: View, time = TAP): boolean {
  const box = boxed(view);
  thief = 'whatever moves';
  if (isDown || keyboard.isMoving() || !bringUp(box)) return false;
  const spot = middleOf(placeOf(box));
  if (!isAtRest(view, spot)) return false;
  const target = spot.y < getKeyboardTop() ? findUnder(spot) : undefined;
  thief = spot.y < getKeyboardTop() ? idOf(target) : 'the keyboard';
  if (!target || !isWithin(target, box) || isDoubleTap(view, spot)) return false;
  judgeReach();
  thief = '';
  press(view, box === view ? target : view, spot, time);
  return true;
}

/** Pulls down what it lies on: a list that has been scrolled, else the sheet around it. */
export function pull(view: View): boolean {
  const spot = middleOf(placeOf(view));
  const target = findUnder(spot);
  if (isDown || !target || !isWithin(target, view)) return false;
  touch(target, 'topTouchStart', spot, true);
  // Whoever moves along takes the finger from the app.
  touch(target, 'topTouchCancel', spot, false);
  for (let around: View | undefined = target; around; around = around.parent) {
    const [x, y] = offsetOf(around);
    if (y > 0) {
      pullTo(around, x, 0);
      return true;
    }
    viewFakes.get(around.name)?.pulled?.(around);
  }
  return true;
}

// --- What nobody's finger could take

/** Whether it is in the window, and no list has scrolled it away. */
function isVisible(view: View, spot: Spot): boolean {
  for (let around = view.parent; around; around = around.parent) {
    if (
      around.drawn &&
      clips(around.drawn) &&
      !isInside(around.drawn, placeOf(around), spot, false)
    )
      return false;
  }
  return spot.x >= 0 && spot.x < host.width && spot.y >= 0 && spot.y < getKeyboardTop();
}

const isPressable = ({ props }: Drawing) =>
  props.focusable === true && props.pointerEvents !== 'none' && props.accessible !== false;

/** Whether something lies over it on purpose, or it can be pulled up. */
function isElsewhere(view: View): boolean {
  for (let around: View | undefined = view; around?.drawn; around = around.parent) {
    const { importantForAccessibility, accessibilityElementsHidden } = around.drawn.props;
    const isHidden = importantForAccessibility === 'no-hide-descendants';
    if ((isHidden && around !== view) || accessibilityElementsHidden === true) return true;
    if (isScroller(around) && roomOf(around).some((room) => room > 1)) return true;
  }
  return !isUncovered(view);
}

/** Names each control that another view covers, and each slider of which a part does not hear a finger. */
function judgeReach(): void {
  walk((drawing) => {
    const { view } = drawing;
    const isSlider = view.name === 'RNCSlider';
    if (!isSlider && !isPressable(drawing)) return;
    const place = placeOf(isSlider ? (view.parent?.parent ?? view) : view);
    if (!place.width || !place.height || isElsewhere(view)) return;
    (isSlider ? [0.2, 0.8] : [0.5]).forEach((share) => {
      const spot = { x: place.x + place.width / 2, y: place.y + share * place.height };
      const target = findUnder(spot);
      if (!isVisible(view, spot) || isWithin(target, view)) return;
      complain(`${idOf(target)} gets the finger that lies on ${idOf(view)}`);
    });
  });
}
