/*
 * Runs the steps that verify a player's email or mobile number: each sends a request, turns the
 * status of the reply into a short outcome and shows the player a message where one is due. For a
 * mobile number, `sendCode` comes first and `checkCode` follows with the code; both turn to
 * `readVerifiedNumber` when the service says that the number is verified already. That path
 * replays the sign-in to learn the number on record. A verified number ends up in the user's
 * record through `keepNumber`.
 */
import { appConfig } from '@/core/config/appConfig';
import { mixpanelEvents, type MixpanelEvent } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { statusString } from '@/core/config/statusString';
import { openEmail } from '@/core/kit/openEmail';
import { analytics } from '@/core/services/analytics';
import { appState } from '@/core/services/appState';
import { author } from '@/core/services/http';
import { samePlayer } from '@/core/services/samePlayer';
import { snackbarRef } from '@/core/services/snackbarRef';
import { tellFailure } from '@/core/services/tellFailure';
import { tellRefusal } from '@/core/services/tellRefusal';
import { translationFn } from '@/core/services/translation';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { commonsService } from './commonsService';
import { keepInRecord } from './keepInRecord';
import { isUndecided, replaySignIn } from './replaySignIn';

const { success, user_mobile_already_verified } = statusString;
const { invalidOTP, somethingWentWrong, somethingWentWrongPleaseTryAgain } = textKeys;
const events = mixpanelEvents.balancesAndHistory;

// Reports know these events from one screen, whichever the player is on.
const track = (event: MixpanelEvent) =>
  analytics.trackEvent(event, { flow: routes.balancesAndHistory });

const say = (text: TextKey) => snackbarRef.showSnackbar(translationFn(text));

/**
 * Drops a single leading 0, so 09876543210 is kept as 9876543210; a number without one stays as it
 * is. The requests themselves carry the number as it was typed.
 */
const keepNumber = (mobileNumber: string) =>
  keepInRecord({ mobileNumber: mobileNumber.replace(/^0/, ''), mobileNumberVerified: true });

/** Steps of a verification. Each says itself what went wrong. */
export const verification = {
  async sendEmail(email: string): Promise<'sent' | 'failed'> {
    track(events.BALANCES_AND_HISTORY_VERIFY_EMAIL_INITIATED);
    const reply = await commonsService.updateEmail(email);
    if (reply.status === success) {
      say(textKeys.verificationEmailSentSuccessfully);
      return 'sent';
    }
    tellRefusal(reply, somethingWentWrongPleaseTryAgain);
    return 'failed';
  },

  // `sent` means that a code is now to be typed in, while `verified` means that the step with the
  // code is to be skipped.
  async sendCode(mobileNumber: string): Promise<'sent' | 'verified' | 'failed'> {
    track(events.BALANCES_AND_HISTORY_VERIFY_MOBILE_NUMBER_INITIATED);
    const reply = await commonsService.updateMobileNumber(mobileNumber);
    if (reply.status === success) return 'sent';
    if (reply.status === user_mobile_already_verified) return readVerifiedNumber(mobileNumber);
    tellRefusal(reply, somethingWentWrongPleaseTryAgain);
    return 'failed';
  },

  // Makes the same request as `sendCode` but tracks no event, and any status other than success
  // counts as a failure, an already verified number included.
  async resendCode(mobileNumber: string): Promise<'sent' | 'failed'> {
    const reply = await commonsService.updateMobileNumber(mobileNumber);
    if (reply.status === success) return 'sent';
    tellFailure(reply, translationFn(somethingWentWrong));
    return 'failed';
  },

  async checkCode(mobileNumber: string, otp: string): Promise<'verified' | 'failed'> {
    track(events.BALANCES_AND_HISTORY_VERIFY_OTP_INITIATED);
    // Taken before the request, so that the later check compares with the player who typed the
    // code, not with whoever is signed in when the reply comes.
    const isSamePlayer = samePlayer();
    const reply = await commonsService.verifyOTP({ mobileNumber, otp });
    // The next player's money would be paid out to this number.
    if (!isSamePlayer()) return 'failed';
    // Stands before the test for success, or a player whose number is verified already would be
    // told that the code is wrong.
    if (reply.status === user_mobile_already_verified) return readVerifiedNumber(mobileNumber);
    if (reply.status !== success) {
      tellRefusal(reply, invalidOTP);
      return 'failed';
    }
    keepNumber(mobileNumber);
    say(textKeys.mobileNumberVerifiedSuccess);
    return 'verified';
  },

  /** For players whose phone cannot get the code. */
  askSupport: () =>
    openEmail(
      appConfig.supportEmail,
      'Mobile Number Verification Request',
      [
        'Dear Support Team,',
        '',
        'I am requesting mobile number verification for my Vornelle account.',
        'Country: [ADD_YOUR_COUNTRY]',
        'Mobile Number: [ADD_YOUR_MOBILE_NUMBER]',
        '',
        'Please verify my number at your earliest convenience.',
        '',
        'Best regards,',
        author().userName,
      ].join('\n'),
    ),
};

/**
 * The player has a verified number, which need not be the one just typed: the service knows it. Where it does
 * not name one at sign-in, it has spoken of this one.
 */
async function readVerifiedNumber(typed: string): Promise<'verified' | 'failed'> {
  // A fresh check for the replay, which is one more wait during which the player may change.
  const isSamePlayer = samePlayer();
  // The replay is awaited before the player is compared, so a change during it is noticed too.
  if (isUndecided(await replaySignIn()) || !isSamePlayer()) {
    say(somethingWentWrongPleaseTryAgain);
    return 'failed';
  }
  // Read after the replay, which may have brought the number on record. If that is 9000000009 and
  // the player typed 9876543210, the first stays; the typed one fills in just where the record has
  // none.
  if (!appState.getUser()?.mobileNumber) keepNumber(typed);
  say(textKeys.mobileNumberVerifiedSuccess);
  return 'verified';
}
