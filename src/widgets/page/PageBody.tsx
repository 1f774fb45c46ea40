import { useMemo, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { noRoom, PageRoomContext, usePageRoom } from './usePageRoom';

type Props = {
  children: ReactNode;
  /** Something in it scrolls to the very end of the page, below what stands still. */
  scrollsInside?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A page's content when it fits the window as a whole, or has a part that stands still. */
export function PageBody({ children, scrollsInside = false, style }: Props) {
  const { top, bottom } = usePageRoom();
  const left = useMemo(
    () => (scrollsInside ? { top: 0, bottom } : noRoom),
    [scrollsInside, bottom],
  );
  return (
    <View
      style={[styles.body, { paddingTop: top, paddingBottom: scrollsInside ? 0 : bottom }, style]}
    >
      <PageRoomContext value={left}>{children}</PageRoomContext>
    </View>
  );
}

const styles = StyleSheet.create({ body: { flex: 1 } });
