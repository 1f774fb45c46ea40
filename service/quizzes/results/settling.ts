/*
 * Ends a quiz: jobs planned for its possible ends call the settling, which checks that the quiz is
 * really over, then goes through the entries. For each player who answered it stores the outcome,
 * moves the rating, sends the news, books the prize and adds to the profile. The mark `isSettled`
 * on the quiz keeps repeated jobs from paying twice.
 */
import { languageOfPlayer } from '../../accounts/players';
import type { Moment } from '../../core/area';
import type { Id } from '../../core/records';
import { later } from '../../core/schedule';
import { second } from '../../core/times';
import { bookRupees, bookZelks } from '../../money/books';
import { notify, pushTo } from '../../notifications/notify';
import { addProgress, addToStats } from '../../profile/progress';
import { entriesOf } from '../entries';
import { kindOf } from '../kinds';
import { lateAnswers, questionEnd } from '../rules/questionTimes';
import type { Entry, Outcome, Quiz } from '../state';
import { quizTexts } from '../texts';
import { outcomeOf } from './outcome';
import { contendersOf, endingIndex } from './standings';

/** After the last late answer. */
const settlesAfter = lateAnswers + second / 2;

/** Sets the jobs that end a quiz. A knockout can be over after any of its questions. */
export const planSettling = (moment: Moment, quiz: Quiz) => {
  // A knockout gets one job for each question. Those that come before its end find it still
  // running and do nothing, and those after it find it settled.
  const ends = kindOf(moment, quiz).endsWithMistake
    ? quiz.questionIds.map((_, index) => questionEnd(quiz, index))
    : [quiz.endsAt];
  for (const end of ends) later(moment, end + settlesAfter, 'settleQuiz', quiz._id);
};

/** When the quiz was over, if it is. */
const endOf = (moment: Moment, quiz: Quiz): number | undefined => {
  const ending = endingIndex(moment, quiz, contendersOf(moment, quiz));
  const end = ending === undefined ? quiz.endsAt : questionEnd(quiz, ending);
  // The wait for late answers decides whether it is over, but the time returned is the end itself,
  // without that wait.
  return moment.now >= end + lateAnswers ? end : undefined;
};

const newsOf = (quiz: Quiz) => ({
  flowType: 'mcq',
  postType: 'mcq',
  postId: quiz._id,
  postTitle: quiz.title,
});

const creditPrize = (moment: Moment, quiz: Quiz, userId: Id, { prize, zelks }: Outcome) => {
  const { prizeFlow, prizeNews } = kindOf(moment, quiz);
  const details = { transactionDetail: { postTitle: quiz.title } };
  // Zelks are part of the prize, not an extra: of 125 with 32 Zelks, 93 is booked as rupees.
  const cash = prize - zelks;
  bookRupees(moment, userId, cash, prizeFlow, details);
  bookZelks(moment, userId, zelks, prizeFlow, details);
  // A part that is 0 is sent as undefined, so the news does not speak of an amount of nothing.
  notify(moment, userId, {
    ...newsOf(quiz),
    action: prizeNews,
    otherInfo: {
      mcqType: quiz.kind,
      amount: cash || undefined,
      zelkCount: zelks || undefined,
      prizeAmountInInr: prize,
    },
  });
  // The push is written in one language when it is sent, whereas the news above keeps the title in
  // all of its languages.
  const language = languageOfPlayer(moment.world, userId);
  pushTo(moment, userId, {
    title: quizTexts.won[language],
    body: quiz.title[language],
    flow: 'mcq_winners_prize_credited',
    clickAction: 'mcq',
    postId: quiz._id,
  });
};

/** Adds a quiz that is over to the figures of the player's profile. */
export const countOutcome = (moment: Moment, quiz: Quiz, { userId, outcome, lifelines }: Entry) => {
  // Somebody who registered but never answered has no outcome and does not count as a
  // participation.
  if (!outcome) return;
  const { prize, zelks } = outcome;
  addToStats(moment, userId, kindOf(moment, quiz).stats, {
    totalParticipationCount: 1,
    totalWonCount: prize > 0 ? 1 : 0,
    totalLifelineUsedCount: lifelines.length,
    totalCashWon: prize - zelks,
    totalZelkWon: zelks,
  });
  addProgress(moment, userId, 'prizedQuiz');
};

const settleEntry = (moment: Moment, quiz: Quiz, entry: Entry) => {
  const { userId } = entry;
  const player = moment.world.accounts.players.get(userId);
  const outcome = player && outcomeOf(moment, quiz, userId, player.rating);
  if (!outcome) return;
  // The outcome must be on the entry before `countOutcome` runs, as that reads it from there.
  entry.outcome = outcome;
  player.rating = outcome.ratingAfter;
  notify(moment, userId, {
    ...newsOf(quiz),
    action: 'mcq_winners_announced',
    otherInfo: { mcqType: quiz.kind },
  });
  if (outcome.prize > 0) creditPrize(moment, quiz, userId, outcome);
  countOutcome(moment, quiz, entry);
};

/** Makes the ranks final, pays the prizes and moves the ratings: once, however often it is called. */
export const settleQuiz = (moment: Moment, quizId: Id) => {
  const quiz = moment.world.quizzes.byId.get(quizId);
  if (!quiz || quiz.isSettled || quiz.isCancelled) return;
  const end = endOf(moment, quiz);
  // A kind may call the quiz off at this point; then it is not marked as settled and nobody is
  // paid.
  if (end === undefined || kindOf(moment, quiz).callOff?.(moment, quiz)) return;
  // Set before the first booking, so that a later job stops at the check above.
  quiz.isSettled = true;
  // A knockout can end before its planned time. The end is moved before the entries are settled
  // because `prizeAt` counts the places taken as of `endsAt`.
  quiz.endsAt = end;
  for (const entry of entriesOf(moment.world, quizId)) settleEntry(moment, quiz, entry);
};
