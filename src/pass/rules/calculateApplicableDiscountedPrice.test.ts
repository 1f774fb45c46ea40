/*
 * Checks the fee after a pass's discount, first for benefits without a usage limit, then for
 * limited ones.
 */
import { calculateApplicableDiscountedPrice } from './calculateApplicableDiscountedPrice';

const flow = 'prized_quiz_registration';
type Benefits = NonNullable<Parameters<typeof calculateApplicableDiscountedPrice>[0]>;

/**
 * The entries for `other` are decoys: a result based on 90 percent or a cap of 5 shows that the
 * wrong terms were read. A cap of 0 counts as none.
 */
const benefits = (percent: number, cap = 0, change: Partial<Benefits> = {}): Benefits => ({
  applicableFlows: [flow],
  applicableFlowDiscountsMap: { other: 90, [flow]: percent },
  applicableFlowFeeFreeUptoMap: { other: 5, [flow]: cap },
  limitedBenefitsApplicableFlowMap: { other: false, [flow]: false },
  ...change,
});
const limited = (most?: number) =>
  benefits(100, 0, {
    limitedBenefitsApplicableFlowMap: { [flow]: true },
    limitedBenefitsApplicableFlowThresholdCount: most === undefined ? {} : { [flow]: most },
  });

// Half of 15 is 7.5, rounded up to a discount of 8, which leaves 7. In the last case `flow` is
// missing from the limits, so the terms of `other` apply: 90 percent of 25 exceeds the cap of 5,
// leaving 20.
test.each<[string, number, Benefits | undefined, number]>([
  ['no pass', 25, undefined, 25],
  ['the whole fee up to the cap', 8, benefits(100, 10), 0],
  ['the cap itself', 10, benefits(100, 10), 0],
  ['a fee above the cap', 25, benefits(100, 10), 15],
  ['no cap', 25, benefits(100), 0],
  ['no caps at all', 25, benefits(100, 0, { applicableFlowFeeFreeUptoMap: undefined }), 0],
  ['half, rounded in the player’s favour', 15, benefits(50), 7],
  ['a percentage that floating point would miss', 100, benefits(7), 93],
  ['a fee with paise never falls below nothing', 8.5, benefits(100), 0],
  ['a free quiz', 0, benefits(100, 10), 0],
  ['a flow that the pass does not cover', 25, benefits(100, 10, { applicableFlows: [] }), 25],
  [
    'terms that stand under another name',
    25,
    benefits(100, 10, { limitedBenefitsApplicableFlowMap: { none: false, other: false } }),
    20,
  ],
])('%s: ₹%d', (_, actualPrice, held, discountedPrice) => {
  expect(calculateApplicableDiscountedPrice(held, { flow, actualPrice })).toEqual({
    discountedPrice,
    actualPrice,
  });
});

// With a limit of 3, a count of 3 still gets the discount and 4 does not. An unknown count is
// taken as infinite and an unknown limit as -1, so both charge the full fee.
test.each<[string, number | undefined, number | undefined, number]>([
  ['its last use', 3, 3, 0],
  ['nothing left', 3, 4, 25],
  ['uses not told', 3, undefined, 25],
  ['no limit told', undefined, 0, 25],
])('a limited benefit with %s', (_, most, benefitUsageCount, discountedPrice) => {
  const request = { flow, actualPrice: 25, benefitUsageCount };
  expect(calculateApplicableDiscountedPrice(limited(most), request)).toMatchObject({
    discountedPrice,
  });
});
