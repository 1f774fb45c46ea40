import { useEffect } from 'react';
import { routes } from '@/core/config/routes';
import { useLifetime } from '@/core/kit/useLifetime';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { navigation } from '@/core/navigation/navigation';
import { useRoute } from '@/core/navigation/useRoute';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { useUser } from '@/core/services/useUser';
import type { TierChangeResult } from '@/quiz/rules/tierChange';
import { vnrManager } from '@/quiz/services/vnrManager';

/** Tells a player whose rating has moved into another tier, and goes on afterwards. */
export function useRatingCheck(isReady: boolean, goOn: () => void) {
  const route = useRoute();
  const { isOver, on } = useLifetime();
  const player = useUser()?.userId;

  const tell = useStableCallback((result: TierChangeResult | null) => {
    if (!result || result.action === 'noChange') return goOn();
    navigateToComponent(routes.vnrTierChangeController, {
      ...result,
      onBadgeClose: goOn,
    });
  });

  useEffect(() => {
    if (!isReady || !player) return;
    const whenHere = (run: () => void) => {
      const look = () => {
        if (isOver() || navigation.getCurrentRoute().key !== route.key) return;
        stop();
        run();
      };
      const stop = navigation.subscribe(look);
      on(stop);
      look();
    };
    // A link has opened another screen over Home: that one needs the rating now, the news can wait.
    if (navigation.getCurrentRoute().key !== route.key) void vnrManager.getVNRating();
    // Only while the player looks at Home: after a sign-in another landing takes this one's place, and a
    // quiz that has begun meanwhile must not be covered.
    whenHere(() => {
      void vnrManager.checkVNRating().then((result) => whenHere(() => tell(result)));
    });
  }, [isOver, isReady, on, player, route.key, tell]);
}
