/*
 * Frames the history: a bar with title, back button and filter chips, and below it whichever list
 * the controller passes as children. It keeps no state.
 */
import type { ReactNode } from 'react';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { Page } from '@/widgets/page/Page';
import type { Currency } from '../../rules/handleTransactions';
import { FilterChips } from './FilterChips';
import type { HistoryFilter } from './historyFilters';

type Props = {
  flow: Currency;
  filter: HistoryFilter;
  onFilterChange: (filter: HistoryFilter) => void;
  onBackPress: () => void;
  /** The list of transactions or payout links. */
  children: ReactNode;
};

export function ViewAllBalancesAndHistoryUI(props: Props) {
  // All props are spread into FilterChips as well, so flow, filter and onFilterChange must keep
  // the names that it expects.
  const { flow, onBackPress, children } = props;
  const { translationFn } = useCustomTranslation();
  const title = flow === 'zelks' ? textKeys.zelksHistory : textKeys.walletHistory;
  return (
    <Page
      testID="history"
      bar={{
        title: translationFn(title),
        onBackPress,
        customBottomComponent: <FilterChips {...props} />,
      }}
    >
      {children}
    </Page>
  );
}
