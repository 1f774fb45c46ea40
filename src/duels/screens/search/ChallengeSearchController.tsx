import { useEffect, useState, useSyncExternalStore } from 'react';
import { routes } from '@/core/config/routes';
import { useLifetime } from '@/core/kit/useLifetime';
import { navigation } from '@/core/navigation/navigation';
import { useRoute, useScreenData } from '@/core/navigation/useRoute';
import { snackbarRef } from '@/core/services/snackbarRef';
import { duelService } from '../../services/duelService';
import { createOpponentSearch } from '../../services/opponentSearch';
import { useCharacter } from '../useCharacter';
import { ChallengeSearchUI } from './ChallengeSearchUI';

/** Waits for an opponent. */
export function ChallengeSearchController() {
  const { category } = useScreenData<{ category: string }>();
  const { key } = useRoute();
  const lifetime = useLifetime();
  const [search] = useState(() =>
    createOpponentSearch(category, lifetime, (message) => {
      navigation.dismiss(key);
      if (message) snackbarRef.showSnackbar(message, 'error');
    }),
  );
  useEffect(() => {
    search.start();
    return () => {
      // Every way out but the one to the duel gives the search up.
      const isMatched = navigation.getCurrentRoute().name === routes.challengeMatchedController;
      if (!isMatched) void duelService.cancelSearchOpponent();
    };
  }, [search]);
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
