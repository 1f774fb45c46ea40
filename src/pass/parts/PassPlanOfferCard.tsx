/*
 * Shows a pass that can be added to another purchase: its benefits on a gradient card, then its
 * price with a button to add or remove it. `PassPlanOfferCard` works out the benefit texts from
 * the plan's terms and hands the plan and the choice on to `PriceRow`. The card holds no state of
 * its own: a press reports the wanted choice to the parent, and the card changes once the parent
 * passes a new `isPassAdded`.
 */
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { conditionalString } from '@/core/config/conditionalString';
import { formatExactRupees } from '@/core/kit/money';
import { formatString } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { GradientBackground } from '@/widgets/GradientBackground';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { ShadowCard } from '@/widgets/ShadowCard';
import { StruckPrice } from '@/widgets/StruckPrice';
import { findBenefit } from '../rules/calculateApplicableDiscountedPrice';
import type { PassOffer } from '../rules/purchasedPlan';

/**
 * `isPassAdded` is the present choice, but the argument of `onPassAddOrRemovePress` is the choice
 * after the press: false now means the callback gets true.
 */
type Props = {
  topPassPlan?: PassOffer;
  isPassAdded: boolean;
  disabled?: boolean;
  onPassAddOrRemovePress: (isPassAdded: boolean) => void;
};

/** A pass to buy together with something else. */
export function PassPlanOfferCard({ topPassPlan, ...choice }: Props) {
  // The hooks run before the return for a missing plan, because React needs the same hooks in the
  // same order on each render, also when the plan arrives later.
  const colors = useColors();
  const styles = passPlanOfferCardStyles(colors);
  const { translationFn } = useCustomTranslation();
  if (!topPassPlan) return null;
  // Just the cap is needed here, not the percentage. It is looked up with the same function that
  // the fee calculation uses, so the card and the price read the cap from the same terms.
  const { most: amount } = findBenefit(topPassPlan, {
    flow: conditionalString.prizedQuizRegistration,
  });
  // A cap of 10 fills the placeholder sentence with 10. `findBenefit` turns a cap of 0 into
  // undefined, so that plan gets the sentence without a sum.
  const entry = amount
    ? formatString(translationFn(textKeys.freePrizedQuizEntryPlaceholder), { amount })
    : translationFn(textKeys.prizeQuizEntry);
  // A count of 0 or a missing one drops the line; 5 would read as "5+" before the translated
  // words.
  const exclusive = topPassPlan.parsedBenefitsObject.totalExclusivePrizedQuizCount;
  return (
    <GradientBackground
      testID="passOffer"
      colors={[colors.shadesGoldenBrown, colors.shadesDarkCoffee]}
      direction={90}
      borderRadius={15}
      style={styles.card}
    >
      <View style={styles.row}>
        <Picture source={generalImages.icPass} style={styles.pass} />
        <AppText role="heading" style={styles.title}>
          {translationFn(textKeys.proPass)}
        </AppText>
      </View>
      <Benefit
        icon={generalImages.icPrize}
        text={`${translationFn(textKeys.unlimited)} ${entry}`}
      />
      {exclusive ? (
        <Benefit
          icon={generalImages.icQuizOfTheDay}
          text={`${exclusive}+ ${translationFn(textKeys.proPassQuiz)}`}
        />
      ) : null}
      <Benefit icon={generalImages.icSticker} text={translationFn(textKeys.proStickers)} />
      <PriceRow {...choice} topPassPlan={topPassPlan} />
    </GradientBackground>
  );
}

/**
 * Expects text that is already translated and filled in. The text takes the width left beside the
 * icon, so a long benefit wraps instead of pushing out of the row.
 */
function Benefit({ icon, text }: { icon: ImageSourcePropType; text: string }) {
  const styles = passPlanOfferCardStyles(useColors());
  return (
    <View style={styles.row}>
      <Picture source={icon} style={styles.icon} />
      <AppText style={styles.benefit}>{text}</AppText>
    </View>
  );
}

/**
 * The intersection makes the plan required here: the parent has already returned for a missing
 * one, so its fields can be read without checks.
 */
function PriceRow(props: Props & { topPassPlan: PassOffer }) {
  const { topPassPlan, isPassAdded, disabled, onPassAddOrRemovePress } = props;
  const { displayDuration, displayDurationUnit, originalPrice, displayPrice } = topPassPlan;
  const colors = useColors();
  const styles = passPlanOfferCardStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { addForPlaceholderAt, addedForPlaceholderAt, add, remove } = textKeys;
  // Both sentences hold a `duration` placeholder, which is filled below with the count and the
  // unit joined, such as "30 days".
  const sentence = translationFn(isPassAdded ? addedForPlaceholderAt : addForPlaceholderAt);
  const duration = `${displayDuration} ${displayDurationUnit}`;
  // Built once and placed in one of two frames below, so the added and the not yet added state
  // share the same test id, handler and size.
  const button = (
    <PrimaryButton
      testID="passOffer.button"
      size="small"
      look={isPassAdded ? 'outlined' : 'filled'}
      color={isPassAdded ? colors.nonAdaptableLightText : colors.shadesAmber}
      title={translationFn(isPassAdded ? remove : add).toLocaleUpperCase()}
      disabled={disabled}
      onPress={() => onPassAddOrRemovePress(!isPassAdded)}
      style={styles.button}
    />
  );
  // An added pass shows the outlined button bare; otherwise the filled button sits in a
  // `ShadowCard`. The row's minimum height of 48 keeps the card from jumping when the choice
  // changes.
  return (
    <View style={[styles.row, styles.priceRow]}>
      <View style={styles.words}>
        <AppText style={styles.price}>{formatString(sentence, { duration })}</AppText>
        <View style={styles.prices}>
          <StruckPrice rupees={originalPrice} style={styles.price} />
          <AppText style={styles.due}>{formatExactRupees(displayPrice)}</AppText>
        </View>
      </View>
      {isPassAdded ? (
        button
      ) : (
        <ShadowCard shadowSize={3} shadowColor={colors.nonAdaptableDarkText}>
          {button}
        </ShadowCard>
      )}
    </View>
  );
}

const passPlanOfferCardStyles = stylesFor((colors) => {
  const light = colors.nonAdaptableLightText;
  return StyleSheet.create({
    card: { gap: 10, padding: 16 },
    row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
    pass: { width: 32, height: 32 },
    icon: { width: 20, height: 20 },
    title: { fontFamily: 'Urbanist-Bold', fontSize: 18, color: colors.shadesAmber },
    benefit: { flex: 1, fontFamily: 'Urbanist-Medium', fontSize: 14, lineHeight: 20, color: light },
    // As high with the button's shadow as without.
    priceRow: { minHeight: 48 },
    words: { flex: 1 },
    price: { fontFamily: 'Urbanist-Medium', fontSize: 14, lineHeight: 20, color: light },
    prices: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
    due: { fontFamily: 'Urbanist-Bold', fontSize: 18, color: light },
    // `ShadowCard` reads the radius of its corners from this style.
    button: { minWidth: 88, borderRadius: 10 },
  });
});
