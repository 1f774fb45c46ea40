/*
 * Answers the calls about the pass: the plans on show, purchases, code checks, pauses and the free
 * week. `buyPass` settles the price and leaves the order to `buy`; the membership itself changes
 * in the pass delivery. Pausing, resuming and the free week involve no payment, so their handlers
 * write to `memberships` directly.
 */
import { playerWithReferralCode } from '../accounts/players';
import { ok, refuse } from '../core/answers';
import { tell } from '../core/area';
import { anyone, signedIn } from '../core/calls';
import { anything, id, oneOf, optional, rupees, text, whole } from '../core/readers';
import { later } from '../core/schedule';
import { iso, timeOf } from '../core/times';
import { buy, gatewayResultShape, giveUpPayment, platforms, verifyPayment } from '../money/orders';
import { moneyTexts } from '../money/texts';
import { passFor, purchaseOf } from './passes';
import { plans, trialPlan, voucherOf } from './plans';
import { discountedPrice, extended, mayPause, paused, pauseOf, resumed } from './rules/membership';
import { passTexts } from './texts';

/**
 * The flag asks only whether there is a membership record, so it is also true for a free week and
 * after a pass has run out.
 */
const activePasses = signedIn.get('v1 user/pass/active/all/get', {}, (call) =>
  ok({
    passes: [passFor(call)],
    hasUserPurchasedPass: call.world.pass.memberships.has(call.user._id),
  }),
);

/**
 * Blanking `user` makes `passFor` take its visitor branch, whoever calls.
 */
const passesForVisitors = anyone.get('v1 pl/pass/active/all/get', {}, (call) =>
  ok({ passes: [passFor({ ...call, user: undefined })], hasUserPurchasedPass: false }),
);

const recommended = signedIn.get(
  'v1 user/pass/plan/recommended/get',
  { amt: optional(rupees) },
  (call) => {
    // An amount of 50 or none leads to the 30-day plan, 51 to the 90-day one.
    const days = (call.query.amt ?? 0) > 50 ? 90 : 30;
    const offered = plans.filter(({ durationInDays }) => durationInDays === days);
    return ok({ recommendedPassPlan: passFor(call, offered) });
  },
);

const buyPass = signedIn.post(
  'v1 user/pass/new/buy',
  {
    passPlanId: id,
    paymentPlatform: oneOf(...platforms),
    appliedReferralCode: optional(text),
    voucherCode: optional(text),
    discountToken: optional(text),
  },
  (call) => {
    const { body, user, world } = call;
    const { appliedReferralCode: referralCode, discountToken, voucherCode } = body;
    // The free week is not in `plans`, so it cannot be ordered here.
    const plan = plans.find(({ _id }) => _id === body.passPlanId);
    if (!plan) return refuse('pass_plan_not_available');
    const referrer = referralCode && playerWithReferralCode(world, referralCode);
    // Without a code this is skipped. A code that is given must belong to another player, or the
    // buyer would collect both rewards.
    if (referralCode && (!referrer || referrer === user)) {
      return refuse('invalid_referral_code', passTexts.wrongReferral);
    }
    const held = world.pass.offers.get(user._id)?.find(({ token }) => token === discountToken);
    const voucher = voucherCode === undefined ? undefined : voucherOf(voucherCode);
    // An offer the player holds wins over a voucher, and the two never add up. A refusal follows
    // only if something was sent and neither was found.
    const offer = held ? { discountPercent: held.percent } : voucher;
    if ((discountToken || voucherCode) && !offer) {
      return refuse('invalid_pass_discount', passTexts.wrongOffer);
    }
    // `item` takes the token from the held offer, not from the request. Otherwise an unknown token
    // beside a good voucher would pass here, but look spent on delivery, and the paid pass would
    // not be handed over.
    return buy(call, {
      userId: user._id,
      flow: 'pass',
      item: { planId: plan._id, referralCode, discountToken: held?.token },
      title: passTexts.proPass,
      price: discountedPrice(plan.displayPrice, offer),
      platform: body.paymentPlatform,
    });
  },
);

const paid = signedIn.put(
  'v1 user/pass/payment/gateway/success/verify',
  gatewayResultShape,
  (call) => {
    // The caller's own id goes along, so a result that another player's checkout gave does not
    // count as this player's payment.
    const outcome = verifyPayment(call, call.user._id, 'pass', call.body);
    if (outcome === 'delivered') return ok();
    if (outcome === 'delivered before') return refuse('transaction_already_completed');
    // Never "not_found": the app takes that for a purchase too.
    return outcome === 'returned'
      ? refuse('payment_returned_to_wallet', moneyTexts.paymentReturned)
      : refuse('payment_not_verified', moneyTexts.paymentUnknown);
  },
);

