import { newestOnly } from '@/core/kit/newestOnly';
import { samePlayer } from '@/core/services/samePlayer';
import { generalSlice } from '@/core/store/general';
import { readBalance } from './readBalance';
import { walletService } from './walletService';

const ask = newestOnly();

/**
 * Reads the wallet into the store and resolves with its whole rupees. Nothing left is a balance
 * too; only when the call failed does the amount stay as it was, until the service can be asked again.
 */
export async function refreshWalletAmount(): Promise<number> {
  const isSame = samePlayer();
  const isNewest = ask();
  await readBalance({
    ask: walletService.getWalletBalance,
    // An answer from before the last payment is no longer true.
    isWanted: () => isSame() && isNewest(),
    keep({ data }) {
      generalSlice.updateWalletAmount(Math.trunc(Number(data?.walletAmount)) || 0);
    },
  });
  return generalSlice.get().walletAmount;
}
