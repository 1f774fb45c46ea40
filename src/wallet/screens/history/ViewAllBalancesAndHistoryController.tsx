/*
 * Holds the chosen filter of the history screen and picks the list that goes with it: payout links
 * for 'withdrawals', transactions for the rest. The chips report a press, the state changes, and
 * the list below is mounted afresh under a new key. Each list loads its own pages.
 */
import { useState } from 'react';
import { routes } from '@/core/config/routes';
import { usePages } from '@/core/kit/usePages';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import { RecentTransactionView } from '../../parts/transactions/RecentTransactionView';
import type { Currency } from '../../rules/handleTransactions';
import { walletService } from '../../services/walletService';
import { zelkService } from '../../services/zelkService';
import type { HistoryFilter } from './historyFilters';
import { PayoutLinks } from './PayoutLinks';
import { ViewAllBalancesAndHistoryUI } from './ViewAllBalancesAndHistoryUI';

/** The whole history of one balance, and of the wallet also the links that pay money out. */
export function ViewAllBalancesAndHistoryController() {
  // Opened without a flow, the screen shows the Zelks.
  const { flow = 'zelks' } = useScreenData(routes.viewAllBalancesAndHistory);
  // The count of presses is the key of the list. Pressing 'credit' twice takes it from 0 to 1 to
  // 2, so the second press also mounts a new list, though the filter stays the same.
  const [{ filter, press }, choose] = useState({ filter: 'all' as HistoryFilter, press: 0 });
  return (
    <ViewAllBalancesAndHistoryUI
      flow={flow}
      filter={filter}
      // A press on the filter that is chosen already reads its list again.
      onFilterChange={(next) => choose({ filter: next, press: press + 1 })}
      onBackPress={() => navigation.pop()}
    >
      {filter === 'withdrawals' ? (
        <PayoutLinks key={press} />
      ) : (
        <Transactions key={press} flow={flow} filter={filter} />
      )}
    </ViewAllBalancesAndHistoryUI>
  );
}

const PAGE = 20;

function Transactions({ flow, filter }: { flow: Currency; filter: HistoryFilter }) {
  const { getAllZelkTransactions } = zelkService;
  const { getAllWalletTransactions } = walletService;
  // The chosen method is called without its service in front, so neither of the two may depend on
  // `this`.
  const load = flow === 'zelks' ? getAllZelkTransactions : getAllWalletTransactions;
  const pages = usePages({
    key: `${flow} ${filter}`,
    load: (page) => load(page, PAGE, filter),
  });
  return <RecentTransactionView testID="history.transactions" flow={flow} pages={pages} />;
}
