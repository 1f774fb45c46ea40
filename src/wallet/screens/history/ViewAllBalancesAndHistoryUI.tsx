import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { TopBar } from '@/widgets/TopBar';
import type { Currency } from '../../rules/handleTransactions';
import { FilterChips } from './FilterChips';
import type { HistoryFilter } from './historyFilters';

type Props = {
  flow: Currency;
  filter: HistoryFilter;
  onFilterChange: (filter: HistoryFilter) => void;
  onBackPress: () => void;
  /** The list. */
  children: ReactNode;
};

export function ViewAllBalancesAndHistoryUI(props: Props) {
  const { flow, onBackPress, children } = props;
  const { backgroundThemePrimary } = useColors();
  const { translationFn } = useCustomTranslation();
  const title = flow === 'zelks' ? textKeys.zelksHistory : textKeys.walletHistory;
  return (
    <View testID="history" style={[styles.screen, { backgroundColor: backgroundThemePrimary }]}>
      <TopBar
        title={translationFn(title)}
        onBackPress={onBackPress}
        customBottomComponent={<FilterChips {...props} />}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
