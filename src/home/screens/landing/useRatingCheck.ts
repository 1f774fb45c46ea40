import { useEffect } from 'react';
import { routes } from '@/core/config/routes';
import { useLifetime } from '@/core/kit/useLifetime';
import { navigation } from '@/core/navigation/navigation';
import { useRoute } from '@/core/navigation/useRoute';
import { appState } from '@/core/services/appState';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { vnrManager } from '@/duels/services/vnrManager';

/** Tells a player whose rating has moved into another tier, and goes on afterwards. */
export function useRatingCheck(isReady: boolean, goOn: () => void) {
  const route = useRoute();
  const { isOver } = useLifetime();
  useEffect(() => {
    if (!isReady || !appState.getUser()) return;
    void vnrManager.checkVNRating().then((result) => {
      if (isOver()) return;
      if (!result || result.action === 'noChange') return goOn();
      navigateToComponent(navigation, route, routes.vnrTierChangeController, {
        ...result,
        onBadgeClose: goOn,
      });
    });
  }, [goOn, isOver, isReady, route]);
}
