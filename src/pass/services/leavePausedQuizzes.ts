import { conditionalString } from '@/core/config/conditionalString';
import { leavePlaces } from '@/core/services/ownPlaces';
import type { Mcq } from '@/core/services/records/mcq';
import type { PassPurchasedInfo } from '@/core/services/records/pass';
import { quizzesSlice } from '@/core/store/quizzes';
import { refreshWalletAmount } from '@/wallet/services/refreshWalletAmount';
import { isPausedOn } from '../rules/membership';

const { daily_prized_quiz_series: league } = conditionalString;

/**
 * A pause takes the member out of the quizzes that start in it, and their fees come back. A league, which goes
 * on after it, keeps them.
 */
export function leavePausedQuizzes(held: Partial<PassPurchasedInfo>, now: number): void {
  leavePlaces();
  const quizzes = Object.values(quizzesSlice.get().quizById) as Partial<Mcq>[];
  quizzes.forEach((quiz) => {
    const { _id = '', hasUserRegistered, registrationCount = 1, startDate = '' } = quiz;
    if (!hasUserRegistered || quiz.mcqType === league || !isPausedOn(held, startDate, now)) return;
    const left = { _id, hasUserRegistered: false, registrationCount: registrationCount - 1 };
    quizzesSlice.updateQuizInfo({ ...quiz, ...left });
  });
  void refreshWalletAmount();
}
