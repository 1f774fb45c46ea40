import { mainSocketService } from '@/core/services/mainSocket';
import { practiceAnswers } from '@/practice/services/practiceAnswers';
import { leaguePlays } from '@/quiz/services/leaguePlays';
import { challengeRequests } from './challengeRequest/challengeRequests';
import { followBalances } from './followBalances';
import { followLatePayments } from './followLatePayments';
import { followPushToken } from './pushNotificationToken';

/** What runs beside all screens from the first sign-in on, for the life of the app. */
export function followPlayer(): void {
  challengeRequests.follow();
  followBalances();
  followPushToken();
  followLatePayments();
  leaguePlays.follow();
  practiceAnswers.follow();
  mainSocketService.follow();
}
