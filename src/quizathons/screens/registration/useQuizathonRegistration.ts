import { useEffect, useState } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { statusString } from '@/core/config/statusString';
import { getLoadedPhase } from '@/core/kit/createPages';
import { serverClock } from '@/core/kit/serverClock';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { navigation } from '@/core/navigation/navigation';
import { useIsFocused } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import { listIn } from '@/core/services/listIn';
import type { Quizathon } from '@/core/services/records/quizathon';
import { tellRefusal } from '@/core/services/tellRefusal';
import { isMember, passSlice } from '@/core/store/pass';
import { quizzesSlice } from '@/core/store/quizzes';
import { useQuizList } from '@/core/store/useQuizList';
import type { PassOffer } from '@/pass/rules/purchasedPlan';
import { refreshPass } from '@/pass/services/loadPass';
import { usePassManager } from '@/pass/services/passManager';
import { useQuizMoments } from '@/quiz/parts/useQuizMoments';
import { ifItComes } from '@/quiz/services/ifItComes';
import { mixPanelHelper } from '@/quiz/services/mixPanelHelper';
import { setRegistered } from '@/quiz/services/registeredQuiz';
import { textKeys } from '@/texts/textKeys';
import { usePayment } from '@/wallet/parts/usePayment';
import type { ReadPrice } from '@/wallet/services/payment/isPriceAsShown';
import { findNextToChange } from '../../rules/prepareQuizList';
import { getQuizathonAmounts, type QuizathonAmounts } from '../../rules/registrationAmounts';
import { findRegistrationPhase, type RegistrationPhase } from '../../rules/registrationPhase';
import { findPassOfferForAll } from '../../services/findPassOfferForAll';
import { quizathonService } from '../../services/quizathonService';
import { saleIdOfQuizathon, sellQuizathon, type RegisterReply } from '../../services/sellQuizathon';

const {
  userAlreadyRegisteredForQuizathon,
  quizathonMcqRegistrationNotAllowed,
  walletInsufficientBalance,
} = statusString;
const { QUIZATHON_PAY_AND_REGISTER_CLICKED, QUIZATHON_REGISTERED } = mixpanelEvents.quizathon;

const describe = (quizathon: Quizathon) =>
  mixPanelHelper.getQuizathonInfo(routes.quizathonsRegister, quizathon);

/** What the service has said of the registration, and the plan that the player has added. */
type Registering = {
  answer?: 'registered' | 'closed';
  added?: PassOffer;
  /** What costs nothing registers without a press, but only once. */
  hasTried?: boolean;
};

/** Registers for all quizzes of an event: by itself where nothing is to pay, else for one payment. */
export function useQuizathonRegistration(quizathon: Quizathon) {
  const { quizzes, passOffer } = useQuizzesAndOffer(quizathon._id);
  const [registering, setRegistering] = useState<Registering>({});
  const { answer, added, hasTried } = registering;
  const change = (part: Registering) => setRegistering((current) => ({ ...current, ...part }));
  const held = usePassManager().passPurchasedInfo;
  const now = serverClock.now();
  const amounts = getQuizathonAmounts(quizzes.items, { held, added, now });
  const payment = usePayment({
    saleId: saleIdOfQuizathon(quizathon._id),
    price: amounts.totalPayableAmount,
    async readPrice() {
      const price = await readPrice(quizathon._id, added);
      // Quizzes have come or gone: the player sees them before the next press.
      if (price !== undefined && price !== amounts.totalPayableAmount) quizzes.reload();
      return price;
    },
    onPaid: () => change({ answer: 'registered' }),
  });
  const loaded = getLoadedPhase(quizzes);
  // While it is paid for, the quizzes are marked one by one.
  const isPaying = payment.phase !== 'choosing';
  const phase: RegistrationPhase =
    answer ?? (isPaying ? 'choosing' : findRegistrationPhase(loaded, quizzes.items, now));

  const register = useStableCallback(() => {
    change({ hasTried: true });
    const sale = sellQuizathon({ quizathon, amounts, added });
    void payment.pay({
      ...sale,
      tellRefusal: (reply: RegisterReply) => change(readRefusal(reply)),
      // The money came back: perhaps because the player has registered on another phone meanwhile.
      onFailure: ({ end }) => end === 'returned' && quizzes.reload(),
    });
  });
  const isFree = phase === 'choosing' && !isPaying && amounts.totalPayableAmount <= 0;
  useEffect(() => {
    if (isFree && !hasTried) register();
  }, [hasTried, isFree, register]);
  useGoingOn(quizathon, { isRegistered: phase === 'registered', amounts, added });

  return {
    phase,
    amounts,
    payment,
    added,
    // Whose pass covers everything needs no other.
    topPassPlan: isMember(held, now) && !amounts.isQuizzesNotCover ? undefined : passOffer,
    retry: quizzes.reload,
    onPassAddOrRemovePress: (isAdded: boolean) =>
      change({ added: isAdded ? passOffer : undefined }),
    onPayAndRegisterPress() {
      analytics.trackEvent(QUIZATHON_PAY_AND_REGISTER_CLICKED, describe(quizathon));
      register();
    },
  };
}

