/*
 * Runs afterRefusal over the refusals a registration can meet. Each case gives the state before,
 * the reply and only the fields that should differ, so an empty change means that the player stays
 * where they were.
 */
import type { Mcq } from '@/core/services/records/mcq';
import type { Discount } from '@/core/services/records/money';
import { afterRefusal, type Registering } from './registering';

const offer = { discountPercent: 10, discountToken: 'offer' } as Discount;
const choosing: Registering = { phase: 'choosing', offer, hasTried: true };
/**
 * Video seen and status 'pending' together make the sponsor count.
 */
const sponsored: Registering = {
  ...choosing,
  registerOtherInfo: {
    isQuizathonSponsorVideoSeen: true,
    quizathonDiscountInfo: { status: 'pending', discountToken: 'sponsor' },
  },
};
const clash = { _id: 'b' } as Mcq;
const overlapping = 'user_already_registered_for_overlapping_quizzes';
/**
 * One status with two outcomes: without a sponsor the offer goes, with one the sponsor goes and
 * loading starts again.
 */
const refused = 'invalid_prized_mcq_discount';

test.each<[string, Registering, Parameters<typeof afterRefusal>[1], Partial<Registering>]>([
  ['registered before', choosing, { status: 'user_already_registered' }, { phase: 'registered' }],
  ['full', choosing, { status: 'mcq_registration_not_allowed' }, { phase: 'closed' }],
  [
    'another quiz at that time',
    choosing,
    { status: overlapping, data: { token: 't', overlappingMcqs: [clash] } },
    { phase: 'overlapping', registrationToken: 't', overlappingMcq: clash },
  ],
  ['a clash that nobody can confirm', choosing, { status: overlapping, data: {} }, {}],
  ['an offer that has ended', choosing, { status: refused }, { offer: undefined }],
  [
    'a sponsor who does not pay',
    sponsored,
    { status: refused },
    { phase: 'loading', registerOtherInfo: undefined },
  ],
  ['anything else', choosing, { status: 'payment_required' }, {}],
])('%s', (_, before, reply, change) => {
  // toEqual treats an undefined field like an absent one, so the cleared `added` of a registered
  // player needs no mention.
  expect(afterRefusal(before, reply)).toEqual({ ...before, ...change });
});
