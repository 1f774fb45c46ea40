import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { usePageRoom } from './page/usePageRoom';

export type GrowingListProps<Item> = {
  items: readonly Item[];
  renderItem: (item: Item) => ReactElement;
  header?: ReactElement;
  /** Takes what is left of the height. */
  footer?: ReactElement | null;
  /** Called once for each length of the list, when less than seven tenths of a view are left below. */
  onEndNear?: () => void;
  /** Told while the list is scrolled which row the player sees, as far as that can be guessed. */
  onSee?: (row: number) => void;
  /** About how high a row is, before it is drawn. */
  rowHeight?: number;
  /** How far the list has been scrolled, at every step of the way. */
  onOffset?: (offset: number) => void;
  contentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A row like the others: else a phone would hold on to the footer, and follow it down when the first page arrives. */
const HEADER = { _id: 'header' };
const holdFirst = { minIndexForVisible: 0 };

/** A long list of which only the rows near the window exist. In a `Page` it keeps clear of the bars. */
export function GrowingList<Item extends { _id: string }>(props: GrowingListProps<Item>) {
  const { testID, items, renderItem, header, footer, onEndNear, onSee, onOffset } = props;
  const room = usePageRoom();
  const { paddingTop = room.top, ...content } =
    StyleSheet.flatten(props.contentContainerStyle) ?? {};
  return (
    <FlatList
      testID={testID}
      data={[HEADER, ...items]}
      keyExtractor={({ _id }) => _id}
      renderItem={({ item }) => {
        if (item !== HEADER) return renderItem(item as Item);
        // The bar's room is in it: at the top, where the phone holds it, nothing moves when the bar grows.
        return <View style={[styles.header, { paddingTop }]}>{header}</View>;
      }}
      ListFooterComponent={footer}
      ListFooterComponentStyle={{ flexGrow: 1 }}
      // Rows that arrive above do not push away what the player looks at.
      maintainVisibleContentPosition={holdFirst}
      keyboardShouldPersistTaps="handled"
      onEndReached={onEndNear}
      onEndReachedThreshold={0.7}
      scrollEventThrottle={32}
      onScroll={({ nativeEvent: { contentOffset, contentSize } }) => {
        onSee?.(Math.floor((contentOffset.y / contentSize.height) * items.length));
        onOffset?.(contentOffset.y);
      }}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[{ flexGrow: 1, paddingBottom: room.bottom }, content]}
    />
  );
}

/** What takes no room cannot be held on to. */
const styles = StyleSheet.create({ header: { minHeight: 1 } });
