import { tell, type Area, type Moment, type Scene } from '../../core/area';
import type { Id } from '../../core/records';
import { isPlanned, later } from '../../core/schedule';
import { second } from '../../core/times';
import { bookPaise } from '../../money/books';
import type { Order } from '../../money/state';
import { addSaving, passDeliveries, takeBackSaving } from '../../pass/passes';
import { isRestingAt, isValidAt } from '../../pass/rules/membership';
import type { Membership } from '../../pass/state';
import { remember } from '../dealSheet';
import { entriesOf, entryOf, quizzesOf, registeredIds } from '../entries';
import { kindOf } from '../kinds';
import { planSettling } from '../results/settling';
import type { Entry, Quiz } from '../state';

/** How long before the start those are called who are not in the lobby yet. */
const callAhead = 30 * second;

type Claim = { userId: Id; code?: string; membership?: Membership };

const isOpen = (moment: Moment, quiz: Quiz) => {
  const { now } = moment;
  const last = kindOf(moment, quiz).lastEntry?.(quiz) ?? quiz.startsAt;
  return !quiz.isCancelled && quiz.opensAt <= now && now < (quiz.closesAt ?? last);
};

/**
 * Whether the pause of the player's pass keeps them out. Leagues are played whenever one likes, and what
 * has a door of its own has nothing to do with the pass.
 */
export const isRestingIn = (scene: Scene, quiz: Quiz, userId: Id) => {
  const { isOpenEnded, hasOwnDoor } = kindOf(scene, quiz);
  const membership = scene.world.pass.memberships.get(userId);
  return !isOpenEnded && !hasOwnDoor && isRestingAt(membership, quiz.startsAt, scene.now);
};

export const hasPlace = (scene: Scene, quiz: Quiz) =>
  quiz.places === undefined || registeredIds(scene, quiz).length < quiz.places;

export const isInRange = ({ ratings }: Quiz, rating = 0) =>
  !ratings || (ratings.from <= rating && rating <= ratings.to);

export const mayRegister = (moment: Moment, quiz: Quiz, { userId, code, membership }: Claim) => {
  const player = moment.world.accounts.players.get(userId);
  return (
    isOpen(moment, quiz) &&
    hasPlace(moment, quiz) &&
    isInRange(quiz, player?.rating) &&
    !isRestingIn(moment, quiz, userId) &&
    (quiz.kind !== 'closed' || quiz.code === code) &&
    (!kindOf(moment, quiz).needsPass || isValidAt(membership, quiz.startsAt))
  );
};

/** Where the start is known, there is somebody to call for it; once, also after leaving and coming back. */
export const planCall = (moment: Moment, quiz: Quiz, userId: Id) => {
  const { isOpenEnded, hasOwnDoor } = kindOf(moment, quiz);
  const call = `${quiz._id} ${userId}`;
  if (isOpenEnded || hasOwnDoor || isPlanned(moment, 'callPlayer', call)) return;
  later(moment, quiz.startsAt - callAhead, 'callPlayer', call);
};

/** In paise. */
type Cost = { userId: Id; paid: number; saved: number };

/** Takes a place for a player. Whoever calls this has seen to the price. */
export const enrol = (moment: Moment, quiz: Quiz, { userId, paid, saved }: Cost) => {
  const { entries } = moment.world.quizzes;
  const { savings } = kindOf(moment, quiz);
  const before = entriesOf(moment.world, quiz._id);
  const entry: Entry = {
    userId,
    registeredAt: moment.now,
    paid,
    saved,
    answers: [],
    lifelines: [],
  };
  entries.set(quiz._id, [...before, entry]);
  if (!quiz.isUndealt) remember(moment, userId, quiz.questionIds);
  else if (before.length === 0) later(moment, quiz.startsAt, 'dealAtStart', quiz._id);
  if (before.length === 0) planSettling(moment, quiz);
  if (saved > 0) addSaving(moment, userId, savings, saved / 100);
  planCall(moment, quiz, userId);
  tell(moment, 'quizJoined', { userId, quizId: quiz._id });
};

const handEntry = (moment: Moment, order: Order) => {
  const { userId, item } = order;
  const quiz = moment.world.quizzes.byId.get(item.quizId ?? '');
  if (!quiz || entryOf(moment.world, quiz._id, userId)) return false;
  // Rating, code and pass were checked when the order was made. Since then the place may have gone, or
  // the player's pass may have been paused.
  if (!isOpen(moment, quiz) || !hasPlace(moment, quiz)) return false;
  if (isRestingIn(moment, quiz, userId)) return false;
  if (item.planId && !passDeliveries?.pass.hand(moment, order)) return false;
  enrol(moment, quiz, { userId, paid: Number(item.fee), saved: Number(item.saved) });
  return true;
};

export const quizDeliveries: Area['deliveries'] = {
  quiz: { walletFlow: 'mcq_registration', hand: handEntry },
};

const freePlace = ({ world }: Moment, quiz: Quiz, entry: Entry) => {
  const left = entriesOf(world, quiz._id).filter((one) => one !== entry);
  world.quizzes.entries.set(quiz._id, left);
};

/** A pause of the pass takes its member out of the quizzes that start in it, and returns the fees. */
export const leaveDuringPause = (
  moment: Moment,
  { userId, from, till }: { userId: Id; from: number; till: number },
) => {
  for (const { quiz, entry } of quizzesOf(moment.world, userId)) {
    const { hasOwnDoor, isOpenEnded, savings } = kindOf(moment, quiz);
    // A league goes on after the pause.
    if (hasOwnDoor || isOpenEnded || quiz.startsAt < from || quiz.startsAt >= till) continue;
    freePlace(moment, quiz, entry);
    if (entry.saved) takeBackSaving(moment, userId, savings, entry.saved / 100);
    bookPaise(moment, userId, entry.paid, 'mcq_registration_refund', {
      transactionDetail: { postTitle: quiz.title, walletRefund: entry.paid / 100 },
    });
  }
};

/** Results keep the place of somebody who has gone; what has not begun does without them. */
export const forgetEntries = (moment: Moment, { userId }: { userId: Id }) => {
  moment.world.quizzes.dealt.delete(userId);
  for (const { quiz, entry } of quizzesOf(moment.world, userId)) {
    if (quiz.startsAt > moment.now) freePlace(moment, quiz, entry);
  }
};
