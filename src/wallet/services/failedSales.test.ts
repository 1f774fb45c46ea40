/*
 * Pins down two things about failing sales: which failures are reported to advertisers, and how a
 * payment ends when the service reports success but sends no order. The first calls onFailure of a
 * sale directly; the second runs settlePayment against a faked fetch.
 */
import { appState } from '@/core/services/appState';
import type { LifelinePack } from '@/core/services/records/money';
import { advertiserEvents } from '@/platform/advertiserEvents';
import { getPaymentInfo } from '../rules/paymentInfo';
import { settlePayment } from './payment/settlePayment';
import { sellLifelinePack } from './sellLifelinePack';
import { sellZelks } from './sellZelks';

jest.mock('@/platform/advertiserEvents', () => ({ advertiserEvents: { log: jest.fn() } }));
// The mock is shared by the whole module, so without this the calls of one case would count in the
// next.
beforeEach(() => jest.mocked(advertiserEvents.log).mockClear());

const lifelines = sellLifelinePack({ _id: 'p', lifelineCount: 20, price: 49 } as LifelinePack);
const zelks = sellZelks(100);

// The two sales are mirror images: lifelines report a refused order but not a failed checkout,
// Zelks the other way round. An empty list means that nothing may be logged.
test.each([
  ['an order for lifelines that is refused', lifelines, 'order', ['LifelinePackPurchaseFailed']],
  ['a checkout for lifelines that fails', lifelines, 'checkout', []],
  ['an order for Zelks that is refused', zelks, 'order', []],
  ['a checkout for Zelks that fails', zelks, 'checkout', ['ZelkLoadFailed']],
])('what advertisers hear of %s', (_, sale, at, events) => {
  sale.onFailure?.({ end: 'refused', at });
  expect(jest.mocked(advertiserEvents.log).mock.calls.map(([event]) => event)).toEqual(events);
});

// Everything costs 25. Without the wallet, a success that lacks an order is 'refused', even though
// the balance of 100 would cover the price. Once the wallet is used the same answer counts as
// 'paid', with a balance of 10 as well as with 100.
test.each([
  ['the gateway alone', 100, false, 'refused'],
  ['the wallet and the gateway', 10, true, 'paid'],
  ['the wallet alone', 100, true, 'paid'],
])('Zelks to be paid by %s, and the answer is no order', async (_, wallet, usesWallet, end) => {
  appState.set({ userInfo: { userId: 'u1', token: 't', name: 'Asha' } });
  // Makes a new Response for each call, because a body can be read only once.
  global.fetch = jest.fn(async () => new Response('{"status":"success","data":{}}')) as never;
  const info = getPaymentInfo({ price: 25, wallet, usesWallet });
  const screen = { onStep: () => {}, hasLeft: () => false };
  expect(await settlePayment(sellZelks(25), async () => info, screen)).toMatchObject({ end });
});
