import { statusString } from '@/core/config/statusString';
import { samePlayer } from '@/core/services/samePlayer';
import { generalSlice } from '@/core/store/general';
import { zelkService } from './zelkService';

/**
 * Reads the Zelks into the store and resolves with how many there are. None left is a balance too;
 * only when the call failed do the amounts stay as they were.
 */
export async function refreshZelkAmounts(): Promise<number> {
  const isWanted = samePlayer();
  const { status, data, promotionalZelkBalance } = await zelkService.getZelkBalance();
  if (status === statusString.success && isWanted()) {
    if (typeof data === 'number') generalSlice.updateZelksAmount(data);
    if (typeof promotionalZelkBalance === 'number')
      generalSlice.updatePromotionalZelksAmount(promotionalZelkBalance);
  }
  return generalSlice.get().zelkAmount;
}
