import { generalSlice } from '@/core/store/general';
import { ownReader } from './ownReader';
import { walletService } from './walletService';

/** Reads the whole rupees of the wallet into the store; they stay as they were until the service answers. */
export const refreshWalletAmount = ownReader(walletService.getWalletBalance, ({ data }) =>
  generalSlice.updateWalletAmount(Math.trunc(Number(data?.walletAmount)) || 0),
);
