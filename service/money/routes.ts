/*
 * Answers the app's calls about the wallet, referral earnings and lifeline packs, and joins them
 * with the Zelk, payout and gateway calls into one list. The reading calls take a player's book
 * from the shared world, narrow it down and then page it. Buying a pack only describes the order
 * here and leaves payment and delivery to `buy`.
 */
import { personWithId } from '../accounts/players';
import { ok } from '../core/answers';
import { signedIn } from '../core/calls';
import { paged, paging } from '../core/paging';
import { id, oneOf } from '../core/readers';
import { freePaise } from './books';
import { gatewayCalls } from './gatewayRoutes';
import { lifelinePacks, showPack } from './lifelinePacks';
import { buy, platforms } from './orders';
import { payoutCalls } from './payoutRoutes';
import { lifelineCounts, toRupees } from './rules/books';
import { history, walletTransaction } from './transactions';
import { zelkCalls } from './zelkRoutes';

/**
 * Shows what can be spent, which may be less than the sum of the book: the part reserved for an
 * open order is left out before it is booked.
 */
const walletAmount = signedIn.get('v1 wallet/transaction/amount/total', {}, ({ world, user }) =>
  ok({ walletAmount: toRupees(freePaise(world, user._id)) }),
);

const walletHistory = signedIn.get(
  'v1 wallet/transaction/history/:filter',
  { filter: oneOf('all', 'credit', 'debit'), ...paging },
  ({ world, user, query, language }) =>
    paged(
      history(world.money.wallets.get(user._id), query.filter),
      query,
      walletTransaction(language),
    ),
);

const referralFlows = ['referral', 'pass_referral_reward'];

const referralMoney = signedIn.get(
  'v1 parent/referral/amount/detail',
  paging,
  ({ world, user, query, language }) => {
    const book = history(world.money.wallets.get(user._id));
    // Filtering comes before paging, so that pages are cut from referral rows alone. The other way
    // round, a page could come out short or empty while later ones still had rows.
    const earned = book.filter(({ flow }) => referralFlows.includes(flow));
    return paged(earned, query, walletTransaction(language));
  },
);

/**
 * A player without a lifeline book gets zeros for all three counts.
 */
const lifelineCount = signedIn.get('v1 user/mcq/lifeline_pack/count/get', {}, ({ world, user }) =>
  ok({ lifelineCount: lifelineCounts(world.money.lifelines.get(user._id) ?? []) }),
);

const packs = signedIn.get('v1 user/mcq/lifeline_pack/all/get', {}, ({ language }) =>
  ok({ lifelinePacks: lifelinePacks.map((pack) => showPack(pack, language)) }),
);

const buyPack = signedIn.post(
  'v1 user/mcq/lifeline_pack/new/buy',
  { lifelinePackId: id, paymentPlatform: oneOf(...platforms) },
  (call) => {
    const { lifelinePackId, paymentPlatform } = call.body;
    const pack = lifelinePacks.find(({ _id }) => _id === lifelinePackId);
    if (!pack) return { status: 'not_found' };
    // Price and title come from the pack that was found, never from the request, so the app
    // chooses only which pack to buy and how to pay. The item carries just the pack's id, for the
    // delivery to read.
    return buy(call, {
      userId: call.user._id,
      flow: 'lifeline_pack',
      item: { packId: pack._id },
      title: pack.title,
      price: pack.price,
      platform: paymentPlatform,
    });
  },
);

const referredFriends = signedIn.get(
  'v1 user/zelk/referral/earned/all/get',
  paging,
  ({ world, user, query }) => {
    // Friends are found by going through all players, as the link is kept on the friend's side.
    // The result is a new array, so reversing it below leaves the players' own order alone.
    const friends = [...world.accounts.players.values()].filter(
      ({ referredBy }) => referredBy === user._id,
    );
    return paged(
      friends.reverse(),
      query,
      (friend) => personWithId(world, friend._id),
      (profileDetails) => ({ profileDetails }),
    );
  },
);

export const moneyCalls = [
  walletAmount,
  walletHistory,
  referralMoney,
  lifelineCount,
  packs,
  buyPack,
  referredFriends,
  ...zelkCalls,
  ...payoutCalls,
  ...gatewayCalls,
];
