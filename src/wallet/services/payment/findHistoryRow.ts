import { roundToPaise } from '@/core/kit/money';
import { serverClock } from '@/core/kit/serverClock';
import { measureServerClock } from '@/core/services/measureServerClock';
import type { Transaction } from '@/core/services/records/money';
import { walletService } from '../walletService';
import { zelkService } from '../zelkService';
import type { HistoryRow } from './openPayments';

const PAGE = 20;

const histories = {
  wallet: walletService.getAllWalletTransactions<Transaction>,
  zelks: zelkService.getAllZelkTransactions,
};

const isOfPayment = (row: Transaction, wanted: HistoryRow) =>
  Date.parse(row.createdAt) > wanted.after &&
  row.transactionFlow === wanted.flow &&
  roundToPaise(row.zelkCount ?? row.transactionAmount ?? 0) === roundToPaise(wanted.amount) &&
  (!wanted.receiverId || row.createdFor?.userId === wanted.receiverId);

/** Whether the history shows that very payment; undefined when the service does not answer. */
export async function findHistoryRow(wanted: HistoryRow): Promise<boolean | undefined> {
  if (!serverClock.isMeasured() && !(await measureServerClock())) return undefined;
  for (let page = 1; ; page += 1) {
    const { data } = await histories[wanted.history](page, PAGE, wanted.type);
    if (!data) return undefined;
    if (data.some((row) => isOfPayment(row, wanted))) return true;
    const oldest = data.at(-1);
    // Newest first: what follows is older still.
    if (data.length < PAGE || !oldest || Date.parse(oldest.createdAt) <= wanted.after) return false;
  }
}
