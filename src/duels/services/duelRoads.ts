import { routes } from '@/core/config/routes';
import { normalizeArrayData } from '@/core/kit/lists';
import { navigation } from '@/core/navigation/navigation';
import { readInput } from '@/core/navigation/useRoute';
import { appState } from '@/core/services/appState';
import type { Duel } from '@/core/services/records/mcq';
import { quizOf, quizzesSlice } from '@/core/store/quizzes';
import type { ShownResult } from '../rules/duelResult';
import { getSides } from '../rules/duelSides';

const { challengeHomeController: duelHome, challengeMatchedController: matched, home } = routes;

const keep = (duel: Duel) => quizzesSlice.setChallengesList(normalizeArrayData([duel]));
const paramsOf = (duel: Duel) => ({ data: { mcqId: duel._id, mcqInfo: duel } });

/** Opens a duel on top of the screen that names it. */
export function joinDuel(duel: Duel): void {
  keep(duel);
  // `navigate` opens it once, also after a double press.
  navigation.navigate(matched, paramsOf(duel));
}

/** Takes the player from whatever screen to a duel that has just been made. */
export function openDuel(duel: Duel): void {
  if (navigation.getCurrentRoute().name === home) return joinDuel(duel);
  keep(duel);
  navigation.replace(matched, paramsOf(duel));
}

/** Not part of the result, so it is taken from the duel on the screen. */
function findOpponentPhoto() {
  const { mcqId } = readInput(
    navigation.getCurrentRoute(),
    routes.challengeParticipationController,
  );
  const duel = quizOf<Duel>(mcqId)(quizzesSlice.get());
  return duel && getSides(duel, appState.getUser()?.userId ?? '').other.photo;
}

/** Puts the result in the place of the play, and of the duel home right below it. */
export function openResult(result: ShownResult): void {
  const opponentPhoto = findOpponentPhoto();
  if (navigation.getRoutes().at(-2)?.name === duelHome) navigation.pop();
  navigation.replace(matched, {
    data: { mcqId: '', flow: 'completed', mcqInfo: { ...result, opponentPhoto } },
  });
}

/** There is one duel home, however many duels were played from it. */
export function leaveToDuelHome(): void {
  const isOpen = navigation.getRoutes().some(({ name }) => name === duelHome);
  if (isOpen) navigation.navigate(duelHome);
  else navigation.replace(duelHome);
}
