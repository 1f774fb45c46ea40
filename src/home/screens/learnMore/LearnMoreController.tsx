/*
 * Shows the explaining page for the flow in the route's data and sends its button to the matching
 * screen: the league list directly, the arena by way of the login check.
 */
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { navigateWithLoginCheckService } from '@/core/services/navigateWithLoginCheck';
import { learnMoreDetails } from './learnMoreDetails';
import { LearnMoreUI } from './LearnMoreUI';

/** Explains the daily league or the arena, and leads there. */
export function LearnMoreController() {
  const { flow } = useScreenData(routes.learnMore);
  const onClickButton = () => {
    if (flow === 'quizLeague') navigateToComponent(routes.leagueList);
    if (flow === 'arena') navigateWithLoginCheckService.navigateWithLoginCheck(routes.arenaCreate);
  };
  // Without a flow there are no details either: the page is left with its bar, and the button's
  // handler matches neither case.
  return (
    <LearnMoreUI
      learnMoreData={flow && learnMoreDetails[flow]}
      isForArena={flow === 'arena'}
      onBackPress={() => navigation.pop()}
      onClickButton={onClickButton}
    />
  );
}
