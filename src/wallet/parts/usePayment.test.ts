import { act, renderHook } from '@testing-library/react-native';
import { answeredLater } from '../services/payment/resumePayments';
import { usePayment } from './usePayment';

jest.mock('../services/refreshWalletAmount', () => ({ refreshWalletAmount: async () => {} }));

test('a payment that is heard of late is not asked for once more', async () => {
  const onPaid = jest.fn();
  const { result } = renderHook(() => usePayment({ price: 100, saleId: 'pass-1', onPaid }));
  const hear = (id: string, isPaid: boolean) =>
    act(async () => answeredLater.set([...answeredLater.get(), { id, isPaid }]));
  await hear('pass-2', true);
  await hear('pass-1', false);
  expect(result.current.phase).toBe('choosing');
  await hear('pass-1', true);
  await hear('pass-1', true);
  expect(result.current.phase).toBe('paid');
  expect(onPaid).toHaveBeenCalledTimes(1);
});
