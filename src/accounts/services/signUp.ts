/*
 * Opens accounts, either by number with a one-time code or with Google, and turns the service's
 * reply into a signed-in user. Both ways gather the friend's referral, get a reply and pass it to
 * accept, which leaves the judgement to acceptSignIn along with the events and the wording for a
 * refusal. An undefined result means that no account was entered. For a number, askForCode comes
 * first, since withCode needs the code that the player received.
 */
import { MetaSdkLogEvents } from '@/core/config/metaSdkLogEvents';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { statusString } from '@/core/config/statusString';
import { advertiserEvents } from '@/core/services/advertiserEvents';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import { tellFailure } from '@/core/services/tellFailure';
import { translationFn } from '@/core/services/translation';
import {
  accountService,
  type SignedInUser,
  type SignupRequest,
} from '@/identity/services/accountService';
import { textKeys } from '@/texts/textKeys';
import { acceptSignIn } from './acceptSignIn';
import { askGoogle } from './askGoogle';
import type { AcceptedSignIn } from './completeSignIn';
import { referralOf, type Invitation } from './createReferral';
import { googleAccount } from './googleAccount';
import { openSignUps } from './openSignUps';

const { AppSignup, AppSignupFailed } = MetaSdkLogEvents;

/**
 * Holds what both ways have in common. The refusal must already be translated, and given differs:
 * the whole request for a number, the referral alone for Google.
 */
const accept = (
  reply: ApiResponse<SignedInUser>,
  properties: object,
  refusal: string,
  given: object,
) =>
  acceptSignIn(reply, {
    event: mixpanelEvents.auth.SIGNUP,
    properties,
    accepted: AppSignup,
    failed: AppSignupFailed,
    given,
    refusal,
  });

/**
 * Expects a trimmed name, since a leading space would become the letter. An empty name gives
 * 'avatar_cap_'.
 */
const avatarOf = (name: string) => `avatar_cap_${name.charAt(0).toLowerCase()}`;

/**
 * The service has an account for this number when its answer to an earlier try got lost. The player
 * who made it has its password.
 */
async function send(request: SignupRequest) {
  const reply = await accountService.signupAPI(request);
  if (reply.status !== statusString.already_registered) return reply;
  const { mobileNumber: username, password } = request;
  const own = await accountService.loginAPI({ username, password });
  // Data means that the password fits, so the sign-in stands in for the lost answer. If the
  // sign-in got no answer, that failure is returned, because whose account it is remains open.
  // Once it is refused, the first reply goes back and withCode says that the user exists.
  return own.data || !hasAnswered(own) ? own : reply;
}

type Form = { name: string; mobileNumber: string; password: string; otp: string };

/** The ways to a new account. Each says itself what went wrong. */
export const signUp = {
  /** Whether a code is on its way to the number, which has no account yet. */
  async askForCode(mobileNumber: string): Promise<boolean> {
    const reply = await accountService.checkUserAccount(mobileNumber);
    // Success alone lets the form go on to the code; each other reply ends in a message and false.
    if (reply.status === statusString.success) return true;
    const isTaken = reply.status === statusString.already_registered;
    const { somethingWentWrong, userAlreadyExists } = textKeys;
    tellFailure(reply, translationFn(isTaken ? userAlreadyExists : somethingWentWrong));
    return false;
  },

  async withCode(form: Form, invitation: Invitation): Promise<AcceptedSignIn | undefined> {
    const name = form.name.trim();
    const referral = referralOf(invitation);
    // The order matters: name follows the form so that the trimmed one wins over the typed one.
    const request = { ...form, name, ...referral, avatarName: avatarOf(name) };
    const { mobileNumber: username, password } = form;
    // The sending is passed as a function together with the number and the friend's code, so that
    // the code can outlast a try without an answer.
    const { reply } = await openSignUps.send(username, invitation.referralCode, () =>
      send(request),
    );
    const { invalidOTP, userAlreadyExists } = textKeys;
    const isTaken = reply.status === statusString.already_registered;
    // Whatever is refused for another reason than a taken number is put down to the code.
    const refusal = translationFn(isTaken ? userAlreadyExists : invalidOTP);
    const user = accept(reply, { isSignupWithGoogle: false, ...referral }, refusal, request);
    return user && { user, typed: { username, password } };
  },

  async withGoogle(invitation: Promise<Invitation>): Promise<AcceptedSignIn | undefined> {
    // The invitation goes in as a promise, so choosing an account need not wait for the look-up.
    const reply = await askGoogle(invitation);
    if (!reply) {
      advertiserEvents.logEvent(AppSignupFailed);
      return undefined;
    }
    // Awaiting the same promise again yields the same value and starts no second look-up.
    const given = referralOf(await invitation);
    // The service's own message comes first; an empty one falls back to the general text as well.
    const refusal = reply.message || translationFn(textKeys.somethingWentWrongPleaseTryAgain);
    const user = accept(reply, { isSignupWithGoogle: true, ...given }, refusal, given);
    if (!user) googleAccount.forget();
    return user && { user };
  },
};
