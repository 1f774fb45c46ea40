import { roundToPaise } from '@/core/kit/money';
import type { Mcq } from '@/core/services/records/mcq';
import { isMember } from '@/core/store/pass';
import { hasBenefitOn } from '@/pass/rules/membership';
import { getPassDiscount, type PassInHand } from '@/quiz/rules/getPassDiscount';
import { getUpcomingQuizzes } from './prepareQuizList';

/** In rupees. */
export type QuizathonAmounts = {
  /** The quizzes that this registration is for: those ahead that the player is not in yet. */
  covered: readonly Mcq[];
  totalRegistrationAmount: number;
  /** The price of the pass that is bought together with the places. */
  passPrice: number;
  passDiscountAmount: number;
  totalPayableAmount: number;
  /** The player has a pass, but some of the quizzes start after its end. */
  isQuizzesNotCover: boolean;
};

const sum = (amounts: readonly number[]) =>
  roundToPaise(amounts.reduce((total, amount) => total + amount, 0));

/** What it costs to enter all quizzes of an event at once. The pass counts for each by itself. */
export function getQuizathonAmounts(quizzes: readonly Mcq[], pass: PassInHand): QuizathonAmounts {
  const { held, added, now } = pass;
  const covered = getUpcomingQuizzes(quizzes, now).filter((quiz) => !quiz.hasUserRegistered);
  const totalRegistrationAmount = sum(covered.map((quiz) => quiz.participationFeeInInr ?? 0));
  const passDiscountAmount = sum(covered.map((quiz) => getPassDiscount(quiz, pass)));
  const passPrice = added?.displayPrice ?? 0;
  return {
    covered,
    totalRegistrationAmount,
    passPrice,
    passDiscountAmount,
    totalPayableAmount: sum([totalRegistrationAmount, passPrice, -passDiscountAmount]),
    isQuizzesNotCover:
      isMember(held, now) && covered.some((quiz) => !hasBenefitOn(held, now, quiz.startDate)),
  };
}
