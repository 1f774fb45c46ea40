/*
 * Draws the sign-up screen for the step that flow names: first the mobile number and referral code
 * with the Google button, then the code, name and password with the terms. What the player types
 * lives in the form or goes out through onGetOtp, so swapping the steps loses nothing that the
 * form holds. The link to the login and the referral sheet of a new user belong to both steps.
 */
import { useRef, type ComponentRef } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { OtpSection } from '@/identity/parts/OtpSection';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { TextLink } from '@/widgets/TextLink';
import { AuthScreen } from '../../parts/AuthScreen';
import { AuthTextField } from '../../parts/AuthTextField';
import { GoogleButton } from '../../parts/GoogleButton';
import type { AuthForm } from '../../parts/useAuthForm';
import { UserReferralBottomSheet } from '../../parts/UserReferralBottomSheet';

type Props = {
  flow: 'userExistenceCheck' | 'signup';
  form: AuthForm;
  /**
   * Names the request that is running, so that its own button can show it; undefined when there is
   * none.
   */
  busyWith: 'form' | 'google' | undefined;
  isNewUser: boolean;
  checkUserAccount: () => void;
  signup: () => void;
  signupWithGoogle: () => void;
  onFocusOut: () => void;
  /**
   * Gets the digits box by box, not as one string; the receiver joins them.
   */
  onGetOtp: (boxes: readonly string[]) => void;
  navigateToLoginScreen: () => void;
  openPrivacyPolicy: () => void;
  openTermsAndCondition: () => void;
  onUserReferralBottomSheetClose: () => void;
};

/**
 * The two steps are separate components, so changing flow unmounts one and mounts the other, with
 * its own refs. The hook useColors is called inside the JSX, which is allowed because that link is
 * drawn on each render; under a condition it would break the order of hooks.
 */
export function SignupUI(props: Props) {
  const { translationFn } = useCustomTranslation();
  return (
    <AuthScreen testID="signup" title={translationFn(textKeys.signup)}>
      {props.flow === 'signup' ? <NewAccount {...props} /> : <AccountCheck {...props} />}
      <TextLink
        testID="signup.login"
        title={translationFn(textKeys.loginIntoMyAccount)}
        color={useColors().labelsSecondary}
        onPress={props.navigateToLoginScreen}
        style={styles.centred}
      />
      {props.isNewUser ? (
        <UserReferralBottomSheet
          onUserReferralBottomSheetClose={props.onUserReferralBottomSheetClose}
        />
      ) : null}
    </AuthScreen>
  );
}

/**
 * Either request disables both buttons, so a Google sign-up cannot be started from here while the
 * code is being asked for, nor the other way round. Only the button whose request runs shows as
 * busy. The referral code is checked when its field loses focus, and again by checkUserAccount.
 */
function AccountCheck({ form, busyWith, checkUserAccount, signupWithGoogle, onFocusOut }: Props) {
  const { translationFn } = useCustomTranslation();
  // Lets the keyboard's next key on the mobile number move on to this field. With submitBehavior
  // "submit" the number does not blur first, so the keyboard stays open in between.
  const referralCode = useRef<ComponentRef<typeof TextInput>>(null);
  return (
    <>
      <AuthTextField
        testID="signup.mobileNumber"
        field="mobileNumber"
        form={form}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => referralCode.current?.focus()}
      />
      <AuthTextField
        testID="signup.referralCode"
        ref={referralCode}
        field="referralCode"
        form={form}
        returnKeyType="go"
        onBlur={onFocusOut}
        onSubmitEditing={checkUserAccount}
      />
      <PrimaryButton
        testID="signup.verify"
        title={translationFn(textKeys.verify)}
        isBusy={busyWith === 'form'}
        disabled={Boolean(busyWith)}
        onPress={checkUserAccount}
      />
      <GoogleButton
        testID="signup.google"
        isBusy={busyWith === 'google'}
        disabled={Boolean(busyWith)}
        onPress={signupWithGoogle}
      />
    </>
  );
}

/**
 * The props not named here are gathered in links and passed to Terms, whose type picks the two it
 * needs. The mobile number comes from the form, where the first step left it.
 */
function NewAccount({ form, busyWith, signup, onGetOtp, ...links }: Props) {
  const { translationFn } = useCustomTranslation();
  const password = useRef<ComponentRef<typeof TextInput>>(null);
  return (
    <>
      <OtpSection mobileNumber={form.values.mobileNumber ?? ''} getOtp={onGetOtp} />
      <AuthTextField
        testID="signup.name"
        field="name"
        form={form}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => password.current?.focus()}
      />
      <AuthTextField
        testID="signup.password"
        ref={password}
        field="password"
        form={form}
        autoComplete="new-password"
        returnKeyType="go"
        onSubmitEditing={signup}
      />
      <PrimaryButton
        testID="signup.createAccount"
        title={translationFn(textKeys.createAccount)}
        isBusy={busyWith === 'form'}
        onPress={signup}
      />
      <Terms {...links} />
    </>
  );
}

/**
 * The links are texts nested in a text, so they wrap with the sentence as words do; side by side
 * in a row they would break as blocks. JSX drops white space at line breaks, so each {' '} is
 * needed to keep the words apart. The order of the pieces is fixed here, also for translations.
 */
function Terms(links: Pick<Props, 'openPrivacyPolicy' | 'openTermsAndCondition'>) {
  const text = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const link = [text.bodySemiBold, styles.link];
  return (
    <AppText style={[text.bodyMedium, text.labelsSecondary, styles.terms]}>
      {translationFn(textKeys.bySigningUpYouAgreeToOur)}{' '}
      <AppText role="link" testID="signup.privacy" onPress={links.openPrivacyPolicy} style={link}>
        {translationFn(textKeys.privacyPolicy)}
      </AppText>{' '}
      {translationFn(textKeys.and)}{' '}
      <AppText role="link" testID="signup.terms" onPress={links.openTermsAndCondition} style={link}>
        {translationFn(textKeys.tAndC)}
      </AppText>
    </AppText>
  );
}

const styles = StyleSheet.create({
  centred: { alignSelf: 'center' },
  link: { textDecorationLine: 'underline' },
  terms: { textAlign: 'center', lineHeight: 20 },
});
