import { hasAnswered, type ApiResponse } from '@/core/services/http';
import { logger } from '@/core/services/logger';
import { snackbarRef } from '@/core/services/snackbarRef';
import { storage } from '@/core/services/storage';
import { translationFn } from '@/core/services/translation';
import {
  accountService,
  type Referral,
  type SignedInUser,
} from '@/identity/services/accountService';
import { textKeys } from '@/texts/textKeys';
import { googleAccount } from './googleAccount';

/** Stands while an account has been named and the service's answer is open: it may have made a player of it. */
const OPEN = 'openGoogleSignIn';

/** Who comes a second time, because the first answer got lost, is known by then, and as new as before. */
async function verify(request: Referral & { gaToken: string }): Promise<ApiResponse<SignedInUser>> {
  const wasOpen = (await storage.getItem<boolean>(OPEN)) === true;
  await storage.setItem(OPEN, true);
  const reply = await accountService.googleAuthVerifyAPI(request);
  if (reply.data || (hasAnswered(reply) && !wasOpen)) await storage.removeItem(OPEN);
  return reply.data && wasOpen ? { ...reply, data: { ...reply.data, isNewUser: true } } : reply;
}

/**
 * Lets the player choose a Google account and asks the service for theirs. Nothing, after a message,
 * when the player or Google gave none.
 */
export async function askGoogle(
  referral: Promise<Referral> | Referral = {},
): Promise<ApiResponse<SignedInUser> | undefined> {
  try {
    const gaToken = await googleAccount.choose();
    if (gaToken) return await verify({ gaToken, ...(await referral) });
  } catch (error) {
    logger.error('ERROR ::: found in askGoogle', error);
  }
  const { somethingWentWrongPleaseTryAgain } = textKeys;
  snackbarRef.showSnackbar(translationFn(somethingWentWrongPleaseTryAgain), 'error');
  return undefined;
}
