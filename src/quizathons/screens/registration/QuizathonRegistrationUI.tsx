/*
 * Draws the registration for an event: a card with its facts, and beneath it the step that fits
 * the phase. Phase, amounts, payment and pass offer all come from `useQuizathonRegistration`, and
 * presses go back to it. While the player can choose, the price part shows the offer, the ways to
 * pay and the breakup of the sum.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDateTime } from '@/core/kit/dates';
import { formatString } from '@/core/kit/text';
import type { Quizathon } from '@/core/services/records/quizathon';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { PassPlanOfferCard } from '@/pass/parts/PassPlanOfferCard';
import { PassEndsNote } from '@/quiz/parts/registration/PassEndsNote';
import { QuizRegistrationBasicQuizCard } from '@/quiz/parts/registration/QuizRegistrationBasicQuizCard';
import { RegistrationPage } from '@/quiz/parts/registration/RegistrationPage';
import { registrationStyles } from '@/quiz/parts/registration/registrationStyles';
import { textKeys } from '@/texts/textKeys';
import { PaymentBreakup } from '@/wallet/parts/PaymentBreakup';
import { PaymentOptions } from '@/wallet/parts/PaymentOptions';
import { AbsentState } from '@/widgets/AbsentState';
import { EmptyState } from '@/widgets/EmptyState';
import { ToQuizzes } from '@/widgets/ToQuizzes';
import { Fact } from '../../parts/Fact';
import type { useQuizathonRegistration } from './useQuizathonRegistration';

/**
 * Derived from what the hook returns, so a field that is added or renamed there reaches this
 * screen without a second declaration.
 */
type Props = ReturnType<typeof useQuizathonRegistration> & {
  quizathon: Quizathon;
  onBackPress: () => void;
};

export function QuizathonRegistrationUI(props: Props) {
  const { quizathon } = props;
  const { translationFn } = useCustomTranslation();
  return (
    <RegistrationPage
      testID="quizathonRegistration"
      title={translationFn(textKeys.quizathonRegistration)}
      payment={props.payment}
      canRegister={props.phase === 'choosing'}
      onPayAndRegisterPress={props.onPayAndRegisterPress}
      onBackPress={props.onBackPress}
    >
      <QuizRegistrationBasicQuizCard quiz={quizathon}>
        <View style={styles.facts}>
          <Fact
            name={translationFn(textKeys.startDate)}
            value={formatDateTime(quizathon.startDate).date}
          />
          <Fact
            isLast
            name={translationFn(textKeys.quizzes)}
            value={quizathon.totalAssociatedMcqCount ?? 0}
          />
        </View>
      </QuizRegistrationBasicQuizCard>
      <NextStep {...props} />
    </RegistrationPage>
  );
}

/** Below the event: the price, or why the player cannot register. */
function NextStep(props: Props) {
  // `canRegister` on the page follows the same phase: only `choosing` shows a price and lets the
  // player pay.
  const { phase, retry } = props;
  const { translationFn } = useCustomTranslation();
  switch (phase) {
    case 'choosing':
      return <Price {...props} />;
    case 'closed':
      return (
        <EmptyState
          testID="quizathonRegistration.closed"
          text={translationFn(textKeys.quizRegisterNotAllowedMessage)}
        >
          <ToQuizzes />
        </EmptyState>
      );
    // `registered` is shown as loading because the hook replaces this screen once it is focused;
    // the player sees it briefly at most. The other phases go to the absent state under their own
    // names, with a retry that loads the quizzes again.
    default:
      return <AbsentState phase={phase === 'registered' ? 'loading' : phase} onRetry={retry} />;
  }
}

/** What the places cost and how to pay; while the payment is being confirmed, only that. */
function Price(props: Props) {
  const { amounts, payment, added, topPassPlan } = props;
  // Whether a plan was there is noted when the price is first drawn and does not change while it
  // stays mounted. A plan that arrives later therefore goes below the payment options.
  const { options } = registrationStyles(useColors());
  // What comes late does not push away the options that the player is about to press.
  const [isKnown] = useState(topPassPlan !== undefined);
  // Returns only after the hooks above, which have to run on every render. The noted place of the
  // offer also survives the confirming, as the component stays mounted.
  if (payment.phase === 'confirming') return <PaymentOptions payment={payment} style={options} />;
  const { proPassPlanQuizathonQuizzesCoverPlaceholderInfo: passEnds } = textKeys;
  // Built once and placed in one of two spots below, never in both. It is disabled as soon as a
  // payment is under way, since adding or removing a plan would change the price that is being
  // paid.
  const offer = (
    <PassPlanOfferCard
      topPassPlan={topPassPlan}
      isPassAdded={added !== undefined}
      disabled={payment.phase !== 'choosing'}
      onPassAddOrRemovePress={props.onPassAddOrRemovePress}
    />
  );
  // Payment options appear only where something is due; a total of 0 needs none. The breakup
  // stands last in either case.
  return (
    <>
      {amounts.isQuizzesNotCover ? <PassEndsNote text={passEnds} /> : null}
      {isKnown ? offer : null}
      {payment.price > 0 ? <PaymentOptions payment={payment} style={options} /> : null}
      {isKnown ? null : offer}
      <Breakup amounts={amounts} added={added} />
    </>
  );
}

/**
 * The four sums are taken from `amounts` as they are, and nothing is added up here, so the total
 * shown is the same figure that the payment is given as its price.
 */
function Breakup({ amounts, added }: Pick<Props, 'amounts' | 'added'>) {
  const { breakup } = registrationStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const duration = `${added?.displayDuration} ${added?.displayDurationUnit}`;
  return (
    <PaymentBreakup
      style={breakup}
      rows={[
        {
          label: translationFn(textKeys.totalRegistrationFee),
          amount: amounts.totalRegistrationAmount,
        },
        {
          label: formatString(translationFn(textKeys.proPassPlaceholder), { duration }),
          amount: amounts.passPrice,
        },
        {
          label: translationFn(textKeys.proPassDiscountApplied),
          amount: amounts.passDiscountAmount,
        },
        {
          label: translationFn(textKeys.totalPayable),
          amount: amounts.totalPayableAmount,
          isTotal: true,
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  facts: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
});
