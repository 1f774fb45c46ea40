import { generalSlice } from '@/core/store/general';
import { ownReader } from './ownReader';
import { zelkService } from './zelkService';

/** Reads the Zelks into the store; they stay as they were until the service answers. */
export const refreshZelkAmounts = ownReader(
  zelkService.getZelkBalance,
  ({ data, promotionalZelkBalance }) => {
    generalSlice.updateZelksAmount(Number(data) || 0);
    generalSlice.updatePromotionalZelksAmount(Number(promotionalZelkBalance) || 0);
  },
);
