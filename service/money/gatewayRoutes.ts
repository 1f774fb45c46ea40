import { languageOfPlayer } from '../accounts/players';
import { ok, refuse } from '../core/answers';
import { local } from '../core/calls';
import { oneOf, text } from '../core/readers';
import { titleIn } from '../core/titleIn';
import { gatewayError, gatewayResult, newGatewayName } from './gateway';
import { orderAtGateway, takePayment } from './orders';
import { toRupees } from './rules/books';

/** What the checkout shows: the app itself is never told the amount. */
const showOrder = local.get('/dev/gateway/order', { orderId: text }, ({ world, query }) => {
  const order = orderAtGateway(world, query.orderId);
  if (!order) return refuse('not_found');
  const { gatewayPart, state, userId } = order;
  const title = titleIn(order.title, languageOfPlayer(world, userId));
  return ok({ amountInRupees: toRupees(gatewayPart), title, state });
});

/**
 * Stands behind the checkout of the browser. `data` is what the gateway's own checkout would hand to
 * the app: a signed result after `pay`, an error after `fail` and `cancel`.
 */
const pay = local.post(
  '/dev/gateway/pay',
  { orderId: text, outcome: oneOf('pay', 'fail', 'cancel') },
  (call) => {
    const order = orderAtGateway(call.world, call.body.orderId);
    if (!order) return refuse('not_found');
    if (call.body.outcome === 'cancel') {
      return { status: 'payment_cancelled', data: gatewayError(order, 'Payment cancelled') };
    }
    if (call.body.outcome === 'fail') {
      return { status: 'payment_failed', data: gatewayError(order, 'Payment failed') };
    }
    // Paying twice would take the money twice: the gateway shows the first payment again.
    const paymentId = order.paymentId ?? newGatewayName('pay', call.random);
    takePayment(call, order, paymentId);
    return ok(gatewayResult(call.world, order, paymentId));
  },
);

export const gatewayCalls = [showOrder, pay];
