import { useEffect, useMemo, useState } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { statusString } from '@/core/config/statusString';
import { normalizeArrayData } from '@/core/kit/lists';
import { usePages } from '@/core/kit/usePages';
import { analytics } from '@/core/services/analytics';
import type { Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { quizzesOf, quizzesSlice } from '@/core/store/quizzes';
import { useSlice } from '@/core/store/useSlice';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { quizLeaguesService } from '@/quiz/services/quizLeaguesService';
import { useVNRManager, vnrManager } from '@/quiz/services/vnrManager';
import { textKeys } from '@/texts/textKeys';
import type { ChosenFilter, Filter } from '@/widgets/FilterMenu';
import { ActivityUI, type ActivityTab } from './ActivityUI';
import { useActivityPresses } from './useActivityPresses';

const { getAllParticipatedQuizzes, getAllRegisteredQuizzes } = prizedQuizService;
const { getCompletedLeaguesWithVNRRating } = quizLeaguesService;

/** Quizzes with prizes are the usual ones. */
type Kind = '' | 'quizLeague';

async function loadPage(tab: ActivityTab, kind: Kind, page: number) {
  const reply = await (tab === 'register'
    ? getAllRegisteredQuizzes({ page, filter: 'all' })
    : kind === 'quizLeague'
      ? getCompletedLeaguesWithVNRRating(page)
      : getAllParticipatedQuizzes({ page }));
  const { status, data, total } = reply;
  if (status !== statusString.success || !data) return undefined;
  return { items: 'dailySeriesMcqs' in data ? data.dailySeriesMcqs : data, total };
}

/** In the store, so that a quiz that changes elsewhere changes here. */
const shelf = {
  add: (quizzes: Mcq[]) => quizzesSlice.setActivityList(normalizeArrayData(quizzes)),
  clear: quizzesSlice.clearActivityList,
};

/** The quizzes that the player has registered for or has played. A page of the landing screen. */
export function ActivityController() {
  const { translationFn } = useCustomTranslation();
  const { vnrRating } = useVNRManager();
  useEffect(() => void vnrManager.getVNRating(), []);
  const [selectedTab, setSelectedTab] = useState<ActivityTab>('register');
  const [kind, setKind] = useState<Kind>('');
  const pages = usePages<Mcq>({
    key: selectedTab === 'register' ? selectedTab : `${selectedTab} ${kind}`,
    load: (page) => loadPage(selectedTab, kind, page),
    shelf,
  });
  const stored = useSlice(quizzesSlice, quizzesOf('activityList'));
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
    setKind(filter.value === 'quizLeague' ? 'quizLeague' : '');
  };
  return (
    <ActivityUI
      selectedTab={selectedTab}
      onTabChange={setSelectedTab}
      filtersList={filtersList}
      selectedFilter={filtersList.find(({ value }) => value === kind) ?? {}}
      onFilterChanged={onFilterChanged}
      pages={pages}
      // On the first drawing of another list the store still holds the one before.
      quizzes={pages.items.length > 0 ? stored : []}
      rating={vnrRating}
      {...useActivityPresses()}
    />
  );
}
