import { textKeys } from '@/texts/textKeys';
import { hasAnswered, hasLapsed, isNoAnswer, isUserLoggedIn, type ApiResponse } from './http';
import { snackbarRef } from './snackbarRef';
import { translationFn } from './translation';

const { noConnection, somethingWentWrongPleaseTryAgain } = textKeys;

/** Says why a call came to nothing. `refusal` is for the case that the service has said no. */
export function tellFailure(reply: ApiResponse, refusal: string): void {
  // The player has just been asked to log in.
  if (hasLapsed(reply) && !isUserLoggedIn()) return;
  const trouble = isNoAnswer(reply) ? noConnection : somethingWentWrongPleaseTryAgain;
  snackbarRef.showSnackbar(hasAnswered(reply) ? refusal : translationFn(trouble), 'error');
}
