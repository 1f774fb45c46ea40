/*
 * Turns an action of the top bar into its effect. Two kinds of action are handed to other
 * functions; the rest are looked up in a table that names the event to track and the screen to
 * open. The early returns leave only keys of that table, so the lookup finds an entry.
 */
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { useStableCallback } from '@/core/kit/useStableCallback';
import type { PlainRoute } from '@/core/navigation/screens';
import { analytics } from '@/core/services/analytics';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { openBalances } from '@/wallet/services/openBalances';

type Target = { event: string; properties?: object; screen: PlainRoute };

const { auth, home } = mixpanelEvents;

/**
 * The check against Target keeps the literal keys, so an entry added here becomes a member of
 * TopBarAction.
 */
const targets = {
  login: { event: auth.LOGIN_CLICKED, screen: routes.login },
  signup: { event: auth.SIGNUP_CLICKED, screen: routes.signup },
  notification: { event: home.HOME_BELL_NOTIFICATION_CLICKED, screen: routes.bellNotifications },
  pass_detail: {
    event: home.HOME_LOGO_ICON_CLICKED,
    properties: { calledFor: routes.passDetail },
    screen: routes.passDetail,
  },
  pass_purchase: {
    event: home.HOME_LOGO_ICON_CLICKED,
    properties: { calledFor: routes.purchasedPlanDetail },
    screen: routes.purchasedPlanDetail,
  },
} as const satisfies Record<string, Target>;

export type TopBarAction = keyof typeof targets | 'zelk' | 'wallet' | 'hint_of_day';

export function useTopBarPress(openHintOfTheDay: () => void) {
  return useStableCallback((action: TopBarAction) => {
    if (action === 'hint_of_day') return openHintOfTheDay();
    if (action === 'zelk' || action === 'wallet') return openBalances(action);
    // Widened to Target because only the two pass entries have properties; for the others it is
    // undefined, which spreads into an empty object.
    const { event, properties, screen }: Target = targets[action];
    analytics.trackEvent(event, { ...properties });
    navigateToComponent(screen);
  });
}
