/*
 * Gathers duels, rating, character and online state for the duel home and turns presses into
 * service calls or navigation. Buttons on the cards share one handler that branches on the action.
 * The switch, the start button and the choice of a character first look for a signed-in user and
 * otherwise go by way of the login check.
 */
import { useSyncExternalStore } from 'react';
import { routes } from '@/core/config/routes';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { navigation } from '@/core/navigation/navigation';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { navigateWithLoginCheckService } from '@/core/services/navigateWithLoginCheck';
import { snackbarRef } from '@/core/services/snackbarRef';
import { translationFn } from '@/core/services/translation';
import { useUser } from '@/core/services/useUser';
import { useVNRManager } from '@/quiz/services/vnrManager';
import { textKeys } from '@/texts/textKeys';
import { useBottomSheetRef } from '@/widgets/useBottomSheetRef';
import { availability } from '../../services/availability';
import { challengeAgain } from '../../services/challengeAgain';
import { openDuel } from '../../services/duelRoads';
import { duelRequests } from '../../services/duelRequests';
import { useCharacter } from '../useCharacter';
import { ChallengeHomeUI } from './ChallengeHomeUI';
import type { DuelPress } from './duelPress';
import { useDuels } from './useDuels';

/** Where a player's duels begin. */
export function ChallengeHomeController() {
  const isSignedIn = useUser() !== undefined;
  const { vnrRating, getBadgeForRating } = useVNRManager();
  const { played, ongoing, requests, reload } = useDuels();
  const { character, choose } = useCharacter();
  const bottomSheetModalRef = useBottomSheetRef();
  // The online state lives in a store outside React; the subscription redraws the screen when it
  // changes elsewhere.
  const isOnline = useSyncExternalStore(availability.subscribe, availability.get, availability.get);

  const askForLogin = () =>
    navigateWithLoginCheckService.navigateWithLoginCheck(routes.challengeHomeController);

  // Each branch returns or awaits its work, so the async function settles together with it. isBusy
  // puts the loading overlay over the screen.
  const [onActionButtonClick, isBusy] = useOneAtATime(async (press: DuelPress) => {
    if (press.action === 'resume') return openDuel(press.duel);
    if (press.action === 'challenge') {
      return challengeAgain(press.opponentInfo, press.questionCategory);
    }
    // Just 'accept' and 'reject' get this far, and the action is itself the name of the method
    // called. A new kind of DuelPress needs its own branch above. If the call throws, the reload
    // is skipped.
    await duelRequests[press.action](press.request);
    reload();
  });

  // The switch is drawn from the store, not from `wanted`, so a falsy answer here needs no step
  // back, just the message.
  async function toggleSwitchOn(wanted: boolean) {
    if (!isSignedIn) return askForLogin();
    if (!(await availability.mark(wanted))) {
      snackbarRef.showSnackbar(translationFn(textKeys.somethingWentWrongPleaseTryAgain), 'error');
    }
  }

  // welcomeDuels is not awaited: the category screen opens at once, whatever becomes of that call.
  function onStartChallenge() {
    if (!isSignedIn) return askForLogin();
    // Whoever looks for others can be found by them.
    if (!isOnline) void availability.welcomeDuels();
    navigateToComponent(routes.challengeCategorySelectionController);
  }

  return (
    <ChallengeHomeUI
      played={played}
      ongoing={ongoing}
      requests={requests}
      isSignedIn={isSignedIn}
      rating={vnrRating}
      ratingBadge={getBadgeForRating(vnrRating)}
      isSwitchOn={isOnline}
      toggleSwitchOn={(wanted) => void toggleSwitchOn(wanted)}
      onStartChallenge={onStartChallenge}
      onActionButtonClick={onActionButtonClick}
      overlayLoading={isBusy}
      userAvatar={character}
      openCharacters={() => (isSignedIn ? bottomSheetModalRef.present() : askForLogin())}
      setUserAvatar={choose}
      bottomSheetModalRef={bottomSheetModalRef}
      onBackPress={() => navigation.pop()}
    />
  );
}
