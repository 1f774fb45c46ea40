import type { World } from '../areas';
import { ok, refuse, type Answer } from '../core/answers';
import type { Moment } from '../core/area';
import { newId } from '../core/ids';
import { text, type Read } from '../core/readers';
import type { Id } from '../core/records';
import { later } from '../core/schedule';
import { iso, minute, second } from '../core/times';
import { bookPaise, freePaise } from './books';
import { isSignedByGateway, newGatewayName, paymentOrder } from './gateway';
import { toPaise } from './rules/books';
import { moneyTexts } from './texts';
import type { BookingDetails, Order, WalletFlow } from './state';

/** How an area hands over what a player has paid for. */
export type Delivery = {
  /** Under this name the price appears in the wallet's history. */
  walletFlow: WalletFlow;
  /**
   * The app sends no verification for these, so the gateway's own notice must do. Nor can it give them
   * up: the wallet's part stays free until the notice comes.
   */
  isDeliveredByNotice?: boolean;
  /** What the history says about it besides its title. */
  detail?: (order: Order) => BookingDetails['transactionDetail'];
  /** Hands the thing over; false when that is no longer possible, and the player gets the money. */
  hand: (moment: Moment, order: Order) => boolean;
};

const reservedFor = 15 * minute;
const noticeWaits = 60 * second;

const deliveryOf = (moment: Moment, flow: string): Delivery => {
  for (const { deliveries } of moment.areas) if (deliveries?.[flow]) return deliveries[flow];
  throw new Error(`Nothing delivers orders of the kind ${flow}`);
};

export type Platform = 'jx_wallet' | 'razorpay' | 'jx_wallet_razorpay';
export const platforms: Platform[] = ['jx_wallet', 'razorpay', 'jx_wallet_razorpay'];

type Purchase = Pick<Order, 'flow' | 'item' | 'title'> & {
  userId: Id;
  /** Rupees. */
  price: number;
  /** `wallet_first` also takes everything from the wallet when it covers the price. */
  platform: Platform | 'wallet_first';
};

const walletPartOf = (price: number, free: number, platform: Purchase['platform']) => {
  if (platform === 'jx_wallet') return price;
  if (platform === 'razorpay') return 0;
  // The app shows what remains to pay with the wallet's whole rupees taken off.
  return Math.min(price, Math.max(0, Math.floor(free / 100) * 100));
};

/** The app has words for money from the gateway under these names only; the first goes with anything. */
const loadingFlows: WalletFlow[] = ['zelk_purchase', 'pass_purchase'];

/**
 * The bookings of a delivered order: what came through the gateway goes into the wallet, and the price
 * out of it. The wallet's part was free or reserved, so none can fail.
 */
const bookPrice = (moment: Moment, order: Order, delivery: Delivery) => {
  const { userId, walletPart, gatewayPart } = order;
  const transactionDetail = { postTitle: order.title, ...delivery.detail?.(order) };
  const details = { forOrder: order._id, transactionDetail };
  const { walletFlow } = delivery;
  const loadedAs = loadingFlows.includes(walletFlow) ? walletFlow : loadingFlows[0];
  bookPaise(moment, userId, gatewayPart, loadedAs, details);
  bookPaise(moment, userId, -(walletPart + gatewayPart), walletFlow, details);
};

/**
 * Hands over a paid order, exactly once: only an order in the state `paid` comes through, and it
 * leaves that state here. If the wallet's part was free and spent in the meantime, or the thing is
 * gone, what came through the gateway goes to the wallet.
 */
const deliver = (moment: Moment, order: Order): Order['state'] => {
  if (order.state !== 'paid') return order.state;
  const delivery = deliveryOf(moment, order.flow);
  const isCovered =
    order.walletPart === 0 || freePaise(moment.world, order.userId, order._id) >= order.walletPart;
  if (isCovered && delivery.hand(moment, order)) {
    bookPrice(moment, order, delivery);
    order.state = 'delivered';
    return order.state;
  }
  order.state = 'returned';
  bookPaise(moment, order.userId, order.gatewayPart, 'refund', {
    transactionDetail: { postTitle: order.title, walletRefund: order.gatewayPart / 100 },
  });
  return order.state;
};

const newOrder = (moment: Moment, purchase: Purchase): Order => {
  const { userId, flow, item, title, platform } = purchase;
  const price = toPaise(purchase.price);
  const walletPart = walletPartOf(price, freePaise(moment.world, userId), platform);
  return {
    _id: newId(moment.random),
    gatewayOrderId: newGatewayName('order', moment.random),
    userId,
    flow,
    item,
    title,
    price,
    walletPart,
    isReserved: !deliveryOf(moment, flow).isDeliveredByNotice,
    gatewayPart: price - walletPart,
    state: 'created',
    createdAt: iso(moment.now),
  };
};

