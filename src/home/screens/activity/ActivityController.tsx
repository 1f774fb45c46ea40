/*
 * Feeds the activity page with the player's quizzes, chosen by a tab and a filter. Tab and filter
 * together form the key of the list and decide which service `loadPage` asks, so a change of
 * either leads to another list. The rating comes from a shared manager that is asked once when the
 * page mounts, and presses are handled by `useActivityPresses`.
 */
import { useEffect, useMemo, useState } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { analytics } from '@/core/services/analytics';
import { withData } from '@/core/services/http';
import { useCustomTranslation } from '@/core/services/translation';
import { useQuizList } from '@/core/store/useQuizList';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { quizLeaguesService } from '@/quiz/services/quizLeaguesService';
import { useVNRManager, vnrManager } from '@/quiz/services/vnrManager';
import { textKeys } from '@/texts/textKeys';
import type { ChosenFilter, Filter } from '@/widgets/FilterMenu';
import { ActivityUI, type ActivityTab } from './ActivityUI';
import { useActivityPresses } from './useActivityPresses';

const { getAllParticipatedQuizzes, getAllRegisteredQuizzes } = prizedQuizService;
const { getCompletedLeaguesWithVNRRating } = quizLeaguesService;

/** Empty: quizzes with prizes. */
type Kind = '' | 'quizLeague';

/**
 * The filter counts only outside the 'register' tab: registered quizzes are asked for with 'all'
 * whatever `kind` says.
 */
async function loadPage(tab: ActivityTab, kind: Kind, page: number) {
  if (tab === 'register') return getAllRegisteredQuizzes({ page, filter: 'all' });
  if (kind !== 'quizLeague') return getAllParticipatedQuizzes({ page });
  // The leagues arrive wrapped in an object, so the list is taken out to give the same shape as
  // the other two services.
  return withData(await getCompletedLeaguesWithVNRRating(page), (data) => data.dailySeriesMcqs);
}

/** The quizzes that the player has registered for or has played. A page of the landing screen. */
export function ActivityController() {
  const { translationFn } = useCustomTranslation();
  const { vnrRating } = useVNRManager();
  // `void` keeps the promise from being returned, since React takes what an effect returns for its
  // cleanup.
  useEffect(() => void vnrManager.getVNRating(), []);
  const [selectedTab, setSelectedTab] = useState<ActivityTab>('register');
  // Kept while the tab changes, so the filter still holds when the player comes back to it.
  const [kind, setKind] = useState<Kind>('');
  // The key has to name everything that `load` depends on. For 'register' the filter is left out,
  // so changing it there does not ask for the same quizzes again.
  const quizzes = useQuizList('activityList', {
    key: selectedTab === 'register' ? selectedTab : `${selectedTab} ${kind}`,
    load: (page) => loadPage(selectedTab, kind, page),
  });
  const filtersList = useMemo<Filter[]>(
    () => [
      { title: translationFn(textKeys.prizedQuiz), value: '' },
      { title: translationFn(textKeys.quizLeague), value: 'quizLeague' },
    ],
    [translationFn],
  );
  const onFilterChanged = (filter: ChosenFilter) => {
    const { ACTIVITY_MCQ_LIST_FILTER_CHANGED } = mixpanelEvents.activity;
    analytics.trackEvent(ACTIVITY_MCQ_LIST_FILTER_CHANGED, { filter });
    // Whatever is not 'quizLeague', a filter without a value included, falls back to quizzes with
    // prizes.
    setKind(filter.value === 'quizLeague' ? 'quizLeague' : '');
  };
  return (
    <ActivityUI
      selectedTab={selectedTab}
      onTabChange={setSelectedTab}
      filtersList={filtersList}
      selectedFilter={filtersList.find(({ value }) => value === kind) ?? {}}
      onFilterChanged={onFilterChanged}
      quizzes={quizzes}
      rating={vnrRating}
      {...useActivityPresses()}
    />
  );
}
