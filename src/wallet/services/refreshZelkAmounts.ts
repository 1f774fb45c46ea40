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
    keep({ data, promotionalZelkBalance }) {
      generalSlice.updateZelksAmount(Number(data) || 0);
      generalSlice.updatePromotionalZelksAmount(Number(promotionalZelkBalance) || 0);
    },
  });
  return generalSlice.get().zelkAmount;
}
