/*
 * Answers the calls about a player's Zelks: balance, lists, the one-time gift, purchases and
 * transfers, and also two lists of people. Handlers read the books straight from the world, but
 * change them through `bookZelks`. A purchase is opened by `buy`; the two verify calls then pass
 * on how the payment ended.
 */
import { byOf, personOf, serviceAccount } from '../accounts/players';
import { ok, refuse } from '../core/answers';
import { signedIn } from '../core/calls';
import { paged, paging } from '../core/paging';
import { anything, by, oneOf, optional, text, whole } from '../core/readers';
import { day, iso } from '../core/times';
import { notify } from '../notifications/notify';
import { bookZelks } from './books';
import { buy, gatewayResultShape, giveUpPayment, verifyPayment } from './orders';
import { promotionalSum, sumOf } from './rules/books';
import { acquaintances } from './rules/acquaintances';
import { moneyTexts } from './texts';
import { history, promotionalTransaction, zelkTransaction } from './transactions';

const balance = signedIn.get('v1 user/zelk/balance/get', {}, ({ world, user }) => {
  // A player without an entry counts as one with an empty book.
  const book = world.money.zelks.get(user._id) ?? [];
  return ok(sumOf(book), { promotionalZelkBalance: promotionalSum(book) });
});

const transactions = signedIn.get(
  'v1 user/zelk/transactions/get',
  { filter: optional(oneOf('all', 'credit', 'debit', 'earned_awards')), ...paging },
  ({ world, user, query, language }) =>
    paged(history(world.money.zelks.get(user._id), query.filter), query, zelkTransaction(language)),
);

const promotionalTransactions = signedIn.get(
  'v1 user/zelk/promotional/transactions/get',
  paging,
  ({ world, user, query, language }) => {
    // The rows are picked before paging, so a page is filled with promotional rows only and none
    // is lost to bookings that had no such part.
    const book = history(world.money.zelks.get(user._id));
    return paged(
      book.filter(({ promotional }) => promotional !== 0),
      query,
      promotionalTransaction(language),
      (shown) => ({ transactions: shown }),
    );
  },
);

const gift = { count: 50, days: 30 };

/**
 * The gift's own booking is the proof that it was claimed: the search looks for the same
 * 'generic_promotion' that is written below. Change one without the other and the gift could be
 * claimed again and again.
 */
const claimGift = signedIn.post('v1 user/zelk/promotional/claim', {}, (call) => {
  const { user } = call;
  const book = call.world.money.zelks.get(user._id) ?? [];
  if (book.some(({ awardedForFlowType }) => awardedForFlowType === 'generic_promotion')) {
    return refuse('promotional_zelks_already_claimed');
  }
  bookZelks(call, user._id, gift.count, 'jorvaxen_reward', {
    validUpto: iso(call.now + gift.days * day),
    awardedForFlowType: 'generic_promotion',
    createdBy: serviceAccount,
    createdFor: byOf(user),
  });
  notify(call, user._id, {
    action: 'promotional_zelks_credited',
    flowType: 'zelks',
    flowBasedImage: 'zelks',
    otherInfo: { zelkCount: gift.count },
  });
  return ok();
});

const zelkOrder = { numberOfZelks: whole(1, 10_000) };

/**
 * The price is worked out here from the count, so both ways of paying ask the same: 250 Zelks cost
 * 250 rupees. The order's `item` holds the count as text.
 */
const purchaseOf = (userId: string, count: number) => ({
  userId,
  flow: 'zelks',
  item: { count: String(count) },
  title: moneyTexts.zelks,
  // One Zelk costs one rupee.
  price: count,
});

const buyThroughGateway = signedIn.put('v1 user/zelk/purchase/payment/init', zelkOrder, (call) =>
  buy(call, { ...purchaseOf(call.user._id, call.body.numberOfZelks), platform: 'razorpay' }),
);

const buyWithWallet = signedIn.put('v1 user/zelk/purchase/payment/wallet/init', zelkOrder, (call) =>
  buy(call, { ...purchaseOf(call.user._id, call.body.numberOfZelks), platform: 'wallet_first' }),
);

const paid = signedIn.put(
  'v1 user/zelk/purchase/payment/verify/success',
  gatewayResultShape,
  (call) => {
    const outcome = verifyPayment(call, call.user._id, 'zelks', call.body);
    if (outcome === 'delivered') return ok();
    // A repeated report of the same payment gets a refusal of its own, so it does not read as a
    // second purchase.
    if (outcome === 'delivered before') return refuse('transaction_already_completed');
    return outcome === 'returned'
      ? refuse('zelk_transaction_success_debit_failed', moneyTexts.paymentReturned)
      : refuse('payment_not_verified', moneyTexts.paymentUnknown);
  },
);

const notPaid = signedIn.put(
  'v1 user/zelk/purchase/payment/verify/failure',
  { errorInfo: anything },
  (call) => giveUpPayment(call, call.user._id, 'zelks', call.body.errorInfo),
);

const recentPeople = signedIn.get(
  'v1 user/chat/recent/channels',
  paging,
  ({ world, user, query }) => {
    const { players } = world.accounts;
    const known = acquaintances(user, [...players.values()], world.money.zelks.get(user._id) ?? []);
    return paged(known, query, personOf);
  },
);

const searchPeople = signedIn.get(
  'v1 user/chat/recent/connections/search',
  { text: optional(text), ...paging },
  ({ world, user, query }) => {
    // A search without text becomes '', which every name includes, so it finds everybody but the
    // player who asks.
    const wanted = (query.text ?? '').trim().toLowerCase();
    const found = [...world.accounts.players.values()].filter(
      (player) => player !== user && player.name.toLowerCase().includes(wanted),
    );
    return paged(found, query, personOf);
  },
);

const transfer = signedIn.post(
  'v1 user/zelk/transfer',
  { amount: whole(1, 100), createdFor: by },
  (call) => {
    const { user, world, body } = call;
    const receiver = world.accounts.players.get(body.createdFor.userId);
    if (!receiver) return refuse('receiver_not_found', moneyTexts.unknownReceiver);
    // Compares the objects, not their ids, and so relies on `user` being the very record that
    // `players` holds.
    if (receiver === user) return refuse('invalid_receiver', moneyTexts.transferToSelf);
    // Both bookings carry the same two parties, so either side's row can name the giver and the
    // receiver.
    const details = { createdBy: byOf(user), createdFor: byOf(receiver) };
    // The debit comes first because its result decides whether there is a credit at all. The other
    // way round, a refusal would leave the receiver with Zelks that nobody gave.
    if (!bookZelks(call, user._id, -body.amount, 'user_zelk_transfer', details)) {
      return refuse('insufficient_balance');
    }
    bookZelks(call, receiver._id, body.amount, 'user_zelk_transfer', details);
    return ok();
  },
);

export const zelkCalls = [
  balance,
  transactions,
  promotionalTransactions,
  claimGift,
  buyThroughGateway,
  buyWithWallet,
  paid,
  notPaid,
  recentPeople,
  searchPeople,
  transfer,
];
