/*
 * Checks which addresses the wallet's histories are read from, and how the balance in the store
 * follows the service's replies. `fetch` is replaced by one mock, to which `answer` gives the next
 * replies; the player is set in each test, as a visitor must cause no call at all.
 */
import { appState } from '@/core/services/appState';
import { generalSlice } from '@/core/store/general';
import { refreshWalletAmount } from './refreshWalletAmount';
import { walletService } from './walletService';

const player = { userId: 'u1', token: 't1', name: 'Asha' };
const service = jest.fn();
const answer = (reply: object) =>
  service.mockImplementation(async () => new Response(JSON.stringify(reply)));

// What nobody has told is asked for again later.
beforeAll(() => void jest.useFakeTimers());
afterAll(() => void jest.useRealTimers());
beforeEach(() => {
  service.mockReset();
  answer({ code: 200, status: 'success' });
  global.fetch = service;
});

/**
 * Cuts everything before the version, so ".../v1/api/wallet/x" becomes "v1 wallet/x" and the host
 * of the environment does not matter.
 */
const path = () => decodeURI(service.mock.lastCall[0]).replace(/^.*?\/(v\d)\/api\//, '$1 ');

// The first row leaves out limit and filter, and so pins their defaults: 10 and "all".
test.each<[string, () => Promise<unknown>, string]>([
  [
    'the wallet’s history',
    () => walletService.getAllWalletTransactions(2),
    'v1 wallet/transaction/history/all?uid=u1&page=2&limit=10',
  ],
  [
    'withdrawals',
    () => walletService.getAllWalletTransactions(1, 10, 'withdrawals'),
    'v1 user/payment/payout/link/all?uid=u1&page=1&limit=10',
  ],
])('the call for %s', async (_, call, url) => {
  appState.set({ userInfo: player });
  await call();
  expect(path()).toBe(url);
});

test('a visitor has no wallet to ask for', async () => {
  appState.set({ userInfo: {} });
  await refreshWalletAmount();
  expect(service).not.toHaveBeenCalled();
});

test('an empty wallet is a balance; only a failed call keeps the old one', async () => {
  appState.set({ userInfo: player });
  answer({ code: 200, status: 'success', data: { walletAmount: 20.75 } });
  expect(await refreshWalletAmount()).toBe(true);
  service.mockRejectedValue(new Error('no connection'));
  expect(await refreshWalletAmount()).toBe(false);
  // 20.75 was cut to whole rupees, and the failed call in between has not touched them.
  expect(generalSlice.get().walletAmount).toBe(20);
  // A success without an amount counts as 0, unlike the failure above.
  answer({ code: 200, status: 'success', data: {} });
  await refreshWalletAmount();
  expect(generalSlice.get().walletAmount).toBe(0);
});
