import { forAWhile } from './askAgain';
import { doGet } from './http';
import type { Id } from './records/common';
import type { Mcq } from './records/mcq';
import { noteRegistration } from './upToDate';

/** How long the service's answers may lag behind its books. */
const LAG = 30_000;

/** One registration, be it for a single quiz or for all of an event. */
type Registration = {
  isRecent: () => boolean;
  /** The calls whose answers have shown it: they are up to date, whatever they say next. */
  shownBy: Set<string>;
};

const registrations = new Map<Id, Registration>();

/** The player has just got a place in each of these quizzes. */
export function takePlaces(quizzes: readonly { _id: Id }[]): void {
  noteRegistration();
  const registration = { isRecent: forAWhile(LAG), shownBy: new Set<string>() };
  quizzes.forEach(({ _id }) => registrations.set(_id, registration));
}

/** The player has given places back; the service knows which. */
export function leavePlaces(): void {
  noteRegistration();
  registrations.clear();
}

/** Puts the player's new places into an answer that does not know them yet. It is fresh from the line. */
function keepPlaces(data: unknown, call: string): void {
  const records = [data, ...Object.values(Object(data))].flat() as (Partial<Mcq> | undefined)[];
  const quizzes = records.flatMap((quiz) => {
    const registration = registrations.get(quiz?._id ?? '');
    return quiz && registration ? { quiz, registration } : [];
  });
  for (const { quiz, registration } of quizzes)
    if (quiz.hasUserRegistered) registration.shownBy.add(call);
  for (const { quiz, registration } of quizzes) {
    if (quiz.hasUserRegistered) continue;
    if (registration.isRecent() && !registration.shownBy.has(call)) {
      quiz.hasUserRegistered = true;
      quiz.registrationCount = (quiz.registrationCount ?? 0) + 1;
    } else registrations.delete(quiz._id ?? '');
  }
}

/** For calls that bring quizzes to register for: whoever has just paid for a place is not asked to do so again. */
export async function getQuizzes<Data>(url: string) {
  const reply = await doGet<Data>(url);
  if (registrations.size > 0) keepPlaces(reply.data, url.split('?')[0]);
  return reply;
}
