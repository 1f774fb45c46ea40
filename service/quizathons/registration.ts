/*
 * Registers a player for every quiz of an event that is still open to them, with one payment and,
 * if wished, a pass bought along. The call prices each quiz and enrols at once when nothing is to
 * be paid. Otherwise it writes the fees into an order, and the delivery reads them back once the
 * order is paid. Time passes between the two, so the delivery checks every quiz again before it
 * enrols.
 */
import { ok, refuse } from '../core/answers';
import type { Area, Moment } from '../core/area';
import { signedIn } from '../core/calls';
import { id, oneOf, optional } from '../core/readers';
import type { Id } from '../core/records';
import { buy, platforms } from '../money/orders';
import { toRupees } from '../money/rules/books';
import { passDeliveries } from '../pass/passes';
import { withPass } from '../pass/texts';
import { plans } from '../pass/plans';
import { extended } from '../pass/rules/membership';
import { entryOf } from '../quizzes/entries';
import { enrol, isRestingIn } from '../quizzes/registration/enrolment';
import { priceFor } from '../quizzes/registration/price';
import type { Quiz } from '../quizzes/state';
import { quizzesOfQuizathon } from './boards';
import { quizathonWithId } from './quizathon';

/** What one quiz costs this player, and what the pass took off; in paise. */
type Fee = { quizId: Id; paid: number; saved: number };

/**
 * A quiz that starts at this very moment is already closed. One that the player has joined is left
 * out, so nobody pays for it twice.
 */
const canJoin = ({ world, now }: Moment, quiz: Quiz, userId: Id) =>
  !quiz.isCancelled && now < quiz.startsAt && !entryOf(world, quiz._id, userId);

const joinAll = (moment: Moment, userId: Id, fees: Fee[]) => {
  for (const { quizId, ...fee } of fees) {
    const quiz = moment.world.quizzes.byId.get(quizId);
    if (quiz) enrol(moment, quiz, { userId, ...fee });
  }
};

export const quizathonDeliveries: Area['deliveries'] = {
  quizathon: {
    walletFlow: 'quizathon_registration',
    isDeliveredByNotice: true,
    // All or none: a quiz that has begun in the meantime sends the whole payment back, and so does one
    // that falls into a pause.
    hand: (moment, order) => {
      const { userId, item } = order;
      // The fees come from the order and are not worked out again, so the entries record what was
      // really paid even if prices or the pass have changed since.
      const fees: Fee[] = JSON.parse(item.fees ?? '[]');
      const quizzes = fees.map(({ quizId }) => moment.world.quizzes.byId.get(quizId));
      const isOpen = (quiz?: Quiz) =>
        quiz && canJoin(moment, quiz, userId) && !isRestingIn(moment, quiz, userId);
      // This comes before anything is handed over, so a refusal leaves neither a pass nor a single
      // entry behind. A quiz that no longer exists also counts as not open.
      if (!quizzes.every(isOpen)) return false;
      // The pass goes first: if it cannot be handed over, no quiz is joined.
      if (item.planId && !passDeliveries?.pass.hand(moment, order)) return false;
      joinAll(moment, userId, fees);
      return true;
    },
  },
};

const wish = {
  quizathonId: id,
  paymentPlatform: oneOf('jx_zelk', ...platforms),
  passPlanId: optional(id),
};

const notAllowed = refuse('quizathon_mcqs_registration_not_allowed');

/** One payment for every quiz of the event that the player can still join. */
export const registerForAll = signedIn.post(
  'v1 user/mcq/quizathon/prized/register',
  wish,
  (call) => {
    const { world, now, user, body } = call;
    const quizathon = quizathonWithId(body.quizathonId, now);
    if (!quizathon) return refuse('not_found');
    const all = quizzesOfQuizathon(world, quizathon._id);
    const open = all.filter((quiz) => canJoin(call, quiz, user._id));
    // Nothing is left to join. Having an entry explains that only while some quiz of the event is
    // not over yet; after that the answer is the same for everybody.
    if (open.length === 0) {
      const isRunning = all.some(({ endsAt }) => now < endsAt);
      return isRunning && all.some(({ _id }) => entryOf(world, _id, user._id))
        ? refuse('user_already_registered_for_quizathon')
        : notAllowed;
    }
    // One quiz in a pause is enough to refuse, since the delivery would send the whole payment
    // back because of it.
    if (open.some((quiz) => isRestingIn(call, quiz, user._id))) return notAllowed;

    const plan = plans.find(({ _id }) => _id === body.passPlanId);
    if (body.passPlanId && !plan) return refuse('pass_plan_not_available');
    const held = world.pass.memberships.get(user._id);
    // A pass bought in the same payment already counts for the prices of the quizzes.
    const membership = plan ? extended(held, plan, now) : held;
    const fees = open.map((quiz): Fee => {
      const price = priceFor(call, quiz, { membership, offers: [] });
      if (price === 'invalid discount') throw new Error('There was none');
      return { quizId: quiz._id, paid: price.fee, saved: price.saved };
    });
    // Fees are in paise and the plan's price is in rupees, so the fees are converted before the
    // two are added: 1000 and 2500 paise make 35 rupees.
    const total =
      toRupees(fees.reduce((sum, { paid }) => sum + paid, 0)) + (plan?.displayPrice ?? 0);
    // An order is only made when there is something to pay. That is why jx_zelk is refused below
    // and not earlier: it will do for an event that costs this player nothing.
    if (total === 0) {
      joinAll(call, user._id, fees);
      return ok();
    }
    if (body.paymentPlatform === 'jx_zelk') return refuse('payment_required');
    return buy(call, {
      userId: user._id,
      flow: 'quizathon',
      item: { fees: JSON.stringify(fees), planId: plan?._id },
      title: plan ? withPass(quizathon.title) : quizathon.title,
      price: total,
      platform: body.paymentPlatform,
    });
  },
);
