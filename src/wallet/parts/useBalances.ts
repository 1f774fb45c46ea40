import { useOnVisit } from '@/core/navigation/useOnVisit';
import { generalSlice } from '@/core/store/general';
import { useSlice } from '@/core/store/useSlice';
import { refreshWalletAmount } from '../services/refreshWalletAmount';
import { refreshZelkAmounts } from '../services/refreshZelkAmounts';

export type Balances = {
  /** All of them, also those that expire. */
  zelk: number;
  promotionalZelk: number;
  /** Rupees. */
  wallet: number;
  /** Until the service has said what the player owns, 0 says nothing. */
  isZelkKnown: boolean;
  isWalletKnown: boolean;
};

/** What the player owns: as the store has it, and at every visit as the service has it. */
export function useBalances(): Balances {
  useOnVisit(() => {
    void refreshWalletAmount();
    void refreshZelkAmounts();
  });
  return useSlice(generalSlice, (general) => ({
    zelk: general.zelkAmount,
    promotionalZelk: general.promotionalZelkAmount,
    wallet: general.walletAmount,
    isZelkKnown: general.isZelkAmountKnown,
    isWalletKnown: general.isWalletAmountKnown,
  }));
}
