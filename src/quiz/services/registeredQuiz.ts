import type { Id } from '@/core/services/records/common';
import type { Mcq } from '@/core/services/records/mcq';
import { noteRegistration } from '@/core/services/upToDate';
import { quizOf, quizzesSlice } from '@/core/store/quizzes';

const prefix = 'quiz-';

/** The name of a registration among the payments of a player, whatever is bought along. */
export const saleIdOf = (mcqId: Id) => `${prefix}${mcqId}`;

/** On every card and screen of the quiz. The count rises only with a registration that is new. */
export function setRegistered(mcqId: Id, newRegistrations: 0 | 1): void {
  const quiz = quizOf<Mcq>(mcqId)(quizzesSlice.get());
  if (quiz?.hasUserRegistered) return;
  noteRegistration();
  if (!quiz) return;
  const registrationCount = (quiz.registrationCount ?? 0) + newRegistrations;
  const registered: Mcq = { ...quiz, registrationCount, hasUserRegistered: true };
  quizzesSlice.updateQuizInfo(registered);
}

/** For a payment that has arrived when its screen was long gone; others are let through. */
export function showRegistered(saleId: string): void {
  if (saleId.startsWith(prefix)) setRegistered(saleId.slice(prefix.length), 1);
}
