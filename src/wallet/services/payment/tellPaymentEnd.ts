import { hasAnswered, type ApiResponse } from '@/core/services/http';
import { snackbarRef } from '@/core/services/snackbarRef';
import { tellFailure } from '@/core/services/tellFailure';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';

type End = { end: string; at?: string; reply?: ApiResponse };

const { paymentFailed, paymentSuccess, paymentReturnedToWallet } = textKeys;

export function tellPaymentEnd({ end, at, reply }: End): void {
  if (end === 'paid') return snackbarRef.showSnackbar(translationFn(paymentSuccess), 'success');
  if (reply && !hasAnswered(reply)) return tellFailure(reply, '');
  // Where money had moved, the service says where it lies now.
  const hadMoved = end === 'returned' || at === 'verification';
  const text = end === 'returned' ? paymentReturnedToWallet : paymentFailed;
  snackbarRef.showSnackbar((hadMoved && reply?.message) || translationFn(text), 'error');
}
