import { statusString } from '@/core/config/statusString';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import { snackbarRef } from '@/core/services/snackbarRef';
import { tellFailure } from '@/core/services/tellFailure';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';

type End = {
  end: string;
  at?: string;
  reply?: ApiResponse;
  /** What was paid for, if the player looks at something else by now. */
  title?: string;
  /** A place for which nothing was to pay. */
  isFree?: boolean;
};

const {
  noPaymentYet,
  paymentFailed,
  paymentSuccess,
  paymentReturnedToWallet,
  registeredSuccessfully,
  somethingWentWrongPleaseTryAgain,
  zelkTransactionFailed,
} = textKeys;

/** The player has the place, perhaps by a request whose answer got lost. */
const inAlready = [
  statusString.userAlreadyRegistered,
  statusString.userAlreadyRegisteredForQuizathon,
];

export function tellPaymentEnd({ end, at, reply, title, isFree }: End): void {
  const name = title ? `${title}: ` : '';
  const hasPlace = inAlready.some((status) => status === reply?.status);
  if (end === 'paid' || hasPlace) {
    const text = translationFn(isFree || hasPlace ? registeredSuccessfully : paymentSuccess);
    return snackbarRef.showSnackbar(name + text, 'success');
  }
  if (reply && !hasAnswered(reply)) return tellFailure(reply, '');
  const isPending = reply?.status === statusString.zelk_transaction_success_debit_failed;
  const usual = {
    silent: noPaymentYet,
    returned: isPending ? zelkTransactionFailed : paymentReturnedToWallet,
    // The money is gone, and what it was for has not come.
    refused: at === 'verification' ? zelkTransactionFailed : undefined,
  }[end];
  // The service knows best what the player can do, or where their money lies.
  const text =
    (reply?.status && reply.message) ||
    translationFn(usual ?? (isFree ? somethingWentWrongPleaseTryAgain : paymentFailed));
  snackbarRef.showSnackbar(name + text, 'error');
}
