import { useEffect, useRef } from 'react';
import { usePages } from '@/core/kit/usePages';
import type { ApiResponse } from '@/core/services/http';
import type { Transaction } from '@/core/services/records/money';
import type { Currency } from '../../rules/handleTransactions';
import { walletService } from '../../services/walletService';
import { zelkService } from '../../services/zelkService';

const loaders = {
  zelks: zelkService.getAllZelkTransactions,
  wallet: walletService.getAllWalletTransactions<Transaction>,
} satisfies Record<Currency, unknown>;

/** One page is the whole list here: the rest stands in the full history. */
const asWhole = (reply: ApiResponse<Transaction[]>) =>
  reply.data ? { ...reply, total: reply.data.length } : reply;

/** The last ten transactions of a balance, read again when the balance changes. */
export function useRecentTransactions(flow: Currency, balance: number) {
  const { reload, ...pages } = usePages({
    key: flow,
    load: async () => asWhole(await loaders[flow]()),
  });
  const listed = useRef({ flow, balance });
  useEffect(() => {
    const { current: earlier } = listed;
    listed.current = { flow, balance };
    if (earlier.flow === flow && earlier.balance !== balance) reload();
  }, [flow, balance, reload]);
  return pages;
}
