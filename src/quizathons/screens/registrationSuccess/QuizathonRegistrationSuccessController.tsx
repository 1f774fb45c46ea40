/*
 * Shows the player's finished registration for an event, with sharing and a way on to the list of
 * registered quizzes. The event comes from the route's data; both the picture and the share press
 * allow for its absence. The route name doubles as the `flow` sent with the analytics of either
 * press.
 */
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import type { Quizathon } from '@/core/services/records/quizathon';
import { RegistrationSuccess } from '@/quiz/parts/registered/RegistrationSuccess';
import { useRegistrationSuccess } from '@/quiz/parts/registered/useRegistrationSuccess';
import { mixPanelHelper } from '@/quiz/services/mixPanelHelper';
import { shareService, type SharePlatform } from '@/widgets/shareService';

const flow = routes.quizathonsRegistrationSuccess;

/**
 * Tracks before sharing, so a press counts even if the player then picks no app or the sharing
 * fails. Nothing waits for the share to end.
 */
function share(quizathon: Quizathon, platform: SharePlatform) {
  const info = mixPanelHelper.getQuizathonInfo(flow, quizathon);
  analytics.trackEvent(mixpanelEvents.quizathon.QUIZATHON_SHARE_CLICKED, { ...info, platform });
  const message = shareService.getQuizathonShareMessage(quizathon);
  void shareService.shareToApps({ platform, message, url: quizathon.feedShareUrl });
}

/** The player is in all quizzes of the event: a ticket to show around. */
export function QuizathonRegistrationSuccessController() {
  const { quizathon } = useScreenData(flow);
  // The hook's props are spread first, so the ones written out below win over any of the same
  // name.
  return (
    <RegistrationSuccess
      {...useRegistrationSuccess()}
      quiz={quizathon && { ...quizathon, overallPrizePoolInInr: quizathon.totalPrizeAmount }}
      onSharePress={(platform) => quizathon && share(quizathon, platform)}
      onViewAllRegisteredQuizzesPress={() => {
        analytics.trackEvent(mixpanelEvents.prized.MCQ_VIEW_ALL_REGISTERED_QUIZ_CLICK, { flow });
        // Popped first, so that going back from the list does not lead to this ticket again.
        navigation.pop();
        const data = { flow: 'register' };
        navigateToComponent(routes.prizedQuizzesList, data);
      }}
    />
  );
}
