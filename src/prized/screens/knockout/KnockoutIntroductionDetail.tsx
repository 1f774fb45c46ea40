import { useEffect, useSyncExternalStore } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { createSignal } from '@/core/kit/createSignal';
import { navigation } from '@/core/navigation/navigation';
import { analytics } from '@/core/services/analytics';
import { KnockoutIntroductionUI } from './KnockoutIntroductionUI';

/** Answers that the player has opened stay open until the app ends. */
const openFaqs = createSignal<readonly number[]>([]);

function onExpandCollapse(at: number) {
  const open = openFaqs.get();
  openFaqs.set(open.includes(at) ? open.filter((one) => one !== at) : [...open, at]);
}

const navigateToPrizedQuizListing = () =>
  navigation.navigate(routes.prizedQuizzesList, { data: { flow: 'active', type: 'knockout' } });

/** Explains the quizzes in which one wrong answer is the end, and leads to them. */
export function KnockoutIntroductionDetail() {
  useEffect(() => analytics.trackEvent(mixpanelEvents.knockout.KNOCKOUT_FAQs_DETAIL), []);
  return (
    <KnockoutIntroductionUI
      openFaqs={useSyncExternalStore(openFaqs.subscribe, openFaqs.get, openFaqs.get)}
      onExpandCollapse={onExpandCollapse}
      navigateToPrizedQuizListing={navigateToPrizedQuizListing}
      onBackPress={() => navigation.pop()}
    />
  );
}
