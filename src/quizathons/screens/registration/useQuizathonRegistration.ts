import { useEffect, useState } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { statusString } from '@/core/config/statusString';
import { getLoadedPhase } from '@/core/kit/createPages';
import { serverClock } from '@/core/kit/serverClock';
import { useNewest } from '@/core/kit/useNewest';
import { navigation } from '@/core/navigation/navigation';
import { useIsFocused } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import type { Quizathon } from '@/core/services/records/quizathon';
import { isMember } from '@/core/store/pass';
import { useQuizList } from '@/core/store/useQuizList';
import type { PassOffer } from '@/pass/rules/purchasedPlan';
import { refreshPass } from '@/pass/services/loadPass';
import { usePassManager } from '@/pass/services/passManager';
import { mixPanelHelper } from '@/quiz/services/mixPanelHelper';
import { setRegistered } from '@/quiz/services/registeredQuiz';
import { usePayment } from '@/wallet/parts/usePayment';
import { getQuizathonAmounts } from '../../rules/registrationAmounts';
import { findRegistrationPhase, type RegistrationPhase } from '../../rules/registrationPhase';
import { findPassOfferForAll } from '../../services/findPassOfferForAll';
import { quizathonService } from '../../services/quizathonService';
import {
  saleIdOfQuizathon,
  sellQuizathon,
  tellRefusal,
  type RegisterReply,
} from '../../services/sellQuizathon';

const { userAlreadyRegisteredForQuizathon, quizathonMcqRegistrationNotAllowed } = statusString;
const { QUIZATHON_PAY_AND_REGISTER_CLICKED, QUIZATHON_REGISTERED } = mixpanelEvents.quizathon;

const describe = (quizathon: Quizathon) =>
  mixPanelHelper.getQuizathonInfo(routes.quizathonsRegister, quizathon);

/** What the service has said of the registration, and the plan that the player has added. */
type Registering = { answer?: 'registered' | 'closed'; added?: PassOffer; hasTried?: boolean };

/**
 * The quizzes as they are for this player now, who may have signed in on the way here, and a plan that
 * would make them cheaper.
 */
function useQuizzesAndOffer(quizathonId: string) {
  const [passOffer, setPassOffer] = useState<PassOffer>();
  const quizzes = useQuizList('prizedQuizRegistration', {
    key: quizathonId,
    async load() {
      const [reply] = await Promise.all([
        quizathonService.getQuizathonQuizzes(quizathonId),
        refreshPass(),
      ]);
      setPassOffer(await findPassOfferForAll(reply.data ?? []));
      return reply;
    },
  });
  return { quizzes, passOffer };
}

/** Registers for all quizzes of an event: by itself where nothing is to pay, else for one payment. */
export function useQuizathonRegistration(quizathon: Quizathon) {
  const { quizzes, passOffer } = useQuizzesAndOffer(quizathon._id);
  const [{ answer, added, hasTried }, setRegistering] = useState<Registering>({});
  const change = (part: Registering) => setRegistering((current) => ({ ...current, ...part }));
  const held = usePassManager().passPurchasedInfo;
  const now = serverClock.now();
  const amounts = getQuizathonAmounts(quizzes.items, { held, added, now });
  const { covered, isQuizzesNotCover } = amounts;
  const payment = usePayment({
    saleId: saleIdOfQuizathon(quizathon._id),
    price: amounts.totalPayableAmount,
    onPaid: () => change({ answer: 'registered' }),
  });
  const phase: RegistrationPhase =
    answer ??
    (payment.phase === 'choosing'
      ? findRegistrationPhase(getLoadedPhase(quizzes), quizzes.items, now)
      : 'choosing');

  const refuse = useNewest((reply: RegisterReply) => {
    if (reply.status === userAlreadyRegisteredForQuizathon) {
      // A plan that was to be bought along was not.
      return change({ answer: 'registered', added: undefined });
    }
    if (reply.status === quizathonMcqRegistrationNotAllowed) return change({ answer: 'closed' });
    tellRefusal(reply);
  });
  const register = useNewest(() => {
    change({ hasTried: true });
    void payment.pay({ ...sellQuizathon({ quizathon, amounts, added }), tellRefusal: refuse });
  });
  const isFree = phase === 'choosing' && covered.length > 0 && amounts.totalPayableAmount <= 0;
  useEffect(() => {
    if (isFree && !hasTried) register();
  }, [hasTried, isFree, register]);

  const isFocused = useIsFocused();
  const goOn = useNewest(() => {
    // Those that a late answer has told of are not marked yet.
    covered.forEach(({ _id }) => setRegistered(_id, 0));
    analytics.trackEvent(QUIZATHON_REGISTERED, {
      ...describe(quizathon),
      isPassPurchased: added !== undefined,
      passId: added?.passId ?? '',
      passPlanId: added?._id ?? '',
      passPrice: added?.displayPrice ?? '',
    });
    navigation.replace(routes.quizathonsRegistrationSuccess, {
      openedBy: routes.quizathonsRegister,
      data: { quizathon },
    });
  });
  const isDone = phase === 'registered' && isFocused;
  useEffect(() => {
    if (isDone) goOn();
  }, [goOn, isDone]);

  return {
    phase,
    amounts,
    payment,
    added,
    // Whose pass covers everything needs no other.
    topPassPlan: isMember(held, now) && !isQuizzesNotCover ? undefined : passOffer,
    retry: () => void quizzes.reload(),
    onPassAddOrRemovePress: (isAdded: boolean) =>
      change({ added: isAdded ? passOffer : undefined }),
    onPayAndRegisterPress() {
      analytics.trackEvent(QUIZATHON_PAY_AND_REGISTER_CLICKED, describe(quizathon));
      register();
    },
  };
}
