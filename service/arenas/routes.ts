/*
 * Answers the calls with which players create, find, join, start and cancel arenas. Creating
 * leaves only a draft, which the host may enter or drop; others can register once it is no longer
 * a draft. Searching by code puts the caller on the guest list that registration consults for a
 * private arena. Starting and cancelling belong to the host and depend on how many have
 * registered: two or more to start, at most one to cancel.
 */
import { byOf } from '../accounts/players';
import { invalidRequest, ok, refuse, type Answer } from '../core/answers';
import { signedIn } from '../core/calls';
import { id, oneOf, optional, rupees, text, withDefault } from '../core/readers';
import { bookZelks } from '../money/books';
import { buy, platforms } from '../money/orders';
import { toPaise } from '../money/rules/books';
import { categoryNames } from '../questions/bank';
import { entryOf, registeredIds } from '../quizzes/entries';
import { quizRecord } from '../quizzes/quizRecord';
import { enrol, mayRegister } from '../quizzes/registration/enrolment';
import { confirmOverlap } from '../quizzes/registration/overlap';
import { arenaWithId, draftArena, isArena, startArena } from './arena';
import { cancelArena, hostCancelled } from './cancelArena';
import { makeRoom } from './registrants';
import { arenaTexts } from './texts';

const notFound = refuse('not_found');

const wish = {
  questionCategory: text,
  title: text,
  participationFeeInInr: rupees,
  allowedPaymentPlatform: oneOf('jx_zelk', 'cash'),
  inviteType: oneOf('private', 'public'),
};

const longestTitle = 50;
/**
 * Per way of paying; the highest fee is the same for both. Both ends are allowed, so cash takes 10
 * to 500.
 */
const leastFee = { jx_zelk: 5, cash: 10 };
const highestFee = 500;

const create = signedIn.post('v1 user/mcq/arena/quiz/create', wish, (call): Answer => {
  const { world, now, user, body } = call;
  const { participationFeeInInr: fee, allowedPaymentPlatform: platform } = body;
  const isPaidInZelks = platform === 'jx_zelk';
  const isFeeRight = leastFee[platform] <= fee && fee <= highestFee;
  // Zelks have no fractions: a fee of 7.5 would fail here for jx_zelk.
  if (!isFeeRight || (isPaidInZelks && !Number.isInteger(fee))) throw invalidRequest('the fee');
  const category = categoryNames.find((name) => name === body.questionCategory);
  if (!category) return refuse('no_eligible_questions_in_question_bank');

  // A host has one active arena at a time. Drafts, cancelled and ended ones do not count, so an
  // abandoned draft does not block the next attempt.
  const active = [...world.quizzes.byId.values()]
    .filter(isArena)
    .find(
      ({ isDraft, isCancelled, endsAt, createdBy }) =>
        !isDraft && !isCancelled && now < endsAt && createdBy.userId === user._id,
    );
  if (active) {
    const activeArenaMinimalDetail = quizRecord(call, active);
    return { status: 'user_created_active_arena_exist', data: { activeArenaMinimalDetail } };
  }
  // Trimmed before it is cut, so spaces in front do not use up the fifty characters. The host
  // writes one title, which serves both languages.
  const title = body.title.trim().slice(0, longestTitle);
  const arena = draftArena(call, {
    host: byOf(user),
    title: { en: title, hi: title },
    category,
    fee,
    isPaidInZelks,
    isPrivate: body.inviteType === 'private',
  });
  return ok(quizRecord(call, arena));
});

/** The host has left before paying. */
const drop = signedIn.put('v1 user/mcq/delete', { mcqQuestionnaireId: id }, (call) => {
  const { byId } = call.world.quizzes;
  const arena = byId.get(call.body.mcqQuestionnaireId);
  // Only a draft may simply be deleted, as nothing is paid back here. An arena past that stage has
  // to go through cancel.
  if (!arena?.isDraft || arena.createdBy.userId !== call.user._id) return notFound;
  byId.delete(arena._id);
  return ok();
});

