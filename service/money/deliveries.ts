/*
 * Hands over bought Zelks and lifeline packs, rewards referrals and clears a deleted player's
 * books. A paid order reaches `hand`; when that gives false, as for a pack no longer listed, the
 * gateway's money goes to the wallet instead.
 */
import type { Area, Moment } from '../core/area';
import type { Id } from '../core/records';
import { bookLifelines, bookZelks } from './books';
import { lifelinePacks } from './lifelinePacks';
import { unpaidSteps } from './rules/referralLifelines';

export const moneyDeliveries: Area['deliveries'] = {
  zelks: {
    walletFlow: 'zelk_purchase',
    hand: (moment, { userId, item }) => bookZelks(moment, userId, Number(item.count), 'purchase'),
  },
  lifeline_pack: {
    walletFlow: 'lifeline_pack_purchase',
    isDeliveredByNotice: true,
    hand: (moment, { userId, item }) => {
      const pack = lifelinePacks.find(({ _id }) => _id === item.packId);
      return pack !== undefined && bookLifelines(moment, userId, pack.lifelineCount, 'pack');
    },
  },
};

export const rewardReferral = (moment: Moment, { userId }: { userId: Id }) => {
  const { accounts, money } = moment.world;
  const friends = [...accounts.players.values()].filter(({ referredBy }) => referredBy === userId);
  // This text in the lifeline book is the sole record that a step was paid, so a new wording would
  // pay old steps again.
  const flowOf = (step: number) => `referral of ${step}`;
  const paid = (money.lifelines.get(userId) ?? []).map(({ flow }) => flow);
  for (const step of unpaidSteps(friends.length, (friendCount) =>
    paid.includes(flowOf(friendCount)),
  )) {
    bookLifelines(moment, userId, step.lifelines, flowOf(step.friends));
  }
};

export const closeBooks = ({ world: { money } }: Moment, { userId }: { userId: Id }) => {
  for (const books of [money.wallets, money.zelks, money.lifelines]) books.delete(userId);
  for (const things of [money.orders, money.payouts]) {
    // Jobs still scheduled for a deleted order find nothing and do nothing.
    for (const [id, thing] of things) if (thing.userId === userId) things.delete(id);
  }
};
