import { useOnVisit } from '@/core/navigation/useOnVisit';
import { generalSlice } from '@/core/store/general';
import { useSlice } from '@/core/store/useSlice';
import { refreshWalletAmount } from '../services/refreshWalletAmount';
import { refreshZelkAmounts } from '../services/refreshZelkAmounts';

export type Balances = {
  /** With those that expire. */
  zelk: number;
  promotionalZelk: number;
  /** Rupees. */
  wallet: number;
  /** Whether the service has told the balances yet: until then they are 0. */
  isZelkKnown: boolean;
  isWalletKnown: boolean;
};

/** What the player owns, from the store; each visit to the screen asks the service anew. */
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
