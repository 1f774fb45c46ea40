/*
 * Guards the tier change screen: it shows the change if both badges were passed, and otherwise a
 * page from which one can just go back. The button, the back key and both actions of that page
 * share one way out, so the opener's callback runs whichever is used.
 */
import { routes } from '@/core/config/routes';
import { useBackKey } from '@/core/navigation/backGuards';
import { navigation } from '@/core/navigation/navigation';
import type { InputOf } from '@/core/navigation/screens';
import { useRoute, useScreenData } from '@/core/navigation/useRoute';
import { AbsentState } from '@/widgets/AbsentState';
import { Page } from '@/widgets/page/Page';
import { VNRTierChangeUI } from './VNRTierChangeUI';

type TierChange = InputOf<typeof routes.vnrTierChangeController>;

const isWhole = (change: Partial<TierChange>): change is TierChange =>
  change.lastSeenBadge !== undefined && change.latestBadge !== undefined;

export function VNRTierChangeController() {
  const { key } = useRoute();
  const change = useScreenData(routes.vnrTierChangeController);
  const { onBadgeClose } = change;
  function goBack() {
    // A second press, or one made while another screen is on top, must not pop a foreign screen or
    // call the opener again.
    if (navigation.getCurrentRoute().key === key) {
      // Before the opener goes on: it may close its own screen and open another.
      navigation.pop();
      onBadgeClose?.();
    }
    return true;
  }
  useBackKey(goBack);
  return isWhole(change) ? (
    <VNRTierChangeUI data={change} goBack={goBack} />
  ) : (
    <Page>
      <AbsentState phase="gone" onRetry={goBack} onLeave={goBack} style={{ flex: 1 }} />
    </Page>
  );
}
