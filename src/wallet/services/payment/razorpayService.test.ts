/*
 * Runs orders through the checkout service against a mocked gateway. Each test sets what `open`
 * answers, sends an order through `checkOut` and compares the outcomes it returns. Both default
 * callbacks write into the same list, so one expected array shows which of them was told, and how
 * often. The player comes from `appState`, which stays empty until the last test fills it.
 */
import { appState } from '@/core/services/appState';
import { paymentCheckout } from '@/platform/paymentCheckout';
import { razorpayService, type CheckoutOrder } from './razorpayService';

jest.mock('@/platform/paymentCheckout', () => ({ paymentCheckout: { open: jest.fn() } }));

const open = jest.mocked(paymentCheckout.open);
const paid = { razorpay_payment_id: 'pay_1', razorpay_signature: 'sig' };
const metaData = { order_id: 'order_1', payment_id: 'payment_id' };

async function checkOut(order: Partial<CheckoutOrder> = {}) {
  const outcomes: unknown[] = [];
  await razorpayService.initRazorpayPaymentGateway({
    razorpayKey: 'key',
    orderId: 'order_1',
    transactionId: 't1',
    onPaymentSuccess: (result) => void outcomes.push({ paid: result }),
    onPaymentFailure: (error) => void outcomes.push({ failed: error }),
    ...order,
  });
  return outcomes;
}

beforeEach(() => open.mockReset());

test('a paid order is told once, under the number that the gateway gives or else the order has', async () => {
  // The first answer brings 'order_9', which wins over the order's own 'order_1'. The second has
  // no number, so 'order_1' is used.
  open.mockResolvedValueOnce({ ...paid, razorpay_order_id: 'order_9' }).mockResolvedValueOnce(paid);
  expect(await checkOut()).toEqual([
    { paid: expect.objectContaining({ ...paid, orderId: 'order_9', transactionId: 't1' }) },
  ]);
  expect(await checkOut()).toEqual([{ paid: expect.objectContaining({ orderId: 'order_1' }) }]);
});

test.each([
  [
    'throws',
    () => {
      throw new Error('in the caller');
    },
  ],
  [
    'rejects',
    async () => {
      throw new Error('in the caller');
    },
  ],
])('a payment stays paid when the success callback %s', async (_, onPaymentSuccess) => {
  open.mockResolvedValue(paid);
  // The throwing callback replaces the one that records, so a success leaves no entry here. An
  // entry could only come from `onPaymentFailure`, which must not hear of an error in the caller's
  // code.
  expect(await checkOut({ onPaymentSuccess })).toEqual([]);
});

test.each([
  ['with its error', { error: { code: 'BAD' } }, { errorInfo: { code: 'BAD', metaData } }],
  [
    'with an error in its details',
    { details: { error: { code: 'BAD' } } },
    { errorInfo: { code: 'BAD', metaData } },
  ],
  ['that says nothing', {}, { errorInfo: { metaData } }],
  ['that is no record', undefined, { errorInfo: { metaData } }],
])('a refusal %s names the order', async (_, thrown, told) => {
  open.mockRejectedValue(thrown);
  // `undefined` becomes a record without a cause, and a missing description counts as equal here,
  // so `metaData` is all that has to match.
  expect(await checkOut()).toEqual([{ failed: expect.objectContaining(told) }]);
});

test('a refusal that has its own errorInfo is passed on as it came', async () => {
  const refusal = { errorInfo: { code: 'BAD' } };
  open.mockRejectedValue(refusal);
  expect(await checkOut()).toEqual([{ failed: refusal }]);
});

test('an order without a number never opens the checkout', async () => {
  expect(await checkOut({ orderId: '' })).toEqual([
    { failed: { error: 'Mandatory fields missing' } },
  ]);
  expect(open).not.toHaveBeenCalled();
});

test('the checkout says what is paid for and knows the player', async () => {
  open.mockResolvedValue(paid);
  await checkOut({ name: 'quizzes' });
  expect(open.mock.lastCall?.[0]).toMatchObject({
    description: 'Payment of quizzes on Vornelle',
    prefill: undefined,
  });
  // Set between the two checkouts: the first has to find no player and leave `prefill` undefined.
  appState.set({
    userInfo: { userId: 'u1', token: 't', name: 'Asha', mobileNumber: '9876543210' },
  });
  await checkOut({ description: 'A pass' });
  expect(open.mock.lastCall?.[0]).toMatchObject({
    description: 'A pass',
    prefill: { name: 'Asha', contact: '9876543210' },
  });
});
