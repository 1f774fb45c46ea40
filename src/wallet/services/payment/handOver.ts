import { logger } from '@/core/services/logger';
import type { PaymentInfo } from '../../rules/paymentInfo';
import { refreshWalletAmount } from '../refreshWalletAmount';
import type { Sale } from './sale';

/** What was bought comes into the store, and the wallet as it is now. */
export async function handOver(
  sale: Pick<Sale, 'handOver'>,
  { totalPayableAmount }: PaymentInfo,
): Promise<void> {
  if (totalPayableAmount > 0) void refreshWalletAmount();
  try {
    await sale.handOver?.();
  } catch (error) {
    // It is paid all the same, and comes with the next answer of the service.
    logger.error('ERROR ::: found in settlePayment in handOver', error);
  }
}
