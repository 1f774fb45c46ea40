import { useEffect } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { useNewest } from '@/core/kit/useNewest';
import { navigation } from '@/core/navigation/navigation';
import { useRoute, useScreenData } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import { SoundNames, useAudioManager } from '@/core/services/audioManager';
import { logger } from '@/core/services/logger';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import type { Mcq } from '@/core/services/records/mcq';
import { quizOf, quizzesOf, quizzesSlice } from '@/core/store/quizzes';
import { useSlice } from '@/core/store/useSlice';
import { bringSuggestedQuizzes } from '@/quiz/services/bringSuggestedQuizzes';
import { isLeague } from '@/quiz/rules/isLeague';
import type { QuizzesPress } from '@/quiz/parts/PrizedQuizzes';
import { mixPanelHelper } from '@/quiz/services/mixPanelHelper';
import { shareService, type SharePlatform } from '@/widgets/shareService';
import { PrizedQuizRegistrationSuccessUI } from './PrizedQuizRegistrationSuccessUI';
import { useBurst } from './useBurst';

const { MCQ_SHARE_CLICKED, MCQ_VIEW_ALL_REGISTERED_QUIZ_CLICK } = mixpanelEvents.prized;
const flow = routes.prizedQuizRegistrationSuccess;

const SUGGESTED = 6;

const getSuggestedPrizedQuizzes = () =>
  bringSuggestedQuizzes(SUGGESTED).catch((error) => {
    const place =
      'PrizedQuizRegistrationSuccessController inside getSuggestedPrizedQuizzes function';
    logger.logAPI(`ERROR ::: found in ${place}`, error);
  });

function share(quiz: Mcq, platform: SharePlatform) {
  const info = mixPanelHelper.getQuizInfo(flow, quiz);
  analytics.trackEvent(MCQ_SHARE_CLICKED, { ...info, platform });
  const message = shareService.getQuizShareMessage(quiz);
  void shareService.shareToApps({ platform, message, url: quiz.feedShareUrl });
}

/** The good news after a registration, and what there is to do next. */
export function PrizedQuizRegistrationSuccessController() {
  const { mcqId } = useScreenData<{ mcqId: string }>();
  const route = useRoute();
  const quiz = useSlice(quizzesSlice, quizOf<Mcq>(mcqId));
  const suggestedPrizedQuizzes = useSlice(quizzesSlice, quizzesOf('homeSuggested'));
  const { playSound } = useAudioManager();
  const burst = useBurst(() => playSound(SoundNames.YOU_WON));
  useEffect(() => {
    void getSuggestedPrizedQuizzes();
    // The registration has left the quiz for this screen.
    return quizzesSlice.clearPrizedQuizRegistration;
  }, []);

  const goOnTo = (screen: Parameters<typeof navigateToComponent>[2], data: object) => {
    navigation.popToTop();
    navigateToComponent(navigation, route, screen, data);
  };
  const onQuizzesItemOrButtonPress = useNewest((press: QuizzesPress) => {
    if (press.action === 'viewAll') return;
    const { _id: mcqId, mcqType } = press.quiz;
    // The detail asks for the code of a closed quiz, and offers what other quizzes need first.
    const isOpen = press.data?.action === 'register' && mcqType !== 'closed';
    const screen = isOpen ? routes.prizedQuizRegistration : routes.prizedQuizDetail;
    goOnTo(screen, { mcqId, flow: 'register' });
  });

  return (
    <PrizedQuizRegistrationSuccessUI
      {...burst}
      quiz={quiz}
      suggestedPrizedQuizzes={suggestedPrizedQuizzes}
      onBackPress={() => navigation.pop()}
      onSharePress={(platform) => quiz && share(quiz, platform)}
      onViewAllRegisteredQuizzesPress={() => {
        analytics.trackEvent(MCQ_VIEW_ALL_REGISTERED_QUIZ_CLICK, { flow });
        if (isLeague(quiz ?? {})) return goOnTo(routes.leagueList, { flow: 'active' });
        const type = quiz?.mcqType === 'knockout' ? 'knockout' : 'general';
        goOnTo(routes.prizedQuizzesList, { flow: 'register', type });
      }}
      onQuizzesItemOrButtonPress={onQuizzesItemOrButtonPress}
    />
  );
}
