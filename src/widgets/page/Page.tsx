import { useMemo, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { BAR_HEIGHT, BELOW_TITLE, TopBar, type TopBarProps } from '../TopBar';
import { PageRoomContext } from './usePageRoom';

type Props = {
  /** Lies over the top; without one the page reaches from edge to edge. */
  bar?: TopBarProps;
  /** In place of `bar`: one of the page's own, which keeps clear of the phone's by `usePageRoom`. */
  head?: ReactNode;
  /** Content begins beside the back button, not below it: a picture, say, while the bar is clear. */
  startsBesideBar?: boolean;
  /** What stays in sight at the bottom: a `PageFoot`. */
  foot?: ReactNode;
  /** A `PageScroll`, an `EndlessList`, an `AbsentState` or a `PageBody`: each finds its room by itself. */
  children: ReactNode;
  /** Laid over the page's own ground. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The frame of a screen: its ground, the bar over it, the buttons at its foot, and room for the rest. */
export function Page(props: Props) {
  const { bar, head, startsBesideBar = false, foot, children, style, testID } = props;
  const { backgroundThemePrimary } = useColors();
  const insets = useInsets();
  const hasHead = Boolean(head);
  const hasFoot = Boolean(foot);
  const isBelowBar = bar !== undefined && !startsBesideBar;
  const below = isBelowBar && bar.customBottomComponent ? BELOW_TITLE : 0;
  const room = useMemo(
    () => ({
      top: hasHead ? 16 : insets.top + (isBelowBar ? BAR_HEIGHT + below + 16 : 12),
      bottom: hasFoot ? 20 : insets.bottom + 20,
    }),
    [insets, hasHead, isBelowBar, below, hasFoot],
  );
  const headRoom = useMemo(() => ({ top: insets.top + 8, bottom: 8 }), [insets]);
  return (
    <View testID={testID} style={[styles.page, { backgroundColor: backgroundThemePrimary }, style]}>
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
