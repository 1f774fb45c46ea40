import { statusString } from '@/core/config/statusString';
import type { Arena } from '@/core/services/records/mcq';
import { tellFailure } from '@/core/services/tellFailure';
import { translationFn } from '@/core/services/translation';
import { generalSlice } from '@/core/store/general';
import { quizPaymentVerification } from '@/quiz/services/prizedQuiz/quizRegistration';
import { saleIdOf, setRegistered } from '@/quiz/services/registeredQuiz';
import { textKeys, type TextKey } from '@/texts/textKeys';
import type { Sale } from '@/wallet/services/payment/sale';
import { refreshZelkAmounts } from '@/wallet/services/refreshZelkAmounts';
import { isPaidInZelks } from '../rules/arenaCard';
import { arenaService } from './arenaService';

export type RegisterReply = Awaited<ReturnType<typeof arenaService.quizArenaRegister>>;

/** A place in an arena, for its host too. */
export function sellArenaPlace(arena: Arena, registrationToken?: string): Sale<RegisterReply> {
  const { _id: mcqId } = arena;
  const { zelkAmount: before } = generalSlice.get();
  const isInZelks = isPaidInZelks(arena);
  return {
    id: saleIdOf(mcqId),
    terms: { registrationToken },
    order: (paymentPlatform, key) =>
      arenaService.quizArenaRegister({ mcqId, paymentPlatform, registrationToken }, key),
    canBeFree: true,
    verification: quizPaymentVerification(mcqId),
    handOver() {
      setRegistered(mcqId, 1);
      if (!isInZelks) return;
      // Not taken from what is there: the service's own figure may have come before its answer.
      generalSlice.updateZelksAmount(Math.max(0, before - Number(arena.participationFeeInInr)));
      void refreshZelkAmounts();
    },
    onFailure: () => void (isInZelks && refreshZelkAmounts()),
  };
}

const { walletInsufficientBalance, insufficient_balance, mcqRegistrationNotAllowed } = statusString;

/** Says why there is no place, of the balance that was to pay for it. */
export function tellArenaRefusal(reply: RegisterReply, arena: Arena): void {
  const tooLittle = isPaidInZelks(arena)
    ? textKeys.yourZelkBalanceIsTooLow
    : textKeys.insufficientWalletBalance;
  const texts: Record<string, TextKey | undefined> = {
    [walletInsufficientBalance]: tooLittle,
    [insufficient_balance]: tooLittle,
    [mcqRegistrationNotAllowed]: textKeys.quizRegisterNotAllowedMessage,
  };
  const text = texts[reply.status];
  const usual = reply.message || translationFn(textKeys.somethingWentWrong);
  tellFailure(reply, text ? translationFn(text) : usual);
}
