/*
 * Puts the rows into a scroll view and leaves it to CSS to skip drawing those out of sight.
 * Layout, content size and scrolling each report their part of the measures to `look`, which
 * decides from all three whether the end is near. Scrolling also tells the caller the offset and a
 * guess at the visible row.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import type { GrowingListProps } from './GrowingList';
import { usePageRoom } from './page/usePageRoom';

/**
 * The browser itself leaves out the rows that are not seen. React Native's list would do it in
 * script, and cost 15 kB of it.
 */
export function GrowingList<Item extends { _id: string }>(props: GrowingListProps<Item>) {
  const { items, renderItem, header, footer, onEndNear, onSee, onOffset } = props;
  const { contentContainerStyle, testID, rowHeight = 200 } = props;
  const { top, bottom } = usePageRoom();
  // `auto` lets the browser use a row's last drawn height. Until there is one, `rowHeight` stands
  // in, so a poor guess shifts the scroll bar.
  const row = { contentVisibility: 'auto', containIntrinsicSize: `auto ${rowHeight}px` };
  // Kept in a ref, so that scrolling draws nothing anew. `toldAt` is the content height for which
  // `onEndNear` was last called.
  const measures = useRef({ view: 0, content: 0, offset: 0, toldAt: 0 });
  // With a view of 800 the end is near below 560: content 3000 at offset 1700 leaves 500 and calls
  // once. Further steps at 3000 stay silent until the list grows or the player leaves the zone,
  // which sets `toldAt` back to 0. Empty content calls nothing, as its height equals that first 0.
  const look = (change: Partial<typeof measures.current>) => {
    const now = Object.assign(measures.current, change);
    const isNear = now.content - now.offset - now.view < 0.7 * now.view;
    if (isNear && now.toldAt !== now.content) onEndNear?.();
    now.toldAt = isNear ? now.content : 0;
  };
  return (
    <ScrollView
      testID={testID}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={32}
      onLayout={({ nativeEvent }) => look({ view: nativeEvent.layout.height })}
      onContentSizeChange={(_, content) => look({ content })}
      onScroll={({ nativeEvent: { contentOffset, contentSize } }) => {
        look({ offset: contentOffset.y });
        // Takes rows as equally high and counts the header in: 1000 of 4000 with 20 items gives
        // row 5.
        onSee?.(Math.floor((contentOffset.y / contentSize.height) * items.length));
        onOffset?.(contentOffset.y);
      }}
      contentContainerStyle={[
        styles.content,
        { paddingTop: top, paddingBottom: bottom },
        contentContainerStyle,
      ]}
    >
      {header}
      {items.map((item) => (
        <View key={item._id} style={row as ViewStyle}>
          {renderItem(item)}
        </View>
      ))}
      <View style={styles.footer}>{footer}</View>
    </ScrollView>
  );
}

/**
 * Both grow, so under a short list the footer fills the height that is left.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  footer: { flexGrow: 1 },
});
