import type { ApiResponse } from '@/core/services/http';
import type { GatewayError } from '@/core/services/records/money';
import type { PaymentPlatformName } from '../../rules/paymentInfo';
import type { OpenPayment, PaymentReport } from './openPayments';
import type { PaidOrder } from './razorpayService';

/** What has come of a payment by which nothing was sold. */
export type Unpaid = { end: string; at?: string; reply?: ApiResponse };

/** The calls that tell the service how the checkout ended. */
export type PaymentVerification = {
  onSuccess: (result: PaidOrder) => PaymentReport;
  onFailure: (failure: GatewayError) => PaymentReport;
};

/** All that a feature says of what it sells. Each step of the payment reads its own lines. */
export type Sale<Reply extends ApiResponse = ApiResponse> = {
  /** The very thing, down to plan or amount: "pass-<plan id>", "zelks-100". */
  id: string;
  /** The same for the player, who may read of it long after they have left the shop. */
  title: string;

  /** What the order says besides, such as a code: with another one it is another order. */
  terms?: object;
  /** Asks the service for the order. The key goes along: see `keyHeaders`. */
  order: (paymentPlatform: PaymentPlatformName, key: string) => Promise<Reply>;
  /** The service may find that nothing is left to pay, and answer without an order. */
  canBeFree?: boolean;
  /**
   * The wallet may hold less than the app believes, or more: then the answer is an order for the rest, or none
   * as it covers everything. Elsewhere what a balance was to pay is paid, whatever record of it comes along.
   */
  asksForTheRest?: boolean;

  /** What the checkout says is paid for. */
  name?: string;
  /** The order's gateway key comes as it is, not enciphered. */
  isKeyPlain?: boolean;

  /** Missing where the service takes no such calls, and hears from the gateway alone. */
  verification?: PaymentVerification;
  /** Where the service says that the player has got the thing. */
  owned?: OpenPayment['owned'];
  boughtRow?: OpenPayment['boughtRow'];
  /** The service's word for the purchase in the wallet's history, which shows what the wallet has paid. */
  walletFlow?: string;

  /** Brings what was bought into the store, as the service has it. It may run late, when the screen is gone. */
  handOver?: () => unknown;
  /** In place of "Payment failed!", when the service refuses the order. */
  tellRefusal?(reply: Reply): unknown;
  /** In place of a short message, where the screen itself shows that it was not paid. */
  tellFailure?: (settlement: Unpaid) => unknown;
  /** For events: not paid, for whatever reason. */
  onFailure?: (settlement: Unpaid) => unknown;
};
