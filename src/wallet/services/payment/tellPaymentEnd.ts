import { hasAnswered, type ApiResponse } from '@/core/services/http';
import { snackbarRef } from '@/core/services/snackbarRef';
import { tellFailure } from '@/core/services/tellFailure';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';

type End = { end: string; at?: string; reply?: ApiResponse };

export function tellPaymentEnd({ end, at, reply }: End): void {
  const { paymentFailed, paymentSuccess } = textKeys;
  if (end === 'paid') return snackbarRef.showSnackbar(translationFn(paymentSuccess), 'success');
  if (reply && !hasAnswered(reply)) return tellFailure(reply, '');
  // Where money had moved, the service says where it lies now.
  const reason = at === 'verification' ? reply?.message : undefined;
  snackbarRef.showSnackbar(reason || translationFn(paymentFailed), 'error');
}
