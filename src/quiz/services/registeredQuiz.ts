import { takePlaces } from '@/core/services/ownPlaces';
import type { Id } from '@/core/services/records/common';
import type { Mcq } from '@/core/services/records/mcq';
import { quizOf, quizzesSlice } from '@/core/store/quizzes';

const prefix = 'quiz-';

/** The name of a registration among the payments of a player, whatever is bought along. */
export const saleIdOf = (mcqId: Id) => `${prefix}${mcqId}`;

/** On every card and screen of the quizzes. The counts rise only with a registration that is new. */
export function setRegistered(quizzes: readonly { _id: Id }[], newRegistrations: 0 | 1): void {
  const known = ({ _id }: { _id: Id }) => quizOf<Mcq>(_id)(quizzesSlice.get());
  const added = quizzes.filter((quiz) => !known(quiz)?.hasUserRegistered);
  if (added.length > 0) takePlaces(added);
  added.forEach((quiz) => {
    const registrationCount = (known(quiz)?.registrationCount ?? 0) + newRegistrations;
    const registered = { _id: quiz._id, registrationCount, hasUserRegistered: true };
    quizzesSlice.updateQuizInfo(registered);
  });
}

/** For a payment that has arrived when its screen was long gone; others are let through. */
export function showRegistered(saleId: string): void {
  if (saleId.startsWith(prefix)) setRegistered([{ _id: saleId.slice(prefix.length) }], 1);
}
