import { logger } from '@/core/services/logger';
import { generalSlice } from '@/core/store/general';
import type { PaymentInfo } from '../../rules/paymentInfo';
import { refreshWalletAmount } from '../refreshWalletAmount';
import type { Sale } from './sale';

/** The amount falls at once; the service has the last word. */
function takeFromWallet({ walletAmount }: PaymentInfo) {
  if (walletAmount <= 0) return;
  const { walletAmount: before } = generalSlice.get();
  generalSlice.updateWalletAmount(Math.max(0, Math.floor(before - walletAmount)));
  void refreshWalletAmount();
}

/** What was paid leaves the wallet, and what was bought comes into the store. */
export async function handOver(sale: Pick<Sale, 'handOver'>, info: PaymentInfo): Promise<void> {
  takeFromWallet(info);
  try {
    await sale.handOver?.();
  } catch (error) {
    // It is paid all the same, and comes with the next answer of the service.
    logger.error('ERROR ::: found in settlePayment in handOver', error);
  }
}
