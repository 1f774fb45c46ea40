import { textKeys } from '@/texts/textKeys';
import { hasAnswered, hasLapsed, isNoAnswer, isUserLoggedIn, type ApiResponse } from './http';
import { snackbarRef } from './snackbarRef';
import { translationFn } from './translation';

const { noConnection, somethingWentWrongPleaseTryAgain } = textKeys;

/**
 * Says why a call came to nothing. `refusal` is for the case that the service has said no. One that has
 * failed may still know what the player can do.
 */
export function tellFailure(reply: ApiResponse, refusal: string): void {
  // The player has just been asked to log in.
  if (hasLapsed(reply) && !isUserLoggedIn()) return;
  const trouble = isNoAnswer(reply) ? noConnection : somethingWentWrongPleaseTryAgain;
  // A gateway's own words are for nobody.
  const advice = reply.status && reply.message;
  const text = hasAnswered(reply) ? refusal : advice || translationFn(trouble);
  snackbarRef.showSnackbar(text, 'error');
}
