/*
 * Checks that `enforceUpdate` holds a forced update back while a quiz lies anywhere on the stack
 * or a payment is under way, and moves to the splash once that has ended. The tests share one
 * navigation stack, so each begins by resetting it.
 */
import { uncheckedNavigation as navigation } from '@/core/navigation/navigation';
import { paymentsUnderWay } from '@/wallet/services/payment/paymentsUnderWay';
import { checkForUpdate } from './appUpdate';
import { enforceUpdate } from './enforceUpdate';

// `offerUpdate` ends at once here, while the real one stays open for a forced update; the tests
// look only at the route.
jest.mock('./appUpdate', () => ({
  checkForUpdate: jest.fn(),
  loadUpdateModal: async () => undefined,
  offerUpdate: async () => undefined,
}));

/**
 * A zero timeout fires after the promise callbacks already waiting, which lets `enforceUpdate`
 * move on before the next expectation.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));
const getPlace = () => navigation.getCurrentRoute().name;

test.each(['sscQuiz', 'PrizedQuizParticipation', 'KbcParticipation'] as const)(
  'a forced update waits for the end of %s, also while something lies above it',
  async (play) => {
    navigation.reset([{ name: 'Home' }, { name: play }, { name: 'BalancesAndHistory' }]);
    jest.mocked(checkForUpdate).mockResolvedValue('forced');
    void enforceUpdate(checkForUpdate());
    await settle();
    expect(getPlace()).toBe('BalancesAndHistory');
    navigation.pop();
    await settle();
    expect(getPlace()).toBe(play);
    navigation.pop();
    await settle();
    expect(getPlace()).toBe('Splash');
  },
);

test('a forced update waits for the end of a payment', async () => {
  navigation.reset([{ name: 'Home' }, { name: 'PassPurchase' }]);
  const payment = {};
  paymentsUnderWay.note(payment, true);
  void enforceUpdate(Promise.resolve('forced'));
  await settle();
  expect(getPlace()).toBe('PassPurchase');
  paymentsUnderWay.note(payment, false);
  await settle();
  expect(getPlace()).toBe('Splash');
});
