/*
 * Draws the registration for a quiz with prizes from what `useRegistration` returns. The phase of
 * the registering decides what stands under the quiz card: a loading or error state, the price
 * with its ways to pay, or a note that registration is over. The phase of the payment then decides
 * how much of the price section can still be changed. The overlap dialog and the sheet for a
 * paused pass lie beside the page and are steered from the same props.
 */
import { useState } from 'react';
import { hasCurrentTimePassedUTC } from '@/core/kit/dates';
import { serverClock } from '@/core/kit/serverClock';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { PassPausedBottomSheet } from '@/pass/parts/PassPausedBottomSheet';
import { PassPlanOfferCard } from '@/pass/parts/PassPlanOfferCard';
import { usePassManager } from '@/pass/services/passManager';
import { PassEndsNote } from '@/quiz/parts/registration/PassEndsNote';
import { QuizRegisterTimeOverlapDialog } from '@/quiz/parts/registration/QuizRegisterTimeOverlapDialog';
import { QuizRegistrationBasicQuizCard } from '@/quiz/parts/registration/QuizRegistrationBasicQuizCard';
import { RegistrationPage } from '@/quiz/parts/registration/RegistrationPage';
import { registrationStyles } from '@/quiz/parts/registration/registrationStyles';
import { takesPass } from '@/quiz/rules/quizAction';
import { textKeys } from '@/texts/textKeys';
import { PaymentOptions } from '@/wallet/parts/PaymentOptions';
import { AbsentState } from '@/widgets/AbsentState';
import { EmptyState } from '@/widgets/EmptyState';
import { ToQuizzes } from '@/widgets/ToQuizzes';
import { BestOfferCard } from './BestOfferCard';
import { RegistrationBreakup } from './RegistrationBreakup';
import type { useRegistration } from './useRegistration';

/**
 * Derived from the hook, so a change to what it returns shows up here as a type error.
 */
type Props = ReturnType<typeof useRegistration> & { onBackPress: () => void };

export function PrizedQuizRegistrationUI(props: Props) {
  const { quiz, registering, payment } = props;
  const { translationFn } = useCustomTranslation();
  const isOpen = isRegistrationOpen(props);
  // While the overlap dialog is up the player is still choosing, so the page below keeps its
  // button. In other phases, or once the quiz has ended, registering is not possible.
  const isChoosing = registering.phase === 'choosing' || registering.phase === 'overlapping';
  return (
    <>
      <RegistrationPage
        testID="registration"
        title={translationFn(textKeys.quizRegistration)}
        payment={payment}
        canRegister={isChoosing && isOpen}
        onPayAndRegisterPress={props.onPayAndRegisterPress}
        onBackPress={props.onBackPress}
      >
        {quiz ? <QuizRegistrationBasicQuizCard quiz={quiz} /> : null}
        <Below {...props} isOpen={isOpen} />
      </RegistrationPage>
      <QuizRegisterTimeOverlapDialog
        overlapDialogVisible={registering.phase === 'overlapping'}
        overlappingMcq={registering.overlappingMcq}
        handleRegisterOverlapQuiz={props.handleRegisterOverlapQuiz}
        handleCancelOverlapQuizRegister={props.handleCancelOverlapQuizRegister}
      />
      <PassPausedBottomSheet bottomSheetModalRef={props.passPausedSheet} />
    </>
  );
}

/**
 * A quiz that has not been loaded, or has no end date, counts as not open. It is worked out anew
 * on each drawing, so a quiz that ends while the screen is up closes with the next one.
 */
const isRegistrationOpen = ({ quiz, registering }: Props) =>
  registering.phase !== 'closed' &&
  quiz?.endDate !== undefined &&
  !hasCurrentTimePassedUTC(quiz.endDate);

/** What the phase asks for, under the quiz. */
function Below({ isOpen, ...props }: Props & { isOpen: boolean }) {
  // Takes `isOpen` from the parent instead of asking the clock again, so that the button and this
  // part agree.
  const { translationFn } = useCustomTranslation();
  const { phase } = props.registering;
  switch (phase) {
    // Nothing is left to choose after success, so the loading state stands in until the screen is
    // left.
    case 'registered':
      return <AbsentState phase="loading" onRetry={props.retry} />;
    case 'loading':
    case 'failed':
    case 'gone':
      return <AbsentState phase={phase} onRetry={props.retry} />;
    // Left are the phases in which the quiz is there, 'closed' among them. For that one `isOpen`
    // is false, which leads to the note.
    default:
      return isOpen ? (
        <Price {...props} />
      ) : (
        <EmptyState
          testID="registration.closed"
          text={translationFn(textKeys.quizRegisterNotAllowedMessage)}
        >
          <ToQuizzes />
        </EmptyState>
      );
  }
}

/** While a payment is being confirmed, nothing else can be chosen. */
function Price({ quiz, registering, payment, amounts, onPassAddOrRemovePress }: Props) {
  const { options } = registrationStyles(useColors());
  const { isPassOverBy } = usePassManager();
  // What comes late does not push away the options that the player is about to press.
  const [isKnown] = useState(Boolean(registering.passOffer ?? amounts.selectedOffer));
  // Stands after the hooks, so that their order holds when the payment changes its phase. Only the
  // payment options remain; the pass, the offer and the breakup go.
  if (payment.phase === 'confirming') return <PaymentOptions payment={payment} style={options} />;
  // Only for a quiz that takes a pass, and only if the pass is over by the time the quiz starts.
  const isNotCovered = quiz && takesPass(quiz, serverClock.now()) && isPassOverBy(quiz.startDate);
  // Drawn in one of two places: above the payment options if an offer was there when this
  // component first appeared, below them if not. `isKnown` is the first value of a state without a
  // setter, so the place holds until the component is mounted anew.
  const offers = (
    <>
      <PassPlanOfferCard
        topPassPlan={registering.passOffer}
        isPassAdded={registering.added !== undefined}
        disabled={payment.phase !== 'choosing'}
        onPassAddOrRemovePress={onPassAddOrRemovePress}
      />
      <BestOfferCard selectedOffer={amounts.selectedOffer} />
    </>
  );
  // Nothing to pay means no choice of how to pay: at a total of 0 the options are left out, while
  // the breakup still shows how the total came about.
  return (
    <>
      {isNotCovered ? <PassEndsNote text={textKeys.proPassPlanQuizCoverPlaceholderInfo} /> : null}
      {isKnown ? offers : null}
      {amounts.totalPayableAmount > 0 ? <PaymentOptions payment={payment} style={options} /> : null}
      {isKnown ? null : offers}
      <RegistrationBreakup amounts={amounts} added={registering.added} />
    </>
  );
}
