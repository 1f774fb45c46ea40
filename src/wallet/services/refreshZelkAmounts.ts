import { statusString } from '@/core/config/statusString';
import { newestOnly } from '@/core/kit/newestOnly';
import { samePlayer } from '@/core/services/samePlayer';
import { generalSlice } from '@/core/store/general';
import { zelkService } from './zelkService';

const ask = newestOnly();

/**
 * Reads the Zelks into the store and resolves with how many there are. None left is a balance too;
 * only when the call failed do the amounts stay as they were.
 */
export async function refreshZelkAmounts(): Promise<number> {
  const isWanted = samePlayer();
  const isNewest = ask();
  const { status, data, promotionalZelkBalance } = await zelkService.getZelkBalance();
  // An answer from before the last change is no longer true.
  if (status === statusString.success && isWanted() && isNewest()) {
    if (typeof data === 'number') generalSlice.updateZelksAmount(data);
    if (typeof promotionalZelkBalance === 'number')
      generalSlice.updatePromotionalZelksAmount(promotionalZelkBalance);
  }
  return generalSlice.get().zelkAmount;
}
