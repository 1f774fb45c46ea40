import { conditionalString } from '@/core/config/conditionalString';
import { serverClock } from '@/core/kit/serverClock';
import { measureServerClock } from '@/core/services/measureServerClock';
import { walletService } from './walletService';

/** The service may have booked it a little before the phone's clock says that it was sent. */
const LEEWAY = 2_000;

/**
 * Whether the wallet has paid for something since then (by the clock of the device): nothing else
 * takes money while the player waits for one payment. Undefined when nobody answers.
 */
export async function findWalletPayment(since: number): Promise<boolean | undefined> {
  if (!(await measureServerClock())) return undefined;
  const { data } = await walletService.getAllWalletTransactions(1, 10, conditionalString.debit);
  const earliest = since + serverClock.now() - Date.now() - LEEWAY;
  return data?.some(({ createdAt }) => Date.parse(createdAt) >= earliest);
}
