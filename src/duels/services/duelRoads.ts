import { routes, type RouteName } from '@/core/config/routes';
import { normalizeArrayData } from '@/core/kit/lists';
import { navigation } from '@/core/navigation/navigation';
import { readInput } from '@/core/navigation/useRoute';
import type { Duel } from '@/core/services/records/mcq';
import { quizzesSlice } from '@/core/store/quizzes';
import type { ShownResult } from '../rules/duelResult';
import { duelWish } from './duelWish';

const { challengeHomeController: duelHome, challengeMatchedController: matched, home } = routes;

const search: readonly RouteName[] = [
  routes.challengeCategorySelectionController,
  routes.challengeSearchController,
];

const getTop = () => navigation.getCurrentRoute().name;

const isOpen = ({ _id }: Duel) =>
  readInput(navigation.getCurrentRoute(), matched).mcqId === _id && getTop() === matched;

/** Takes the player to a duel. It lies on top of what they are doing, which waits for them. */
export function openDuel(duel: Duel): void {
  const params = { data: { mcqId: duel._id, mcqInfo: duel } };
  quizzesSlice.setChallengesList(normalizeArrayData([duel]));
  void duelWish.begin(duel);
  // After a double press it is there.
  if (isOpen(duel)) return;
  // A search, or the result of the duel before, has done its work.
  if (getTop() === matched || search.includes(getTop())) navigation.replace(matched, params);
  else navigation.push(matched, params);
}

/** In the place of the play, or on top of what the player is doing by then. */
export function openResult(result: ShownResult): void {
  const params = { data: { mcqId: '', flow: 'completed', mcqInfo: result } } as const;
  if (getTop() === routes.challengeParticipationController) navigation.replace(matched, params);
  else navigation.push(matched, params);
}

/** Back to what the player was doing; who was at Home comes to the home of duels. */
export function leaveDuel(): void {
  const below = navigation.getRoutes().at(-2);
  if (below && below.name !== home) navigation.pop();
  else navigation.replace(duelHome);
}
