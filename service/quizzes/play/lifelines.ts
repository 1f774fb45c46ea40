import { ok, refuse, type Answer } from '../../core/answers';
import { oneOf } from '../../core/readers';
import { bookLifelines, bookZelks } from '../../money/books';
import { remember } from '../dealSheet';
import { kindOf } from '../kinds';
import { isKnockedOut } from '../results/responseRecord';
import { lifelineNames, type Lifeline } from '../state';
import { questionNotOngoing } from './questions';
import { flipIdAt, notRegistered, type Room } from './room';

/** Pack lifelines go first, also where lifelines are free: the app has counted one down already. */
const pay = (room: Room, name: Lifeline) => {
  const { quiz, user } = room;
  if (quiz.lifelines.zelks === 0 && kindOf(room, quiz).sparesPacks) return true;
  if (bookLifelines(room, user._id, -1, 'mcq_lifeline_redeem')) return true;
  return bookZelks(room, user._id, -quiz.lifelines.zelks, 'mcq_lifeline_redeem', {
    transactionDetail: { postTitle: quiz.title },
    otherInfo: { lifelineOptionToRedeem: name },
  });
};

/**
 * Uses a lifeline on a question, and pays for it. The word of it comes twice, by itself and with the
 * answer, in any order; a question has one lifeline, so the second word finds it used.
 */
export const redeemLifeline = (room: Room, name: Lifeline, index: number): boolean => {
  const { lifelines } = room.play;
  const used = lifelines.find((one) => one.index === index);
  if (used) return used.name === name;
  if (lifelines.length >= room.quiz.lifelines.allowed) return false;
  const isSecondFlip = name === 'flip_the_question' && lifelines.some((one) => one.name === name);
  if (isSecondFlip || !pay(room, name)) return false;
  lifelines.push({ name, index });
  const flipId = name === 'flip_the_question' && flipIdAt(room.sheet, index);
  if (flipId) remember(room, room.user._id, [flipId]);
  return true;
};

export const lifelineShape = { lifelineOptionToRedeem: oneOf(...lifelineNames) };

/** The app names no question: a lifeline belongs to the one that is running. */
export const redeemIn = (room: Room | undefined, name: Lifeline): Answer => {
  if (!room) return notRegistered;
  const { quiz, entry, play, runningIndex: index } = room;
  if (index === undefined) return questionNotOngoing;
  const isUsed = play.lifelines.some((one) => one.index === index);
  const isAnswered = play.answers.some((answer) => answer.index === index);
  // Nobody pays for help that comes too late.
  const isTooLate = !isUsed && (isAnswered || isKnockedOut(room, quiz, entry));
  return !isTooLate && redeemLifeline(room, name, index) ? ok() : refuse('lifeline_not_allowed');
};
