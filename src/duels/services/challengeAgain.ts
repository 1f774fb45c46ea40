/*
 * Sends a request for a duel to a given opponent and shows one snackbar with the outcome. The
 * caller gets no value back, so the snackbar is the only report.
 */
import { statusString } from '@/core/config/statusString';
import { isNoAnswer } from '@/core/services/http';
import type { By } from '@/core/services/records/common';
import { snackbarRef } from '@/core/services/snackbarRef';
import { translationFn } from '@/core/services/translation';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { duelService } from './duelService';
import { duelWish } from './duelWish';

const say = (text: TextKey | string, type: 'success' | 'error' = 'error') =>
  snackbarRef.showSnackbar(translationFn(text), type);

/** Asks somebody for a duel, and tells whether the service has passed it on. */
export async function challengeAgain(opponentInfo: By, questionCategory?: string) {
  // Awaited, so that the note is finished before the request leaves.
  await duelWish.note(opponentInfo.userId);
  const reply = await duelService.userChallengeAgain({ opponentInfo, questionCategory });
  const { status, message } = reply;
  if (status === statusString.success) {
    say(textKeys.challengeRequestSentSuccessfully, 'success');
  } else if (status === statusString.not_found && !isNoAnswer(reply)) {
    // A not_found that does not come from a real answer says nothing about the opponent, so it
    // falls through to the general message.
    say(textKeys.cannotMatchOpponentIsOffline);
  } else {
    // An empty message falls back to the general text, too.
    say(message || textKeys.somethingWentWrongPleaseTryAgain);
  }
}
