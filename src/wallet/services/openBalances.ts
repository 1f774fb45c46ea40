/*
 * Tracks a press on a balance first, then opens the balances and history screen on the flow that
 * belongs to it.
 */
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { analytics } from '@/core/services/analytics';
import { navigateToComponent } from '@/core/services/navigateToComponent';

const { ZELK_CLICKED, WALLET_CLICKED } = mixpanelEvents.zelkWallet;

/** Where a press on a balance leads. */
export function openBalances(balance: 'zelk' | 'wallet'): void {
  const isZelk = balance === 'zelk';
  analytics.trackEvent(isZelk ? ZELK_CLICKED : WALLET_CLICKED);
  // A press on 'zelk' opens the flow 'zelks': the two spellings differ.
  navigateToComponent(routes.balancesAndHistory, {
    flow: isZelk ? 'zelks' : 'wallet',
  });
}
