import type { World } from '../areas';
import type { Moment } from '../core/area';
import { newId } from '../core/ids';
import type { Id, Iso } from '../core/records';
import { later } from '../core/schedule';
import { iso, timeOf } from '../core/times';
import { expiredCount, promotionalPart, promotionalSum, sumOf, toPaise } from './rules/books';
import type { BookingDetails, WalletFlow, ZelkFlow } from './state';

const add = <T>(books: Map<Id, T[]>, userId: Id, booking: T) => {
  const book = books.get(userId);
  if (book) book.push(booking);
  else books.set(userId, [booking]);
};

/** Money that an open order counts on: still in the wallet, but no longer free. */
const reservedPaise = (world: World, userId: Id, exceptOrder?: Id) => {
  let sum = 0;
  for (const order of world.money.orders.values()) {
    const isOpen = order.state === 'created' || order.state === 'paid';
    const isOther = order.userId === userId && order._id !== exceptOrder;
    if (isOpen && isOther && order.isReserved) sum += order.walletPart;
  }
  return sum;
};

/** What a player can spend now. `forOrder` may use what is reserved for it. */
export const freePaise = (world: World, userId: Id, forOrder?: Id) =>
  sumOf(world.money.wallets.get(userId) ?? []) - reservedPaise(world, userId, forOrder);

export const bookPaise = (
  moment: Moment,
  userId: Id,
  paise: number,
  flow: WalletFlow,
  details: BookingDetails & { forOrder?: Id } = {},
): boolean => {
  const { forOrder, ...shown } = details;
  if (paise < 0 && freePaise(moment.world, userId, forOrder) + paise < 0) return false;
  if (paise === 0) return true;
  const _id = newId(moment.random);
  add(moment.world.money.wallets, userId, {
    _id,
    at: iso(moment.now),
    flow,
    amount: paise,
    ...shown,
  });
  return true;
};

/**
 * Moves rupees into a wallet, or out of it when below 0. False when the player has too little: then
 * nothing is booked.
 */
export const bookRupees = (
  moment: Moment,
  userId: Id,
  rupees: number,
  flow: WalletFlow,
  details?: BookingDetails,
) => bookPaise(moment, userId, toPaise(rupees), flow, details);

/** The same for Zelks. `validUpto` makes them promotional. */
export const bookZelks = (
  moment: Moment,
  userId: Id,
  count: number,
  flow: ZelkFlow,
  { validUpto, ...details }: BookingDetails & { validUpto?: Iso } = {},
): boolean => {
  const book = moment.world.money.zelks.get(userId) ?? [];
  const spentGift = promotionalPart(book, Math.max(0, -count), flow === 'user_zelk_transfer');
  const ownZelks = sumOf(book) - promotionalSum(book);
  if (count < 0 && ownZelks + spentGift + count < 0) return false;
  if (count === 0) return true;
  add(moment.world.money.zelks, userId, {
    _id: newId(moment.random),
    at: iso(moment.now),
    flow,
    amount: count,
    promotional: validUpto ? count : 0 - spentGift,
    validUpto,
    ...details,
  });
  if (validUpto) later(moment, timeOf(validUpto), 'expireZelks', userId);
  return true;
};

/**
 * Gives back the Zelks that were paid for a quiz, and says how many. Promotional ones come back as
 * such: a detour over a cancelled quiz must not turn them into Zelks that can be passed on.
 */
export const refundZelks = (
  moment: Moment,
  userId: Id,
  quizId: Id,
  flow: ZelkFlow,
  details: BookingDetails,
): number => {
  const book = moment.world.money.zelks.get(userId) ?? [];
  const payment = book.findLast(({ transactionDetail }) => transactionDetail?.quizId === quizId);
  if (!payment) return 0;
  const gift = -payment.promotional;
  const validUpto = book.findLast(({ promotional }) => promotional > 0)?.validUpto;
  bookZelks(moment, userId, gift, flow, { ...details, validUpto });
  bookZelks(moment, userId, -payment.amount - gift, flow, details);
  return -payment.amount;
};

export const expireZelks = (moment: Moment, userId: Id) => {
  const book = moment.world.money.zelks.get(userId) ?? [];
  bookZelks(moment, userId, -expiredCount(book, iso(moment.now)), 'promotion_expired');
};

/** The same for the lifelines of packs. */
export const bookLifelines = (moment: Moment, userId: Id, count: number, flow: string) => {
  const book = moment.world.money.lifelines.get(userId) ?? [];
  if (sumOf(book) + count < 0) return false;
  if (count === 0) return true;
  const _id = newId(moment.random);
  add(moment.world.money.lifelines, userId, { _id, at: iso(moment.now), flow, amount: count });
  return true;
};
