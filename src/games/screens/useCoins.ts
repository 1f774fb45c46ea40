import { useUser } from '@/core/services/useUser';
import { generalSlice } from '@/core/store/general';
import { useSlice } from '@/core/store/useSlice';

/** The player's Zelks, once they are known. A visitor has none, and sees the coins won in this level. */
export function useCoins(won: number): number | undefined {
  const isPlayer = useUser() !== undefined;
  const zelks = useSlice(generalSlice, (state) =>
    state.isZelkAmountKnown ? state.zelkAmount : undefined,
  );
  return isPlayer ? zelks : won;
}
