import { textKeys } from '@/texts/textKeys';
import { hasAnswered, isNoAnswer, type ApiResponse } from './http';
import { snackbarRef } from './snackbarRef';
import { translationFn } from './translation';

const { noConnection, somethingWentWrongPleaseTryAgain } = textKeys;

/** Says why a call came to nothing. `refusal` is for the case that the service has said no. */
export function tellFailure(reply: ApiResponse, refusal: string): void {
  const trouble = isNoAnswer(reply) ? noConnection : somethingWentWrongPleaseTryAgain;
  snackbarRef.showSnackbar(hasAnswered(reply) ? refusal : translationFn(trouble), 'error');
}
