/*
 * Runs the e-mail verification as a small state machine: the current phase picks the view, and the
 * buttons and the outcome of sending move it on. An introduction leads to the form, and submitting
 * leads to a success or a failure view. Cancelling, like the press that ends a success, closes the
 * sheet, while a failure returns to the form.
 */
import { useState, type ReactNode } from 'react';
import { regexConstants } from '@/core/config/regexConstants';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';
import { verification } from '../services/verification';
import { EmailReward } from './EmailReward';
import { VerificationForm } from './VerificationForm';
import { VerificationResult } from './VerificationResult';
import { VerificationSheet } from './VerificationSheet';

/**
 * The outcome of `verification.sendEmail` is set as the phase directly, so its names must stay
 * among these.
 */
type Phase = 'introduction' | 'form' | 'sent' | 'failed';

type Props = {
  /** The sheet that this is the content of. */
  bottomSheetModalRef: BottomSheetRef;
};

/** Has an e-mail sent whose link verifies the player's address. */
export function VerifyEmailBottomSheetUI({ bottomSheetModalRef: { close } }: Props) {
  const { translationFn } = useCustomTranslation();
  const [phase, setPhase] = useState<Phase>('introduction');
  // Kept here and not in the form, which unmounts while a result is shown. After a failure the
  // player therefore finds the typed address again.
  const [email, setEmail] = useState('');
  // `isSending` goes to the form, whose submit button shows it as busy.
  const [submit, isSending] = useOneAtATime(async () =>
    setPhase(await verification.sendEmail(email)),
  );
  const result = { testID: 'verifyEmail', successText: textKeys.verificationEmailSentSuccessfully };
  // Functions, so that only the view of the current phase is built. The Record type makes the
  // compiler ask for a view as soon as a phase is added.
  const views: Record<Phase, () => ReactNode> = {
    introduction: () => <Introduction onGoOn={() => setPhase('form')} onCancel={close} />,
    form: () => (
      <VerificationForm
        testID="verifyEmail"
        explanation={textKeys.youWillGetAnEmailFromJorvaxenToVerifyYourEmail}
        title={textKeys.enterYourEmail}
        icon="email"
        keyboardType="email-address"
        autoComplete="email"
        value={email}
        // The keyboard puts a blank behind an address that it fills in.
        onChange={(text) => setEmail(text.trim())}
        isValid={(text) => regexConstants.emailPattern.test(text)}
        fault={textKeys.pleaseAddValidEmail}
        isSending={isSending}
        onSubmit={submit}
        backTitle={textKeys.cancel}
        onBack={close}
      />
    ),
    sent: () => <VerificationResult {...result} isSuccess onPress={close} />,
    // Leads to the form and not to the introduction, so one more press on submit tries the same
    // address again.
    failed: () => (
      <VerificationResult {...result} isSuccess={false} onPress={() => setPhase('form')} />
    ),
  };
  return (
    <VerificationSheet testID="verifyEmail" title={translationFn(textKeys.verifyYourEmail)}>
      {views[phase]()}
    </VerificationSheet>
  );
}

/**
 * Holds no state: both buttons only report back, and the parent decides the phase.
 */
function Introduction({ onGoOn, onCancel }: { onGoOn: () => void; onCancel: () => void }) {
  const { translationFn } = useCustomTranslation();
  return (
    <>
      <EmailReward />
      <PrimaryButton
        testID="verifyEmail.start"
        title={translationFn(textKeys.getVerified)}
        onPress={onGoOn}
      />
      <PrimaryButton
        testID="verifyEmail.cancel"
        look="outlined"
        title={translationFn(textKeys.cancel)}
        onPress={onCancel}
      />
    </>
  );
}
