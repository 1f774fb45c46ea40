import { generalSlice } from '@/core/store/general';
import { balanceReader } from './balanceReader';
import { zelkService } from './zelkService';

/** Reads the Zelks into the store; they stay as they were until the service answers. */
export const refreshZelkAmounts = balanceReader(
  zelkService.getZelkBalance,
  ({ data, promotionalZelkBalance }) => {
    generalSlice.updateZelksAmount(Number(data) || 0);
    generalSlice.updatePromotionalZelksAmount(Number(promotionalZelkBalance) || 0);
  },
);
