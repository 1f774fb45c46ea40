/*
 * Talks to the service about the player's rupees: balance, histories, payout links, and whether
 * email and mobile number are verified. Each call reads the player through `author()` when it is
 * made, so it follows whoever is signed in then. Requests that change something carry a key in
 * their headers, while the reads carry none.
 */
import { conditionalString } from '@/core/config/conditionalString';
import {
  author,
  doGet,
  doPost,
  isUserLoggedIn,
  lapsed,
  withQuery,
  yesWithData,
  type ApiResponse,
} from '@/core/services/http';
import type { PayoutLink, Transaction } from '@/core/services/records/money';
import { keyHeaders } from '@/core/services/requestKey';
import { environment } from '@/platform/environment';

const { SVC_URL, SVC_URL_V2, SOCIAL_URL } = environment;
const { all, referral, withdrawals } = conditionalString;

/**
 * Filters with an address of their own; any other filter becomes the last part of the general
 * history address.
 */
const historyUrls: Record<string, string | undefined> = {
  [referral]: `${SVC_URL}parent/referral/amount/detail`,
  [withdrawals]: `${SOCIAL_URL}user/payment/payout/link/all`,
};

/** The player's rupees. */
export const walletService = {
  // Uses no `this`, so it can be handed over as a bare function, as `refreshWalletAmount` does.
  getWalletBalance: () =>
    doGet<{ walletAmount?: number }>(
      withQuery(`${SVC_URL}wallet/transaction/amount/total`, { uid: author().userId }),
    ).then(yesWithData),

  /** The filter "withdrawals" lists payout links, every other one transactions. */
  async getAllWalletTransactions<Item extends Transaction | PayoutLink = Transaction>(
    page = 1,
    limit = 10,
    filter: string = all,
  ): Promise<ApiResponse<Item[]>> {
    // A visitor gets the ready-made reply, and no request goes out.
    if (!isUserLoggedIn()) return lapsed;
    // Encoded because the filter is part of the path: "a/b" becomes "a%2Fb" and stays one segment.
    const url =
      historyUrls[filter] ?? `${SVC_URL}wallet/transaction/history/${encodeURIComponent(filter)}`;
    return doGet<Item[]>(withQuery(url, { uid: author().userId, page, limit })).then(yesWithData);
  },

  // The caller owns the key: repeating a request whose answer was lost needs the same one, a new
  // withdrawal a new one.
  createPayoutLinkForPaymentWithdraw: (
    wanted: { amount: number; email: string; mobileNumber: string },
    key: string,
  ) =>
    doPost<{ link?: string }>(
      `${SOCIAL_URL}user/payment/payout/link/create`,
      { ...wanted, createdBy: author() },
      keyHeaders(key),
    ),

  /** A link is cancelled once, however often the request arrives. */
  cancelCreatedPaymentPayoutLink: (wanted: { transactionId: string }) =>
    doPost(
      `${SOCIAL_URL}user/payment/payout/link/cancel`,
      { ...wanted, updatedBy: author() },
      keyHeaders(`cancel-${wanted.transactionId}`),
    ),

  checkEmailVerificationStatus: () =>
    doGet(withQuery(`${SVC_URL_V2}parent/email/verification/check`, { uid: author().userId })),

  checkMobileVerificationStatus: () =>
    doGet(withQuery(`${SVC_URL_V2}parent/mobile/verification/check`, { uid: author().userId })),
};
