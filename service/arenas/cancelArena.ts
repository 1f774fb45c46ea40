import type { Moment } from '../core/area';
import type { Id } from '../core/records';
import { bookPaise, refundZelks } from '../money/books';
import type { WalletFlow, ZelkFlow } from '../money/state';
import { notify } from '../notifications/notify';
import { entriesOf } from '../quizzes/entries';
import { contendersOf } from '../quizzes/results/standings';
import type { Quiz } from '../quizzes/state';
import { arenaWithId, isArena, type Arena } from './arena';

type Reason = {
  wallet: WalletFlow;
  zelks: ZelkFlow;
  /** What the bell says. */
  news: string;
  /** It was played, but nobody has answered anything. */
  isUnanswered?: true;
};

export const hostCancelled: Reason = {
  wallet: 'arena_host_cancellation_refund',
  zelks: 'arena_host_cancellation_refund',
  news: 'mcq_arena_host_cancellation_refund_credited',
};

const hostDidNotStart: Reason = {
  wallet: 'arena_mcq_auto_cancellation_refund',
  zelks: 'arena_mcq_auto_cancelled_refund',
  news: 'mcq_arena_auto_cancelled_refund_credited',
};

const nobodyAnswered: Reason = { ...hostDidNotStart, isUnanswered: true };

/** Calls an arena off and gives everybody back what they paid. */
export const cancelArena = (moment: Moment, quiz: Arena, reason: Reason) => {
  if (quiz.isCancelled) return;
  quiz.isCancelled = true;
  const details = { transactionDetail: { postTitle: quiz.title } };
  for (const { userId, paid } of entriesOf(moment.world, quiz._id)) {
    bookPaise(moment, userId, paid, reason.wallet, details);
    const zelks = refundZelks(moment, userId, quiz._id, reason.zelks, details);
    notify(moment, userId, {
      action: reason.news,
      flowType: 'mcq',
      postType: 'mcq',
      postId: quiz._id,
      postTitle: quiz.title,
      otherInfo: {
        mcqType: quiz.kind,
        isUnanswered: reason.isUnanswered,
        amount: paid / 100 || undefined,
        zelkCount: zelks || undefined,
      },
    });
  }
};

/**
 * Fees are won by answers. Where nobody has given any, they go back instead of to whoever let the last
 * question pass first.
 */
export const returnUnplayed = (moment: Moment, quiz: Quiz): boolean => {
  const isAnswered = contendersOf(moment, quiz).some(({ answers }) =>
    answers.some(({ picked }) => picked.length > 0),
  );
  if (!isArena(quiz) || isAnswered) return false;
  cancelArena(moment, quiz, nobodyAnswered);
  return true;
};

/** The host's ten minutes are over. */
export const closeArena = (moment: Moment, arenaId: Id) => {
  const quiz = arenaWithId(moment.world, arenaId);
  if (quiz && quiz.arena.startedAt === undefined) cancelArena(moment, quiz, hostDidNotStart);
};
