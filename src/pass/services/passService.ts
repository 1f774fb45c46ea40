import {
  author,
  authorNow,
  doGet,
  doPost,
  doPut,
  isUserLoggedIn,
  withQuery,
  type ApiResponse,
} from '@/core/services/http';
import type { Id, Iso } from '@/core/services/records/common';
import type { PaymentOrder } from '@/core/services/records/money';
import type { Pass, PassPause, TrialTransaction, VoucherOffer } from '@/core/services/records/pass';
import { environment } from '@/platform/environment';
import { moneyHeaders } from '@/wallet/services/moneyHeaders';
import type { PaymentVerification } from '@/wallet/services/payment/sale';

const { SOCIAL_URL } = environment;
const passes = `${SOCIAL_URL}user/pass/`;

/** The app uses the first pass. */
export type ActivePasses = { passes: Pass[]; hasUserPurchasedPass?: boolean };

type PassOrderRequest = {
  passId: Id;
  passPlanId: Id;
  paymentPlatform: string;
  appliedReferralCode?: string;
  voucherCode?: string;
  discountToken?: string;
};

/** Always resolves; the reply's status says what came of it. */
export const passService = {
  getAllActivePasses: () =>
    doGet<ActivePasses>(`${SOCIAL_URL}${isUserLoggedIn() ? 'user' : 'pl'}/pass/active/all/get`),

  /** Nothing is recommended to a visitor: the empty record comes at once. */
  async getRecommendedPassPlan(
    amount: number,
    startDate?: Iso,
  ): Promise<Partial<ApiResponse<{ recommendedPassPlan?: Pass }>>> {
    if (!isUserLoggedIn()) return {};
    return doGet(withQuery(`${passes}plan/recommended/get`, { amt: amount, startDate }));
  },

  buyNewPass: (order: PassOrderRequest, key?: string) =>
    doPost<PaymentOrder>(
      `${passes}new/buy`,
      { ...order, createdBy: authorNow() },
      moneyHeaders(key),
    ),

  checkReferralValidity: (passId: Id, code: string) =>
    doGet(withQuery(`${passes}referral/code/validity/check`, { psid: passId, rfc: code })),

  checkVoucherValidity: (planId: Id, code: string) =>
    doGet<{ offer?: VoucherOffer }>(
      withQuery(`${SOCIAL_URL}user/offer/voucher/validity/check`, { fid: planId, voc: code }),
    ),

  pauseMembership: (passId: Id | undefined, pauseForDays: number) =>
    doPut<{ passOrderInfo?: PassPause }>(`${passes}membership/pause`, {
      pausedBy: author(),
      pauseForDays,
      passId,
    }),

  unpauseMembership: (passId: Id | undefined) =>
    doPut<{ passOrderInfo?: PassPause }>(`${passes}membership/unpause`, {
      unPausedBy: author(),
      passId,
    }),

  claimTrialPass: () =>
    doPost<{ transactionObject?: TrialTransaction }>(`${passes}membership/free/claim`, {
      createdBy: authorNow(),
    }),

  /** "success": the trial can still be had. */
  verifyTrialPass: () => doGet(`${passes}membership/free/eligible/check`),
};

/** Of a pass that was bought through the checkout. */
export const passPaymentVerification: PaymentVerification = {
  onSuccess: ({ transactionId, extendedOrderId, ...result }) => ({
    url: `${passes}payment/gateway/success/verify`,
    body: {
      ...result,
      transactionId,
      extendedOrderId: extendedOrderId || undefined,
      createdBy: authorNow(),
    },
  }),
  onFailure: ({ error, errorInfo = error }) => ({
    url: `${passes}payment/gateway/failure/verify`,
    body: { errorInfo, createdBy: authorNow() },
  }),
};
