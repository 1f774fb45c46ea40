/*
 * Runs the Zelk service and the balance refreshers against a mocked fetch. The answer helper
 * decides what the next requests receive; the tests then read either the address that was asked
 * for or the amounts left in the store slices. The slices and appState are shared by the tests, so
 * each test depends on the player that beforeEach sets.
 */
import { appState } from '@/core/services/appState';
import { generalSlice } from '@/core/store/general';
import { passSlice } from '@/core/store/pass';
import { refreshLifelineCount } from './refreshLifelineCount';
import { refreshWalletAmount } from './refreshWalletAmount';
import { refreshZelkAmounts } from './refreshZelkAmounts';
import { zelkService } from './zelkService';

const service = jest.fn();
/**
 * Builds a new Response for each call, because the body of a Response can be read just once. A
 * code in the reply would replace the 200.
 */
const answer = (reply: object) =>
  service.mockImplementation(async () => new Response(JSON.stringify({ code: 200, ...reply })));

// What nobody has told is asked for again later.
beforeAll(() => void jest.useFakeTimers());
afterAll(() => void jest.useRealTimers());
// Signs in u1, whose id the expected queries carry, and resets the mock so that neither calls nor
// replies leak from the test before.
beforeEach(() => {
  appState.set({ userInfo: { userId: 'u1', token: 't1', name: 'Asha' } });
  global.fetch = service.mockReset();
  answer({ status: 'success' });
});

// The first case leaves the filter at its default, and no filter may then appear in the query. In
// 'R & D' the ampersand has to become %26, or it would end the text parameter early.
test.each<[string, () => Promise<unknown>, string]>([
  ['all', () => zelkService.getAllZelkTransactions(), 'uid=u1&page=1&limit=10'],
  [
    'some',
    () => zelkService.getAllZelkTransactions(2, 10, 'credit'),
    'uid=u1&page=2&limit=10&filter=credit',
  ],
  [
    'people',
    () => zelkService.getRecentlyContactedUsers(1, 8, 'user'),
    'uid=u1&page=1&limit=8&filter=user',
  ],
  [
    'a name with marks',
    () => zelkService.getSearchedRecentConnectionsResult('R & D'),
    'uid=u1&page=1&limit=20&text=R%20%26%20D',
  ],
  ['gifts', () => zelkService.getAllPromotionalZelkTransactions(), 'page=1&limit=10'],
])('asks for %s', async (_, ask, query) => {
  await ask();
  // Compares the whole query as a string, so the order of the parameters counts too.
  expect(service.mock.lastCall[0].split('?')[1]).toBe(query);
});

test('nothing left is a balance; only a failed call keeps the old one', async () => {
  const amounts = () => {
    const { zelkAmount, promotionalZelkAmount } = generalSlice.get();
    return [zelkAmount, promotionalZelkAmount];
  };
  answer({ status: 'success', data: 120, promotionalZelkBalance: 50 });
  expect(await refreshZelkAmounts()).toBe(true);
  service.mockRejectedValue(new Error('no connection'));
  expect(await refreshZelkAmounts()).toBe(false);
  expect(amounts()).toEqual([120, 50]);
  // A reply that reports failure is treated like a lost connection: 120 and 50 stay.
  answer({ status: 'failure' });
  await refreshZelkAmounts();
  expect(amounts()).toEqual([120, 50]);
  // A successful reply without a promotional balance means 0, not the old 50.
  answer({ status: 'success', data: 70 });
  await refreshZelkAmounts();
  expect(amounts()).toEqual([70, 0]);
  // 'not_found' is an answer as well, and sets both amounts to zero.
  answer({ status: 'not_found' });
  await refreshZelkAmounts();
  expect(amounts()).toEqual([0, 0]);
  // Forgets the earlier calls but keeps the reply, so that a request made without a user id would
  // show.
  service.mockClear();
  appState.set({ userInfo: {} });
  await refreshZelkAmounts();
  expect(service).not.toHaveBeenCalled();
});

test('the balances of a player do not reach the next one', async () => {
  generalSlice.clearGeneralData();
  passSlice.clearPassData();
  answer({
    status: 'success',
    data: { walletAmount: 90, lifelineCount: { availableLifelineCount: 3 } },
  });
  // Started for u1 and not awaited. Their replies cannot be handled before this test itself
  // awaits, and by then u2 is signed in.
  const late: Promise<unknown>[] = [refreshWalletAmount(), refreshLifelineCount()];
  answer({ status: 'success', data: 120, promotionalZelkBalance: 50 });
  late.push(refreshZelkAmounts());
  appState.set({ userInfo: { userId: 'u2', token: 't2', name: 'Ravi' } });
  await Promise.all(late);
  expect(generalSlice.get()).toMatchObject({
    walletAmount: 0,
    zelkAmount: 0,
    promotionalZelkAmount: 0,
  });
  expect(passSlice.get().lifelineCountInfo).toEqual({});
});
