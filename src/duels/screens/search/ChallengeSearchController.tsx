/*
 * Ties an opponent search to the life of its screen and hands the state of the search to the UI.
 * The search is made once, starts when the screen gains focus and reports back through a callback
 * that closes the screen. Phase and start time come from the search's own store, so the screen
 * keeps no copy of them.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { routes } from '@/core/config/routes';
import { useLifetime } from '@/core/kit/useLifetime';
import { navigation } from '@/core/navigation/navigation';
import { useIsFocused, useRoute, useScreenData } from '@/core/navigation/useRoute';
import { snackbarRef } from '@/core/services/snackbarRef';
import { createOpponentSearch } from '../../services/opponentSearch';
import { useCharacter } from '../useCharacter';
import { ChallengeSearchUI } from './ChallengeSearchUI';

/** Waits for an opponent. */
export function ChallengeSearchController() {
  const { category } = useScreenData(routes.challengeSearchController);
  const { key } = useRoute();
  const lifetime = useLifetime();
  const [search] = useState(() =>
    createOpponentSearch(category, lifetime, (message) => {
      // Closes the screen by its own key, with or without a message; an error is shown only if
      // there is one.
      navigation.dismiss(key);
      if (message) snackbarRef.showSnackbar(message, 'error');
    }),
  );
  // A player who opens another screen gives the search up; it begins anew when they are back.
  const isFocused = useIsFocused();
  // What start returns becomes the cleanup, run when focus is lost or the screen goes.
  useEffect(() => {
    if (isFocused) return search.start();
  }, [isFocused, search]);
  const { phase, startedAt } = useSyncExternalStore(search.subscribe, search.get, search.get);
  return (
    <ChallengeSearchUI
      category={category}
      phase={phase}
      startedAt={startedAt}
      userAvatar={useCharacter().character}
      tryAgain={search.tryAgain}
      cancelSearching={() => navigation.dismiss(key)}
    />
  );
}
