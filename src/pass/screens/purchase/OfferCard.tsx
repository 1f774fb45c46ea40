/*
 * Offers the discount that belongs to the plan and lets the player apply or remove it. The amount
 * is worked out from the plan, and whether it is applied is read from discountModeInfo. A press
 * sends the opposite update through change, and the card then redraws with the new flag.
 */
import { View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { formatExactRupees } from '@/core/kit/money';
import { formatString } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { TextLink } from '@/widgets/TextLink';
import { applyOffer, removeOffer } from '../../rules/discountModeInfo';
import { getOfferAmount } from '../../rules/passPrice';
import { passPurchaseUIStyles } from './passPurchaseUIStyles';
import type { PassPurchase } from './usePassPurchase';

/** The name under which an offer is shown: offers on the pass are won on the wheel. */
const OFFER_CODE = 'SPINTHEWHEEL';

/**
 * The plan gives the amount, discountModeInfo the current choice, and change is the one way out of
 * this card.
 */
type Props = Pick<PassPurchase, 'planInfo' | 'discountModeInfo' | 'change'>;

/** The offer that comes with the plan, to be taken or left. */
export function OfferCard({ planInfo, discountModeInfo, change }: Props) {
  // This one flag picks the sentence, the link's title, its colour and the update it sends, so the
  // four cannot disagree.
  const { isOfferApplied } = discountModeInfo;
  const colors = useColors();
  const styles = passPurchaseUIStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Depends on the plan alone, so the amount stays on the card whether the offer is applied or
  // not.
  const offerAmount = getOfferAmount(planInfo);
  // An amount of 0 or less means there is nothing to offer, and the card is left out; an amount of
  // 50 shows it. The return must stay below the hooks, so that they run in the same order at each
  // render.
  if (offerAmount <= 0) return null;
  const { apply, remove, savePlaceholder, savedPlaceholder } = textKeys;
  return (
    <View testID="passPurchase.offer" style={[styles.card, styles.row]}>
      <Picture source={generalImages.icPass} style={styles.icon} />
      <AppText style={[textStyles(colors).bodySemiBold, styles.words]}>
        {formatString(translationFn(isOfferApplied ? savedPlaceholder : savePlaceholder), {
          amount: formatExactRupees(offerAmount),
          code: OFFER_CODE,
        })}
      </AppText>
      <TextLink
        testID="passPurchase.offer.change"
        title={translationFn(isOfferApplied ? remove : apply)}
        color={isOfferApplied ? colors.labelsRed : colors.labelsGreen}
        onPress={() => change(isOfferApplied ? removeOffer : applyOffer)}
      />
    </View>
  );
}
