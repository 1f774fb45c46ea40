/*
 * Resets a forgotten password in two steps on one screen. The first asks for a code for the mobile
 * number; its success switches flow, and the second sends the code with the new password. Form
 * values and code live here, so the number typed in step one is still there in step two.
 */
import { useState } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { statusString } from '@/core/config/statusString';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { dismissWhenOnTop } from '@/core/navigation/dismissWhenOnTop';
import { navigation } from '@/core/navigation/navigation';
import { useRoute } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import { hasAnswered } from '@/core/services/http';
import { snackbarRef } from '@/core/services/snackbarRef';
import { tellFailure } from '@/core/services/tellFailure';
import { translationFn } from '@/core/services/translation';
import { accountService } from '@/identity/services/accountService';
import { textKeys } from '@/texts/textKeys';
import { useAuthForm } from '../../parts/useAuthForm';
import { setNewPassword } from '../../services/setNewPassword';
import { ForgetPasswordUI } from './ForgetPasswordUI';

const { success, already_registered, not_found } = statusString;

export function ForgetPasswordController() {
  // Names this very route, so that leaving dismisses this screen and not whichever one happens to
  // be on top.
  const { key } = useRoute();
  const { form, values, check, setErrorStatus } = useAuthForm({
    mobileNumber: '',
    password: '',
    confirmPassword: '',
  });
  const { mobileNumber, password } = values;
  const [otp, setOtp] = useState('');
  const [flow, setFlow] = useState<'passwordRecoveryRequest' | 'passwordRecovery'>(
    'passwordRecoveryRequest',
  );

  const [sendPasswordRecoveryRequest, isSending] = useOneAtATime(async () => {
    // No request goes out unless the number passes these checks.
    if (!check('mobileNumber', 'mobileNumberPattern')) return;
    const reply = await accountService.passwordRecoveryRequest(mobileNumber);
    if (reply.status === success) return setFlow('passwordRecovery');
    // Nobody has an account with this number.
    if (reply.status === not_found && hasAnswered(reply)) {
      // Shown as an error of the number field instead of a general message. A not_found that
      // hasAnswered does not confirm falls through to the general failure below.
      return setErrorStatus('mobileNumberPattern');
    }
    const { somethingWentWrong, userAlreadyExists } = textKeys;
    const isTaken = reply.status === already_registered;
    tellFailure(reply, translationFn(isTaken ? userAlreadyExists : somethingWentWrong));
  });

  const [recoverPassword, isRecovering] = useOneAtATime(async () => {
    if (!check('password', 'confirmPassword', 'passwordMismatch')) return;
    // Counts the characters of the joined boxes: "1", "2", "3" and an empty box give "123", which
    // has length 3 and is refused without a call.
    if (otp.length < 4) {
      return snackbarRef.showSnackbar(translationFn(textKeys.enterOtp), 'error');
    }
    const reply = await setNewPassword({ mobileNumber, password, otp });
    // On failure the flow stays as it is, so the player can correct the code and try again.
    if (reply.status !== success) return tellFailure(reply, translationFn(textKeys.invalidOTP));
    analytics.trackEvent(mixpanelEvents.auth.FORGET_PASSWORD);
    // Awaited, so the action does not count as finished before the dismissal has settled.
    await dismissWhenOnTop(key);
  });
  return (
    <ForgetPasswordUI
      flow={flow}
      form={form}
      isLoading={isSending || isRecovering}
      getOtp={(boxes) => setOtp(boxes.join(''))}
      sendPasswordRecoveryRequest={sendPasswordRecoveryRequest}
      recoverPassword={recoverPassword}
      navigateToLoginScreen={() => navigation.dismiss(key)}
    />
  );
}
