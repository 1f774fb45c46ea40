import { generalSlice } from '@/core/store/general';
import { balanceReader } from './balanceReader';
import { walletService } from './walletService';

const read = balanceReader(walletService.getWalletBalance, ({ data }) =>
  generalSlice.updateWalletAmount(Math.trunc(Number(data?.walletAmount)) || 0),
);

/**
 * Reads the wallet into the store and resolves with its whole rupees. Nothing left is a balance
 * too; only when the call failed does the amount stay as it was, until the service can be asked again.
 */
export async function refreshWalletAmount(): Promise<number> {
  await read();
  return generalSlice.get().walletAmount;
}