/**
 * The quizzes as they are for this player now, who may have signed in on the way here, and a plan that
 * would make them cheaper.
 */
function useQuizzesAndOffer(quizathonId: string) {
  const [passOffer, setPassOffer] = useState<PassOffer>();
  const quizzes = useQuizList('quizathonRegistration', {
    key: quizathonId,
    readOnce: true,
    async load() {
      const pass = refreshPass();
      const reply = await quizathonService.getQuizathonQuizzes(quizathonId);
      const offer = pass.then(() => findPassOfferForAll(reply.data ?? []));
      await ifItComes('getRecommendedPass', offer.then(setPassOffer));
      return reply;
    },
  });
  // One that begins meanwhile costs nothing any more.
  useQuizMoments(findNextToChange(quizzes.items, serverClock.now()));
  return { quizzes, passOffer };
}

/**
 * What all the quizzes cost now. A pass may have been paused, and a quiz may have begun. Of a pass that cannot
 * be read counts what was last known.
 */
async function readPrice(quizathonId: string, added?: PassOffer): ReturnType<ReadPrice> {
  const [reply] = await Promise.all([
    quizathonService.getQuizathonQuizzes(quizathonId),
    ifItComes('refreshPass', refreshPass()),
  ]);
  const current = listIn(reply);
  if (!current?.length) return current && 'gone';
  current.forEach((quiz) => quizzesSlice.updateQuizInfo(quiz));
  const held = passSlice.get().passInfo.passPurchasedInfo;
  return getQuizathonAmounts(current, { held, added, now: serverClock.now() }).totalPayableAmount;
}

function readRefusal(reply: RegisterReply): Registering {
  switch (reply.status) {
    case userAlreadyRegisteredForQuizathon:
      // A plan that was to be bought along was not.
      return { answer: 'registered', added: undefined };
    case quizathonMcqRegistrationNotAllowed:
      return { answer: 'closed' };
    default:
      tellRefusal(reply, textKeys.somethingWentWrong, {
        [walletInsufficientBalance]: textKeys.insufficientWalletBalance,
      });
      return {};
  }
}

type Registered = { isRegistered: boolean; amounts: QuizathonAmounts; added?: PassOffer };

/** On to the good news, once the player looks at this screen. */
function useGoingOn(quizathon: Quizathon, { isRegistered, amounts, added }: Registered) {
  const isFocused = useIsFocused();
  const goOn = useStableCallback(() => {
    // Those that a late answer has told of are not marked yet.
    setRegistered(amounts.covered, 0);
    analytics.trackEvent(QUIZATHON_REGISTERED, {
      ...describe(quizathon),
      isPassPurchased: added !== undefined,
      passId: added?.passId ?? '',
      passPlanId: added?._id ?? '',
      passPrice: added?.displayPrice ?? '',
    });
    navigation.replace(routes.quizathonsRegistrationSuccess, {
      data: { quizathon },
    });
  });
  const isDone = isRegistered && isFocused;
  useEffect(() => {
    if (isDone) goOn();
  }, [goOn, isDone]);
}
