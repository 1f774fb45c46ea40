/*
 * Starts a refresh of both balances on mounting and returns what the store holds, so the component
 * renders again when a value there changes.
 */
import { useEffect } from 'react';
import { generalSlice } from '@/core/store/general';
import { passSlice } from '@/core/store/pass';
import { useSlice } from '@/core/store/useSlice';
import { refreshLifelineCount } from '@/wallet/services/refreshLifelineCount';
import { refreshZelkAmounts } from '@/wallet/services/refreshZelkAmounts';

/** What the player can use or spend, read anew when the lobby opens. */
export function useBalances() {
  // Neither refresh is awaited: until they are through, the caller sees the values from before.
  useEffect(() => {
    void refreshZelkAmounts();
    void refreshLifelineCount();
  }, []);
  return {
    lifelineCount: useSlice(
      passSlice,
      ({ lifelineCountInfo }) => lifelineCountInfo.availableLifelineCount,
    ),
    zelkBalance: useSlice(generalSlice, ({ zelkAmount }) => zelkAmount),
  };
}
