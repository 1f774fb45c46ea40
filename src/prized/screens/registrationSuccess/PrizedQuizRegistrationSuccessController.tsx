/*
 * Shows the registered quiz as a ticket, with ways to share it and to see the other registered
 * quizzes. The quiz is read from the store, so the code also copes with its absence: sharing then
 * does nothing, and the way onward falls back to a general list. Leaving the screen clears the
 * quiz from the store.
 */
import { useEffect } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import type { Mcq } from '@/core/services/records/mcq';
import { quizOf, quizzesSlice } from '@/core/store/quizzes';
import { useSlice } from '@/core/store/useSlice';
import { CommunityInvitation } from '@/pass/parts/CommunityInvitation';
import { RegistrationSuccess } from '@/quiz/parts/registered/RegistrationSuccess';
import { useRegistrationSuccess } from '@/quiz/parts/registered/useRegistrationSuccess';
import { isLeague } from '@/quiz/rules/isLeague';
import { mixPanelHelper } from '@/quiz/services/mixPanelHelper';
import { shareService, type SharePlatform } from '@/widgets/shareService';

const { MCQ_SHARE_CLICKED, MCQ_VIEW_ALL_REGISTERED_QUIZ_CLICK } = mixpanelEvents.prized;
const flow = routes.prizedQuizRegistrationSuccess;

function share(quiz: Mcq, platform: SharePlatform) {
  const info = mixPanelHelper.getQuizInfo(flow, quiz);
  // Goes out before the sharing, whose end nobody awaits: the event counts the press, whether or
  // not something gets shared.
  analytics.trackEvent(MCQ_SHARE_CLICKED, { ...info, platform });
  const message = shareService.getQuizShareMessage(quiz);
  void shareService.shareToApps({ platform, message, url: quiz.feedShareUrl });
}

/** The player is in: the quiz as a ticket to show around. */
export function PrizedQuizRegistrationSuccessController() {
  const { mcqId } = useScreenData(flow);
  const quiz = useSlice(quizzesSlice, quizOf<Mcq>(mcqId));
  // The registration screen has left the quiz in the store for this one, which clears it.
  useEffect(() => quizzesSlice.clearPrizedQuizRegistration, []);

  function onViewAllRegisteredQuizzesPress() {
    analytics.trackEvent(MCQ_VIEW_ALL_REGISTERED_QUIZ_CLICK, { flow });
    // Any type other than 'knockout' becomes 'general', and so does a missing quiz. For a league
    // the value goes unused, as that list takes only a flow.
    const type = quiz?.mcqType === 'knockout' ? 'knockout' : 'general';
    // Has to come before the list is opened: it drops the screens above the first one, so that the
    // way back from the list does not lead to this ticket again.
    navigation.popToTop();
    if (isLeague(quiz ?? {})) {
      navigateToComponent(routes.leagueList, { flow: 'active' });
    } else {
      navigateToComponent(routes.prizedQuizzesList, { flow: 'register', type });
    }
  }

  return (
    <RegistrationSuccess
      {...useRegistrationSuccess()}
      quiz={quiz}
      onSharePress={(platform) => quiz && share(quiz, platform)}
      onViewAllRegisteredQuizzesPress={onViewAllRegisteredQuizzesPress}
    >
      <CommunityInvitation />
    </RegistrationSuccess>
  );
}
