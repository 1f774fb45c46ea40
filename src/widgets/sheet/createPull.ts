import type { GestureResponderEvent, GestureResponderHandlers } from 'react-native';

/** Less is a press by an unsteady finger. */
const SLOP = 8;

type Options = {
  /** Whether a pull in this direction moves the sheet, or something on it. */
  isFree: (pull: { isUp: boolean; isOnHandle: boolean }) => boolean;
  onPull: (distance: number) => void;
  onRelease: (distance: number, velocity: number) => void;
};

/** Takes an upright movement over, also from buttons and fields under the finger. */
export function createPull({ isFree, onPull, onRelease }: Options) {
  let start = { x: 0, y: 0 };
  let last = { y: 0, time: 0 };
  let velocity = 0;
  let isOnHandle = false;

  const begin = ({ nativeEvent }: GestureResponderEvent) => {
    start = { x: nativeEvent.pageX, y: nativeEvent.pageY };
    isOnHandle = false;
    return false;
  };
  const isPull = ({ nativeEvent }: GestureResponderEvent) => {
    const down = nativeEvent.pageY - start.y;
    const aside = Math.abs(nativeEvent.pageX - start.x);
    return Math.abs(down) > Math.max(SLOP, aside) && isFree({ isUp: down < 0, isOnHandle });
  };
  const release = () => onRelease(last.y - start.y, velocity);

  const sheet: GestureResponderHandlers = {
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
  // Asked after the sheet, which lies around it.
  const handle: GestureResponderHandlers = {
    onStartShouldSetResponderCapture() {
      isOnHandle = true;
      return false;
    },
  };
  return { sheet, handle };
}
