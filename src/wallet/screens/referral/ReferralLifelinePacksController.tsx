/*
 * Supplies the referral screen with its data and its actions. The user record gives the code and
 * decides whether a login is offered; the number of referrals gives the progress, worked out anew
 * on each render by getReferralProgress. What the player taps comes back here as callbacks, which
 * track, share or navigate.
 */
import { appConfig } from '@/core/config/appConfig';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { usePages } from '@/core/kit/usePages';
import { navigation } from '@/core/navigation/navigation';
import { analytics } from '@/core/services/analytics';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { navigateWithLoginCheckService } from '@/core/services/navigateWithLoginCheck';
import { useUser } from '@/core/services/useUser';
import { shareService, type SharePlatform } from '@/widgets/shareService';
import { getReferralProgress } from '../../rules/referralLadder';
import { referralService } from '../../services/referralService';
import { ReferralLifelinePacksUI } from './ReferralLifelinePacksUI';

/**
 * Taken off the service once, when the module loads, and called without it from then on, so
 * neither may depend on `this`.
 */
const { getVornelleShareMessage, shareToApps } = shareService;

const login = () =>
  navigateWithLoginCheckService.navigateWithLoginCheck(routes.referralLifelinePacks);

/** The player's referral code, and the lifeline packs that friends who use it earn them. */
export function ReferralLifelinePacksController() {
  const user = useUser();
  const referralCode = user?.referralCode;
  // Only for their number.
  const { total = 0 } = usePages({
    key: 'referrals',
    // Takes no page number: whichever page is asked for, the request is for the first ten.
    load: () => referralService.getReferralsList(1, 10),
  });
  const onShare = (platform: SharePlatform) => {
    analytics.trackEvent(mixpanelEvents.pass.VORNELLE_REFERRAL_SHARE_CLICKED, { platform });
    // For a visitor referralCode is undefined here; the card shows its share buttons only when
    // there is a code.
    const message = getVornelleShareMessage({ referralCode });
    void shareToApps({ platform, message, url: appConfig.lifelineLink });
  };
  return (
    <ReferralLifelinePacksUI
      total={total}
      progress={getReferralProgress(total)}
      referralCode={referralCode}
      onShare={onShare}
      onLogin={user ? undefined : login}
      navigateToReferredUsers={() => {
        // With a total of 0, which also stands in until the number is known, the tap does nothing
        // rather than open an empty list.
        if (total) navigateToComponent(routes.referredUserList);
      }}
      onBackPress={() => navigation.pop()}
    />
  );
}
