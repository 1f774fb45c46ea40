import { ScrollView, View } from 'react-native';
import { hasCurrentTimePassedUTC } from '@/core/kit/dates';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { PassPlanOfferCard } from '@/pass/parts/PassPlanOfferCard';
import { useInsets } from '@/platform/Insets';
import { QuizRegisterTimeOverlapDialog } from '@/quiz/parts/registration/QuizRegisterTimeOverlapDialog';
import { QuizRegistrationBasicQuizCard } from '@/quiz/parts/registration/QuizRegistrationBasicQuizCard';
import { textKeys } from '@/texts/textKeys';
import { PayBar } from '@/wallet/parts/PayBar';
import { PaymentOptions } from '@/wallet/parts/PaymentOptions';
import { AbsentState } from '@/widgets/AbsentState';
import { EmptyState } from '@/widgets/EmptyState';
import { LoadingOverlay } from '@/widgets/LoadingOverlay';
import { TopBar } from '@/widgets/TopBar';
import { BestOfferCard } from './BestOfferCard';
import { prizedQuizRegistrationStyles } from './prizedQuizRegistrationStyles';
import { ProPassCoverInfo } from './ProPassCoverInfo';
import { RegistrationBreakup } from './RegistrationBreakup';
import type { useRegistration } from './useRegistration';

type Props = ReturnType<typeof useRegistration> & { onBackPress: () => void };

export function PrizedQuizRegistrationUI(props: Props) {
  const { quiz, registering, payment, amounts, onBackPress } = props;
  const styles = prizedQuizRegistrationStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const { top } = useInsets();
  const isOpen = isRegistrationOpen(props);
  const isChoosing = registering.phase === 'choosing' || registering.phase === 'overlapping';
  const isFree = amounts.totalPayableAmount <= 0;
  return (
    <View testID="registration" style={styles.screen}>
      <TopBar title={translationFn(textKeys.quizRegistration)} onBackPress={onBackPress} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.body, { paddingTop: 78 + top }]}
      >
        {quiz ? <QuizRegistrationBasicQuizCard quiz={quiz} /> : null}
        <Below {...props} isOpen={isOpen} />
      </ScrollView>
      {isChoosing && isOpen && payment.phase !== 'confirming' ? (
        <PayBar
          payment={payment}
          title={translationFn(isFree ? textKeys.register : textKeys.payAndRegister)}
          onPress={props.onPayAndRegisterPress}
        />
      ) : null}
      {props.isRegisterAPICalling ? (
        <LoadingOverlay message={translationFn(textKeys.registering)} />
      ) : null}
      <QuizRegisterTimeOverlapDialog
        overlapDialogVisible={registering.phase === 'overlapping'}
        overlappingMcq={registering.overlappingMcq}
        handleRegisterOverlapQuiz={props.handleRegisterOverlapQuiz}
        handleCancelOverlapQuizRegister={props.handleCancelOverlapQuizRegister}
      />
    </View>
  );
}

const isRegistrationOpen = ({ quiz, registering }: Props) =>
  registering.phase !== 'closed' &&
  quiz?.endDate !== undefined &&
  !hasCurrentTimePassedUTC(quiz.endDate);

/** What the phase asks for, under the quiz. */
function Below({ isOpen, ...props }: Props & { isOpen: boolean }) {
  const { translationFn } = useCustomTranslation();
  const { phase } = props.registering;
  switch (phase) {
    case 'registered':
      return <AbsentState phase="loading" onRetry={props.retry} />;
    case 'loading':
    case 'failed':
    case 'gone':
      return <AbsentState phase={phase} onRetry={props.retry} />;
    default:
      return isOpen ? (
        <Price {...props} />
      ) : (
        <EmptyState
          testID="registration.closed"
          text={translationFn(textKeys.quizRegisterNotAllowedMessage)}
        />
      );
  }
}

/** Once money may have moved, only that counts. */
function Price({ quiz, registering, payment, amounts, onPassAddOrRemovePress }: Props) {
  const { options } = prizedQuizRegistrationStyles(useColors());
  if (payment.phase === 'confirming') return <PaymentOptions payment={payment} style={options} />;
  return (
    <>
      <ProPassCoverInfo quiz={quiz} />
      <PassPlanOfferCard
        topPassPlan={registering.passOffer}
        isPassAdded={registering.added !== undefined}
        disabled={payment.phase !== 'choosing'}
        onPassAddOrRemovePress={onPassAddOrRemovePress}
      />
      <BestOfferCard selectedOffer={amounts.selectedOffer} />
      {amounts.totalPayableAmount > 0 ? <PaymentOptions payment={payment} style={options} /> : null}
      <RegistrationBreakup amounts={amounts} added={registering.added} />
    </>
  );
}
