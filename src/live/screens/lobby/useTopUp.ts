/*
 * Decides when the offer to top up is shown and where its answers lead. The end of the lifeline
 * hint triggers the offer, a timer or the player's answer takes it away, and the sheet with the
 * packs can also be opened directly.
 */
import { useState } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { useLifetime } from '@/core/kit/useLifetime';
import { analytics } from '@/core/services/analytics';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import type { LiveQuiz } from '../../rules/quizRecord';
import type { TopUpFlow } from '../../rules/topUpAdvice';
import { useBottomSheetRef } from '@/widgets/useBottomSheetRef';
import { secondsTo } from './secondsTo';
import { useLifelineHint } from './useLifelineHint';

const route = { name: routes.prizedQuizLobby };

/** Only then a player may lack Zelks or lifelines. */
const takesPaidLifelines = (quiz: LiveQuiz) =>
  quiz.isLifeLineOptionsEnabled && quiz.isLifeLineOptionsPaid;

/** Leads to more lifelines, while there is time to buy some. */
export function useTopUp(quiz: LiveQuiz | undefined) {
  const { after } = useLifetime();
  const [isTopUpVisible, setIsTopUpVisible] = useState(false);
  const lifelinePacks = useBottomSheetRef();
  const lifelineScaleAnimation = useLifelineHint(quiz?.startDate, () => {
    // A quiz that is missing or has no paid lifelines counts as 0 seconds, so the next check turns
    // it away too.
    const seconds = quiz && takesPaidLifelines(quiz) ? secondsTo(quiz.startDate) : 0;
    if (seconds <= 30) return;
    // With the packs already open, the offer would be needless.
    setIsTopUpVisible(lifelinePacks.phase.get() !== 'open');
    // The last seconds before the start are left free.
    after((seconds - 5) * 1000, () => setIsTopUpVisible(false));
  });

  return {
    lifelineScaleAnimation,
    isTopUpVisible,
    lifelinePacks,

    // Without a wish the offer just closes. It is hidden first in each case, so it does not stay
    // over the sheet or the next screen.
    hideZelksAndLifelineBuyFlowModel(wish?: { flow: TopUpFlow }) {
      setIsTopUpVisible(false);
      if (wish?.flow === 'buyLifelines') lifelinePacks.present();
      if (wish?.flow === 'buyZelks')
        navigateToComponent(routes.balancesAndHistory, { flow: 'zelks' });
    },

    openLifelinePacks() {
      analytics.trackEvent(mixpanelEvents.lifelinePack.LIFELINE_PACK_LISTING, { flow: route.name });
      lifelinePacks.present();
    },
  };
}
