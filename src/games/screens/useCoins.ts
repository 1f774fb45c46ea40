import { generalSlice } from '@/core/store/general';
import { useSlice } from '@/core/store/useSlice';

type Quiz = { isForVisitors: boolean };

/** The player's Zelks, once they are known. A visitor's level earns none, and shows the coins won in it. */
export function useCoins({ isForVisitors }: Quiz, won: number): number | undefined {
  const zelks = useSlice(generalSlice, (state) =>
    state.isZelkAmountKnown ? state.zelkAmount : undefined,
  );
  return isForVisitors ? won : zelks;
}
