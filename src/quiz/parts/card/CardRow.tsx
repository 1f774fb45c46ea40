import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type NativeScrollEvent } from 'react-native';
import { isShallowEqual } from '@/core/kit/isShallowEqual';
import { usePageWidth } from '@/widgets/usePageWidth';
import { getShownCards } from '../../rules/getShownCards';

type Props<Item> = {
  items: readonly Item[];
  cardWidth: number;
  height: number;
  renderCard: (item: Item) => ReactNode;
  /** Follows the last card. */
  end?: ReactNode;
  testID?: string;
};

const GAP = 16;

/** A row of cards to swipe through. However many there are, only those near the window exist. */
export function CardRow<Item extends { _id: string }>(props: Props<Item>) {
  const { items, cardWidth, height, renderCard, end, testID } = props;
  const viewWidth = usePageWidth();
  const step = cardWidth + GAP;
  const [offset, setOffset] = useState(0);
  const { from, to } = getShownCards(offset, viewWidth, step, items.length);
  const follow = ({ contentOffset: { x } }: NativeScrollEvent) => {
    const next = getShownCards(x, viewWidth, step, items.length);
    if (!isShallowEqual(next, { from, to })) setOffset(x);
  };
  return (
    <ScrollView
      horizontal
      testID={testID}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={32}
      onScroll={(event) => follow(event.nativeEvent)}
      style={{ height }}
      contentContainerStyle={styles.row}
    >
      <View style={{ width: from * step }} />
      {items.slice(from, to).map((item) => (
        <View key={item._id} style={[styles.place, { width: step }]}>
          {renderCard(item)}
        </View>
      ))}
      <View style={{ width: (items.length - to) * step }} />
      {end}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: GAP },
  place: { alignItems: 'flex-start' },
});
