/*
 * Keeps the memberships, discounts and savings of players, all by player id in `world.pass`, and
 * shapes them for the app. A paid order arrives at `hand`, which checks the discount, extends the
 * membership and then rewards the friend whose code was used. `endPause` runs as a job at the time
 * a pause was to end.
 */
import { byOf, playerWithReferralCode, serviceAccount } from '../accounts/players';
import type { World } from '../areas';
import type { Area, Moment } from '../core/area';
import { newSecret } from '../core/ids';
import type { Id, Language } from '../core/records';
import { day, iso, timeOf } from '../core/times';
import { bookRupees, bookZelks } from '../money/books';
import { notify } from '../notifications/notify';
import { passId, plans, showPlan } from './plans';
import { extended, isRunning, ordersOf, pauseOf, resumed } from './rules/membership';
import { benefitFlow, type Plan, type Purchase, type SavingsFlow } from './state';

/**
 * `more` is laid over each plan, which is how a player's discounts come to stand in all of them.
 */
const passWith = (offered: Plan[], language: Language, more = {}) => ({
  _id: passId,
  applicableFlows: [benefitFlow],
  plansInfo: Object.fromEntries(
    offered.map((plan) => [plan._id, { ...showPlan(plan, language), ...more }]),
  ),
});

/**
 * The plan comes from the purchase, not from `plans`, so the free week can be shown too although
 * it is not in that list.
 */
export const purchaseOf = ({ plan, validFrom, validTill }: Purchase, language: Language) => ({
  passId,
  passPlanId: plan._id,
  passSnapshot: passWith([plan], language),
  passValidFrom: validFrom,
  passValidTill: validTill,
});

const savingsInfo = (world: World, userId: Id) => {
  const savings = Object.entries(world.pass.savings.get(userId) ?? {});
  return {
    totalSavings: savings.reduce((sum, [, { rupees }]) => sum + rupees, 0),
    totalFlowWiseSavingsInfo: Object.fromEntries(
      savings.map(([flow, { rupees }]) => [flow, rupees]),
    ),
    totalSavingsFlowsCountInfo: Object.fromEntries(
      savings.map(([flow, { count }]) => [flow, count]),
    ),
  };
};

type Viewer = { world: World; now: number; user?: { _id: Id }; language: Language };

/** The pass with all plans, or some of them, as this player or visitor sees it. */
export const passFor = ({ world, now, user, language }: Viewer, offered = plans) => {
  // A visitor's pass has no `discounts`, `savingsInfo` or `orders` at all, not even empty ones.
  if (!user) return passWith(offered, language);
  const userId = user._id;
  const discounts = (world.pass.offers.get(userId) ?? []).map(({ token, percent }) => ({
    discountPercent: percent,
    discountToken: token,
    discountType: 'pass_purchase',
  }));
  // Without a membership, `orders` below stays undefined.
  const membership = world.pass.memberships.get(userId);
  return {
    ...passWith(offered, language, { discounts }),
    savingsInfo: savingsInfo(world, userId),
    orders:
      membership &&
      ordersOf(membership, now).map((order) => ({
        ...purchaseOf(order, language),
        ...pauseOf(order),
      })),
  };
};

/** Gives a player a discount on the next pass. */
export const grantPassOffer = ({ world }: Moment, userId: Id, percent: number) => {
  const held = world.pass.offers.get(userId) ?? [];
  // Offers add up, each with a token of its own, so that one can be spent without touching the
  // others.
  world.pass.offers.set(userId, [...held, { token: newSecret(8), percent }]);
};

/** Remembers what the pass has saved a member; the purchased plan screen shows it. */
export const addSaving = ({ world }: Moment, userId: Id, flow: SavingsFlow, rupees: number) => {
  const savings = world.pass.savings.get(userId) ?? {};
  // The first saving in a flow starts from zero: 10 rupees give a sum of 10 and a count of 1.
  const { rupees: before, count } = savings[flow] ?? { rupees: 0, count: 0 };
  world.pass.savings.set(userId, {
    ...savings,
    [flow]: { rupees: before + rupees, count: count + 1 },
  });
};

