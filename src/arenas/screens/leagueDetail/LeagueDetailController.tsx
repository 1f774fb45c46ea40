/*
 * Gathers what the league page needs and hands it to `LeagueDetailUI`: the league, its
 * leaderboard, the categories and the button's action with its sheets. `useViews` keeps the chosen
 * tab and prize pool and reports changes of either to analytics. It gets `track` from `Detail`, so
 * these events carry the league's details as well. A visit that was called for the leaderboard
 * opens on "about" and changes over once the league is ready.
 */
import { useEffect, useState } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { navigation } from '@/core/navigation/navigation';
import type { InputOf } from '@/core/navigation/screens';
import { useScreenData } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import type { League } from '@/core/services/records/mcq';
import { useQuiz } from '@/core/store/useQuiz';
import { useLeaguePresses } from '@/quiz/parts/button/useLeaguePresses';
import { useQuizButton } from '@/quiz/parts/button/useQuizButton';
import type { Pool } from '@/quiz/parts/PrizeTable';
import { useBoard } from '@/quiz/parts/useBoard';
import { useCategories } from '@/quiz/parts/useCategories';
import { getCategoryOptions } from '@/quiz/rules/categoryOptions';
import { mixPanelHelper } from '@/quiz/services/mixPanelHelper';
import { usePlaysLeft } from '@/quiz/services/leaguePlays';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { quizLeaguesService } from '@/quiz/services/quizLeaguesService';
import { shareService } from '@/widgets/shareService';
import { LeagueDetailUI, type LeagueTab } from './LeagueDetailUI';

const {
  QUIZ_LEAGUES_DETAIL_SHARE,
  QUIZ_LEAGUES_DETAIL_DISTRIBUTION_TAB_CHANGE,
  QUIZ_LEAGUES_DETAIL_TAB_CHANGE,
} = mixpanelEvents.quizLeagues;

/** A league: what it is about, how its players stand, what it pays, and the next step to take. */
export function LeagueDetailController() {
  // `calledFor` is part of the key below, so the same league called for its leaderboard also
  // starts anew, with the tab and pool back at their defaults.
  const { mcqId = '', calledFor } = useScreenData(routes.leagueDetail);
  // Another league on this screen starts anew.
  return <Detail key={`${mcqId} ${calledFor}`} mcqId={mcqId} calledFor={calledFor} />;
}

function Detail({ mcqId, calledFor }: InputOf<typeof routes.leagueDetail>) {
  const { value, ...loaded } = useQuiz('leagueDetail', mcqId, () =>
    prizedQuizService.getQuizMinimalDetail<League>(mcqId),
  );
  // Undefined until the league is there, so the code below has to cope with its absence.
  const league = usePlaysLeft(value);
  // The board loads page by page, 10 rows at a time, apart from the league itself.
  const { pages, ownRow } = useBoard(mcqId, (page) =>
    quizLeaguesService.getQuizLeagueLeaderboard({ mcqId, page, limit: 10 }),
  );
  const { value: listed } = useCategories();
  const { pressQuizButton, sheets } = useQuizButton(routes.leagueDetail);
  // Fields in `more` win over those of the league, as they are spread last.
  const track = useStableCallback((event: string, more: object) =>
    analytics.trackEvent(event, {
      ...mixPanelHelper.getQuizInfo(routes.leagueDetail, league),
      ...more,
    }),
  );
  // Waiting for 'ready' means that the tab event is sent when the league's details can go with it.
  const views = useViews(track, loaded.phase === 'ready' && calledFor === 'leaderboard');

  function onShare() {
    track(QUIZ_LEAGUES_DETAIL_SHARE, { platform: 'other' });
    // Without a league both the message and the address are undefined.
    const message = league && shareService.getQuizLeagueShareMessage(league);
    void shareService.shareToApps({ message, url: league?.feedShareUrl });
  }

  return (
    <LeagueDetailUI
      quizLeagueDetail={league}
      categories={getCategoryOptions(league?.allowedCategories, listed)}
      phase={loaded.phase}
      onRetry={loaded.reload}
      leaderBoard={pages}
      ownRow={ownRow}
      {...views}
      onShare={onShare}
      onBackPress={() => navigation.pop()}
      onLeagueItemOrButtonPress={useLeaguePresses(routes.leagueDetail, pressQuizButton)}
      sheets={sheets}
    />
  );
}

/** What the player looks at: one of the tabs, and the prizes of one of two pools. */
function useViews(track: (event: string, more: object) => void, isCalledForBoard: boolean) {
  const [tabSelected, setTabSelected] = useState<LeagueTab>('about');
  const [pool, setPool] = useState<Pool>('fixed');
  const onSelectedTabChange = useStableCallback((tab: LeagueTab) => {
    // Pressing the tab that is already open neither renders again nor counts as a change.
    if (tab === tabSelected) return;
    setTabSelected(tab);
    // `tabSelected` still has its old value here, as the new state arrives with the next render.
    // The event therefore names the tab being left: going from "about" to "leaderboard" sends
    // "about".
    track(QUIZ_LEAGUES_DETAIL_TAB_CHANGE, { tab: tabSelected });
  });
  // Runs when the flag turns true, not when the tab changes, so the player can move on to another
  // tab and stay there. This relies on the callback keeping its identity between renders.
  useEffect(() => {
    if (isCalledForBoard) onSelectedTabChange('leaderboard');
  }, [isCalledForBoard, onSelectedTabChange]);
  return {
    tabSelected,
    onSelectedTabChange,
    pool,
    onPoolChange(next: Pool) {
      if (next === pool) return;
      setPool(next);
      // As with the tabs, this names the pool being left.
      track(QUIZ_LEAGUES_DETAIL_DISTRIBUTION_TAB_CHANGE, { tab: pool });
    },
  };
}
