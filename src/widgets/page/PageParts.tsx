import {
  createContext,
  useContext,
  useEffect,
  useId,
  useRef,
  useState,
  useSyncExternalStore,
  type ReactNode,
} from 'react';
import {
  StyleSheet,
  View,
  type LayoutRectangle,
  type ScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { fingers } from '../fingers';
import { PageScroll } from './PageScroll';

/** Tells where a part is; without a place it has gone. */
const PartsContext = createContext<(part: string, place?: LayoutRectangle) => void>(
  () => undefined,
);

/**
 * A page whose parts come and go by themselves, each in its `PagePart`. The one in the middle of the window stays where
 * it is meanwhile; at the very top the player sees what comes there.
 */
export function PageParts({ children, ...props }: Omit<ScrollViewProps, 'horizontal'>) {
  const [places] = useState(() => new Map<string, LayoutRectangle>());
  const scrolled = useRef({ offset: 0, middle: 0, room: 0 });
  const [held, hold] = useState<number>();
  function look() {
    const { offset, middle, room } = scrolled.current;
    const parts = [...places.values()].sort(
      (one, other) => one.y - other.y || one.height - other.height,
    );
    const at = parts.findIndex(({ y, height }) => y + height > middle || height > room);
    if (offset >= 1) hold(Math.max(0, at) + 1);
    // Nothing before the page has been scrolled: Android would hold the last part of one that has not been shown yet,
    // and go there. But never nothing again: an iPhone would go after what it has held before.
    else hold((last) => (last === undefined ? undefined : 0));
  }
  const tell = useStableCallback((part: string, place?: LayoutRectangle) => {
    if (place) places.set(part, place);
    else places.delete(part);
    look();
  });
  return (
    <PartsContext value={tell}>
      <PageScroll
        {...props}
        maintainVisibleContentPosition={
          held === undefined ? undefined : { minIndexForVisible: held }
        }
        scrollEventThrottle={32}
        onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
          const offset = contentOffset.y;
          const way = contentSize.height - layoutMeasurement.height;
          // When a longer part went above the one that is held, an iPhone would scroll beyond the start, and stay there:
          // it goes back to the new end of the page first, and then along with what it holds.
          const room = Math.min(offset, way / 2);
          scrolled.current = { offset, middle: offset + layoutMeasurement.height / 2, room };
          look();
        }}
      >
        {/* What the phone holds at the very top: it never moves. */}
        <View style={styles.top} />
        {children}
      </PageScroll>
    </PartsContext>
  );
}

/**
 * The place of a part. It stays when there is nothing in it: an iPhone uses a view that has gone for something else,
 * and would follow that. The `gap` above the part comes and goes with it.
 */
export function PagePart({
  children,
  style,
}: {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}) {
  const id = useId();
  const tell = useContext(PartsContext);
  useEffect(() => () => tell(id), [id, tell]);
  return (
    <View
      // Else all parts are taken out and put back when the page begins to hold one.
      collapsable={false}
      onLayout={({ nativeEvent }) => tell(id, nativeEvent.layout)}
      style={style}
    >
      <View />
      {useOnceFree(children)}
    </View>
  );
}

/** What comes while a finger lies on the screen waits until it has gone: the page may have to move. */
function useOnceFree(children: ReactNode) {
  const [shown, show] = useState(children);
  const getWanted = () => (fingers.areDown() ? shown : children);
  const wanted = useSyncExternalStore(fingers.subscribe, getWanted, getWanted);
  if (shown !== wanted) show(wanted);
  return wanted;
}

const styles = StyleSheet.create({ top: { position: 'absolute', top: 0, height: 1 } });
