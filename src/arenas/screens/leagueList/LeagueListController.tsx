import { useMemo } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { statusString } from '@/core/config/statusString';
import { normalizeArrayData } from '@/core/kit/lists';
import { usePages } from '@/core/kit/usePages';
import { navigation } from '@/core/navigation/navigation';
import { useRoute } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import type { League } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { quizzesOf, quizzesSlice } from '@/core/store/quizzes';
import { useSlice } from '@/core/store/useSlice';
import { useLeaguePresses } from '@/quiz/parts/button/useLeaguePresses';
import { useQuizButton } from '@/quiz/parts/button/useQuizButton';
import { useListChoice } from '@/quiz/parts/useListChoice';
import { quizLeaguesService } from '@/quiz/services/quizLeaguesService';
import { textKeys } from '@/texts/textKeys';
import { LeagueListUI } from './LeagueListUI';

async function loadPage(status: string, page: number) {
  const reply = await quizLeaguesService.getLeagues(page, 10, status);
  const items = reply.data?.dailSeriesMcqs;
  if (reply.status !== statusString.success || !items) return undefined;
  return { items, total: reply.total };
}

/** In the store, so that a league that changes elsewhere changes here. */
const shelf = {
  add: (leagues: League[]) => quizzesSlice.setLeagueList(normalizeArrayData(leagues)),
  clear: quizzesSlice.clearLeagueList,
};

/** All leagues, by how far they are. */
export function LeagueListController() {
  const { translationFn } = useCustomTranslation();
  const filtersList = useMemo(
    () => [
      { title: translationFn(textKeys.all), value: '' },
      { title: translationFn(textKeys.live), value: 'active' },
      { title: translationFn(textKeys.completed), value: 'completed' },
    ],
    [translationFn],
  );
  const [{ flow }, choose] = useListChoice();
  const selectedFilter = filtersList.find(({ value }) => value === flow) ?? filtersList[0];
  const status = selectedFilter.value;
  const pages = usePages<League>({
    key: status,
    load: (page) => loadPage(status, page),
    shelf,
  });
  const stored = useSlice(quizzesSlice, quizzesOf('leagueList'));
  const route = useRoute();
  const { pressQuizButton, sheets } = useQuizButton(routes.leagueList);
  return (
    <LeagueListUI
      filtersList={filtersList}
      selectedFilter={selectedFilter}
      onFilterChanged={(filter) => {
        analytics.trackEvent(mixpanelEvents.quizLeagues.QUIZ_LEAGUES_MCQ_LIST_FILTER_CHANGED, {
          filter,
        });
        choose({ flow: filter.value });
      }}
      pages={pages}
      // On the first drawing of another list the store still holds the one before.
      leagues={pages.items.length > 0 ? stored : []}
      onBackPress={() => navigation.pop()}
      navigateToComponentLearnMore={() =>
        navigateToComponent(navigation, route, routes.learnMore, { flow: 'quizLeague' })
      }
      onLeagueItemOrButtonPress={useLeaguePresses(routes.leagueList, pressQuizButton)}
      sheets={sheets}
    />
  );
}
