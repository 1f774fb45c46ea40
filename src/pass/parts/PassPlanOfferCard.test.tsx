/*
 * Renders the offer card with plans made by the real `getReadyPlan` and checks the line about
 * prized quizzes, so plan preparation, `findBenefit` and the card's wording are tested together.
 */
import { render, screen } from '@testing-library/react-native';
import { getReadyPlan } from '../rules/passRecord';
import type { PassOffer } from '../rules/purchasedPlan';
import { PassPlanOfferCard } from './PassPlanOfferCard';

const flow = 'prized_quiz_registration';
const uncapped = {
  applicableFlowDiscountsMap: { [flow]: 100 },
  limitedBenefitsApplicableFlowMap: { [flow]: false },
};

// The cap of 10 reaches the text as ₹10. With no cap, or no terms whatsoever, `most` is undefined
// and the shorter sentence is used.
test.each<[string, object, string]>([
  [
    'with a cap',
    { ...uncapped, applicableFlowFeeFreeUptoMap: { [flow]: 10 } },
    'Unlimited Free Prized Quiz entry (up to ₹10)',
  ],
  ['without one', uncapped, 'Unlimited Prize Quiz Entry'],
  ['that says nothing of discounts', {}, 'Unlimited Prize Quiz Entry'],
])('a plan %s is on offer', (_, terms, entry) => {
  const plan = { _id: 'p', durationInDays: 30, displayPrice: 149, originalPrice: 249, ...terms };
  const ready = getReadyPlan(plan as never, (text) => (typeof text === 'string' ? text : text.key));
  // `findBenefit` reports no cap for a flow outside `applicableFlows`, so the first case needs
  // this list.
  const offer = { ...ready, applicableFlows: [flow] } as PassOffer;
  render(
    <PassPlanOfferCard topPassPlan={offer} isPassAdded={false} onPassAddOrRemovePress={() => {}} />,
  );
  expect(screen.getByText(entry)).toBeOnTheScreen();
  expect(screen.queryByText(/NaN|undefined/)).toBeNull();
});
