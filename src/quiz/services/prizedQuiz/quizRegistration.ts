/*
 * Reads a quiz before it is played, registers the player for it, and describes how a payment for
 * it is confirmed. A registration may be answered with an order to pay; `quizPaymentVerification`
 * then tells the payment code where to report the outcome, and `ownPlaceIn` where to look whether
 * the place is the player's. These two only build descriptions and send nothing themselves.
 * Details of a quiz come from different routes for players and visitors.
 */
import { conditionalString } from '@/core/config/conditionalString';
import {
  author,
  doGet,
  doPost,
  isUserLoggedIn,
  withQuery,
  yesWithData,
} from '@/core/services/http';
import { getQuizzes } from '@/core/services/ownPlaces';
import type { Mcq } from '@/core/services/records/mcq';
import type { Discount, PaymentOrder } from '@/core/services/records/money';
import type { PracticeQuiz } from '@/core/services/records/practiceQuiz';
import { keyHeaders } from '@/core/services/requestKey';
import { environment } from '@/platform/environment';
import type { OwnedNumber } from '@/wallet/services/payment/openPayments';
import type { PaymentVerification } from '@/wallet/services/payment/sale';

const { SOCIAL_URL, SOCIAL_URL_V2 } = environment;
const { mcq } = conditionalString;

export type RegisterRequest = {
  mcqId: string;
  paymentPlatform: string;
  /** From an earlier reply that named overlapping quizzes. */
  registrationToken?: string;
  discountToken?: string;
  lobbyJoiningCode?: string;
  passId?: string;
  passPlanId?: string;
};

/** The order of the gateway, or the quizzes at the same time and the token to register all the same. */
export type RegisterData = Partial<PaymentOrder> & { token?: string; overlappingMcqs?: Mcq[] };

/**
 * Success and failure are reported to sibling routes that differ in one word of the path.
 */
const verifyUrl = (hasPaid: boolean) =>
  `${SOCIAL_URL}user/mcq/payment/gateway/${hasPaid ? 'success' : 'failure'}/verify`;

/** For `settlePayment`: registrations of quizzes and arenas. */
export const quizPaymentVerification = (mcqId: string): PaymentVerification => ({
  // `mcqId` is set after the spread, so it stands even if the result of the gateway has a field of
  // that name.
  onSuccess: (result) => ({ url: verifyUrl(true), body: { ...result, mcqId } }),
  onFailure: (failure) => ({ url: verifyUrl(false), body: { ...failure, mcqId } }),
});

/**
 * Shared by `getQuizMinimalDetail` and `ownPlaceIn`, so a change here also changes how a paid
 * place is looked up. It is a route for signed-in players.
 */
const minimalDetailUrl = (mcqId: string) =>
  withQuery(`${SOCIAL_URL_V2}user/mcq/minimal/detail/get`, { mcqid: mcqId });

/** Whether the player is in the quiz: 1 or 0. */
export const ownPlaceIn = (mcqId: string): OwnedNumber => ({
  url: minimalDetailUrl(mcqId),
  field: 'hasUserRegistered',
});

export const quizRegistration = {
  getQuizMinimalDetail: <Quiz extends Mcq = Mcq>(mcqId: string) =>
    getQuizzes<Quiz>(
      isUserLoggedIn()
        ? minimalDetailUrl(mcqId)
        : withQuery(`${SOCIAL_URL}home/feed/details/get`, { ft: mcq, poid: mcqId }),
    ).then(yesWithData),

  // For visitors this is the same request as in `getQuizMinimalDetail`; for players it is a
  // different route, which needs their `uid`. The reply is handed on without `yesWithData`.
  getQuizDetail: <Quiz extends Mcq | PracticeQuiz = Mcq>(mcqId: string) =>
    getQuizzes<Quiz>(
      isUserLoggedIn()
        ? withQuery(`${SOCIAL_URL}user/feed/details/get`, {
            uid: author().userId,
            ft: mcq,
            poid: mcqId,
          })
        : withQuery(`${SOCIAL_URL}home/feed/details/get`, { ft: mcq, poid: mcqId }),
    ),

  // If the reply names overlapping quizzes instead of an order, the caller asks again with its
  // `token` as `registrationToken`. The key comes from the caller, so that a repeated try can
  // carry the same one.
  postQuizRegister: (request: RegisterRequest, key: string) =>
    doPost<RegisterData>(
      `${SOCIAL_URL}user/mcq/register`,
      { ...request, createdBy: author() },
      keyHeaders(key),
    ),

  // The parameter is spelled `mcqId` here but `mcqid` in the check of the invite code, so the two
  // queries cannot be built by one helper as they stand.
  getPrizedQuizDiscount: (mcqId: string) =>
    doGet<{ eligibleDiscounts?: Discount[] }>(
      withQuery(`${SOCIAL_URL}user/mcq/registration/eligible/discount/get`, {
        mcqId,
        uid: author().userId,
      }),
    ).then(yesWithData),

  // Only asks about the code; a registration carries it separately as `lobbyJoiningCode`.
  getVerifyCloseQuizInviteCode: (mcqId: string, code: string) =>
    doGet<{ isLobbyJoiningCodeValid?: boolean }>(
      withQuery(`${SOCIAL_URL}user/mcq/closed/code/check`, { mcqid: mcqId, ljc: code }),
    ),
};
