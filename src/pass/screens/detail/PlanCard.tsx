/*
 * Draws one plan as a card: an optional discount tag, then duration, prices and info button, then
 * what the plan gives, then the select button with the unit price. It holds no state and reports
 * the two presses through callbacks. The small components below it each take their share of the
 * same plan and look up theme and texts for themselves.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { formatExactRupees } from '@/core/kit/money';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { StruckPrice } from '@/widgets/StruckPrice';
import { PlanDuration } from '../../parts/PlanDuration';
import { getUnitPrice } from '../../rules/passPrice';
import { isInMonths, type ReadyPlan } from '../../rules/passRecord';
import { passDetailUIStyles } from './passDetailUIStyles';

/**
 * The callbacks take no plan, so the parent has to bind each card to its own.
 */
type Props = { plan: ReadyPlan; onSelect: () => void; onInfoPress: () => void };

/**
 * The test ids are built from durationInDays, so they tell cards apart only while no two plans
 * last equally long.
 */
export function PlanCard({ plan, onSelect, onInfoPress }: Props) {
  const colors = useColors();
  const styles = passDetailUIStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Follows the slash after the unit price, hence the lower case. Its choice must agree with the
  // unit that getUnitPrice divides by, or the figure and the word would not match.
  const unit = translationFn(isInMonths(plan) ? textKeys.month : textKeys.day).toLowerCase();
  // Only the first discount is shown. Null, undefined and an empty list all leave offer undefined,
  // which drops both the tag and the extra space at the top. With texts "Extra" and "Off", a
  // discountPercent of 20 reads "EXTRA 20% OFF".
  const [offer] = plan.discounts ?? [];
  return (
    <View
      testID={`passDetail.plan.${plan.durationInDays}`}
      style={[styles.card, offer && styles.offered]}
    >
      {offer ? (
        <AppText style={[text.bodyBold, styles.tag]}>
          {`${translationFn(textKeys.extra)} ${offer.discountPercent}% ${translationFn(textKeys.off)}`.toUpperCase()}
        </AppText>
      ) : null}
      <View style={styles.row}>
        <PlanDuration plan={plan} />
        <PlanPrice plan={plan} />
        <ImageButton
          testID={`passDetail.info.${plan.durationInDays}`}
          label={translationFn(textKeys.planDetail)}
          imageSource={<Icon name="info" />}
          tintColor={colors.labelsSecondary}
          iconSizePercent={60}
          onPress={onInfoPress}
          style={styles.info}
        />
      </View>
      <PlanFacts plan={plan} />
      <View style={styles.choice}>
        <PrimaryButton
          testID={`passDetail.select.${plan.durationInDays}`}
          title={translationFn(textKeys.select)}
          icon={<Icon name="radioButtonUnchecked" size={20} color={colors.nonAdaptableDarkText} />}
          onPress={onSelect}
        />
        <AppText style={[text.bodySemiBold, text.labelsSecondary, styles.centred]}>
          {`${getUnitPrice(plan)}/${unit}`}
        </AppText>
      </View>
    </View>
  );
}

/**
 * Shows three figures and a saving measured against the worth of the benefits, not against the
 * struck price. For a worth of 1000, an original price of 499 and a display price of 299, the
 * saving is 1000 - 299 = 701, although the struck price is just 200 higher.
 */
function PlanPrice({ plan }: { plan: ReadyPlan }) {
  const { benefitsWorthPrice, originalPrice, displayPrice } = plan;
  const colors = useColors();
  const styles = passDetailUIStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.price}>
      <AppText style={[text.bodyMedium, text.labelsSecondary]}>
        {`${translationFn(textKeys.valueOf)} ${formatExactRupees(benefitsWorthPrice)}`}
      </AppText>
      <View style={styles.prices}>
        <StruckPrice rupees={originalPrice} style={styles.fullPrice} />
        <AppText style={text.largeHeadlineExtraBold}>{formatExactRupees(displayPrice)}</AppText>
      </View>
      <AppText style={[text.bodyBold, styles.saved]}>
        {`${formatExactRupees(benefitsWorthPrice - displayPrice)} ${translationFn(textKeys.saved)}`}
      </AppText>
    </View>
  );
}

/** What the plan gives, each with its number or its picture. */
function PlanFacts({ plan }: { plan: ReadyPlan }) {
  const colors = useColors();
  const styles = passDetailUIStyles(colors);
  const { translationFn } = useCustomTranslation();
  // The pause row depends on isPausingPassAllowed alone. If pausing is allowed but the number of
  // days is missing, the row still appears, with 0.
  const { isPausingPassAllowed, maxPausingPeriodInDays, parsedBenefitsObject } = plan;
  // A count of 12 reads "12+" and a missing one "0+". It is kept as a string so that Fact sets it
  // in bold type.
  const proQuizzes = `${parsedBenefitsObject.totalExclusivePrizedQuizCount ?? 0}+`;
  return (
    <View style={styles.facts}>
      <Fact
        mark={translationFn(textKeys.unlimited)}
        text={translationFn(textKeys.prizeQuizEntry)}
      />
      <Fact mark={proQuizzes} text={translationFn(textKeys.proPassQuiz)} />
      <Fact
        mark={<Picture source={generalImages.icSticker} style={styles.factIcon} />}
        text={translationFn(textKeys.proStickers)}
      />
      {isPausingPassAllowed ? (
        <Fact
          mark={<Icon name="pause" size={20} />}
          text={`${maxPausingPeriodInDays ?? 0} ${translationFn(textKeys.pauseDays)}`}
        />
      ) : null}
    </View>
  );
}

/**
 * A string mark has to be wrapped, because React Native does not accept bare text inside a View; a
 * picture or icon goes in as it is. The mark sits in a box of fixed width, so the texts line up
 * from row to row whatever the mark is.
 */
function Fact({ mark, text }: { mark: ReactNode; text: string }) {
  const colors = useColors();
  const styles = passDetailUIStyles(colors);
  const { bodyBold, bodyMedium, labelsSecondary } = textStyles(colors);
  return (
    <View style={styles.fact}>
      <View style={styles.factMark}>
        {typeof mark === 'string' ? <AppText style={bodyBold}>{mark}</AppText> : mark}
      </View>
      <AppText style={[bodyMedium, labelsSecondary, styles.factText]}>{text}</AppText>
    </View>
  );
}
