/*
 * Feeds the leaderboard view with the pages and own row of one quiz, and asks for an advert first
 * when the route says so.
 */
import { useEffect } from 'react';
import { routes } from '@/core/config/routes';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import { useGoogleAdsMobInterstitialAdsService } from '@/core/services/interstitialAdsService';
import { useBoard } from '@/quiz/parts/useBoard';
import { practiceQuizService } from '../../services/practiceQuizService';
import { PracticeQuizLeaderboardUI } from './PracticeQuizLeaderboardUI';

/** How the players of a practice quiz stand; after the player's own play behind an advert. */
export function PracticeQuizLeaderboardController() {
  // Without the flag no advert is requested; the practice screen sets it when it moves on to the
  // leaderboard.
  const { mcqId, showAd = false } = useScreenData(routes.practiceQuizLeaderboard);
  const { loaded, loadInterstitialAds } = useGoogleAdsMobInterstitialAdsService();
  const { pages, ownRow } = useBoard(mcqId, (page) =>
    practiceQuizService.getPracticeQuizLeaderboard({ mcqId, page }),
  );
  // Wrapped so that the effect below can list it as a dependency without requesting another advert
  // whenever the service returns a new function.
  const showAdvert = useStableCallback(loadInterstitialAds);
  useEffect(() => {
    if (showAd) showAdvert();
  }, [showAd, showAdvert]);
  return (
    <PracticeQuizLeaderboardUI
      pages={pages}
      ownRow={ownRow}
      isWaitingForAdvert={!loaded}
      onBackPress={() => navigation.pop()}
    />
  );
}
