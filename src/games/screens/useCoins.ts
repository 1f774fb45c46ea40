import { useOnVisit } from '@/core/navigation/useOnVisit';
import { generalSlice } from '@/core/store/general';
import { useSlice } from '@/core/store/useSlice';
import { refreshZelkAmounts } from '@/wallet/services/refreshZelkAmounts';

type Quiz = { isForVisitors: boolean };

/** The player's Zelks, once they are known. A visitor's level earns none, and shows the coins won in it. */
export function useCoins({ isForVisitors }: Quiz, won: number): number | undefined {
  useOnVisit(() => void refreshZelkAmounts());
  const zelks = useSlice(generalSlice, (state) =>
    state.isZelkAmountKnown ? state.zelkAmount : undefined,
  );
  return isForVisitors ? won : zelks;
}
