import { statusString } from '@/core/config/statusString';
import {
  author,
  authorNow,
  doGet,
  doPost,
  doPut,
  isUserLoggedIn,
  withData,
  withQuery,
  yesWithData,
  type ApiResponse,
} from '@/core/services/http';
import type { Id, Iso } from '@/core/services/records/common';
import type { PaymentOrder } from '@/core/services/records/money';
import type { Pass, PassPause, TrialTransaction, VoucherOffer } from '@/core/services/records/pass';
import { keyHeaders } from '@/core/services/requestKey';
import { environment } from '@/platform/environment';
import type { PaymentVerification } from '@/wallet/services/payment/sale';

const { SOCIAL_URL } = environment;
const passes = `${SOCIAL_URL}user/pass/`;

/** The passes on sale, and what the player holds. */
export const ownPassUrl = `${passes}active/all/get`;
const visitorsPassUrl = `${SOCIAL_URL}pl/pass/active/all/get`;

/** The app uses the first pass. */
export type ActivePasses = { passes?: Pass[]; hasUserPurchasedPass?: boolean };

type PassOrderRequest = {
  passId: Id;
  passPlanId: Id;
  paymentPlatform: string;
  appliedReferralCode?: string;
  voucherCode?: string;
  discountToken?: string;
};

/** By a pause the service says yes, whatever word stands beside it. */
const findPause = (reply: ApiResponse<{ passOrderInfo?: PassPause }>) =>
  withData(reply, ({ passOrderInfo }) => passOrderInfo);

/** Always resolves; the reply's status says what came of it. */
export const passService = {
  getAllActivePasses: () =>
    doGet<ActivePasses>(isUserLoggedIn() ? ownPassUrl : visitorsPassUrl).then(yesWithData),

  /** Nothing is recommended to a visitor: the empty record comes at once. */
  async getRecommendedPassPlan(
    amount: number,
    startDate?: Iso,
  ): Promise<Partial<ApiResponse<{ recommendedPassPlan?: Pass }>>> {
    if (!isUserLoggedIn()) return {};
    const url = withQuery(`${passes}plan/recommended/get`, { amt: amount, startDate });
    return doGet<{ recommendedPassPlan?: Pass }>(url).then(yesWithData);
  },

  buyNewPass: (order: PassOrderRequest, key: string) =>
    doPost<PaymentOrder>(`${passes}new/buy`, { ...order, createdBy: authorNow() }, keyHeaders(key)),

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
    }).then(findPause),

  unpauseMembership: (passId: Id | undefined) =>
    doPut<{ passOrderInfo?: PassPause }>(`${passes}membership/unpause`, {
      unPausedBy: author(),
      passId,
    }).then(findPause),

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
    // The service has no open order of that name any more.
    isAlsoBoughtBy: [statusString.not_found],
  }),
  onFailure: ({ error, errorInfo = error }) => ({
    url: `${passes}payment/gateway/failure/verify`,
    body: { errorInfo, createdBy: authorNow() },
  }),
};
