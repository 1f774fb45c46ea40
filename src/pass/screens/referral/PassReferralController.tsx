/*
 * Connects the referral page to the user's data, to analytics and to sharing. The code comes from
 * the signed-in user and the benefits from the pass's banner info. Without that info the page
 * gives way to NoPass, which shows the loading phase and can ask for a reload.
 */
import { useEffect } from 'react';
import { appConfig } from '@/core/config/appConfig';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { isFilled } from '@/core/kit/isFilled';
import { navigation } from '@/core/navigation/navigation';
import { analytics } from '@/core/services/analytics';
import { useAppProvider } from '@/core/services/useAppProvider';
import { shareService, type SharePlatform } from '@/widgets/shareService';
import { NoPass } from '../../parts/NoPass';
import { usePassInfo } from '../../parts/usePassInfo';
import { PassReferralUI } from './PassReferralUI';

const { PASS_REFERRAL_DETAIL, PASS_REFERRAL_SHARE_CLICKED } = mixpanelEvents.pass;

const onBackPress = () => navigation.pop();

/** What a member and a friend get when the friend buys the pass with the member's code. */
export function PassReferralController() {
  // No user, or a user without a code, gives an empty string, and the page then leaves out the
  // code card.
  const { referralCode = '' } = useAppProvider().userInfo ?? {};
  const { passInfo, phase, reload } = usePassInfo();
  const { passBannerInfo } = passInfo;
  // Tracked once for each mount, also when NoPass is what the player sees.
  useEffect(() => analytics.trackEvent(PASS_REFERRAL_DETAIL), []);

  // The press is tracked before the sharing starts, so it counts even if the player then abandons
  // it.
  function onShare({ platform }: { platform: SharePlatform }) {
    analytics.trackEvent(PASS_REFERRAL_SHARE_CLICKED, { platform });
    const message = shareService.getPassShareMessage({ referralCode });
    void shareService.shareToApps({ platform, message, url: appConfig.proPassLink });
  }

  return isFilled(passBannerInfo) ? (
    <PassReferralUI
      referralCode={referralCode}
      referralBenefits={passBannerInfo.referralBenefits ?? []}
      onShare={onShare}
      onBackPress={onBackPress}
    />
  ) : (
    <NoPass phase={phase} onRetry={reload} onBackPress={onBackPress} />
  );
}
