import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes, type RouteName } from '@/core/config/routes';
import { openUrlInBrowser } from '@/core/kit/openUrlInBrowser';
import { navigation } from '@/core/navigation/navigation';
import { useRoute } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import { isUserLoggedIn } from '@/core/services/http';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { navigateWithLoginCheckService } from '@/core/services/navigateWithLoginCheck';
import type { SetType } from '@/prep/services/families';
import type { Promotion } from '../services/promotionService';

type Target = { screen: RouteName; idName?: string };

const targets: Record<string, Target | undefined> = {
  quizathon: { screen: routes.quizathonDetail, idName: 'quizathonId' },
  mcq: { screen: routes.prizedQuizDetail, idName: 'mcqId' },
  pass: { screen: routes.passDetail },
  spinner: { screen: routes.luckyWheel },
  refer: { screen: routes.referralLifelinePacks },
};

/** Sets of questions that are sold, with the game that each is for. */
const sets: Record<SetType, RouteName> = {
  fastest_finger_first: routes.fastestFingersFirstLevelSelection,
  kaun_banega_crorepati: routes.kbcLevelSelection,
  ssc_cgl_tier_one_general_awareness: routes.sscCategorySelection,
  ssc_cgl_tier_one_english_comprehension: routes.sscCategorySelection,
  ssc_cgl_tier_one_quantitative_aptitude: routes.sscCategorySelection,
};

const isSetType = (flowType: string): flowType is SetType => Object.hasOwn(sets, flowType);

/** What a press on a promotion does. `buySet` opens the sheet that sells sets of this type. */
export function usePromotionPress(buySet: (type: SetType) => void) {
  const route = useRoute();
  return ({ flowId, flowType, clickLink }: Promotion) => {
    analytics.trackEvent(mixpanelEvents.home.HOME_PROMOTION_CLICKED, {
      flowId,
      flowType,
      clickLink,
    });
    const target = targets[flowType];
    if (flowType === 'link') void openUrlInBrowser(clickLink);
    else if (target) {
      const data = target.idName && { [target.idName]: flowId };
      navigateToComponent(navigation, route, target.screen, data);
    } else if (!isSetType(flowType)) return;
    else if (isUserLoggedIn()) buySet(flowType);
    else navigateWithLoginCheckService.navigateWithLoginCheck(sets[flowType]);
  };
}
