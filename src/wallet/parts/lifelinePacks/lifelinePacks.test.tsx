import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { appState } from '@/core/services/appState';
import { snackbarMessage } from '@/core/services/snackbarRef';
import { generalSlice } from '@/core/store/general';
import { passSlice } from '@/core/store/pass';
import { paymentCheckout } from '@/platform/paymentCheckout';
import { createBottomSheetRef } from '@/core/kit/createBottomSheetRef';
import { BottomSheetHost } from '@/widgets/BottomSheetHost';
import { LifelinePackListBottomSheet } from './LifelinePackListBottomSheet';

jest.mock('@/platform/paymentCheckout', () => ({ paymentCheckout: { open: jest.fn() } }));
jest.mock('@/assets/lottie', () => ({ animations: {} }));
jest.mock('@/platform/LottieView', () => ({ LottieView: () => null }));
jest.mock('@/platform/advertiserEvents', () => ({ advertiserEvents: { log: jest.fn() } }));
jest.mock('@/platform/sound', () => ({ sound: { load: jest.fn() } }));
jest.mock('@/core/services/cipher', () => ({
  cryptoService: { getDecryptedString: async (text: string) => text },
}));

const packOf = (_id: string, lifelineCount: number, price: number) => ({
  _id,
  title: `Pack ${_id}`,
  description: '',
  lifelineCount,
  price,
});
const order = { apiKey: 'key', orderId: 'order_1' };

/** A small quiz service: what the wallet holds, and how it takes an order. */
const service = {
  isSilent: false,
  /** What the next requests for the packs are answered in place of the list. */
  stumbles: [] as object[],
  packs: [packOf('a', 20, 49), packOf('b', 50, 99)],
  wallet: 0,
  stock: 3,
  buy: (): object | undefined => ({ status: 'success' }),
};
const bought = jest.fn();

global.fetch = jest.fn(async (url: string, { body }: { body?: string } = {}) => {
  const reply = () => {
    if (service.isSilent) return undefined;
    if (url.includes('amount/total'))
      return { status: 'success', data: { walletAmount: service.wallet } };
    if (url.includes('currentdate'))
      return { status: 'success', data: { currentDate: new Date().toISOString() } };
    if (url.includes('history')) return { status: 'success', data: [] };
    if (url.includes('pack/all'))
      return (
        service.stumbles.shift() ?? { status: 'success', data: { lifelinePacks: service.packs } }
      );
    if (url.includes('count/get')) {
      const { stock: availableLifelineCount } = service;
      const lifelineCount = { availableLifelineCount, totalLifelineCount: service.stock + 7 };
      return { status: 'success', data: { lifelineCount } };
    }
    if (!url.includes('new/buy')) return undefined;
    bought(JSON.parse(body ?? '').paymentPlatform);
    return service.buy();
  };
  const answer = reply();
  if (!answer) throw new Error('no connection');
  return new Response(JSON.stringify({ code: 200, ...answer }));
}) as never;

const settle = () => act(() => jest.advanceTimersByTimeAsync(50));
const press = async (name: string | RegExp) => {
  fireEvent.press(screen.getByText(name));
  await settle();
};

async function open(wallet: number) {
  service.wallet = wallet;
  generalSlice.updateWalletAmount(wallet);
  const shop = createBottomSheetRef();
  shop.present();
  render(
    <>
      <LifelinePackListBottomSheet bottomSheetRef={shop} />
      <BottomSheetHost />
    </>,
  );
  await settle();
  return shop;
}

beforeEach(() => {
  jest.useFakeTimers();
  appState.set({ userInfo: { userId: '0123456789abcdef01234567', token: 't', name: 'Asha' } });
  passSlice.updateLifelineCountInfo({ availableLifelineCount: 3, totalLifelineCount: 10 });
  snackbarMessage.set(null);
  bought.mockClear();
  service.stock = 3;
  service.isSilent = false;
  service.buy = () => ({ status: 'success' });
});
afterEach(() => jest.useRealTimers());

const stock = () => passSlice.get().lifelineCountInfo;

test('a wallet that covers the pack pays it at once', async () => {
  const shop = await open(120);
  await press('Pack b');
  await press('Get 50 lifelines');
  service.buy = () => {
    Object.assign(service, { wallet: 21, stock: 53 });
    return { status: 'success' };
  };
  await press('Pay ₹99');
  expect(bought.mock.calls).toEqual([['jx_wallet']]);
  expect(screen.getByText('Added successfully')).toBeVisible();
  expect(stock()).toEqual({ availableLifelineCount: 53, totalLifelineCount: 60 });
  expect(generalSlice.get().walletAmount).toBe(21);
  fireEvent.press(screen.getByTestId('lifelinePacks.close'));
  await act(() => jest.advanceTimersByTimeAsync(1_000));
  expect(shop.phase.get()).toBe('closed');
});

test('a smaller one pays its part, and a cancelled checkout can be tried again', async () => {
  await open(20);
  service.buy = () => ({ status: 'success', data: order });
  await press('Get 20 lifelines');
  expect(screen.getByText('₹29')).toBeVisible();
  jest.mocked(paymentCheckout.open).mockRejectedValueOnce({ error: { reason: 'cancelled' } });
  await press('Pay ₹49');
  expect(snackbarMessage.get()?.message).toBe('Payment failed!');
  expect(stock().availableLifelineCount).toBe(3);

  jest.mocked(paymentCheckout.open).mockImplementationOnce(async () => {
    service.stock = 23;
    return { razorpay_payment_id: 'pay_1' };
  });
  await press('Use ₹20');
  await press('Pay ₹49');
  expect(bought.mock.calls).toEqual([['jx_wallet_razorpay'], ['razorpay']]);
  expect(stock().availableLifelineCount).toBe(23);
});

test('without an answer the payment is being confirmed, not failed, and is not taken twice', async () => {
  await open(49);
  service.buy = () => void (service.isSilent = true);
  await press('Get 20 lifelines');
  await press('Pay ₹49');
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(screen.getByText('Your payment is being confirmed')).toBeVisible();
  expect(screen.getByTestId('payment.pay')).toBeDisabled();
  expect(snackbarMessage.get()).toBeNull();
  service.isSilent = false;
  service.buy = () => ({ status: 'success' });
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(screen.getByText('Added successfully')).toBeVisible();
});

test('packs that do not come can be asked for again', async () => {
  service.isSilent = true;
  await open(0);
  service.isSilent = false;
  await press('Try again');
  expect(screen.getByText('Pack a')).toBeVisible();
});

test('a service that stumbles when the price is read keeps nobody from paying', async () => {
  await open(120);
  await press('Pack b');
  await press('Get 50 lifelines');
  service.stumbles = Array.from({ length: 2 }, () => ({ status: 'failure' }));
  await press('Pay ₹99');
  await act(() => jest.advanceTimersByTimeAsync(3_000));
  expect(snackbarMessage.get()).toBeNull();
  expect(screen.getByText('Added successfully')).toBeVisible();
});
