import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type NativeScrollEvent } from 'react-native';
import { createSignal } from '@/core/kit/createSignal';
import { isShallowEqual } from '@/core/kit/isShallowEqual';
import { SteadyRow } from '@/widgets/SteadyRow';
import { usePageWidth } from '@/widgets/usePageWidth';
import { followCard } from '../../rules/followCard';
import { getShownCards } from '../../rules/getShownCards';
import { TILE_WIDTH } from './ViewAllTile';

type Props<Item> = {
  items: readonly Item[];
  cardWidth: number;
  height: number;
  renderCard: (item: Item) => ReactNode;
  /** Follows the last card: a `ViewAllTile`. */
  end?: ReactNode;
  testID?: string;
};

const GAP = 16;

/**
 * A row of cards to swipe through. However many there are, only those near the window exist. The card that the player
 * looks at stays in its place when others come and go.
 */
export function CardRow<Item extends { _id: string }>(props: Props<Item>) {
  const { items, cardWidth, height, renderCard, end, testID } = props;
  const viewWidth = usePageWidth();
  const step = cardWidth + GAP;
  /** How far the player has scrolled it; `shift` is what it has moved by itself. */
  const [scrolled] = useState(() => createSignal(0));
  // An iPhone goes back to the end of a row that becomes shorter, before it goes along with what is seen: the room of
  // the cards that have gone stays until it has done so.
  const [row, setRow] = useState({ items, offset: 0, shift: 0, room: 0 });
  /** A finger can pull the row beyond its ends. */
  const clamp = (x: number, count: number) =>
    Math.max(0, Math.min(x, 2 * GAP + count * step + (end ? TILE_WIDTH : 0) - viewWidth));
  if (row.items !== items) {
    const offset = clamp(scrolled.get() + row.shift, row.items.length);
    const wanted = offset + followCard(row.items, items, { offset, step });
    const next = clamp(wanted, items.length);
    const gone = Math.max(0, row.items.length - items.length);
    const shift = row.shift + next - offset;
    setRow({ items, offset: next, shift, room: next === offset ? 0 : gone * step });
  }
  const { from, to } = getShownCards(row.offset, viewWidth, step, items.length);
  const follow = ({ contentOffset: { x } }: NativeScrollEvent) => {
    scrolled.set(x - row.shift);
    const next = getShownCards(x, viewWidth, step, items.length);
    if (row.room || !isShallowEqual(next, { from, to })) {
      setRow((now) => ({ ...now, offset: x, room: 0 }));
    }
  };
  return (
    <SteadyRow
      testID={testID}
      shift={row.shift}
      getOffset={() => scrolled.get() + row.shift}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={32}
      onScroll={(event) => follow(event.nativeEvent)}
      style={{ height }}
      contentContainerStyle={{ paddingLeft: GAP, paddingRight: GAP + row.room }}
    >
      <View style={{ width: from * step }} />
      {items.slice(from, to).map((item) => (
        <View key={item._id} style={[styles.place, { width: step }]}>
          {renderCard(item)}
        </View>
      ))}
      <View style={{ width: (items.length - to) * step }} />
      {end}
    </SteadyRow>
  );
}

const styles = StyleSheet.create({ place: { alignItems: 'flex-start' } });
