/*
 * Pages through a balance's history, from the newest row back, until a row fits the wanted payment
 * or the rows are too old to be it. Callers must keep false, which counts as unpaid, apart from
 * undefined, which leaves the payment open.
 */
import { roundToPaise } from '@/core/kit/money';
import { readServiceTime } from '@/core/services/getServiceTime';
import { findIn } from '@/core/services/http';
import type { By } from '@/core/services/records/common';
import type { Transaction } from '@/core/services/records/money';
import { walletService } from '../walletService';
import { zelkService } from '../zelkService';
import type { HistoryRow } from './openPayments';

const PAGE = 20;

const histories = {
  wallet: walletService.getAllWalletTransactions<Transaction>,
  zelks: zelkService.getAllZelkTransactions,
};

const timeOf = ({ createdAt = '' }: Transaction) => Date.parse(createdAt);

/** Rows may name a player without the id. */
const isTo = ({ createdFor }: Transaction, { userId, userName }: By) =>
  createdFor?.userId ? createdFor.userId === userId : createdFor?.userName === userName;

/**
 * A row dated exactly `after` still belongs to an earlier payment. A date that cannot be parsed
 * gives NaN, which fails the comparison, so such a row is no proof.
 */
const isOfPayment = (row: Transaction, wanted: HistoryRow) =>
  timeOf(row) > wanted.after &&
  row.transactionFlow === wanted.flow &&
  roundToPaise(row.zelkCount ?? row.transactionAmount ?? 0) === roundToPaise(wanted.amount) &&
  (!wanted.receiver || isTo(row, wanted.receiver));

/** Whether the history shows that very payment; undefined when the service does not answer. */
export async function findHistoryRow(wanted: HistoryRow): Promise<boolean | undefined> {
  if ((await readServiceTime()) === undefined) return undefined;
  for (let page = 1; ; page += 1) {
    const { phase, data = [] } = findIn(await histories[wanted.history](page, PAGE, wanted.type));
    if (phase === 'failed') return undefined;
    if (data.some((row) => isOfPayment(row, wanted))) return true;
    // With 20 rows all later than `after` the next page is read; 7 rows mean the history ends
    // here.
    const oldest = data.at(-1);
    // Newest first: what follows is older still.
    if (data.length < PAGE || !oldest || timeOf(oldest) <= wanted.after) return false;
  }
}
