import { StyleSheet, View } from 'react-native';
import { BalanceChips } from '@/wallet/parts/BalanceChips';
import { openBalances } from '@/wallet/services/openBalances';

/** Both balances, under the title of the arenas' screens. A press opens the balance. */
export const BalanceTopBar = () => (
  <View style={styles.row}>
    <BalanceChips testID="arena" onPress={openBalances} />
  </View>
);

const styles = StyleSheet.create({
  // The chips' pictures stand out at their start.
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingStart: 8 },
});
