import { statusString } from '@/core/config/statusString';
import { appState } from '@/core/services/appState';
import { hasAnswered, lapsed, type ApiResponse } from '@/core/services/http';
import type { Arena } from '@/core/services/records/mcq';
import { samePlayer } from '@/core/services/samePlayer';
import { tellRefusal } from '@/core/services/tellRefusal';
import { isPaidInZelks } from '@/quiz/rules/isPaidInZelks';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import {
  ownPlaceIn,
  quizPaymentVerification,
  type RegisterRequest,
} from '@/quiz/services/prizedQuiz/quizRegistration';
import { saleIdOf } from '@/quiz/services/registeredQuiz';
import { textKeys } from '@/texts/textKeys';
import type { Sale } from '@/wallet/services/payment/sale';
import { refreshZelkAmounts } from '@/wallet/services/refreshZelkAmounts';
import { arenaService } from './arenaService';

export type RegisterReply = Awaited<ReturnType<typeof arenaService.quizArenaRegister>>;

const isHost = ({ createdBy }: Arena) => createdBy?.userId === appState.getUser()?.userId;

/**
 * The service lets into a private arena who has looked for its code. Who was invited by a link has not, and
 * could not before signing in.
 */
async function order(arena: Arena, request: RegisterRequest, key: string): Promise<RegisterReply> {
  const { inviteType, lobbyJoiningCode: code } = arena;
  if (inviteType === 'private' && code && !isHost(arena)) {
    const isSamePlayer = samePlayer();
    const reply = await prizedQuizService.getQuizArenaCodeSearch(code);
    if (!hasAnswered(reply)) return reply as ApiResponse<never>;
    if (!isSamePlayer()) return lapsed;
  }
  return arenaService.quizArenaRegister(request, key);
}

/** Shows the player's place on the screens that know the arena. */
export type ShowPlace = (newRegistrations: 0 | 1) => void;

/** A place in an arena, for its host too. */
export function sellArenaPlace(
  arena: Arena,
  showPlace: ShowPlace,
  registrationToken?: string,
): Sale<RegisterReply> {
  const { _id: mcqId } = arena;
  const isInZelks = isPaidInZelks(arena);
  return {
    id: saleIdOf(mcqId),
    title: arena.title,
    terms: { registrationToken },
    order: (paymentPlatform, key) =>
      order(arena, { mcqId, paymentPlatform, registrationToken }, key),
    canBeFree: true,
    verification: quizPaymentVerification(mcqId),
    owned: ownPlaceIn(mcqId),
    handOver() {
      showPlace(1);
      if (isInZelks) void refreshZelkAmounts();
    },
  };
}

const { walletInsufficientBalance, insufficient_balance, mcqRegistrationNotAllowed, not_found } =
  statusString;

/** The service has dropped it: nobody paid for it in time, or its host has taken it back. */
export const isArenaGone = (reply: RegisterReply) =>
  reply.status === not_found && hasAnswered(reply);

/** Says why there is no place, of the balance that was to pay for it. */
export function tellArenaRefusal(reply: RegisterReply, arena: Arena): void {
  const isInZelks = isPaidInZelks(arena);
  if (isInZelks) void refreshZelkAmounts();
  const tooLittle = isInZelks
    ? textKeys.yourZelkBalanceIsTooLow
    : textKeys.insufficientWalletBalance;
  tellRefusal(reply, textKeys.somethingWentWrong, {
    [walletInsufficientBalance]: tooLittle,
    [insufficient_balance]: tooLittle,
    [not_found]: isHost(arena) ? textKeys.arenaHasLapsed : textKeys.arenaIsGone,
    [mcqRegistrationNotAllowed]: textKeys.quizRegisterNotAllowedMessage,
  });
}
