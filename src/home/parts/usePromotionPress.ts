/*
 * Turns a press on a promotion into what its flow type asks for: a web page, a screen, or a sheet
 * that sells sets. The press is tracked first, then the first matching case decides, and a type
 * that matches none does nothing more. Selling is left to the caller through `buySet`, since the
 * sheet belongs to the component that shows the banners.
 */
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { openUrlInBrowser } from '@/core/kit/openUrlInBrowser';
import type { Opening, PlainRoute } from '@/core/navigation/screens';
import { analytics } from '@/core/services/analytics';
import { isUserLoggedIn } from '@/core/services/http';
import { navigateWithLoginCheckService } from '@/core/services/navigateWithLoginCheck';
import { openScreen } from '@/core/services/openScreen';
import type { Id } from '@/core/services/records/common';
import type { SetType } from '@/prep/services/families';
import type { Promotion } from '../services/promotionService';

/**
 * Builds the screen to open from the id of the promotion. Entries that ignore the id lead to a
 * screen that needs none.
 */
const targets: Partial<Record<string, (flowId: Id) => Opening>> = {
  quizathon: (quizathonId) => ({ screen: routes.quizathonDetail, data: { quizathonId } }),
  mcq: (mcqId) => ({ screen: routes.prizedQuizDetail, data: { mcqId } }),
  pass: () => ({ screen: routes.passDetail }),
  spinner: () => ({ screen: routes.luckyWheel }),
  refer: () => ({ screen: routes.referralLifelinePacks }),
};

/** Sets of questions that are sold, with the game that each is for. */
const sets: Record<SetType, PlainRoute> = {
  fastest_finger_first: routes.fastestFingersFirstLevelSelection,
  kaun_banega_crorepati: routes.kbcLevelSelection,
  ssc_cgl_tier_one_general_awareness: routes.sscCategorySelection,
  ssc_cgl_tier_one_english_comprehension: routes.sscCategorySelection,
  ssc_cgl_tier_one_quantitative_aptitude: routes.sscCategorySelection,
};

/**
 * Looks at the table's own keys, so an inherited name such as "toString" is no set type. It also
 * narrows the type for `buySet` and the lookup in `sets`.
 */
const isSetType = (flowType: string): flowType is SetType => Object.hasOwn(sets, flowType);

/** What a press on a promotion does. `buySet` opens the sheet that sells sets of this type. */
export function usePromotionPress(buySet: (type: SetType) => void) {
  return ({ flowId, flowType, clickLink }: Promotion) => {
    // Comes before the choice, so that a press on an unknown flow type is counted too.
    analytics.trackEvent(mixpanelEvents.home.HOME_PROMOTION_CLICKED, {
      flowId,
      flowType,
      clickLink,
    });
    // Sets are missing from `targets` because their way depends on the login: a player who is
    // logged in gets the sheet, others go through the login check with the route of the game.
    const findTarget = targets[flowType];
    if (flowType === 'link') void openUrlInBrowser(clickLink);
    else if (findTarget) openScreen(findTarget(flowId ?? ''));
    else if (!isSetType(flowType)) return;
    else if (isUserLoggedIn()) buySet(flowType);
    else navigateWithLoginCheckService.navigateWithLoginCheck(sets[flowType]);
  };
}
