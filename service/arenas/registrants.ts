/*
 * Keeps the lobby of an arena informed and gives it more places when the first ones run out. Both
 * a registration that is reported here and the arrival of rivals send the new list of registrants
 * first and then check for room.
 */
import { personWithId } from '../accounts/players';
import type { Moment } from '../core/area';
import type { Id } from '../core/records';
import { rivalsOf } from '../quizzes/crowd/rivals';
import { registeredIds } from '../quizzes/entries';
import type { Quiz } from '../quizzes/state';
import { arenaWithId, openArena, places, poolOf } from './arena';

const placesOnceFull = 30;

/** The first time that all places are taken, there are some more. */
export const makeRoom = (moment: Moment, arena: Quiz) => {
  // The number of places is also the mark that this has been done: once raised, it no longer
  // equals the first number, so an arena grows only once.
  if (arena.places !== places || registeredIds(moment, arena).length < places) return;
  arena.places = placesOnceFull;
  // The pool is reckoned from the places, so both must change together.
  arena.prizes = { ...arena.prizes, pool: poolOf(arena.fee, placesOnceFull) };
  moment.outside.toQuiz(arena._id, 'arena_registration_slot_increased', {
    newMaxAllowedRegistrations: placesOnceFull,
  });
};

const tellRegistrants = (moment: Moment, arena: Quiz) => {
  const ids = registeredIds(moment, arena);
  moment.outside.toQuiz(arena._id, 'arena_mcq_registrants_updated', {
    registrantCount: ids.length,
    profiles: ids.map((id) => personWithId(moment.world, id)),
  });
};

export const welcome = (moment: Moment, { userId, quizId }: { userId: Id; quizId: Id }) => {
  const arena = arenaWithId(moment.world, quizId);
  if (!arena) return;
  // The host's own registration turns the draft into an open arena, before the list goes out.
  if (arena.isDraft && userId === arena.createdBy.userId) openArena(moment, arena);
  tellRegistrants(moment, arena);
  makeRoom(moment, arena);
};

/** People of the world come by themselves; the lobby hears of those who are new since last time. */
export const welcomeRivals = (moment: Moment, arena: Quiz, since: number) => {
  const rivals = rivalsOf(moment, arena);
  if (!rivals.some(({ registersAt }) => registersAt > since)) return;
  tellRegistrants(moment, arena);
  makeRoom(moment, arena);
};
