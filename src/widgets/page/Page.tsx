import { useMemo, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { outOfSight } from '../layers/outOfSight';
import { BAR_HEIGHT, BELOW_TITLE, TopBar, type TopBarProps } from '../TopBar';
import { useIsLow } from './useIsLow';
import { PageRoomContext, type PageRoom } from './usePageRoom';

type Props = {
  /** Lies over the top; without one the page reaches from edge to edge. */
  bar?: TopBarProps;
  /** In place of `bar`: one of the page's own, which keeps clear of the phone's by `usePageRoom`. */
  head?: ReactNode;
  /** Content begins beside the back button, not below it: a picture, say, while the bar is clear. */
  startsBesideBar?: boolean;
  /** Played against the clock: everything is in sight at once, and a low window needs every point. */
  isGame?: boolean;
  /** Something of the screen's own lies over all of it. */
  isCovered?: boolean;
  /** What stays in sight at the bottom: a `PageFoot`. */
  foot?: ReactNode;
  /** A `PageScroll`, an `EndlessList`, an `AbsentState` or a `PageBody`: each finds its room by itself. */
  children: ReactNode;
  /** Laid over the page's own ground. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

function useRoom(props: Props): PageRoom {
  const { bar, startsBesideBar = false, isGame = false } = props;
  const insets = useInsets();
  const isLow = useIsLow();
  const hasHead = Boolean(props.head);
  const hasFoot = Boolean(props.foot);
  const isBelowBar = bar !== undefined && !startsBesideBar;
  const below = isBelowBar && bar.customBottomComponent ? BELOW_TITLE : 0;
  const air = isGame && isLow ? 6 : 12;
  return useMemo(
    () => ({
      top: hasHead ? 16 : insets.top + (isBelowBar ? BAR_HEIGHT + below + 16 : air),
      bottom: hasFoot ? 20 : insets.bottom + (isGame ? air : 20),
    }),
    [insets, hasHead, isBelowBar, below, hasFoot, isGame, air],
  );
}

/** The frame of a screen: its ground, the bar over it, the buttons at its foot, and room for the rest. */
export function Page(props: Props) {
  const { bar, head, foot, isCovered = false, children, style, testID } = props;
  const { backgroundThemePrimary } = useColors();
  const { top } = useInsets();
  const room = useRoom(props);
  const headRoom = useMemo(() => ({ top: top + 8, bottom: 8 }), [top]);
  return (
    <View
      testID={testID}
      aria-hidden={isCovered}
      style={[
        styles.page,
        { backgroundColor: backgroundThemePrimary },
        style,
        isCovered && outOfSight,
      ]}
    >
      {head ? <PageRoomContext value={headRoom}>{head}</PageRoomContext> : null}
      <PageRoomContext value={room}>
        {bar ? <TopBar {...bar} /> : null}
        {children}
        {foot}
      </PageRoomContext>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden' } });
