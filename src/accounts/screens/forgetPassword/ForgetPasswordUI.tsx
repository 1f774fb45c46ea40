/*
 * Shows one of the two steps of password recovery, with the link back to the login under both. The
 * flow prop decides which: a request for a code, or the code with a new password. Both steps write
 * into the same form object, and the parent does the sending.
 */
import { useRef, type ComponentRef } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { OtpSection } from '@/identity/parts/OtpSection';
import { textKeys } from '@/texts/textKeys';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { TextLink } from '@/widgets/TextLink';
import { AuthScreen } from '../../parts/AuthScreen';
import { AuthTextField } from '../../parts/AuthTextField';
import type { AuthForm } from '../../parts/useAuthForm';

type Props = {
  flow: 'passwordRecoveryRequest' | 'passwordRecovery';
  form: AuthForm;
  isLoading: boolean;
  /**
   * Gets the code as separate boxes; joining them is left to the parent.
   */
  getOtp: (boxes: readonly string[]) => void;
  sendPasswordRecoveryRequest: () => void;
  recoverPassword: () => void;
  navigateToLoginScreen: () => void;
};

/**
 * The two steps are different components, so a change of flow unmounts one and mounts the other.
 * What must survive the change has to live in the parent.
 */
export function ForgetPasswordUI(props: Props) {
  const { translationFn } = useCustomTranslation();
  return (
    <AuthScreen testID="forgetPassword" title={translationFn(textKeys.forgetPassword)}>
      {props.flow === 'passwordRecovery' ? <NewPassword {...props} /> : <CodeRequest {...props} />}
      <TextLink
        testID="forgetPassword.login"
        title={translationFn(textKeys.loginIntoMyAccount)}
        onPress={props.navigateToLoginScreen}
        style={styles.centred}
      />
    </AuthScreen>
  );
}

/**
 * The keyboard's go key and the button start the same action, so both ways run through the
 * parent's checks.
 */
function CodeRequest({ form, isLoading, sendPasswordRecoveryRequest }: Props) {
  const { translationFn } = useCustomTranslation();
  return (
    <>
      <AuthTextField
        testID="forgetPassword.mobileNumber"
        field="mobileNumber"
        form={form}
        returnKeyType="go"
        onSubmitEditing={sendPasswordRecoveryRequest}
      />
      <PrimaryButton
        testID="forgetPassword.verify"
        title={translationFn(textKeys.verify)}
        isBusy={isLoading}
        onPress={sendPasswordRecoveryRequest}
      />
    </>
  );
}

/**
 * The number from the first step is passed on to the code section, with an empty text when the
 * form has none. The keyboard leads from the password to its confirmation and from there to
 * sending.
 */
function NewPassword({ form, isLoading, getOtp, recoverPassword }: Props) {
  const { translationFn } = useCustomTranslation();
  // Lets the first field hand the focus on. Its submitBehavior "submit" keeps it from losing focus
  // by itself, so the keyboard need not close in between.
  const confirmation = useRef<ComponentRef<typeof TextInput>>(null);
  return (
    <>
      <OtpSection
        flow="passwordRecovery"
        mobileNumber={form.values.mobileNumber ?? ''}
        getOtp={getOtp}
      />
      <AuthTextField
        testID="forgetPassword.password"
        field="password"
        form={form}
        autoComplete="new-password"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => confirmation.current?.focus()}
      />
      <AuthTextField
        testID="forgetPassword.confirmPassword"
        ref={confirmation}
        field="confirmPassword"
        form={form}
        autoComplete="new-password"
        returnKeyType="go"
        onSubmitEditing={recoverPassword}
      />
      <PrimaryButton
        testID="forgetPassword.recover"
        title={translationFn(textKeys.recoverPassword)}
        isBusy={isLoading}
        onPress={recoverPassword}
      />
    </>
  );
}

const styles = StyleSheet.create({ centred: { alignSelf: 'center' } });
