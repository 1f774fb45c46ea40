import { StyleSheet, View } from 'react-native';
import { BalanceChips } from '@/wallet/parts/BalanceChips';
import { openBalances } from '@/wallet/services/openBalances';

/** Under the title of the arenas' screens: what can be paid with, and the way to more of it. */
export const BalanceTopBar = () => (
  <View style={styles.row}>
    <BalanceChips testID="arena" onPress={openBalances} />
  </View>
);

/** How far it lets the bar reach down. */
export const BALANCE_BAR_HEIGHT = 46;

const styles = StyleSheet.create({
  // The pictures overhang their chips.
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingStart: 8 },
});
