/*
 * Offers a button that reports the click to analytics and then opens the sponsor's website in the
 * browser.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import type { RouteName } from '@/core/config/routes';
import { openUrlInBrowser } from '@/core/kit/openUrlInBrowser';
import { analytics } from '@/core/services/analytics';
import type { Sponsor } from '@/core/services/records/quizathon';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { PrimaryButton } from '@/widgets/PrimaryButton';

type Props = {
  sponsor: Sponsor;
  /** The screen that shows it. */
  flow: RouteName;
  /**
   * Left out, it reaches the button as undefined, and the button's own default counts.
   */
  size?: 'large' | 'small';
  style?: StyleProp<ViewStyle>;
};

/** Leads to the website of a sponsor. */
export function VisitSiteButton({ sponsor, flow, size, style }: Props) {
  const { translationFn } = useCustomTranslation();
  return (
    <PrimaryButton
      testID="sponsor.visit"
      size={size}
      title={translationFn(textKeys.visitSite)}
      onPress={() => {
        const { QUIZATHON_SPONSOR_LINK_CLICKED } = mixpanelEvents.quizathon;
        // Tracked before the browser opens, since the app may go to the background then. The whole
        // sponsor goes along as a property of the event.
        analytics.trackEvent(QUIZATHON_SPONSOR_LINK_CLICKED, { flow, sponsor });
        // `void` marks that nobody waits for the result: the press handler ends at once.
        void openUrlInBrowser(sponsor.websiteUrl);
      }}
      style={style}
    />
  );
}
