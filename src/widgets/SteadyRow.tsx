import { ScrollView, StyleSheet, View, type ScrollViewProps } from 'react-native';

export type SteadyRowProps = Omit<ScrollViewProps, 'horizontal'> & {
  /** How far what is seen has moved within the row since it was first drawn. */
  shift: number;
};

/** A row to scroll through that goes along when what is seen in it moves: it stays where it is on the screen. */
export const SteadyRow = ({ shift, children, ...props }: SteadyRowProps) => (
  <ScrollView {...props} horizontal maintainVisibleContentPosition={holdFirst}>
    {/* The phone holds the first child that is seen. This one is always seen, and never goes as a card may. */}
    <View style={[styles.held, { left: shift }]} />
    {children}
  </ScrollView>
);

const holdFirst = { minIndexForVisible: 0 };

const styles = StyleSheet.create({
  held: { position: 'absolute', top: 0, bottom: 0, right: 0, pointerEvents: 'none' },
});
