/*
 * Joins the steps of a registration: loading the quiz, working out the price, paying, and going on
 * to the success screen. The steps share the `registering` state and alter it through `change`.
 * The quiz comes from the store, and the amounts are worked out on each render from the quiz, the
 * pass held and the choices so far. A completed payment sets the phase to 'registered', which in
 * turn lets the navigation happen.
 */
import { useEffect } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { serverClock } from '@/core/kit/serverClock';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { navigation } from '@/core/navigation/navigation';
import { useIsFocused } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import type { Id } from '@/core/services/records/common';
import type { Mcq } from '@/core/services/records/mcq';
import { quizOf, quizzesSlice } from '@/core/store/quizzes';
import { useSlice } from '@/core/store/useSlice';
import { usePassManager } from '@/pass/services/passManager';
import { useQuizMoments } from '@/quiz/parts/useQuizMoments';
import { mixPanelHelper } from '@/quiz/services/mixPanelHelper';
import { saleIdOf, setRegistered } from '@/quiz/services/registeredQuiz';
import { usePayment, type Payment } from '@/wallet/parts/usePayment';
import { canBeOpened } from '@/wallet/services/payment/confirmPayment';
import { openPayments } from '@/wallet/services/payment/openPayments';
import { useBottomSheetRef } from '@/widgets/useBottomSheetRef';
import type { Registering } from '../../rules/registering';
import {
  getRegistrationAmounts,
  isWithoutPass,
  type RegisterOtherInfo,
} from '../../rules/registrationAmounts';
import { readRegistrationPrice } from '../../services/readRegistrationPrice';
import { useRegister } from './useRegister';
import { useRegistering } from './useRegistering';

export type RegistrationData = {
  mcqId: Id;
  /** The invite code of a closed quiz, which the service has accepted. */
  lobbyJoiningCode?: string;
  /**
   * Counts only as a starting value: useRegistering takes it into its state on the first render,
   * so passing another one later changes nothing.
   */
  registerOtherInfo?: RegisterOtherInfo;
};

const { MCQ_PAY_AND_REGISTER_CLICKED, MCQ_REGISTERED } = mixpanelEvents.prized;

const describe = (quiz: Mcq | undefined) =>
  mixPanelHelper.getQuizInfo(routes.prizedQuizRegistration, quiz);

/** Registers for a quiz: by itself where nothing is to pay, else once the player has paid. */
export function useRegistration({ mcqId, lobbyJoiningCode, registerOtherInfo }: RegistrationData) {
  const quiz = useSlice(quizzesSlice, quizOf<Mcq>(mcqId));
  useQuizMoments(quiz);
  const { registering, change } = useRegistering(mcqId, registerOtherInfo);
  const held = usePassManager().passPurchasedInfo;
  const now = serverClock.now();
  // Until the store holds the quiz, an empty object stands in, so that amounts exist from the
  // first render. They start no registration, as useRegister returns early without a quiz.
  const amounts = getRegistrationAmounts({ quiz: quiz ?? {}, held, now, ...registering });
  const payment = usePayment({
    saleId: saleIdOf(mcqId),
    price: amounts.totalPayableAmount,
    // Falls back to the bare id while the store holds no quiz.
    readPrice: () => readRegistrationPrice(quiz ?? { _id: mcqId }, registering),
    isFixed: isWithoutPass(quiz ?? {}),
    freeMode: 'jx_zelk',
    // Only the phase changes here; useGoingOn waits for it and does the navigating.
    onPaid: () => change({ phase: 'registered' }),
  });
  useLateDiscounts({ mcqId, registering, payment, change });

  const passPausedSheet = useBottomSheetRef();
  // Gets the same amounts whose total is the price of the payment above, so that the sale and the
  // charge rest on one calculation.
  const register = useRegister({
    quiz,
    lobbyJoiningCode,
    amounts,
    payment,
    registering,
    change,
    passPausedSheet,
  });
  useGoingOn(mcqId, registering);

  return {
    quiz,
    registering,
    amounts,
    payment,
    passPausedSheet,
    // Makes useRegistering fetch the quiz and its discounts again. The merge itself leaves the
    // other fields alone, hasTried and an added pass among them.
    retry: () => change({ phase: 'loading' }),
    // Removing the pass writes an explicit undefined, since a merge would leave a key that isn't
    // mentioned at its old value. The new total follows on the next render.
    onPassAddOrRemovePress: (isAdded: boolean) =>
      change({ added: isAdded ? registering.passOffer : undefined }),
    onPayAndRegisterPress() {
      analytics.trackEvent(MCQ_PAY_AND_REGISTER_CLICKED, describe(quiz));
      register();
    },
    handleRegisterOverlapQuiz: register,
    // The token stands for a yes: the next press has to ask again.
    handleCancelOverlapQuizRegister: () =>
      change({ phase: 'choosing', registrationToken: undefined, overlappingMcq: undefined }),
  };
}

type Choosing = {
  mcqId: Id;
  registering: Registering;
  payment: Payment;
  change: (part: Partial<Registering>) => void;
};

/**
 * They lower the price while the player is choosing: what has been pressed is what is paid. An order that can still
 * be paid keeps its price, or there would be two.
 */
function useLateDiscounts({ mcqId, registering, payment, change }: Choosing) {
  // Both the registration and the payment have to be at 'choosing'. Otherwise the late discounts
  // remain in the state and are taken up once both are there again.
  const isChoosing = registering.phase === 'choosing' && payment.phase === 'choosing';
  const late = isChoosing ? registering.late : undefined;
  // Tests `late` again because the search for an order takes time, and the player may have pressed
  // meanwhile. Clearing it together with applying it ends the matter: the effect then finds
  // nothing more to do.
  const lower = useStableCallback(() => late && change({ ...late, late: undefined }));
  useEffect(() => {
    if (!late) return;
    // An order that can still be opened ends the expression at the left of ||, and the price
    // stays. Only without such an order does lower run.
    void openPayments.find(saleIdOf(mcqId)).then((order) => canBeOpened(order) || lower());
  }, [late, lower, mcqId]);
}

/** On to the good news, once the player looks at this screen. */
function useGoingOn(mcqId: Id, { phase, added, registrationToken }: Registering) {
  const isFocused = useIsFocused();
  const goOn = useStableCallback(() => {
    setRegistered([{ _id: mcqId }], 0);
    // isPassPurchased speaks of a pass added during this registration; one that the player already
    // held does not count.
    analytics.trackEvent(MCQ_REGISTERED, {
      ...describe(quizOf<Mcq>(mcqId)(quizzesSlice.get())),
      isPassPurchased: added !== undefined,
      passId: added?.passId ?? '',
      passPlanId: added?._id ?? '',
      passPrice: added?.displayPrice ?? '',
      isRegisteredInOverlapping: registrationToken !== undefined,
    });
    // Replaces this screen, so that going back does not lead into a registration that is already
    // done.
    navigation.replace(routes.prizedQuizRegistrationSuccess, {
      data: { mcqId },
    });
  });
  // The phase can turn 'registered' while another screen lies above; going on then waits until the
  // focus returns. A player whom the load finds registered already takes this way too.
  const isDone = phase === 'registered' && isFocused;
  useEffect(() => {
    if (isDone) goOn();
  }, [goOn, isDone]);
}
