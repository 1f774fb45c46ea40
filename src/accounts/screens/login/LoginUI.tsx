/*
 * Draws the login screen from its props and leaves each action to the caller. The form can be sent
 * by the button or from the password field's keyboard, and both call the same login. While either
 * way of signing in is busy, both buttons are disabled, but just the one in use shows as busy. The
 * referral sheet is laid on top for a new user.
 */
import { useRef, type ComponentRef } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { TextLink } from '@/widgets/TextLink';
import { AuthScreen } from '../../parts/AuthScreen';
import { AuthTextField } from '../../parts/AuthTextField';
import { GoogleButton } from '../../parts/GoogleButton';
import type { AuthForm } from '../../parts/useAuthForm';
import { UserReferralBottomSheet } from '../../parts/UserReferralBottomSheet';

type Props = {
  form: AuthForm;
  /**
   * Undefined while no sign-in runs. Its value decides which button shows as busy, and any value
   * disables both.
   */
  busyWith: 'form' | 'google' | undefined;
  /**
   * While true, the referral sheet is mounted; the caller has to turn it false again for the sheet
   * to go.
   */
  isNewUser: boolean;
  login: () => void;
  loginWithGoogle: () => void;
  navigateToForgetPasswordScreen: () => void;
  navigateToSignupScreen: () => void;
  onUserReferralBottomSheetClose: () => void;
};

export function LoginUI(props: Props) {
  const { busyWith, login, loginWithGoogle } = props;
  const { translationFn } = useCustomTranslation();
  return (
    <AuthScreen testID="login" title={translationFn(textKeys.login)}>
      <Credentials {...props} />
      <PrimaryButton
        testID="login.submit"
        title={translationFn(textKeys.login)}
        isBusy={busyWith === 'form'}
        disabled={Boolean(busyWith)}
        onPress={login}
      />
      <GoogleButton
        testID="login.google"
        isBusy={busyWith === 'google'}
        disabled={Boolean(busyWith)}
        onPress={loginWithGoogle}
      />
      <TextLink
        testID="login.createAccount"
        title={translationFn(textKeys.createAccount)}
        onPress={props.navigateToSignupScreen}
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
 * The two fields and the link under them. "Next" on the first field moves the focus to the
 * password through the ref; submitBehavior "submit" keeps the first field from blurring by itself,
 * so the keyboard does not drop in between.
 */
function Credentials({ form, login, navigateToForgetPasswordScreen }: Props) {
  const { translationFn } = useCustomTranslation();
  // Null until the password field is mounted, hence the optional call where it is focused.
  const password = useRef<ComponentRef<typeof TextInput>>(null);
  return (
    <>
      <AuthTextField
        testID="login.mobileNumber"
        field="mobileNumber"
        form={form}
        autoComplete="username"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => password.current?.focus()}
      />
      <AuthTextField
        testID="login.password"
        ref={password}
        field="password"
        form={form}
        autoComplete="current-password"
        returnKeyType="go"
        onSubmitEditing={login}
      />
      <TextLink
        testID="login.forgetPassword"
        title={translationFn(textKeys.forgetPassword)}
        onPress={navigateToForgetPasswordScreen}
        style={styles.end}
      />
    </>
  );
}

const styles = StyleSheet.create({
  end: { alignSelf: 'flex-end' },
  centred: { alignSelf: 'center' },
});
