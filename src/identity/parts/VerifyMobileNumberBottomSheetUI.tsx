/*
 * Shows the sheet that verifies a mobile number. The phase, the inputs and the requests live in
 * `useMobileVerification`; the code here maps each phase to a view and hands that state on to it.
 * A player first chooses where the number is from, then enters the number, then the code. Each of
 * the two failures has its own way back, to the step that failed, and a success closes the sheet.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { regexConstants } from '@/core/config/regexConstants';
import { readMobileNumber } from '@/core/kit/mobileNumber';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { IndianFlag } from '@/widgets/IndianFlag';
import { Tappable } from '@/widgets/Tappable';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';
import { verification } from '../services/verification';
import { ResendCode } from './ResendCode';
import { useMobileVerification } from './useMobileVerification';
import { VerificationForm } from './VerificationForm';
import { VerificationResult } from './VerificationResult';
import { VerificationSheet } from './VerificationSheet';

type Props = {
  /** The sheet that this is the content of. */
  bottomSheetModalRef: BottomSheetRef;
};

/**
 * Derived from the hook, so a value added to its result is available to the forms below without a
 * second declaration.
 */
type Steps = ReturnType<typeof useMobileVerification>;

/** Verifies a mobile number with a code; the signed-in player's record then has it. */
export function VerifyMobileNumberBottomSheetUI({ bottomSheetModalRef: { close } }: Props) {
  const { translationFn } = useCustomTranslation();
  // Called in the sheet and not in the forms, because each form unmounts when the phase changes.
  // The number, the code and the time of sending have to outlive them.
  const steps = useMobileVerification();
  const { phase, setPhase } = steps;
  const result = { testID: 'verifyMobile', successText: textKeys.mobileNumberVerifiedSuccess };
  // Keyed by the hook's own phases: a new phase there does not compile until it has a view here.
  const views: Record<Steps['phase'], () => ReactNode> = {
    choice: () => <CountryChoice onIndian={() => setPhase('number')} />,
    number: () => <NumberForm {...steps} onCancel={close} />,
    // Takes no `onCancel`: its back button uses `leaveCode`, which leads to the number and leaves
    // the sheet open.
    code: () => <CodeForm {...steps} />,
    numberFailed: () => (
      <VerificationResult {...result} isSuccess={false} onPress={() => setPhase('number')} />
    ),
    // Sets the phase alone, so the code typed before is still in the field and can be corrected.
    // `leaveCode`, by contrast, empties it.
    codeFailed: () => (
      <VerificationResult {...result} isSuccess={false} onPress={() => setPhase('code')} />
    ),
    verified: () => <VerificationResult {...result} isSuccess onPress={close} />,
  };
  // A rejected code keeps the heading of the code step: 'codeFailed' shows `enterOtp`, while
  // 'numberFailed' shows `verifyMobileNumber`.
  const isAtCode = phase === 'code' || phase === 'codeFailed';
  const title = isAtCode ? textKeys.enterOtp : textKeys.verifyMobileNumber;
  return (
    <VerificationSheet testID="verifyMobile" title={translationFn(title)}>
      {views[phase]()}
    </VerificationSheet>
  );
}

/**
 * Only the tile for Indian users moves the phase on. The other one calls `verification.askSupport`
 * and sets no phase here, so the form for the number is not reached through it.
 */
function CountryChoice({ onIndian }: { onIndian: () => void }) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  const styles = countryChoiceStyles(colors);
  // A plain function called during render, not a component, so it must not use hooks; it shares
  // `styles` and `colors` from the enclosing scope. The id ends up in the test id, as in
  // 'verifyMobile.indian'.
  const tile = (id: string, picture: ReactNode, caption: string, onPress: () => void) => (
    <Tappable testID={`verifyMobile.${id}`} onPress={onPress} style={styles.tile}>
      <View style={styles.picture}>{picture}</View>
      <AppText style={textStyles(colors).bodyBold}>{caption}</AppText>
    </Tappable>
  );
  const world = <Icon name="language" size={58} color={colors.shadesBlue} />;
  return (
    <View style={styles.row}>
      {tile('indian', <IndianFlag />, translationFn(textKeys.forIndianUsers), onIndian)}
      {tile('other', world, translationFn(textKeys.forOtherUsers), verification.askSupport)}
    </View>
  );
}

/**
 * `onCancel` is split off because it belongs to the sheet; the rest is the hook's state. Each edit
 * passes through `readMobileNumber` before it is stored, so the pattern checks the text that was
 * read, not the raw input.
 */
function NumberForm({ onCancel, ...steps }: Steps & { onCancel: () => void }) {
  return (
    <VerificationForm
      testID="verifyMobile.number"
      explanation={
        textKeys.youWillGetAnOTPOnYourGivenMobileNumberFromVornelleToVerifyYourMobileNumber
      }
      title={textKeys.mobileNumber}
      icon="phone"
      keyboardType="number-pad"
      autoComplete="tel-national"
      value={steps.mobileNumber}
      onChange={(text) => steps.setMobileNumber(readMobileNumber(text))}
      isValid={(text) => regexConstants.phonePattern.test(text)}
      fault={textKeys.pleaseAddValidMobileNumber}
      isSending={steps.isSending}
      onSubmit={steps.sendNumber}
      backTitle={textKeys.cancel}
      onBack={onCancel}
    />
  );
}

/**
 * A code pasted as ' 12 34 ' is stored as '1234'. The form only asks for a text that is not empty;
 * whether the code is right is left to `sendCode`. `ResendCode` gets the time of the last sending,
 * and its waiting text ends like '12s' for 12 seconds.
 */
function CodeForm(steps: Steps) {
  const { translationFn } = useCustomTranslation();
  return (
    <VerificationForm
      testID="verifyMobile.code"
      explanation={
        textKeys.enterTheOTPSentOnYourGivenMobileNumberFromVornelleToVerifyYourMobileNumber
      }
      title={textKeys.enterOtp}
      icon="lock"
      keyboardType="number-pad"
      autoComplete="one-time-code"
      textContentType="oneTimeCode"
      value={steps.otp}
      // Messages are copied with the blanks around the code.
      onChange={(text) => steps.setOtp(text.replace(/\s/g, ''))}
      isValid={(text) => text !== ''}
      fault={textKeys.invalidOTP}
      isSending={steps.isSending}
      onSubmit={steps.sendCode}
      backTitle={textKeys.goBack}
      onBack={steps.leaveCode}
    >
      <ResendCode
        testID="verifyMobile.resend"
        sentAt={steps.sentAt}
        resend={steps.resendCode}
        getWaitingText={(seconds) => `${translationFn(textKeys.resendCodeAfter)} ${seconds}s`}
        title={translationFn(textKeys.resendCode)}
      />
    </VerificationForm>
  );
}

/**
 * Built from the colours because the background of a tile depends on the theme. The fixed picture
 * height lines up the captions of flag and icon.
 */
const countryChoiceStyles = stylesFor((colors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: 12 },
    tile: {
      flex: 1,
      alignItems: 'center',
      gap: 8,
      padding: 16,
      borderRadius: 20,
      backgroundColor: colors.fillTertiary,
    },
    picture: { height: 60, justifyContent: 'center' },
  }),
);
