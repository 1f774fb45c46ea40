import { normalizeArrayData } from '@/core/kit/lists';
import { takePlaces } from '@/core/services/ownPlaces';
import type { Arena } from '@/core/services/records/mcq';
import { quizzesOf, quizzesSlice } from '@/core/store/quizzes';
import { withRegistrants } from '@/live/rules/quizRecord';

/** Puts an arena that the player has just set up at the head of the list of arenas. */
export function showNewArena(arena: Arena): void {
  const listed = quizzesOf('arenasList')(quizzesSlice.get());
  const others = listed.filter(({ _id }) => _id !== arena._id);
  const registered = { ...withRegistrants(arena, 1), hasUserRegistered: true };
  takePlaces([arena]);
  quizzesSlice.clearArenasList();
  quizzesSlice.setArenasList(normalizeArrayData([registered, ...others]));
}
