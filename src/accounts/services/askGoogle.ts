import type { ApiResponse } from '@/core/services/http';
import { logger } from '@/core/services/logger';
import { snackbarRef } from '@/core/services/snackbarRef';
import { translationFn } from '@/core/services/translation';
import {
  accountService,
  type Referral,
  type SignedInUser,
} from '@/identity/services/accountService';
import { textKeys } from '@/texts/textKeys';
import { googleAccount } from './googleAccount';

/**
 * Lets the player choose a Google account and asks the service for theirs. Nothing, after a message,
 * when the player or Google gave none.
 */
export async function askGoogle(
  referral: Promise<Referral> | Referral = {},
): Promise<ApiResponse<SignedInUser> | undefined> {
  try {
    const gaToken = await googleAccount.choose();
    if (gaToken) {
      return await accountService.googleAuthVerifyAPI({ gaToken, ...(await referral) });
    }
  } catch (error) {
    logger.error('ERROR ::: found in askGoogle', error);
  }
  const { somethingWentWrongPleaseTryAgain } = textKeys;
  snackbarRef.showSnackbar(translationFn(somethingWentWrongPleaseTryAgain), 'error');
  return undefined;
}
