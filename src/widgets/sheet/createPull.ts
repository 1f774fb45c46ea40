import type { GestureResponderEvent, GestureResponderHandlers } from 'react-native';

/** Less is a press by an unsteady finger. */
const SLOP = 8;

type Options = {
  /** Whether the sheet can go in this direction. */
  isFree: (isUp: boolean) => boolean;
  onPull: (distance: number) => void;
  onRelease: (distance: number, velocity: number) => void;
};

/** Whether a list under the finger has been scrolled: a pull down then scrolls it back first. */
function isScrolled(target: unknown, sheet: unknown) {
  let element = target as Element | null;
  while (element && element !== sheet && element.scrollTop <= 0) element = element.parentElement;
  return element !== null && element !== sheet;
}

/** Takes an upright movement over, also from buttons and fields under the finger. */
export function createPull({ isFree, onPull, onRelease }: Options) {
  let start = { x: 0, y: 0 };
  let last = { y: 0, time: 0 };
  let velocity = 0;

  const begin = ({ nativeEvent }: GestureResponderEvent) => {
    start = { x: nativeEvent.pageX, y: nativeEvent.pageY };
    return false;
  };
  const isPull = ({ nativeEvent, currentTarget }: GestureResponderEvent) => {
    const down = nativeEvent.pageY - start.y;
    const aside = Math.abs(nativeEvent.pageX - start.x);
    if (Math.abs(down) <= Math.max(SLOP, aside) || !isFree(down < 0)) return false;
    return down < 0 || !isScrolled(nativeEvent.target, currentTarget);
  };
  const release = () => onRelease(last.y - start.y, velocity);

  const handlers: GestureResponderHandlers = {
    onStartShouldSetResponderCapture: begin,
    onMoveShouldSetResponderCapture: isPull,
    onResponderGrant({ nativeEvent }) {
      start.y = nativeEvent.pageY;
      last = { y: start.y, time: nativeEvent.timestamp };
      velocity = 0;
    },
    onResponderMove({ nativeEvent: { pageY, timestamp } }) {
      velocity = (pageY - last.y) / Math.max(1, timestamp - last.time);
      last = { y: pageY, time: timestamp };
      onPull(pageY - start.y);
    },
    onResponderTerminationRequest: () => false,
    onResponderRelease: release,
    onResponderTerminate: release,
  };
  return handlers;
}
