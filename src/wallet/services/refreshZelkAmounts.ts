import { statusString } from '@/core/config/statusString';
import { newestOnly } from '@/core/kit/newestOnly';
import { samePlayer } from '@/core/services/samePlayer';
import { generalSlice } from '@/core/store/general';
import { readBalance } from './readBalance';
import { zelkService } from './zelkService';

const ask = newestOnly();

/**
 * Reads the Zelks into the store and resolves with how many there are. None left is a balance too;
 * only when the call failed do the amounts stay as they were, until the service can be asked again.
 */
export async function refreshZelkAmounts(): Promise<number> {
  const isSame = samePlayer();
  const isNewest = ask();
  await readBalance({
    ask: zelkService.getZelkBalance,
    // An answer from before the last change is no longer true.
    isWanted: () => isSame() && isNewest(),
    keep({ status, data, promotionalZelkBalance }) {
      if (status !== statusString.success) return;
      if (typeof data === 'number') generalSlice.updateZelksAmount(data);
      if (typeof promotionalZelkBalance === 'number')
        generalSlice.updatePromotionalZelksAmount(promotionalZelkBalance);
    },
  });
  return generalSlice.get().zelkAmount;
}
