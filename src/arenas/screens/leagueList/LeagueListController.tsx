/*
 * Connects the list of leagues to its data, its filter and its presses, and leaves the drawing to
 * LeagueListUI. The chosen filter is kept as a flow by useListChoice; from it come the selected
 * filter and the status that the service is asked for. A new choice goes back through choose, so
 * the flow stays the one source of the filter.
 */
import { useMemo } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { analytics } from '@/core/services/analytics';
import { withData } from '@/core/services/http';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { useCustomTranslation } from '@/core/services/translation';
import { useQuizList } from '@/core/store/useQuizList';
import { useLeaguePresses } from '@/quiz/parts/button/useLeaguePresses';
import { useQuizButton } from '@/quiz/parts/button/useQuizButton';
import { useListChoice } from '@/quiz/parts/useListChoice';
import { quizLeaguesService } from '@/quiz/services/quizLeaguesService';
import { textKeys } from '@/texts/textKeys';
import { LeagueListUI } from './LeagueListUI';

/** All leagues, by how far they are. */
export function LeagueListController() {
  const { translationFn } = useCustomTranslation();
  // Memoized on the translation function, so the titles follow the language while the array stays
  // the same between other renders.
  const filtersList = useMemo(
    () => [
      { title: translationFn(textKeys.all), value: '' },
      { title: translationFn(textKeys.live), value: 'active' },
      { title: translationFn(textKeys.completed), value: 'completed' },
    ],
    [translationFn],
  );
  const [{ flow }, choose] = useListChoice(routes.leagueList);
  // A missing or unknown flow falls back to the first entry, so the order matters: "all", with its
  // empty status, must stay at the head.
  const selectedFilter = filtersList.find(({ value }) => value === flow) ?? filtersList[0];
  const status = selectedFilter.value;
  // The status is both the key of the list and an argument of load; the two must change together,
  // or pages of one status could land under another.
  const leagues = useQuizList('leagueList', {
    key: status,
    load: async (page) =>
      withData(
        await quizLeaguesService.getLeagues(page, 10, status),
        (data) => data.dailSeriesMcqs,
      ),
  });
  // The JSX below calls the hook useLeaguePresses, so no early return may come before it.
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
      leagues={leagues}
      onBackPress={() => navigation.pop()}
      navigateToComponentLearnMore={() =>
        navigateToComponent(routes.learnMore, { flow: 'quizLeague' })
      }
      onLeagueItemOrButtonPress={useLeaguePresses(routes.leagueList, pressQuizButton)}
      sheets={sheets}
    />
  );
}
