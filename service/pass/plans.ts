import type { Language } from '../core/records';
import { benefitFlow, type Plan } from './state';

export const passId = 'fa55fa550000000000000001';

/** In rupees. `pool` is the prize money that a member can play for in the time. */
const terms = [
  { days: 365, price: 999, standard: 1999, worth: 9000, quizzes: 5000, pool: 500_000 },
  { days: 180, price: 599, standard: 1099, worth: 4500, quizzes: 2500, pool: 250_000 },
  { days: 90, price: 349, standard: 599, worth: 2200, quizzes: 1200, pool: 120_000 },
  { days: 30, price: 149, standard: 249, worth: 750, quizzes: 400, pool: 40_000 },
  { days: 15, price: 89, standard: 149, worth: 370, quizzes: 200, pool: 20_000 },
  { days: 7, price: 49, standard: 79, worth: 170, quizzes: 100, pool: 10_000 },
];

const toPlan = (
  { days, price, standard, worth, quizzes, pool }: (typeof terms)[number],
  index: number,
): Plan => ({
  _id: `fa55fa55${String(index + 10).padStart(16, '0')}`,
  durationInDays: days,
  displayPrice: price,
  originalPrice: standard,
  benefitsWorthPrice: worth,
  prizedQuizCount: quizzes,
  prizePool: pool,
  isPausingPassAllowed: days >= 30,
  maxPausingPeriodInDays: days >= 30 ? Math.floor(days / 6) : 0,
  referralPassRewardZelks: Math.ceil(price / 20),
  refereePassExtensionPeriodInDays: Math.max(2, Math.ceil(days / 30)),
  refereePassRewardCash: Math.ceil(price / 20),
  // The whole fee up to ₹10, as often as the member likes.
  applicableFlowDiscountsMap: { [benefitFlow]: 100 },
  applicableFlowFeeFreeUptoMap: { [benefitFlow]: 10 },
  limitedBenefitsApplicableFlowMap: { [benefitFlow]: false },
});

export const plans = terms.map(toPlan);

const week = plans[plans.length - 1];

/** The free week of a new player. It is not on sale and cannot be paused. */
export const trialPlan: Plan = {
  ...week,
  _id: 'fa55fa550000000000000002',
  displayPrice: 0,
  isPausingPassAllowed: false,
  maxPausingPeriodInDays: 0,
};

const units = {
  day: { en: 'Days', hi: 'दिन' },
  month: { en: 'Month', hi: 'माह' },
  months: { en: 'Months', hi: 'माह' },
  lakh: { en: 'lakh', hi: 'लाख' },
};

const durationOf = (days: number, language: Language) => {
  const months = Math.floor(days / 30);
  const unit = months === 0 ? units.day : months === 1 ? units.month : units.months;
  return { displayDuration: months || days, displayDurationUnit: unit[language] };
};

const poolText = (rupees: number, language: Language) =>
  rupees < 100_000
    ? `₹${rupees.toLocaleString('en-IN')}`
    : `₹${rupees / 100_000} ${units.lakh[language]}`;

/** The plan as the app reads it. Its benefits are JSON in a text, which the app parses itself. */
export const showPlan = ({ prizedQuizCount, prizePool, ...plan }: Plan, language: Language) => ({
  ...plan,
  ...durationOf(plan.durationInDays, language),
  benefits: JSON.stringify({
    totalPrizedQuizCount: prizedQuizCount,
    displayTotalPrizedPoolString: poolText(prizePool, language),
    // One exclusive quiz a day.
    totalExclusivePrizedQuizCount: plan.durationInDays,
  }),
});

const vouchers = [
  { code: 'WELCOME20', discountPercent: 20, discountUpto: 100 },
  { code: 'QUIZ10', discountPercent: 10 },
];

export const voucherOf = (code: string) =>
  vouchers.find((voucher) => voucher.code === code.trim().toUpperCase());
