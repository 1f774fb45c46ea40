/*
 * Takes a player from looking at a quiz's discounts or lobby code to being registered, free or
 * through a payment. A registration passes a fixed row of refusals, then gets its price; a total
 * of zero enrols at once, and other totals go to `buy` with the quiz and the amounts as its item.
 * The two gateway calls then report how that payment went, under the same 'quiz' flow that the
 * purchase was opened with.
 */
import { ok, refuse } from '../../core/answers';
import { signedIn } from '../../core/calls';
import { anything, id, oneOf, optional, text } from '../../core/readers';
import {
  buy,
  gatewayResultShape,
  giveUpPayment,
  platforms,
  verifyPayment,
} from '../../money/orders';
import { toRupees } from '../../money/rules/books';
import { moneyTexts } from '../../money/texts';
import { withPass } from '../../pass/texts';
import { plans } from '../../pass/plans';
import { extended } from '../../pass/rules/membership';
import { entryOf } from '../entries';
import { kindOf } from '../kinds';
import { enrol, mayRegister } from './enrolment';
import { offersFor } from './offers';
import { confirmOverlap } from './overlap';
import { priceFor } from './price';

const discounts = signedIn.get(
  'v1 user/mcq/registration/eligible/discount/get',
  { mcqId: id },
  ({ world, now, user, query }) => {
    const quiz = world.quizzes.byId.get(query.mcqId);
    return quiz ? ok({ eligibleDiscounts: offersFor(world, quiz, user._id, now) }) : notFound;
  },
);

const notFound = refuse('not_found');

const checkCode = signedIn.get(
  'v1 user/mcq/closed/code/check',
  { mcqid: id, ljc: text },
  ({ world, query }) => {
    // The typed code is raised to upper case before comparing, so "ab12" matches a stored "AB12".
    const quiz = world.quizzes.byId.get(query.mcqid);
    return quiz ? ok({ isLobbyJoiningCodeValid: quiz.code === query.ljc.toUpperCase() }) : notFound;
  },
);

const registration = {
  mcqId: id,
  // What is free is "paid" in Zelks.
  paymentPlatform: oneOf('jx_zelk', ...platforms),
  registrationToken: optional(text),
  discountToken: optional(text),
  lobbyJoiningCode: optional(text),
  passPlanId: optional(id),
};

const register = signedIn.post('v1 user/mcq/register', registration, (call) => {
  const { world, now, user, body } = call;
  const { discountToken, passPlanId, paymentPlatform: platform } = body;
  const quiz = world.quizzes.byId.get(body.mcqId);
  // A kind of quiz with its own door is answered like an unknown id, so nobody gets into it by
  // this call.
  if (!quiz || kindOf(call, quiz).hasOwnDoor) return notFound;
  // First of all, since a repeated request must not fail on the place that it took itself.
  if (entryOf(world, quiz._id, user._id)) return refuse('user_already_registered');

  const plan = plans.find(({ _id }) => _id === passPlanId);
  // An unknown plan is refused rather than ignored, or the player would register without the pass
  // that was asked for.
  if (passPlanId && !plan) return refuse('pass_plan_not_available');
  const held = world.pass.memberships.get(user._id);
  // The right to register and the price are both judged by the membership as it would be with the
  // chosen plan, though the plan is not paid for yet.
  const membership = plan ? extended(held, plan, now) : held;
  const code = body.lobbyJoiningCode?.toUpperCase();
  if (!mayRegister(call, quiz, { userId: user._id, code, membership })) {
    return refuse('mcq_registration_not_allowed');
  }
  const overlap = confirmOverlap(call, quiz, body.registrationToken);
  if (overlap) return overlap;

  const offers = offersFor(world, quiz, user._id, now);
  const price = priceFor(call, quiz, { membership, plan, offers, discountToken });
  if (price === 'invalid discount') return refuse('invalid_prized_mcq_discount');
  const total = price.fee + price.plan;
  // The platform is not looked at when nothing is due, so even a request naming a gateway is
  // enrolled here.
  if (total === 0) {
    enrol(call, quiz, { userId: user._id, paid: 0, saved: price.saved });
    return ok();
  }
  // Zelks stand for a free place only: a fee or plan that is still due needs one of the other
  // platforms.
  if (platform === 'jx_zelk') return refuse('payment_required');
  // This branch enrols nobody. The item carries fee and saving as strings, still in the unit of
  // the books, while the price goes out in rupees.
  return buy(call, {
    userId: user._id,
    flow: 'quiz',
    item: {
      quizId: quiz._id,
      planId: plan?._id,
      fee: String(price.fee),
      saved: String(price.saved),
    },
    title: plan ? withPass(quiz.title) : quiz.title,
    price: toRupees(total),
    platform,
  });
});

const paid = signedIn.put(
  'v1 user/mcq/payment/gateway/success/verify',
  { ...gatewayResultShape, mcqId: id },
  (call) => {
    const outcome = verifyPayment(call, call.user._id, 'quiz', call.body);
    if (outcome === 'delivered') return ok();
    if (outcome === 'delivered before') return refuse('transaction_already_completed');
    if (outcome === 'unknown') return refuse('payment_not_verified', moneyTexts.paymentUnknown);
    // Of two payments for one quiz the second lies in the wallet, and the player is registered.
    const isRegistered = entryOf(call.world, call.body.mcqId, call.user._id) !== undefined;
    // Both cases give the same refusal code; just the text tells a double payment from one that
    // bought no place.
    return refuse(
      'payment_returned_to_wallet',
      isRegistered ? moneyTexts.paidTwice : moneyTexts.paymentReturned,
    );
  },
);

const notPaid = signedIn.put(
  'v1 user/mcq/payment/gateway/failure/verify',
  { errorInfo: anything },
  (call) => giveUpPayment(call, call.user._id, 'quiz', call.body.errorInfo),
);

export const registrationCalls = [discounts, checkCode, register, paid, notPaid];
