/*
 * Shows the one discount that was selected for the player, or nothing if there is none. An applied
 * offer tells the amount saved and is marked as applied; one that is not applied is drawn idle and
 * tells its percentage instead.
 */
import { View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { formatExactRupees } from '@/core/kit/money';
import { sentenceCase } from '@/core/kit/text';
import type { Discount } from '@/core/services/records/money';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { registrationStyles } from '@/quiz/parts/registration/registrationStyles';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import type { SelectedOffer } from '../../rules/registrationAmounts';

/**
 * The `Record` type demands a code for each known discount type. A type that the service sends
 * beyond those gives an empty code rather than the word 'undefined'. With a badge, level 3 would
 * read QUIZCHAMPLVL3.
 */
const codes: Record<Discount['discountType'], string> = {
  prized_mcq_time_window_participation: 'QUIZMANIA',
  mcq_participation_badge_level: 'QUIZCHAMPLVL',
  prized_mcq_early_bird_registration: 'EARLYBIRD',
  spin_the_wheel_discount_reward: 'SPINTHEWHEEL',
};

/** As a code that the player would have typed. A badge names its level. */
const getCode = ({ discountType, userBadgeLevel }: SelectedOffer) =>
  `${codes[discountType] ?? ''}${userBadgeLevel ?? ''}`;

/** What the service takes off the fee for this player. */
export function BestOfferCard({ selectedOffer }: { selectedOffer?: SelectedOffer }) {
  const colors = useColors();
  const styles = registrationStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Stands after the hooks, which have to run on every drawing, also when there is no offer yet.
  if (!selectedOffer) return null;
  // With a fee of 25 and an offer of 50%, the applied form names ₹12.5 as saved. If something
  // else, such as a pass, takes the place of the offer, the same offer reads 50% Off.
  const { isApplied, discountAmount, discountPercent } = selectedOffer;
  const saved = sentenceCase(translationFn(textKeys.saved));
  // Nested in the text below, so that the bold code flows and wraps with the sentence.
  const code = <AppText style={text.bodyBold}>{getCode(selectedOffer)}</AppText>;
  return (
    <View testID="registration.offer" style={styles.card}>
      <AppText role="heading" style={text.subHeadlineBold}>
        {translationFn(textKeys.bestOfferForYou)}
      </AppText>
      <View style={[styles.row, !isApplied && styles.idle]}>
        <Picture source={generalImages.icOffer} style={styles.offer} />
        <AppText style={[text.bodyMedium, styles.words]}>
          {isApplied
            ? `${saved} ${formatExactRupees(discountAmount)} ${translationFn(textKeys.with)} `
            : `${discountPercent}% ${translationFn(textKeys.off)} `}
          {code}
        </AppText>
        {isApplied ? (
          <AppText style={[text.bodyBold, { color: colors.labelsGreen }]}>
            {translationFn(textKeys.applied)}
          </AppText>
        ) : null}
      </View>
    </View>
  );
}
