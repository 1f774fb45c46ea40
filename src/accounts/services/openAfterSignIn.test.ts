import { navigation } from '@/core/navigation/navigation';
import { openAfterSignIn } from './openAfterSignIn';

const getStack = () => navigation.getRoutes().map(({ name, params }) => [name, params.data]);

test('the wanted screen comes back with its data, under the offer', () => {
  const wanted = { screenName: 'PassPurchase', passId: 'p1' };
  openAfterSignIn(wanted, { name: 'PassTrial' });
  expect(getStack()).toEqual([
    ['Home', undefined],
    ['PassPurchase', wanted],
    ['PassTrial', undefined],
  ]);
});

test.each([undefined, {}, { screenName: 'Nowhere' }])('%p leads to Home', (wanted) => {
  openAfterSignIn(wanted);
  expect(getStack()).toEqual([['Home', undefined]]);
});
