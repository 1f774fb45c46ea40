import type { LifelinePack } from '@/core/services/records/money';
import { advertiserEvents } from '@/platform/advertiserEvents';
import { sellLifelinePack } from './sellLifelinePack';
import { sellZelks } from './sellZelks';

jest.mock('@/platform/advertiserEvents', () => ({ advertiserEvents: { log: jest.fn() } }));
beforeEach(() => jest.mocked(advertiserEvents.log).mockClear());

const lifelines = sellLifelinePack({ _id: 'p', lifelineCount: 20, price: 49 } as LifelinePack);
const zelks = sellZelks(100);

test.each([
  ['an order for lifelines that is refused', lifelines, 'order', ['LifelinePackPurchaseFailed']],
  ['a checkout for lifelines that fails', lifelines, 'checkout', []],
  ['an order for Zelks that is refused', zelks, 'order', []],
  ['a checkout for Zelks that fails', zelks, 'checkout', ['ZelkLoadFailed']],
])('what advertisers hear of %s', (_, sale, at, events) => {
  sale.onFailure?.({ end: 'refused', at });
  expect(jest.mocked(advertiserEvents.log).mock.calls.map(([event]) => event)).toEqual(events);
});
