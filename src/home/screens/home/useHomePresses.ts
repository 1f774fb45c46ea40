/*
 * Gathers the actions behind the presses on Home, apart from those on quiz and league cards. Two
 * tables turn a feature id into a destination, and the hook wraps them in handlers that record an
 * analytics event where there is one and then open the screen. Some destinations go through a
 * login check first, others open directly.
 */
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { useStableCallback } from '@/core/kit/useStableCallback';
import type { Opening, PlainRoute } from '@/core/navigation/screens';
import { analytics } from '@/core/services/analytics';
import { navigateWithLoginCheckService } from '@/core/services/navigateWithLoginCheck';
import { openScreen } from '@/core/services/openScreen';
import type { Quizathon } from '@/core/services/records/quizathon';
import { mixPanelHelper } from '@/quiz/services/mixPanelHelper';
import type { NewFeature } from '../../rules/whatsNew';
import type { FeatureCardId } from './featureCards';

const { home, quizathon } = mixpanelEvents;

/**
 * The record type demands an entry for each card id, so a card added to the list does not compile
 * until it has a screen and an event here. Knockout shares its screen with the prized quizzes and
 * differs by the extra type in its data.
 */
const features: Record<FeatureCardId, Opening & { event: string }> = {
  prizedQuizzes: {
    screen: routes.prizedQuizzesList,
    data: { flow: 'active' },
    event: home.HOME_PRIZED_QUIZZES_FEATURE_CARD_CLICKED,
  },
  quizLeague: {
    screen: routes.leagueList,
    data: { flow: 'active' },
    event: home.HOME_QUIZ_LEAGUE_FEATURE_CARD_CLICKED,
  },
  quizathon: {
    screen: routes.quizathonsList,
    event: home.HOME_QUIZATHON_FEATURE_CARD_CLICKED,
  },
  knockout: {
    screen: routes.prizedQuizzesList,
    data: { flow: 'active', type: 'knockout' },
    event: home.HOME_KNOCKOUT_VIEW_ALL_CLICKED,
  },
  challenge: {
    screen: routes.challengeHomeController,
    event: home.HOME_CHALLENGE_FEATURE_CARD_CLICKED,
  },
  arena: {
    screen: routes.arenaList,
    event: home.HOME_ARENA_FEATURE_CARD_CLICKED,
  },
};

/**
 * An entry takes one of two shapes: an opening, which is used as it stands, or a route under
 * forPlayers, which goes through the login check. The shape alone decides, so moving a feature
 * behind the login means changing its entry, not the handler.
 */
const news: Record<NewFeature, Opening | { forPlayers: PlainRoute }> = {
  arena: { screen: routes.learnMore, data: { flow: 'arena' } },
  challenge: { screen: routes.challengeIntroduction },
  kaun_banega_crorepati: { forPlayers: routes.kbcLevelSelection },
  fastest_finger_first: { forPlayers: routes.fastestFingersFirstLevelSelection },
  knockout: { screen: routes.knockoutDetail },
  quizLeague: { screen: routes.learnMore, data: { flow: 'quizLeague' } },
  lifeline: { screen: routes.lifelineDetail },
};

/**
 * With viewAll there is no quizathon; naming it as undefined lets callers read the field on either
 * variant, and checking the action narrows it to a real record.
 */
export type QuizathonPress =
  { action: 'detail'; quizathon: Quizathon } | { action: 'viewAll'; quizathon?: undefined };

/** What everything on the page but the cards of quizzes leads to. */
export function useHomePresses() {
  const open = (target: Opening) => openScreen(target);
  const { navigateWithLoginCheck } = navigateWithLoginCheckService;

  // The handlers in useStableCallback are meant to keep their identity between renders, so they
  // suit memoized children. The plain functions in this object are new at each render.
  return {
    onFeaturesCardPress: useStableCallback((id: FeatureCardId) => {
      analytics.trackEvent(features[id].event);
      open(features[id]);
    }),

    onWhatsNewFeatureButtonPress: useStableCallback((feature: NewFeature) => {
      const target = news[feature];
      // The test for the key also narrows the type, so the other branch is known to hold an
      // opening.
      if ('forPlayers' in target) navigateWithLoginCheck(target.forPlayers);
      else open(target);
    }),

    onQuizathonPress: useStableCallback((press: QuizathonPress) => {
      if (press.action === 'viewAll') {
        analytics.trackEvent(home.HOME_QUIZATHON_VIEW_ALL_CLICKED);
        // Returns here because the rest needs a quizathon, both for the event details and for the
        // id of the detail screen.
        return open({ screen: routes.quizathonsList });
      }
      const info = mixPanelHelper.getQuizathonInfo(routes.home, press.quizathon);
      analytics.trackEvent(quizathon.QUIZATHON_CARD_CLICKED, info);
      open({ screen: routes.quizathonDetail, data: { quizathonId: press.quizathon._id } });
    }),

    // The number of days is only reported with the event; the destination is the same whatever it
    // is.
    onRenewPassBannerPress(daysLeft: number) {
      analytics.trackEvent(home.HOME_PASS_RENEW_BANNER_CLICKED, { daysLeft });
      navigateWithLoginCheck(routes.passDetail);
    },

    navigateToComponentLearnMore: useStableCallback(() =>
      open({ screen: routes.learnMore, data: { flow: 'quizLeague' } }),
    ),
    navigateToReferralLifelineController: () => open({ screen: routes.referralLifelinePacks }),
    purchaseProPass: () => open({ screen: routes.passDetail }),
  };
}
