import { createHmac, timingSafeEqual } from 'node:crypto';
import type { World } from '../areas';
import { encipherText } from '../core/ciphers';
import { newId } from '../core/ids';
import { languageOfPlayer } from '../accounts/players';
import { titleIn } from '../core/titleIn';
import type { Order } from './state';

/** Names the shop at the gateway; no secret, but the app expects it enciphered for the buyer. */
export const gatewayKey = 'vornelle_local_shop';

export const newGatewayName = (kind: 'order' | 'pay', random: () => number) =>
  `${kind}_${newId(random).slice(0, 14)}`;

const signatureOf = ({ money }: World, gatewayOrderId: string, paymentId: string) =>
  createHmac('sha256', money.gateway.secret).update(`${gatewayOrderId}|${paymentId}`).digest('hex');

export const isSignedByGateway = (
  world: World,
  gatewayOrderId: string,
  paymentId: string,
  signature: string,
) => {
  const right = Buffer.from(signatureOf(world, gatewayOrderId, paymentId));
  const given = Buffer.from(signature);
  return given.length === right.length && timingSafeEqual(given, right);
};

/** What the checkout hands to the app. */
export const gatewayResult = (world: World, order: Order, paymentId: string) => ({
  razorpay_payment_id: paymentId,
  razorpay_order_id: order.gatewayOrderId,
  razorpay_signature: signatureOf(world, order.gatewayOrderId, paymentId),
  orderId: order.gatewayOrderId,
  transactionId: order._id,
});

export const gatewayError = (order: Order, description: string) => {
  const metaData = { order_id: order.gatewayOrderId, payment_id: 'payment_id' };
  const error = { code: 'BAD_REQUEST_ERROR', description, metaData };
  return { error, errorInfo: error };
};

/** The order as the app needs it to open the checkout. The amount stays between us and the gateway. */
export const paymentOrder = (world: World, order: Order, isKeyPlain = false) => ({
  apiKey: isKeyPlain ? gatewayKey : encipherText(gatewayKey, order.userId),
  orderId: order.gatewayOrderId,
  transactionId: order._id,
  currency: 'INR',
  name: titleIn(order.title, languageOfPlayer(world, order.userId)),
  flowType: order.flow,
});
