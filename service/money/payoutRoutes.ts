/*
 * Lets a player take money out of the wallet through payout links. Making a link books its amount
 * out of the wallet at once, so an active link is already paid for. From there it either completes
 * on the local bank page, which books nothing more, or is cancelled, which books the same amount
 * back. All the calls work on the shared payouts map, and since a link leaves `active` only once,
 * its money cannot come back twice.
 */
import { here } from '../core/addresses';
import { ok, refuse } from '../core/answers';
import { local, signedIn } from '../core/calls';
import { newId } from '../core/ids';
import { page } from '../core/page';
import { paged, paging } from '../core/paging';
import { id, oneOf, optional, rupees } from '../core/readers';
import { iso } from '../core/times';
import { bookPaise } from './books';
import { toPaise, toRupees } from './rules/books';
import type { PayoutLink } from './state';
import { moneyTexts } from './texts';

const leastRupees = 50;

/** The amount stays in paise here, while the call that makes a link takes rupees. */
const shown = ({ userId, ...link }: PayoutLink) => ({
  ...link,
  link: here(`/dev/payout/${link._id}`),
});

const links = signedIn.get('v1 user/payment/payout/link/all', paging, ({ world, user, query }) => {
  // A Map keeps the order of insertion, so turning the list round puts the newest link first. The
  // spread made a new array, so the map itself is not reordered.
  const own = [...world.money.payouts.values()].filter(({ userId }) => userId === user._id);
  return paged(own.reverse(), query, shown);
});

const create = signedIn.post('v1 user/payment/payout/link/create', { amount: rupees }, (call) => {
  const { user, world, body } = call;
  const { email, emailVerified, mobileNumber, name } = user;
  if (!email || !emailVerified) return refuse('email_not_verified', moneyTexts.verifyEmailFirst);
  if (!mobileNumber) return refuse('mobile_not_verified', moneyTexts.verifyMobileFirst);
  if (body.amount < leastRupees) return refuse('amount_too_small', moneyTexts.payoutTooSmall);
  const amount = toPaise(body.amount);
  // The booking is also the balance check, so it has to come before the link is stored: a refusal
  // then leaves no link behind. A request for ₹120.50 becomes 12050 paise and is booked as -12050.
  if (!bookPaise(call, user._id, -amount, 'payout_initiated')) {
    return refuse('insufficient_balance', moneyTexts.walletTooLow);
  }
  const link: PayoutLink = {
    _id: newId(call.random),
    userId: user._id,
    amount,
    // The money goes to the addresses that were verified, whatever the request names.
    contactInfo: { contact: mobileNumber, email, name },
    status: 'active',
    createdAt: iso(call.now),
  };
  world.money.payouts.set(link._id, link);
  return ok(shown(link));
});

const cancel = signedIn.post(
  'v1 user/payment/payout/link/cancel',
  { transactionId: id },
  (call) => {
    const link = call.world.money.payouts.get(call.body.transactionId);
    // An unknown id gives undefined, which never equals the user's id, so it gets the same refusal
    // as another player's link or a closed one.
    if (link?.userId !== call.user._id || link.status !== 'active') {
      return refuse('payout_link_not_active', moneyTexts.payoutClosed);
    }
    // From here a second cancel stops at the check above, and so the refund is booked once.
    link.status = 'cancelled';
    bookPaise(call, call.user._id, link.amount, 'payout_canceled');
    return { status: 'success', message: moneyTexts.payoutCancelled };
  },
);

/** The bank's side of a link: here the player would name an account. */
const visitBank = local.get(
  '/dev/payout/:link',
  { link: id, outcome: optional(oneOf('paid')) },
  ({ world, query }) => {
    const link = world.money.payouts.get(query.link);
    // Only an active link can complete. A cancelled one, whose money is back in the wallet, stays
    // cancelled, and reloading the page of a paid one just shows it again.
    if (link?.status === 'active' && query.outcome === 'paid') link.status = 'completed';
    const sum = `₹${toRupees(link?.amount ?? 0)}`;
    if (link?.status === 'completed') return { status: 'success', html: page(`${sum} paid`) };
    if (link?.status !== 'active') return { status: 'not_found', html: page('Link cancelled') };
    return {
      status: 'success',
      html: page(`${sum} for you`, { href: '?outcome=paid', text: 'Receive the money' }),
    };
  },
);

export const payoutCalls = [links, create, cancel, visitBank];