const notPaid = signedIn.put(
  'v1 user/pass/payment/gateway/failure/verify',
  { errorInfo: anything },
  (call) => giveUpPayment(call, call.user._id, 'pass', call.body.errorInfo),
);

const checkReferral = signedIn.get(
  'v1 user/pass/referral/code/validity/check',
  { rfc: text },
  ({ world, user, query }) => {
    const referrer = playerWithReferralCode(world, query.rfc);
    // The same rule as in `buyPass`, so a code accepted here is not turned down there while the
    // accounts stay as they are.
    return referrer && referrer !== user
      ? ok()
      : refuse('invalid_referral_code', passTexts.wrongReferral);
  },
);

const checkVoucher = signedIn.get(
  'v1 user/offer/voucher/validity/check',
  { fid: id, voc: text },
  ({ query }) => {
    const voucher = voucherOf(query.voc);
    if (!voucher) return refuse('invalid_voucher', passTexts.wrongOffer);
    // The code is taken out, so the offer holds only the discount and, where there is one, its
    // limit.
    const { code, ...offer } = voucher;
    return ok({ offer });
  },
);

const pause = signedIn.put(
  'v1 user/pass/membership/pause',
  { pauseForDays: whole(1, 365) },
  (call) => {
    const { memberships } = call.world.pass;
    const userId = call.user._id;
    const held = memberships.get(userId);
    const days = call.body.pauseForDays;
    if (!held || !mayPause(held, days, call.now)) {
      return refuse('pass_membership_pausing_not_allowed', passTexts.noPausing);
    }
    const membership = paused(held, days, call.now);
    // Stored before the job and the event are set off, so whatever they lead to finds the paused
    // membership.
    memberships.set(userId, membership);
    const from = timeOf(membership.pausedFrom ?? '');
    const till = timeOf(membership.pausedTill ?? '');
    // The job need not be called off when the member resumes early: `endPause` looks at the
    // membership again and does nothing if that pause is over.
    later(call, till, 'endPause', userId);
    tell(call, 'passPaused', { userId, from, till });
    return ok({ passOrderInfo: pauseOf(membership) });
  },
);

const resume = signedIn.put('v1 user/pass/membership/unpause', {}, (call) => {
  const { memberships } = call.world.pass;
  const held = memberships.get(call.user._id);
  // Covers a player without a membership as well as a pause that has already ended by itself.
  if (!held?.isPaused) return refuse('pass_membership_already_unpaused');
  const membership = resumed(held, call.now);
  memberships.set(call.user._id, membership);
  return ok({ passOrderInfo: pauseOf(membership) });
});

/** A player and a device each have one free week; who comes without a device id has only the first. */
const trialKeys = (userId: string, deviceId: string | undefined) => [
  `player ${userId}`,
  ...(deviceId ? [`device ${deviceId}`] : []),
];

const claimTrial = signedIn.post('v1 user/pass/membership/free/claim', {}, (call) => {
  const { memberships, trials } = call.world.pass;
  const userId = call.user._id;
  const keys = trialKeys(userId, call.deviceId);
  // Any membership rules out the free week, a paid one too, and one used key is enough.
  if (memberships.has(userId) || keys.some((key) => trials.has(key))) {
    return refuse('trial_already_claimed', passTexts.trialUsed);
  }
  // Marks the player and the device together, so neither the same player on another device nor
  // another player on this one can claim again.
  for (const key of keys) trials.set(key, iso(call.now));
  // Starts from `undefined`, since the check above lets only players without a membership through.
  const membership = extended(undefined, trialPlan, call.now);
  memberships.set(userId, membership);
  return ok({ transactionObject: purchaseOf(membership, call.language) });
});

const isTrialFree = signedIn.get(
  'v1 user/pass/membership/free/eligible/check',
  {},
  ({ world, user, deviceId }) => {
    // Only looks: asking does not use up the free week.
    const isUsed = trialKeys(user._id, deviceId).some((key) => world.pass.trials.has(key));
    return isUsed ? refuse('trial_already_claimed', passTexts.trialUsed) : ok();
  },
);

export const passCalls = [
  activePasses,
  passesForVisitors,
  recommended,
  buyPass,
  paid,
  notPaid,
  checkReferral,
  checkVoucher,
  pause,
  resume,
  claimTrial,
  isTrialFree,
];
