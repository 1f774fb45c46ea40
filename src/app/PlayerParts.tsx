import { useEffect } from 'react';
import { mainSocketService } from '@/core/services/mainSocket';
import { leaguePlays } from '@/quiz/services/leaguePlays';
import { ChallengeRequestPopup } from './challengeRequest/ChallengeRequestPopup';
import { challengeRequests } from './challengeRequest/challengeRequests';
import { followBalances } from './followBalances';
import { followLatePayments } from './followLatePayments';
import { followPushToken } from './pushNotificationToken';

/** What runs beside all screens from the first sign-in on. Drawn once, and never taken away. */
export function PlayerParts() {
  useEffect(() => {
    challengeRequests.follow();
    followBalances();
    followPushToken();
    followLatePayments();
    leaguePlays.follow();
    mainSocketService.follow();
  }, []);
  return <ChallengeRequestPopup />;
}
