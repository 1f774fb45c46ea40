import { askServer } from '../askServer';
import { emit } from '../callables';
import { complain, host, isIOS, soon } from '../host';
import { listeners, type PackageFake } from '../modules';
import { life } from './reactNative/life';

const PAYING = 100;

/** The apps that an iPhone's player may pay with. */
const upiApps = ['tez', 'phonepe', 'paytmmp'];

function refusal(outcome: 'fail' | 'cancel') {
  const [code, reason] = outcome === 'cancel' ? [0, 'payment_cancelled'] : [2, 'payment_failed'];
  const description = JSON.stringify({ error: { code: 'BAD_REQUEST_ERROR', reason } });
  return { code, description, ...(isIOS && { details: {} }) };
}

async function open(options: Record<string, unknown>) {
  const { checkout: outcome } = host.settings;
  // Nobody hears of it.
  if (outcome === 'cannotOpen') return;
  if (isIOS && !upiApps.every((scheme) => host.schemes.includes(scheme))) {
    complain('The checkout cannot ask for UPI apps: app.json does not name their schemes');
  }
  // On Android the checkout is a screen of its own in front of the app.
  if (!isIOS) life.leaveSight();
  await soon(null, PAYING);
  if (outcome === 'takenAway') return life.comeIntoSight();
  const paid = await askServer('/dev/gateway/pay', { orderId: options.order_id, outcome });
  if (!isIOS) life.comeIntoSight();
  if (outcome === 'pay') emit('Razorpay::PAYMENT_SUCCESS', paid);
  else emit('Razorpay::PAYMENT_ERROR', refusal(outcome));
}

export const razorpay: PackageFake = {
  modules: {
    RNRazorpayCheckout: { open: (options: Record<string, unknown>) => void open(options) },
    ...(isIOS && { RazorpayEventEmitter: listeners }),
  },
  absent: isIOS ? [] : ['RazorpayEventEmitter'],
};
