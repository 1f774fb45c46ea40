import { useState } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { useLifetime } from '@/core/kit/useLifetime';
import { navigation } from '@/core/navigation/navigation';
import { analytics } from '@/core/services/analytics';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import type { LiveQuiz } from '../../rules/quizRecord';
import type { TopUpFlow } from '../../rules/topUpAdvice';
import { secondsTo } from './secondsTo';
import { useLifelineHint } from './useLifelineHint';

const route = { name: routes.prizedQuizLobby };

/** Free lifelines need no stock, and a quiz without any needs nothing at all. */
const takesPaidLifelines = (quiz: LiveQuiz) =>
  quiz.isLifeLineOptionsEnabled && quiz.isLifeLineOptionsPaid;

/** Leads to more lifelines, while there is time to buy some. */
export function useTopUp(quiz: LiveQuiz | undefined) {
  const { after } = useLifetime();
  const [offer, setOffer] = useState<'advice' | 'packs' | null>(null);
  const lifelineScaleAnimation = useLifelineHint(quiz?.startDate, () => {
    const seconds = quiz && takesPaidLifelines(quiz) ? secondsTo(quiz.startDate) : 0;
    if (seconds <= 30) return;
    setOffer((open) => open ?? 'advice');
    // Nothing may cover the last seconds.
    after((seconds - 5) * 1000, () => setOffer((open) => (open === 'advice' ? null : open)));
  });

  return {
    lifelineScaleAnimation,
    isTopUpVisible: offer === 'advice',
    isLifelinePurchasePackFlow: offer === 'packs',

    hideZelksAndLifelineBuyFlowModel(wish?: { flow: TopUpFlow }) {
      setOffer(wish?.flow === 'buyLifelines' ? 'packs' : null);
      if (wish?.flow === 'buyZelks')
        navigateToComponent(navigation, route, routes.balancesAndHistory, { flow: 'zelks' });
    },

    /** Where the sheet of packs stands: below 0 it has closed. */
    onLifelinePurchaseBottomSheetAction(index = 0) {
      if (index < 0) return setOffer(null);
      if (offer === 'packs') return;
      analytics.trackEvent(mixpanelEvents.lifelinePack.LIFELINE_PACK_LISTING, { flow: route.name });
      setOffer('packs');
    },
  };
}
