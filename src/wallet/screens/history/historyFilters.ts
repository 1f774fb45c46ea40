/*
 * Defines which filters each balance offers, in the order of the chips, and the title of each.
 */
import { textKeys, type TextKey } from '@/texts/textKeys';
import type { Currency } from '../../rules/handleTransactions';

/**
 * These values are sent to the service as they stand, so renaming one changes the request.
 */
export type HistoryFilter =
  'all' | 'credit' | 'debit' | 'earned_awards' | 'referral' | 'withdrawals';

type Choice = readonly [value: HistoryFilter, title: TextKey];

const common: readonly Choice[] = [
  ['all', textKeys.all],
  ['credit', textKeys.credit],
  ['debit', textKeys.debit],
];

/** The parts of a history, in the service's words. */
export const historyFilters: Record<Currency, readonly Choice[]> = {
  zelks: [...common, ['earned_awards', textKeys.myAwards]],
  wallet: [...common, ['referral', textKeys.referral], ['withdrawals', textKeys.withdrawals]],
};
