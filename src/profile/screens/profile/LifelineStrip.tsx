/*
 * Draws a strip with the lifeline count on the left and a call to act on the right. A known count
 * is shown, and the right part then opens the sheet of packs; while it is unknown, both parts lead
 * to the detail page. Both paths report to analytics before they act.
 */
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { useRoute } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { LifelinePackListBottomSheet } from '@/wallet/parts/lifelinePacks/LifelinePackListBottomSheet';
import { useLifelineCount } from '@/wallet/parts/useLifelineCount';
import { AppText } from '@/widgets/AppText';
import { Tappable } from '@/widgets/Tappable';
import { useBottomSheetRef } from '@/widgets/useBottomSheetRef';

const { LIFELINE_PACK_FAQs_DETAIL_CLICKED, LIFELINE_PACK_LISTING } = mixpanelEvents.lifelinePack;

/** How many lifelines are left, and the way to more. */
export function LifelineStrip() {
  const route = useRoute();
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  const count = useLifelineCount();
  // Compared with undefined and not tested for truth, so a count of 0 is known: the strip then
  // shows 0 and offers to buy more.
  const isKnown = count !== undefined;
  const packs = useBottomSheetRef();
  // Comes after the text style in both arrays, so its colour wins over one set there.
  const ink = { color: colors.nonAdaptableDarkText };

  // The left part leads here whatever the count; the right part does so just while the count is
  // unknown.
  function explain() {
    analytics.trackEvent(LIFELINE_PACK_FAQs_DETAIL_CLICKED, { flow: route.name });
    navigateToComponent(routes.lifelineDetail);
  }
  // Relies on the sheet being mounted in the strip below with this same ref.
  function buy() {
    analytics.trackEvent(LIFELINE_PACK_LISTING, { flow: route.name });
    packs.present();
  }

  return (
    <View style={[styles.strip, { backgroundColor: colors.shadesYellow }]}>
      <Tappable testID="profile.lifelines" onPress={explain} style={styles.count}>
        <Picture source={generalImages.icLifeline} style={styles.icon} />
        <AppText style={[textStyles(colors).subHeadlineSemiBold, ink, styles.text]}>
          {isKnown
            ? `${translationFn(textKeys.lifelineLeft)}: ${count}`
            : translationFn(textKeys.introducingLifelinePack)}
        </AppText>
      </Tappable>
      <Tappable
        testID="profile.moreLifelines"
        hitSlop={12}
        onPress={isKnown ? buy : explain}
        style={styles.more}
      >
        <AppText style={[textStyles(colors).bodyBold, ink]}>
          {translationFn(isKnown ? textKeys.buyMore : textKeys.knowMore)}
        </AppText>
      </Tappable>
      <LifelinePackListBottomSheet bottomSheetRef={packs} />
    </View>
  );
}

/**
 * The left part and its text both take flex 1, so a long text has to fit the room that the right
 * part leaves.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderRadius: 16,
  },
  count: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 },
  icon: { width: 32, height: 32 },
  text: { flex: 1 },
  more: { minHeight: 44, justifyContent: 'center' },
});