/** Whoever knows the code of a private arena may register for it from now on. */
const search = signedIn.get('v1 user/mcq/search/all/get', { ljc: optional(text) }, (call) => {
  const code = call.query.ljc?.trim().toUpperCase();
  if (!code) return ok([]);
  const found = [...call.world.quizzes.byId.values()]
    .filter(isArena)
    .filter((quiz) => !quiz.isDraft && quiz.code === code);
  // This search also writes: each caller who knows the code becomes a guest. The check keeps a
  // repeated search from listing the same player twice.
  for (const { arena } of found) {
    if (!arena.guests.includes(call.user._id)) arena.guests.push(call.user._id);
  }
  return ok(found.map((arena) => ({ ...quizRecord(call, arena), lobbyJoiningCode: code })));
});

const registration = {
  mcqId: id,
  paymentPlatform: withDefault(oneOf('jx_zelk', ...platforms), 'jx_wallet'),
  registrationToken: optional(text),
};

const register = signedIn.post('v1 user/mcq/arena/quiz/register', registration, (call): Answer => {
  const { world, user, body } = call;
  const quiz = arenaWithId(world, body.mcqId);
  if (!quiz) return notFound;
  const userId = user._id;
  // Comes before any payment, so a repeated request is not charged again.
  if (entryOf(world, quiz._id, userId)) return refuse('user_already_registered');
  const isHost = quiz.createdBy.userId === userId;
  const { isPrivate, guests } = quiz.arena;
  // The host may enter even a draft. Anybody else needs an arena that is no longer a draft and, if
  // it is private, a place among the guests from an earlier search.
  const mayEnter = isHost || (!quiz.isDraft && (!isPrivate || guests.includes(userId)));
  // Comes before mayRegister, so that the caller is judged by the enlarged arena if the first
  // places have just run out.
  makeRoom(call, quiz);
  if (!mayEnter || !mayRegister(call, quiz, { userId })) {
    return refuse('mcq_registration_not_allowed');
  }
  const overlap = confirmOverlap(call, quiz, body.registrationToken);
  if (overlap) return overlap;

  const { fee, title } = quiz;
  if (quiz.isPaidInZelks) {
    const transactionDetail = { postTitle: title, quizId: quiz._id };
    // The fee is taken first, and the player is enrolled only if that worked.
    if (!bookZelks(call, userId, -fee, 'mcq_registration', { transactionDetail })) {
      return refuse('insufficient_balance', arenaTexts.tooFewZelks);
    }
    // paid counts money in paise. It stays 0 for Zelks, because cancelArena returns them
    // separately and would otherwise credit money as well.
    enrol(call, quiz, { userId, paid: 0, saved: 0 });
    return ok();
  }
  if (body.paymentPlatform === 'jx_zelk') return refuse('payment_required');
  // Nobody is enrolled here; the caller gets the answer of the order. The item carries the fee in
  // paise as text, the price is in rupees: 20 becomes '2000' beside a price of 20.
  return buy(call, {
    userId,
    flow: 'quiz',
    item: { quizId: quiz._id, fee: String(toPaise(fee)), saved: '0' },
    title,
    price: fee,
    platform: body.paymentPlatform,
  });
});

const start = signedIn.put(
  'v1 user/mcq/arena/quiz/starttime/update',
  { mcqQuestionnaireId: id },
  (call) => {
    const quiz = arenaWithId(call.world, call.body.mcqQuestionnaireId);
    const isWaiting = quiz && !quiz.arena.startedAt && !quiz.isDraft;
    if (!isWaiting || quiz.createdBy.userId !== call.user._id) return notFound;
    // Checked after the ownership, so only the host learns this, and before the count, so that a
    // late host hears the real reason.
    if (quiz.isCancelled) return refuse('arena_cancelled', arenaTexts.startedTooLate);
    if (registeredIds(call, quiz).length < 2) {
      return refuse('arena_start_not_allowed', arenaTexts.needsPlayers);
    }
    startArena(call, quiz);
    return ok();
  },
);

const cancel = signedIn.put('v1 user/mcq/arena/quiz/cancel', { mcqId: id }, (call) => {
  const quiz = arenaWithId(call.world, call.body.mcqId);
  if (!quiz || quiz.createdBy.userId !== call.user._id) return notFound;
  // It has gone by itself, or by an earlier request: this is what the host wanted.
  if (quiz.isCancelled) return ok();
  // One registrant is the most that still allows a cancellation; a second one binds the host.
  if (registeredIds(call, quiz).length > 1) {
    return refuse('arena_cancel_not_allowed', arenaTexts.hasPlayers);
  }
  cancelArena(call, quiz, hostCancelled);
  return ok();
});

export const arenaCalls = [create, drop, search, register, start, cancel];
