import { useEffect } from 'react';
import { followPushToken } from '@/core/services/pushNotificationToken';
import { followLatePayments } from '@/wallet/services/followLatePayments';
import { ChallengeRequestPopup } from './challengeRequest/ChallengeRequestPopup';
import { challengeRequests } from './challengeRequest/challengeRequests';
import { useMainSocketService } from './mainSocket';

/** What runs beside all screens from the first sign-in on. Drawn once, and never taken away. */
export function PlayerParts() {
  const mainSocket = useMainSocketService();
  useEffect(() => {
    challengeRequests.follow();
    followPushToken();
    followLatePayments();
    mainSocket.follow();
  }, [mainSocket]);
  return <ChallengeRequestPopup />;
}
