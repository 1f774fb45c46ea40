import { useOnVisit } from '@/core/navigation/useOnVisit';
import { generalSlice } from '@/core/store/general';
import { useSlice } from '@/core/store/useSlice';
import { refreshWalletAmount } from '../../services/refreshWalletAmount';
import { refreshZelkAmounts } from '../../services/refreshZelkAmounts';

export type Balances = {
  /** All of them, also those that expire. */
  zelk: number;
  promotionalZelk: number;
  /** Rupees. */
  wallet: number;
};

/** What the player owns: as the store has it, and at every visit as the service has it. */
export function useBalances(): Balances {
  useOnVisit(() => {
    void refreshWalletAmount();
    void refreshZelkAmounts();
  });
  return useSlice(generalSlice, ({ zelkAmount, promotionalZelkAmount, walletAmount }) => ({
    zelk: zelkAmount,
    promotionalZelk: promotionalZelkAmount,
    wallet: walletAmount,
  }));
}
