/*
 * Draws the ticket for the free week on a golden gradient, with a dashed edge that screen readers
 * skip. The length of the gift is a fixed text, not worked out from the date; the date is the only
 * thing that comes from outside.
 */
import { View } from 'react-native';
import { formatDateTime } from '@/core/kit/dates';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { GradientBackground } from '@/widgets/GradientBackground';
import { GoldText } from '../../parts/GoldText';
import { passTrialUIStyles } from './passTrialUIStyles';

/** The gift itself: what it is, and until when it lasts. */
export function TrialTicket({ validTill }: { validTill?: string }) {
  const colors = useColors();
  const styles = passTrialUIStyles(colors);
  const { translationFn } = useCustomTranslation();
  // The divider is a gradient that is transparent at both ends, so the line fades out towards the
  // sides.
  const { transparent, shadesSaffron } = colors;
  // Divider and date come and go together: while `validTill` is undefined or empty both are left
  // out, and the ticket is shorter. Only the day is shown, without the time.
  return (
    <GradientBackground
      testID="passTrial.ticket"
      colors={[colors.shadesDarkCoffee, colors.shadesGoldenBrown]}
      borderRadius={20}
      style={styles.ticket}
    >
      <View aria-hidden style={styles.ticketEdge} />
      <AppText style={styles.ticketText}>{translationFn(textKeys.unlockedTrialOf)}</AppText>
      <GoldText text={translationFn(textKeys.sevenDays)} fontSize={38} />
      <AppText style={styles.ticketPass}>{translationFn(textKeys.proPass)}</AppText>
      <AppText style={styles.ticketText}>{translationFn(textKeys.asAWelcomeGift)}</AppText>
      {validTill ? (
        <>
          <GradientBackground
            colors={[transparent, shadesSaffron, transparent]}
            style={styles.divider}
          />
          <AppText testID="passTrial.validTill" style={styles.ticketDate}>
            {`${translationFn(textKeys.validTill)} ${formatDateTime(validTill).date}`}
          </AppText>
        </>
      ) : null}
    </GradientBackground>
  );
}
