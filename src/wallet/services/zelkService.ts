/*
 * Builds the requests for Zelk balances, histories, purchases and transfers, and for the people a
 * player may send Zelks to. The player is read through author() at the moment of each call, so a
 * change of user takes effect without rebuilding the service. Calls that order or transfer Zelks
 * take a key from the caller and send it in the headers. The verification object at the end turns
 * a checkout's outcome into the address and body that report it.
 */
import { conditionalString } from '@/core/config/conditionalString';
import { author, doGet, doPost, doPut, withQuery, yesWithData } from '@/core/services/http';
import type { By, Person } from '@/core/services/records/common';
import type { PaymentOrder, Transaction } from '@/core/services/records/money';
import { keyHeaders } from '@/core/services/requestKey';
import { environment } from '@/platform/environment';
import type { PaymentVerification } from './payment/sale';

const { all, razorpay, zelks } = conditionalString;

const user = `${environment.SOCIAL_URL}user/`;
const purchase = `${user}zelk/purchase/payment/`;

/**
 * A function rather than a constant, so that createdBy is whoever is signed in when the order is
 * made.
 */
const orderOf = (numberOfZelks: number) => ({
  numberOfZelks,
  flowType: zelks,
  createdBy: author(),
});

/** Zelks, the currency of play: one costs a rupee. Always resolves; the status says what came of it. */
export const zelkService = {
  // The reply's data is the balance itself; the promotional balance stands beside data, not within
  // it.
  getZelkBalance: () =>
    doGet<number, { promotionalZelkBalance?: number }>(
      withQuery(`${user}zelk/balance/get`, { uid: author().userId }),
    ),

  // The default filter is not sent: undefined drops the parameter, so a plain call ends in uid,
  // page and limit, while 'credit' adds filter=credit.
  getAllZelkTransactions: (page = 1, limit = 10, filter: string = all) =>
    doGet<Transaction[]>(
      withQuery(`${user}zelk/transactions/get`, {
        uid: author().userId,
        page,
        limit,
        filter: filter === all ? undefined : filter,
      }),
    ).then(yesWithData),

  initiateZelksPurchaseOrder: (numberOfZelks: number, key: string) =>
    doPut<PaymentOrder>(`${purchase}init`, orderOf(numberOfZelks), keyHeaders(key)),

  /** The order is for what the wallet does not cover; when it covers all, there is none. */
  initiateZelksPurchaseOrderThroughWallet: (numberOfZelks: number, key: string) =>
    doPut<PaymentOrder>(`${purchase}wallet/init`, orderOf(numberOfZelks), keyHeaders(key)),

  getRecentlyContactedUsers: (page = 1, limit = 10, filter = '') =>
    doGet<Person[]>(
      withQuery(`${user}chat/recent/channels`, {
        uid: author().userId,
        page,
        limit,
        filter: filter || undefined,
      }),
    ).then(yesWithData),

  // The text goes in raw, since withQuery does the escaping: 'R & D' is sent as R%20%26%20D. An
  // empty filter is left out.
  getSearchedRecentConnectionsResult: (text: string, page = 1, limit = 20, filter = '') =>
    doGet<Person[]>(
      withQuery(`${user}chat/recent/connections/search`, {
        uid: author().userId,
        page,
        limit,
        text,
        filter: filter || undefined,
      }),
    ).then(yesWithData),

  // createdBy is spread in last, so the sender is the signed-in player even if the transfer object
  // carries a field of that name.
  initiateZelksTransfer: (transfer: { amount: number; createdFor: By }, key: string) =>
    doPost(`${user}zelk/transfer`, { ...transfer, createdBy: author() }, keyHeaders(key)),

  // Unlike the other history, this one sends no uid, and its rows lie under data.transactions
  // instead of in data itself.
  getAllPromotionalZelkTransactions: (page = 1, limit = 10) =>
    doGet<{ transactions?: Transaction[] }>(
      withQuery(`${user}zelk/promotional/transactions/get`, { page, limit }),
    ),

  postClaimPromotionZelks: () => doPost(`${user}zelk/promotional/claim`, { requestedBy: author() }),
};

/** Of Zelks that were bought through the checkout. */
export const zelkPaymentVerification: PaymentVerification = {
  // Picks the named fields instead of passing the whole result on. orderId and razorpay_order_id
  // are separate fields, and both are sent.
  onSuccess: ({ orderId, razorpay_order_id, razorpay_payment_id, razorpay_signature }) => ({
    url: `${purchase}verify/success`,
    body: {
      orderId,
      razorpay_order_id,
      razorpay_payment_id,
      razorpay_signature,
      paymentPlatform: razorpay,
    },
    // It names the one case in which they have not come.
    isAlsoBoughtBy: 'every answer',
  }),
  // errorInfo falls back to error when it is undefined; a null would be sent as it is.
  onFailure: ({ error, errorInfo = error }) => ({
    url: `${purchase}verify/failure`,
    body: { errorInfo },
  }),
};
