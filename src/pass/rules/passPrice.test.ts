/*
 * Plays a player's choices as lists of steps and checks the resulting price, the codes sent with
 * an order and the price per unit. Each step turns one discount state into the next, beginning
 * with what `startDiscounts` gives for the plan, so the order within a list matters. The price is
 * then worked out from the plan and the final state, never stored in it.
 */
import type { PassPlan } from '@/core/services/records/pass';
import {
  applyOffer,
  judgeReferral,
  judgeVoucher,
  removeOffer,
  removeVoucher,
  selectReferral,
  selectVoucher,
  startDiscounts,
  typeReferralCode,
  typeVoucherCode,
  type DiscountModeInfo,
} from './discountModeInfo';
import { getOrderCodes, getPassPrice, getUnitPrice } from './passPrice';

type Step = (info: DiscountModeInfo) => DiscountModeInfo;

const offerOf = (discountPercent: number, discountType = 'pass_purchase') => ({
  discountPercent,
  discountToken: 'won',
  discountType,
});
/**
 * The cast lets a plan carry just the fields that these cases need.
 */
const planOf = (displayPrice: number, ...discounts: PassPlan['discounts'] & object) =>
  ({ _id: 'p', displayPrice, discounts }) as unknown as PassPlan;
/**
 * Only the first offer counts: 10 percent of 199 is 19.90, rounded up to 20, which leaves 179.
 * `getOfferAmount` does not sort, so the smallest has to stand first here.
 */
const plan = planOf(199, offerOf(10), offerOf(20));

const after = (steps: Step[], bought = plan) =>
  steps.reduce((info, step) => step(info), startDiscounts(bought));
const priceAfter = (steps: Step[], bought = plan) =>
  getPassPrice(bought, after(steps, bought)).totalPayableAmount;

const worth = (discountPercent: number, discountUpto?: number) => ({
  discountPercent,
  discountUpto,
});
const typed: Step[] = [selectVoucher(true), typeVoucherCode('MANGO')];
/**
 * 15 percent of 199 is 29.85, rounded up to 30. Accepting the voucher also switches the offer off,
 * hence 199 - 30 = 169.
 */
const accepted: Step[] = [...typed, judgeVoucher('MANGO', worth(15))];

// `accepted[2]` is the service's answer on its own, played late to show that it leaves a changed
// state alone. A cap of 25 gives 199 - 25 = 174. A cap of 0 is a real cap, not a missing one: the
// voucher takes nothing off, and the offer has already gone, so 199 remains.
test.each<[string, number, Step[]]>([
  ['the smallest offer counts from the start', 179, []],
  ['it can be taken off', 199, [removeOffer]],
  ['a voucher takes its place', 169, accepted],
  ['a refused voucher changes nothing', 179, [...typed, judgeVoucher('MANGO', undefined)]],
  ['another text is another voucher', 199, [...accepted, typeVoucherCode('MANGO1')]],
  ['an answer about an earlier text is none', 179, [...typed, typeVoucherCode('M'), accepted[2]]],
  ['nor is one that comes after the offer', 179, [...typed, applyOffer, accepted[2]]],
  ['the offer takes the voucher’s place', 179, [...accepted, applyOffer]],
  ['a voucher that is taken back leaves the full price', 199, [...accepted, removeVoucher]],
  ['so does its cleared box', 199, [...accepted, selectVoucher(false)]],
  ['the cap of a voucher holds', 174, [...typed, judgeVoucher('MANGO', worth(15, 25))]],
  ['a cap of 0 too', 199, [...typed, judgeVoucher('MANGO', worth(15, 0))]],
  ['a friend’s code does not lower the price', 179, [selectReferral(true), typeReferralCode('A')]],
])('%s', (_, price, steps) => expect(priceAfter(steps)).toBe(price));

test.each([
  ['a plan without offers', planOf(199), 199],
  ['an offer for something else', planOf(199, offerOf(10, 'other')), 199],
  ['a whole discount', planOf(199, offerOf(100)), 0],
])('%s', (_, bought, price) => expect(priceAfter([], bought)).toBe(price));

test('the service hears of the codes that count, and of no other', () => {
  const codes = (...steps: Step[]) => getOrderCodes(plan, after(steps));
  // `toEqual` passes over keys whose value is undefined, so this also shows that the other two
  // codes are not set.
  expect(codes()).toEqual({ discountToken: 'won' });
  expect(codes(...typed)).toEqual({ discountToken: 'won' });
  // The state keeps the text exactly as typed, and the answer must name that same text to count.
  // Trimming and capitals are applied only when the order's codes are read.
  expect(codes(selectVoucher(true), typeVoucherCode(' mango '), judgeVoucher(' mango ', worth(15))))
    // The offer has made room.
    .toEqual({ voucherCode: 'MANGO' });
  // The text MANGO is still in the field here, but without an accepted offer behind it, it is not
  // sent.
  expect(codes(removeOffer, ...accepted, removeVoucher)).toEqual({});
  const isOpen = (...steps: Step[]) => after(steps).isVoucherOpen;
  expect([isOpen(...typed), isOpen(...accepted), isOpen(...accepted, removeVoucher)]).toEqual([
    true,
    false,
    false,
  ]);
  // The service judges a friend's code again, so one that is not checked yet goes along.
  const friend = [removeOffer, selectReferral(true), typeReferralCode('friend01')];
  expect(codes(...friend)).toEqual({ appliedReferralCode: 'FRIEND01' });
  expect(codes(...friend, selectReferral(false))).toEqual({});
});

test('a friend’s code may be pasted with blanks around it', () => {
  // The pasted text has ten characters. Cutting it to eight before dropping the blanks would lose
  // the final 1.
  const pasted = after([selectReferral(true), typeReferralCode(' FRIEND01\n')]);
  expect(pasted.referralCode).toBe('FRIEND01');
});

test('what the service says of a friend’s code counts for that code only', () => {
  const ask = [selectReferral(true), typeReferralCode('FRIEND01')];
  // Typing clears an earlier verdict, and an answer for a code that is no longer in the field is
  // ignored; both leave undefined.
  const verdict = (...steps: Step[]) => after([...ask, ...steps]).isReferralCodeVerified;
  expect(verdict(judgeReferral('FRIEND01', true))).toBe(true);
  expect(verdict(judgeReferral('FRIEND01', true), typeReferralCode('FRIEND0'))).toBeUndefined();
  expect(verdict(typeReferralCode('FRIEND02'), judgeReferral('FRIEND01', false))).toBeUndefined();
});

// Two decimals are shown in every case: 599 / 6 is 99.833 and becomes 99.83, while 49 / 7 keeps
// its zeros.
test.each([
  [999, 12, '₹83.25'],
  [599, 6, '₹99.83'],
  [49, 7, '₹7.00'],
])('₹%s for %s of them are %s each', (displayPrice, displayDuration, each) =>
  expect(getUnitPrice({ ...plan, displayPrice, displayDuration })).toBe(each),
);
