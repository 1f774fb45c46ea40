import type { ApiResponse } from '@/core/services/http';
import { logger } from '@/core/services/logger';
import { snackbarRef } from '@/core/services/snackbarRef';
import { translationFn } from '@/core/services/translation';
import { accountService, type SignedInUser } from '@/identity/services/accountService';
import { textKeys } from '@/texts/textKeys';
import { readTokenEmail } from '../rules/readTokenEmail';
import { referralOf, type Invitation } from './createReferral';
import { googleAccount } from './googleAccount';
import { openSignUps } from './openSignUps';

/** Who comes a second time, because the first answer got lost, is known by then, and as new as before. */
async function verify(gaToken: string, invitation: Invitation): Promise<ApiResponse<SignedInUser>> {
  const { reply, isRepeat } = await openSignUps.send(
    readTokenEmail(gaToken),
    invitation.referralCode,
    () => accountService.googleAuthVerifyAPI({ gaToken, ...referralOf(invitation) }),
  );
  return reply.data && isRepeat ? { ...reply, data: { ...reply.data, isNewUser: true } } : reply;
}

/**
 * Lets the player choose a Google account and asks the service for theirs. Nothing, after a message,
 * when the player or Google gave none.
 */
export async function askGoogle(
  invitation: Promise<Invitation> | Invitation = {},
): Promise<ApiResponse<SignedInUser> | undefined> {
  try {
    const gaToken = await googleAccount.choose();
    if (gaToken) return await verify(gaToken, await invitation);
  } catch (error) {
    logger.error('ERROR ::: found in askGoogle', error);
  }
  const { somethingWentWrongPleaseTryAgain } = textKeys;
  snackbarRef.showSnackbar(translationFn(somethingWentWrongPleaseTryAgain), 'error');
  return undefined;
}
