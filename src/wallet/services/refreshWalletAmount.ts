import { newestOnly } from '@/core/kit/newestOnly';
import { samePlayer } from '@/core/services/samePlayer';
import { generalSlice } from '@/core/store/general';
import { walletService } from './walletService';

const ask = newestOnly();

/**
 * Reads the wallet into the store and resolves with its whole rupees. Nothing left is a balance
 * too; only when the call failed does the amount stay as it was.
 */
export async function refreshWalletAmount(): Promise<number> {
  const isWanted = samePlayer();
  const isNewest = ask();
  const { data } = await walletService.getWalletBalance();
  // An answer from before the last payment is no longer true.
  if (data && isWanted() && isNewest()) {
    generalSlice.updateWalletAmount(Math.trunc(Number(data.walletAmount)) || 0);
  }
  return generalSlice.get().walletAmount;
}
