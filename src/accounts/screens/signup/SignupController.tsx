/*
 * Runs the sign-up in two steps and hands the state to SignupUI. The first step checks the mobile
 * number and asks for a code; when that succeeds, flow turns to 'signup' and the second step sends
 * name, password and code. Google skips both steps. The referral is looked up on the way, and
 * entrance wraps the requests and tells which one is busy.
 */
import { useEffect, useState } from 'react';
import { appConfig } from '@/core/config/appConfig';
import { routes } from '@/core/config/routes';
import { openUrlInBrowser } from '@/core/kit/openUrlInBrowser';
import { navigation } from '@/core/navigation/navigation';
import { useRoute, useScreenData } from '@/core/navigation/useRoute';
import { snackbarRef } from '@/core/services/snackbarRef';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { useAuthForm } from '../../parts/useAuthForm';
import { useEntrance } from '../../parts/useEntrance';
import { createReferral } from '../../services/createReferral';
import { signUp } from '../../services/signUp';
import { SignupUI } from './SignupUI';

export type SignupFlow = 'userExistenceCheck' | 'signup';

export function SignupController() {
  const { navigationParams } = useRoute().params;
  const { ref = '' } = useScreenData(routes.signup);
  const { form, values, check } = useAuthForm({
    name: '',
    mobileNumber: '',
    password: '',
    referralCode: ref,
  });
  const { name, mobileNumber, password, referralCode } = values;
  const [otp, setOtp] = useState('');
  const [flow, setFlow] = useState<SignupFlow>('userExistenceCheck');
  // The function itself goes to useState, so React calls it for the first render and the same
  // referral serves every later look-up.
  const [referral] = useState(createReferral);
  const entrance = useEntrance('signup');
  // Looks up the code that the screen was opened with. The void keeps the effect from returning a
  // value, which React would take for its clean-up.
  useEffect(() => void referral.find(ref), [referral, ref]);

  const checkUserAccount = () => {
    if (!check('mobileNumber', 'mobileNumberPattern', 'referralCode')) return;
    // Not awaited: the look-up runs beside the request for the code, and signup waits for it
    // later.
    void referral.find(referralCode);
    void entrance.run('form', async () => {
      if (await signUp.askForCode(mobileNumber)) setFlow('signup');
    });
  };
  const signup = () => {
    // Name and password are checked only here, as their fields do not exist in the first step.
    if (!check('name', 'mobileNumber', 'mobileNumberPattern', 'password')) return;
    // The boxes arrive joined, so '1', '2', '3' and an empty one make '123', whose length of 3 is
    // refused before a request is made.
    if (otp.length < 4) {
      return snackbarRef.showSnackbar(translationFn(textKeys.enterCorrectOtp), 'error');
    }
    // The referral is an argument, so it is awaited before withCode is called.
    void entrance.enter('form', async () =>
      signUp.withCode({ name, mobileNumber, password, otp }, await referral.find(referralCode)),
    );
  };
  const signupWithGoogle = () => {
    if (!check('referralCode')) return;
    // Here the promise itself is handed on, so withGoogle starts without waiting for the look-up.
    void entrance.enter('google', () => signUp.withGoogle(referral.find(referralCode)));
  };
  const navigateToLoginScreen = () => {
    // The login screen that led here still knows what the player wanted.
    if (navigation.getRoutes().at(-2)?.name === routes.login) navigation.pop();
    else navigation.replace(routes.login, { navigationParams });
  };
  return (
    <SignupUI
      flow={flow}
      form={form}
      busyWith={entrance.busyWith}
      isNewUser={entrance.isNewUser}
      checkUserAccount={checkUserAccount}
      signup={signup}
      signupWithGoogle={signupWithGoogle}
      onFocusOut={() => check('referralCode')}
      onGetOtp={(boxes) => setOtp(boxes.join(''))}
      navigateToLoginScreen={navigateToLoginScreen}
      openPrivacyPolicy={() => void openUrlInBrowser(appConfig.privacyPolicyUrl)}
      openTermsAndCondition={() => void openUrlInBrowser(appConfig.termsAndConditionsUrl)}
      onUserReferralBottomSheetClose={entrance.onUserReferralBottomSheetClose}
    />
  );
}
