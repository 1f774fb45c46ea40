import { roundToPaise } from '@/core/kit/money';
import type { Transaction } from '@/core/services/records/money';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { lookUp, tellFlow, type DetailLine, type Say } from './tellFlow';
import {
  walletTransactionFlows,
  zelksTransactionsFlows,
  type FlowPicture,
} from './transactionFlows';

export type Currency = 'zelks' | 'wallet';

/** A transaction as the player reads it. */
export type TransactionRow = {
  displayText: string;
  displayImage?: FlowPicture;
  /** Whether it came to this player or went from them. */
  isCredit: boolean;
  /** Rupees, or Zelks in their own list. */
  amount: number;
  /** What the row says when it is opened, in this order. */
  options: DetailLine[];
};

/** Both sides have the same record of these: who made it has given, whatever its type says. */
const givenFlows = ['user_zelk_transfer', 'user_reward'];

const typeNames: Record<string, TextKey> = { credit: textKeys.credit, debit: textKeys.debit };

/** Tells what a record of the service was about, to the player who reads it. */
export function handleTransactions(
  record: Transaction,
  currency: Currency,
  userId: string | undefined,
  translationFn: Say,
): TransactionRow {
  const { transactionFlow, transactionType, otherInfo = {} } = record;
  const isOwn = record.createdBy?.userId === userId;
  const type = givenFlows.includes(transactionFlow) && !isOwn ? 'credit' : transactionType;
  const flows = currency === 'zelks' ? zelksTransactionsFlows : walletTransactionFlows;
  const flow = lookUp(flows, transactionFlow);
  const amount = roundToPaise(Number(record.transactionAmount) || 0);
  const detail = readDetail(record.transactionDetail);
  const title = flow ? translationFn(flow.title) : transactionFlow;
  const story = {
    displayText: title,
    displayImage: flow?.picture,
    options: [],
    ...tellFlow(transactionFlow, { record, detail, amount, isOwn, title, say: translationFn }),
  };
  const line = (label: TextKey, value: unknown): DetailLine => ({
    label: translationFn(label),
    value: String(value ?? ''),
  });
  const options: DetailLine[] = [
    line(textKeys.transactionId, record._id),
    line(textKeys.transactionType, translationFn(typeNames[type] ?? type).toLowerCase()),
    line(textKeys.postTitle, detail.postTitle),
    line(textKeys.postTitle, otherInfo.postTitle),
    line(textKeys.planType, otherInfo.planType),
    line(textKeys.message, record.message),
    line(textKeys.referredTo, otherInfo.participantInfo?.name),
    ...story.options,
  ];
  return {
    ...story,
    isCredit: type === 'credit',
    amount: currency === 'zelks' ? (record.zelkCount ?? 0) : amount,
    options: options.filter((option) => 'rupees' in option || option.value !== ''),
  };
}

/** Some records bring it as JSON text, and that may be broken. */
function readDetail(detail: Transaction['transactionDetail']) {
  if (typeof detail !== 'string') return detail ?? {};
  try {
    return Object(JSON.parse(detail)) as Exclude<typeof detail, string>;
  } catch {
    return {};
  }
}