/** For what did not take place after all. */
export const takeBackSaving = (
  { world }: Moment,
  userId: Id,
  flow: SavingsFlow,
  rupees: number,
) => {
  const savings = world.pass.savings.get(userId) ?? {};
  const { [flow]: saving } = savings;
  if (!saving) return;
  // Expects the same rupees that `addSaving` was given. After two savings of 10, taking one back
  // leaves 10 rupees and a count of 1.
  const left = { rupees: saving.rupees - rupees, count: saving.count - 1 };
  world.pass.savings.set(userId, { ...savings, [flow]: left });
};

/**
 * The plan that was bought sets all rewards, whatever pass the referrer has. For the 365-day plan
 * the buyer gets 50 Zelks, and the referrer 50 rupees and 13 more days.
 */
const rewardFriends = (moment: Moment, buyerId: Id, referrerId: Id, plan: Plan) => {
  const { accounts, pass } = moment.world;
  const [buyer, referrer] = [accounts.players.get(buyerId), accounts.players.get(referrerId)];
  // If either account is gone, neither side is rewarded.
  if (!buyer || !referrer) return;
  const zelkCount = plan.referralPassRewardZelks;
  const createdBy = serviceAccount;
  bookZelks(moment, buyerId, zelkCount, 'pass_referral_reward', { createdBy });
  notify(moment, buyerId, {
    action: 'jx_zelks_credited',
    flowType: 'pass',
    flowBasedImage: 'pass',
    otherInfo: { zelkCount, referredBy: { userName: referrer.name } },
  });
  bookRupees(moment, referrerId, plan.refereePassRewardCash, 'pass_referral_reward', {
    createdBy: byOf(buyer),
    otherInfo: { participantInfo: { name: buyer.name } },
  });
  const membership = pass.memberships.get(referrerId);
  // The cash is booked by now and stays; only the extra days need a running membership.
  if (!membership || !isRunning(membership, moment.now)) return;
  const extensionInDays = plan.refereePassExtensionPeriodInDays;
  const validTill = iso(timeOf(membership.validTill) + extensionInDays * day);
  pass.memberships.set(referrerId, { ...membership, validTill });
  notify(moment, referrerId, {
    action: 'referral_pass_expiry_extended',
    flowType: 'pass',
    flowBasedImage: 'pass',
    otherInfo: { extensionInDays, purchasedBy: { userName: buyer.name } },
  });
};

export const passDeliveries: Area['deliveries'] = {
  pass: {
    walletFlow: 'pass_purchase',
    // False means that nothing was handed over, so both checks must come before the first write.
    // The caller can then return the money.
    hand: (moment, { userId, item }) => {
      const { memberships, offers } = moment.world.pass;
      const plan = plans.find(({ _id }) => _id === item.planId);
      const held = offers.get(userId) ?? [];
      // The lengths tell whether the token was still there. With one offer held, the first order
      // leaves 0 of 1 and goes through; the second finds 0 of 0 and counts as spent. An order
      // without a token removes nothing and is not held up.
      const left = held.filter(({ token }) => token !== item.discountToken);
      // A discount is for one purchase: of several orders that were made with it, the first that is paid.
      const isSpent = item.discountToken !== undefined && left.length === held.length;
      if (!plan || isSpent) return false;
      offers.set(userId, left);
      memberships.set(userId, extended(memberships.get(userId), plan, moment.now));
      // The code is looked up again on delivery. If it no longer leads to a player, the pass is
      // still handed over, without rewards.
      const referrer = item.referralCode && playerWithReferralCode(moment.world, item.referralCode);
      if (referrer) rewardFriends(moment, userId, referrer._id, plan);
      return true;
    },
  },
};

/** The end of a pause, unless the member has resumed or paused anew. */
export const endPause = ({ world, now }: Moment, userId: Id) => {
  const held = world.pass.memberships.get(userId);
  // Jobs of earlier pauses still fire. Pause for 2 days, resume, then pause for 5: the first job
  // finds an end that lies ahead and leaves the new pause alone.
  if (held?.pausedTill && timeOf(held.pausedTill) <= now) {
    world.pass.memberships.set(userId, resumed(held, now));
  }
};

export const forgetMember = ({ world: { pass } }: Moment, { userId }: { userId: Id }) => {
  // `pass.trials` is not cleared here, so a device that had its free week does not get another
  // through a deleted account.
  for (const records of [pass.memberships, pass.savings, pass.offers]) records.delete(userId);
};
