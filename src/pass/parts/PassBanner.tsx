/*
 * Picks one of three banners, or none, from the screen's name, the stored pass and the membership.
 * The kind that `choosePassBanner` returns then decides everything else: the event that is
 * tracked, the screen that a press opens, and what is drawn. A plan is drawn by `PlanBanner` from
 * the purchase data, while the other two are pictures in the player's language.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { imageUrls } from '@/core/config/imageUrls';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { formatString } from '@/core/kit/text';
import { navigation } from '@/core/navigation/navigation';
import type { PlainRoute } from '@/core/navigation/screens';
import { analytics } from '@/core/services/analytics';
import { useAppProvider } from '@/core/services/useAppProvider';
import { passSlice } from '@/core/store/pass';
import { useSlice } from '@/core/store/useSlice';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { Tappable } from '@/widgets/Tappable';
import { choosePassBanner, type PassBannerKind } from '../rules/choosePassBanner';
import { usePassManager } from '../services/passManager';
import { PlanBanner } from './PlanBanner';

type Props = {
  /** The screen that shows it; "profile" has the member's own plan. */
  flow?: string;
  /** The plan's margins. */
  passBannerStyle?: StyleProp<ViewStyle>;
};

const { PASS_PURCHASED_PLAN_BANNER_CLICKED, PASS_REFERRAL_BANNER_CLICKED, PASS_BANNER_CLICKED } =
  mixpanelEvents.pass;

/**
 * Being a full Record, it does not compile when a kind is added without its event and screen.
 */
const targets: Record<PassBannerKind, { event: string; screen: PlainRoute }> = {
  plan: { event: PASS_PURCHASED_PLAN_BANNER_CLICKED, screen: routes.purchasedPlanDetail },
  refer: { event: PASS_REFERRAL_BANNER_CLICKED, screen: routes.passReferral },
  sell: { event: PASS_BANNER_CLICKED, screen: routes.passDetail },
};

/** What the pass offers this player: their own plan, a reward for friends, or the pass itself. */
export function PassBanner({ flow = '', passBannerStyle }: Props) {
  const { shadesGoldenBrown } = useColors();
  const { language, translationFn } = useAppProvider();
  const passInfo = useSlice(passSlice, (state) => state.passInfo);
  const isPassMember = usePassManager().isUserPassMember();
  const kind = choosePassBanner(flow, passInfo, isPassMember);
  // Must stay below the hooks, because React needs the same hooks in each render, also when the
  // kind changes to none and back.
  if (!kind) return null;
  const press = () => {
    const { event, screen } = targets[kind];
    analytics.trackEvent(event, { flow, isPassMember });
    navigation.navigate(screen);
  };
  // Past this point only "refer" and "sell" are left, which is why the choices below test for one
  // of them. The style from outside reaches the plan alone.
  if (kind === 'plan') {
    return <PlanBanner plan={passInfo.passPurchasedInfo} onPress={press} style={passBannerStyle} />;
  }
  const picture = kind === 'refer' ? imageUrls.passReferBanner : imageUrls.passSellBanner;
  return (
    <Tappable
      testID={`passBanner.${kind}`}
      label={translationFn(kind === 'refer' ? textKeys.passReferral : textKeys.proPass)}
      onPress={press}
      style={[styles.banner, { backgroundColor: shadesGoldenBrown }]}
    >
      <Picture
        source={{ uri: formatString(picture, { language }) }}
        resizeMode="cover"
        style={styles.picture}
      />
    </Tappable>
  );
}

/**
 * The banner's height comes from its width, 360 wide giving 90 high, and not from the picture. So
 * nothing below it moves when the picture arrives, and the brown ground fills the place until
 * then.
 */
const styles = StyleSheet.create({
  banner: { width: '100%', aspectRatio: 4, overflow: 'hidden', borderRadius: 15 },
  picture: { position: 'absolute', width: '100%', height: '100%' },
});
