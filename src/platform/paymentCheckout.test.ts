/*
 * Plays the checkout on Android with fake timers and a hand-driven AppState, and checks when
 * silence becomes a rejection and when it must not. The mock hands the latest listener to the
 * tests, which use it to send the app behind others and bring it back.
 */
import { AppState, Platform } from 'react-native';
import checkout from 'react-native-razorpay';

import { paymentCheckout } from './paymentCheckout';

jest.mock('react-native-razorpay', () => ({ __esModule: true, default: { open: jest.fn() } }));

const options = { key: 'k', order_id: 'o', currency: 'INR', name: 'n', description: 'd' };
const paid = { razorpay_payment_id: 'pay_1' };
let change = (_state: 'active' | 'background') => {};

beforeEach(() => {
  jest.useFakeTimers();
  Platform.OS = 'android';
  AppState.currentState = 'active';
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    change = listener;
    // Removing the listener makes later changes go nowhere, as with a real subscription.
    return { remove: () => (change = () => {}) };
  });
  jest.mocked(checkout.open).mockReset();
});
afterEach(() => jest.useRealTimers());

test('Android may fail to open the checkout, or take it away, without a word', async () => {
  jest.mocked(checkout.open).mockReturnValue(new Promise(() => undefined));
  // The expectation is attached before the clock moves, so the rejection already has a handler
  // when it comes.
  const unopened = expect(paymentCheckout.open(options)).rejects.toEqual({ silence: 'unopened' });
  await jest.advanceTimersByTimeAsync(10_000);
  await unopened;

  const lost = expect(paymentCheckout.open(options)).rejects.toEqual({ silence: 'lost' });
  // Lets the import and `inFront` settle, so that the watcher is listening before the app goes
  // behind.
  await jest.advanceTimersByTimeAsync(100);
  change('background');
  // Going behind cleared the timer, so this minute counts for nothing; the 5 seconds start at the
  // return.
  await jest.advanceTimersByTimeAsync(60_000);
  change('active');
  await jest.advanceTimersByTimeAsync(10_000);
  await lost;
});

test('a player may take long to pay', async () => {
  // The payment takes 60 seconds against a patience of 5, but the app is behind the checkout from
  // 100 ms on, so no timer runs.
  const pay = new Promise<typeof paid>((resolve) => setTimeout(resolve, 60_000, paid));
  jest.mocked(checkout.open).mockReturnValue(pay);
  const opened = paymentCheckout.open(options);
  await jest.advanceTimersByTimeAsync(100);
  change('background');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await opened).toEqual(paid);
});

test('behind other apps it waits for the player', async () => {
  AppState.currentState = 'background';
  jest.mocked(checkout.open).mockResolvedValue(paid);
  const opened = paymentCheckout.open(options);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(checkout.open).not.toHaveBeenCalled();
  // This reaches the listener of `inFront`, and only then is the checkout opened.
  change('active');
  expect(await opened).toEqual(paid);
});
