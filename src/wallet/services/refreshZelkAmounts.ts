import { generalSlice } from '@/core/store/general';
import { balanceReader } from './balanceReader';
import { zelkService } from './zelkService';

const read = balanceReader(zelkService.getZelkBalance, ({ data, promotionalZelkBalance }) => {
  generalSlice.updateZelksAmount(Number(data) || 0);
  generalSlice.updatePromotionalZelksAmount(Number(promotionalZelkBalance) || 0);
});

/**
 * Reads the Zelks into the store and resolves with how many there are. None left is a balance too;
 * only when the call failed do the amounts stay as they were, until the service can be asked again.
 */
export async function refreshZelkAmounts(): Promise<number> {
  await read();
  return generalSlice.get().zelkAmount;
}
