import { useLayoutEffect, useRef, type ComponentRef } from 'react';
import { ScrollView, StyleSheet, View, type ScrollViewProps } from 'react-native';
import { useNewest } from '@/core/kit/useNewest';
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
  const find = useNewest(getOffset);
  useLayoutEffect(() => {
    // Below another screen Android moves no row.
    if (isFocused) row.current?.scrollTo({ x: find(), animated: false });
  }, [find, isFocused]);
  return (
    <ScrollView {...props} ref={row} horizontal maintainVisibleContentPosition={holdFirst}>
      {/* The phone holds the first child that is seen. This one is always seen, and never goes as a card may. */}
      <View style={[styles.held, { left: shift }]} />
      {children}
    </ScrollView>
  );
}

const holdFirst = { minIndexForVisible: 0 };

const styles = StyleSheet.create({
  held: { position: 'absolute', top: 0, bottom: 0, right: 0, pointerEvents: 'none' },
});
