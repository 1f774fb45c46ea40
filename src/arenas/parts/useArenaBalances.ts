/*
 * Asks for fresh wallet and Zelk amounts at a visit and hands out what the store holds.
 */
import { useOnVisit } from '@/core/navigation/useOnVisit';
import { isUserLoggedIn } from '@/core/services/http';
import { generalSlice } from '@/core/store/general';
import { useSlice } from '@/core/store/useSlice';
import { refreshWalletAmount } from '@/wallet/services/refreshWalletAmount';
import { refreshZelkAmounts } from '@/wallet/services/refreshZelkAmounts';
import type { ArenaBalances } from '../rules/payingBalance';

/** Both balances as the store has them, and at every visit as the service has them. */
export function useArenaBalances(): ArenaBalances {
  useOnVisit(() => {
    // Without a login neither request is sent.
    if (!isUserLoggedIn()) return;
    // The two requests run side by side and nobody waits for them.
    void refreshWalletAmount();
    void refreshZelkAmounts();
  });
  // Undefined means not known yet, which differs from a balance of 0.
  return useSlice(generalSlice, (state) => ({
    zelk: state.isZelkAmountKnown ? state.zelkAmount : undefined,
    wallet: state.isWalletAmountKnown ? state.walletAmount : undefined,
  }));
}
