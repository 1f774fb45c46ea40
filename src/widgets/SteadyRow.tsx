import { Children, useLayoutEffect, useRef, type ComponentRef } from 'react';
import { ScrollView, StyleSheet, View, type ScrollViewProps } from 'react-native';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { useIsFocused } from '@/core/navigation/useRoute';

export type SteadyRowProps = Omit<ScrollViewProps, 'horizontal'> & {
  /** How far what is seen has moved within the row since it was first drawn. */
  shift: number;
  /** How far it is scrolled, with that. */
  getOffset: () => number;
};

/** A row to scroll through that goes along when what is seen in it moves: it stays where it is on the screen. */
export function SteadyRow({ shift, getOffset, children, ...props }: SteadyRowProps) {
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  const isFocused = useIsFocused();
  const find = useStableCallback(getOffset);
  const cards = Children.toArray(children);
  useLayoutEffect(() => {
    // Below another screen Android moves no row.
    if (isFocused) row.current?.scrollTo({ x: find(), animated: false });
  }, [find, isFocused]);
  return (
    <ScrollView
      {...props}
      ref={row}
      horizontal
      maintainVisibleContentPosition={{ minIndexForVisible: cards.length }}
    >
      {cards}
      {/* What the phone holds: it never goes as a card may, and is the last because Android takes the last of a row that has not been shown yet. */}
      <View style={[styles.held, { left: shift }]} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  held: { position: 'absolute', top: 0, bottom: 0, right: 0, pointerEvents: 'none' },
});