/**
 * Buys something. What the wallet covers is delivered at once: success without `data`. Otherwise
 * `data` is the order with which the app opens the checkout.
 */
export const buy = (moment: Moment, purchase: Purchase, isKeyPlain = false): Answer => {
  const order = newOrder(moment, purchase);
  if (order.walletPart > freePaise(moment.world, order.userId)) {
    return refuse('wallet_insufficient_balance', moneyTexts.walletTooLow);
  }
  // The app has promised the player a checkout and would call an answer without one a failure.
  if (purchase.platform === 'jx_wallet_razorpay' && order.gatewayPart === 0) {
    return refuse('wallet_covers_price', moneyTexts.walletCovers);
  }
  moment.world.money.orders.set(order._id, order);
  if (order.gatewayPart === 0) {
    order.state = 'paid';
    return deliver(moment, order) === 'delivered'
      ? ok()
      : refuse('not_available', moneyTexts.noLongerThere);
  }
  later(moment, moment.now + reservedFor, 'closeOrder', order._id);
  return ok(paymentOrder(moment.world, order, isKeyPlain));
};

/** Frees what was reserved for an order that nobody paid. */
export const closeOrder = ({ world }: Moment, orderId: Id) => {
  const order = world.money.orders.get(orderId);
  if (order?.state === 'created') order.state = 'failed';
};

/**
 * The gateway has taken the money. Its notice delivers at once what the app will not verify, and
 * everything else after a minute: by then the app has spoken, or was closed. An order that had been
 * given up is settled at once, because nothing is reserved for it any more.
 */
export const takePayment = (moment: Moment, order: Order, paymentId: string) => {
  if (order.state !== 'created' && order.state !== 'failed') return;
  const isLate = order.state === 'failed';
  order.state = 'paid';
  order.paymentId = paymentId;
  if (isLate || deliveryOf(moment, order.flow).isDeliveredByNotice) deliver(moment, order);
  else later(moment, moment.now + noticeWaits, 'deliverOrder', order._id);
};

export const deliverOrder = (moment: Moment, orderId: Id) => {
  const order = moment.world.money.orders.get(orderId);
  if (order) deliver(moment, order);
};

export const orderAtGateway = (world: World, gatewayOrderId: string) => {
  for (const order of world.money.orders.values()) {
    if (order.gatewayOrderId === gatewayOrderId) return order;
  }
  return undefined;
};

/** The part of a success verification that counts. */
export const gatewayResultShape = {
  razorpay_order_id: text,
  razorpay_payment_id: text,
  razorpay_signature: text,
};

/** What the app's word about a payment comes to. Only a result that the gateway signed counts. */
export const verifyPayment = (
  moment: Moment,
  userId: Id,
  flow: string,
  result: Read<typeof gatewayResultShape>,
): 'delivered' | 'delivered before' | 'returned' | 'unknown' => {
  const { razorpay_order_id, razorpay_payment_id, razorpay_signature } = result;
  const order = orderAtGateway(moment.world, razorpay_order_id);
  if (!order || order.userId !== userId || order.flow !== flow) return 'unknown';
  const isSigned = isSignedByGateway(
    moment.world,
    razorpay_order_id,
    razorpay_payment_id,
    razorpay_signature,
  );
  if (!isSigned) return 'unknown';
  if (order.state === 'delivered') return 'delivered before';
  takePayment(moment, order, razorpay_payment_id);
  return deliver(moment, order) === 'delivered' ? 'delivered' : 'returned';
};

const orderNamedIn = (error: unknown): unknown => {
  const info = Object(error);
  const { order_id } = Object(info.metaData ?? info.metadata ?? Object(info.error).metadata);
  return order_id;
};

/**
 * The app's word that a checkout failed, was left, or was open when the app was closed. An order that
 * was paid all the same is handed over. Without a name it means the latest one.
 */
export const giveUpPayment = (moment: Moment, userId: Id, flow: string, error: unknown): Answer => {
  const name = orderNamedIn(error);
  const order = [...moment.world.money.orders.values()].findLast(
    (one) =>
      one.userId === userId &&
      one.flow === flow &&
      (name === undefined ? one.state === 'created' : one.gatewayOrderId === name),
  );
  if (order?.state === 'created') order.state = 'failed';
  const state = order && deliver(moment, order);
  if (state === 'returned') return refuse('payment_returned_to_wallet', moneyTexts.paymentReturned);
  return state === 'delivered' ? refuse('transaction_already_completed') : ok();
};
