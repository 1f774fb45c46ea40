import { useEffect, useState } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { statusString } from '@/core/config/statusString';
import { useIsLate } from '@/core/kit/useIsLate';
import { useLifetime } from '@/core/kit/useLifetime';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { useBackKey } from '@/core/navigation/backGuards';
import { navigation } from '@/core/navigation/navigation';
import { useOnVisit } from '@/core/navigation/useOnVisit';
import { useIsFocused } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import type { Arena } from '@/core/services/records/mcq';
import { snackbarRef } from '@/core/services/snackbarRef';
import { translationFn } from '@/core/services/translation';
import { upToDate } from '@/core/services/upToDate';
import { findOverlap, type Overlap } from '@/quiz/rules/findOverlap';
import { isPaidInZelks } from '@/quiz/rules/isPaidInZelks';
import { mixPanelHelper } from '@/quiz/services/mixPanelHelper';
import { ownPlaceIn } from '@/quiz/services/prizedQuiz/quizRegistration';
import { saleIdOf } from '@/quiz/services/registeredQuiz';
import { textKeys } from '@/texts/textKeys';
import { useBalances } from '@/wallet/parts/useBalances';
import { usePayment } from '@/wallet/parts/usePayment';
import { readOwnedNumber } from '@/wallet/services/payment/readOwnedNumber';
import type { Unpaid } from '@/wallet/services/payment/sale';
import { checkBalance, type ArenaPaymentMode } from '../rules/payingBalance';
import {
  isArenaGone,
  sellArenaPlace,
  tellArenaRefusal,
  type RegisterReply,
  type ShowPlace,
} from '../services/sellArenaPlace';

const { ARENA_PAY_AND_REGISTER_CLICKED, ARENA_REGISTERED } = mixpanelEvents.arena;

const describe = (arena: Arena) => mixPanelHelper.getQuizInfo(routes.prizedQuizRegistration, arena);

const stay = () => true;

type Options = {
  showPlace: ShowPlace;
  /** Leads back from an arena that the service no longer has. */
  onGone: () => void;
  /** Nothing was paid, perhaps as the player has left. */
  onUnpaid?: () => void;
};

/** Takes the fee of an arena, and leads on to its lobby. The same for its host and for guests. */
export function useArenaPayment(arena: Arena, options: Options) {
  const isInZelks = isPaidInZelks(arena);
  // Records may bring it as a text.
  const fee = Number(arena.participationFeeInInr ?? 0);
  const balances = useBalances();
  const [mode, selectMode] = useState<ArenaPaymentMode>(isInZelks ? 'jx_zelk' : 'razorpay');
  const balance = checkBalance(mode, fee, balances);
  const place = usePlace(arena, options);
  const payment = usePayment({
    saleId: saleIdOf(arena._id),
    price: fee,
    canSplit: false,
    isInZelks,
    usesWallet: mode === 'jx_wallet',
    onPaid: place.take,
  });
  // Whoever has signed in on the way here, or plays on two phones, may have a place already.
  useOnVisit(async () => {
    if (payment.phase !== 'choosing' || place.isTaken) return;
    if (await upToDate(() => readOwnedNumber(ownPlaceIn(arena._id)))) place.enter();
  });
  // Nobody leaves by a slip while the gateway takes their money. Once that takes long, they may.
  const isPaying = payment.phase === 'paying';
  const isMoneyMoving = !useIsLate(isPaying) && isPaying;
  useBackKey(stay, isMoneyMoving);

  return {
    arena,
    isInZelks,
    fee,
    balances,
    payment,
    isMoneyMoving,
    selectedPaymentMode: mode,
    paymentOptionSelected: selectMode,
    isTooLittle: balance === 'tooLittle',
    // A wallet that nobody knows cannot be promised.
    canPay: balance === 'enough' || (balance === 'unknown' && isInZelks),
    proceedToPay() {
      analytics.trackEvent(ARENA_PAY_AND_REGISTER_CLICKED, describe(arena));
      void payment.pay(place.sell());
    },
    isRegistered: place.isTaken,
    overlappingMcq: place.overlappingMcq,
    cancelOverlap: place.cancelOverlap,
  };
}

/** The player's place in the arena, and what the service has against it. */
function usePlace(arena: Arena, { showPlace, onGone, onUnpaid }: Options) {
  const [isTaken, setIsTaken] = useState(false);
  /** Once the player has said that both are meant, no later try asks again. */
  const [overlap, setOverlap] = useState<Overlap>();
  const [isAsking, setIsAsking] = useState(false);
  useMoveToLobby(arena, isTaken, overlap !== undefined);

  /** With a place that the player had already. */
  const enter = () => {
    showPlace(0);
    setIsTaken(true);
  };
  const take = () => {
    showPlace(1);
    setIsTaken(true);
    snackbarRef.showSnackbar(translationFn(textKeys.paymentSuccess), 'success');
  };
  const refuse = useStableCallback((reply: RegisterReply) => {
    const found = findOverlap(reply);
    if (found) {
      setOverlap(found);
      setIsAsking(true);
    } else if (reply.status === statusString.userAlreadyRegistered) {
      enter();
    } else {
      tellArenaRefusal(reply, arena);
      if (isArenaGone(reply)) onGone();
    }
  });
  /** Of two payments for one place, the second lies in the wallet. */
  const onFailure = async ({ end }: Unpaid) => {
    onUnpaid?.();
    if (end === 'returned' && (await readOwnedNumber(ownPlaceIn(arena._id)))) enter();
  };
  return {
    isTaken,
    enter,
    take,
    sell() {
      setIsAsking(false);
      const sale = sellArenaPlace(arena, showPlace, overlap?.registrationToken);
      return { ...sale, tellRefusal: refuse, onFailure };
    },
    overlappingMcq: isAsking ? overlap?.overlappingMcq : undefined,
    cancelOverlap() {
      // Without a yes, the next try has to ask again.
      setOverlap(undefined);
      setIsAsking(false);
    },
  };
}

export type ArenaPayment = ReturnType<typeof useArenaPayment>;

const SETTING_UP = 3000;

/** After a moment of looking forward to it; not for a player who has left meanwhile. */
function useMoveToLobby(arena: Arena, isRegistered: boolean, isRegisteredInOverlapping: boolean) {
  const { after } = useLifetime();
  const move = useStableCallback(() => {
    analytics.trackEvent(ARENA_REGISTERED, { ...describe(arena), isRegisteredInOverlapping });
    navigation.replace(routes.prizedQuizLobby, {
      data: { mcqId: arena._id },
    });
  });
  const isDue = useIsFocused() && isRegistered;
  useEffect(() => {
    if (isDue) return after(SETTING_UP, move);
  }, [after, isDue, move]);
}
