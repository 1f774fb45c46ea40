import { MetaSdkLogEvents } from '@/core/config/metaSdkLogEvents';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import type { ApiResponse } from '@/core/services/http';
import { translationFn } from '@/core/services/translation';
import { accountService, type SignedInUser } from '@/identity/services/accountService';
import type { Credential } from '@/identity/services/credentials';
import { textKeys } from '@/texts/textKeys';
import { acceptSignIn } from './acceptSignIn';
import { askGoogle } from './askGoogle';
import type { AcceptedSignIn } from './completeSignIn';
import { googleAccount } from './googleAccount';

const accept = (
  reply: ApiResponse<SignedInUser>,
  isLoginWithGoogle: boolean,
  refusal: string,
  given: object,
) =>
  acceptSignIn(reply, {
    event: mixpanelEvents.auth.LOGIN,
    properties: { isLoginWithGoogle },
    accepted: MetaSdkLogEvents.AppLogin,
    failed: MetaSdkLogEvents.AppLoginFailed,
    given,
    refusal,
  });

/** The ways in for a player with an account. Each says itself what went wrong. */
export const signIn = {
  async withPassword(typed: Credential): Promise<AcceptedSignIn | undefined> {
    const reply = await accountService.loginAPI(typed);
    const refusal = translationFn(textKeys.usernameOrPasswordIsNotCorrect);
    const user = accept(reply, false, refusal, { username: typed.username });
    return user && { user, typed };
  },

  async withGoogle(): Promise<AcceptedSignIn | undefined> {
    const reply = await askGoogle();
    if (!reply) return undefined;
    const refusal = reply.message || translationFn(textKeys.usernameOrPasswordIsNotCorrect);
    const user = accept(reply, true, refusal, {});
    if (!user) googleAccount.forget();
    return user && { user };
  },
};
