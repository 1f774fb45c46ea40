/*
 * Draws the card of the member's plan: its length, a line on the time that remains, and the
 * buttons to extend, pause or resume it. The props go on unchanged to the remaining line and the
 * buttons, and both look at isPaused first, so the resume date and the resume button appear
 * together. Nothing is stored here; a press calls a callback from the props.
 */
import { View } from 'react-native';
import { proPassImages } from '@/assets/images/proPass';
import { formatDateTime, getDayInIndia, getDaysLeft } from '@/core/kit/dates';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { GradientBackground } from '@/widgets/GradientBackground';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import type { PurchasedPlanProps } from './PurchasedPlanDetailUI';
import { purchasedPlanDetailUIStyles } from './purchasedPlanDetailUIStyles';

/** Plans longer than this, in days, do not show how many days are left. */
const LONGEST_COUNTED = 100;

export function PlanCard(props: PurchasedPlanProps) {
  // The default covers a plan that lacks the field, which then reads as 0 days.
  const { durationInDays = 0 } = props.plan;
  const colors = useColors();
  const styles = purchasedPlanDetailUIStyles(colors);
  const { translationFn } = useCustomTranslation();
  // A month counts as 30 days and the rest is dropped: 365 / 30 is 12.17, which shows as 12
  // months, and 90 days show as 3. Below 30 the result is 0, so 28 days stay 28 days.
  const inMonths = Math.floor(durationInDays / 30);
  const duration =
    inMonths > 0
      ? `${inMonths} ${translationFn(textKeys.months)}`
      : `${durationInDays} ${translationFn(textKeys.days)}`;
  return (
    <GradientBackground
      colors={[colors.shadesGoldenBrown, colors.shadesDarkCoffee]}
      direction={15}
      borderRadius={20}
      style={styles.plan}
    >
      <View style={styles.row}>
        <View style={styles.words}>
          <AppText style={styles.product}>{translationFn(textKeys.jorvaxen).toUpperCase()}</AppText>
          <AppText style={styles.pass}>{translationFn(textKeys.proPass).toUpperCase()}</AppText>
          <AppText style={styles.duration}>
            {`${duration} ${translationFn(textKeys.membership)}`}
          </AppText>
          <Remaining {...props} />
        </View>
        <Picture source={proPassImages.imgPlan} style={styles.planPicture} />
      </View>
      <Buttons {...props} />
    </GradientBackground>
  );
}

/** When a paused pass resumes, or for how many days it still runs. */
function Remaining({ plan, isPaused }: PurchasedPlanProps) {
  // The hooks below must stay above the early returns, because React needs the same hooks in the
  // same order at each render.
  const { durationInDays = 0, validTill = '', pausedTill } = plan;
  const styles = purchasedPlanDetailUIStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // Comes before the check on the plan's length, so that a long plan shows its resume date too. A
  // plan of 365 days has this line while paused and no line otherwise.
  if (isPaused) {
    // The end of the pause goes through getDayInIndia first, so the date shown is that of the day
    // it returns and not of the raw timestamp.
    const { date } = formatDateTime(getDayInIndia(pausedTill ?? ''));
    return (
      <AppText testID="purchasedPlan.resumesOn" style={styles.remaining}>
        {`${translationFn(textKeys.resumesOn)}: ${date}`}
      </AppText>
    );
  }
  // The limit itself is still counted: a plan of 100 days shows its days left, one of 101 does
  // not. It looks at the plan's full length and not at what remains, so a long plan gets no
  // countdown near its end either.
  if (durationInDays > LONGEST_COUNTED) return null;
  // Just 1 takes the singular text; 0 and 2 take the plural.
  const days = getDaysLeft(validTill);
  return (
    <AppText testID="purchasedPlan.daysLeft" style={styles.remaining}>
      {`${days} ${translationFn(days === 1 ? textKeys.dayLeft : textKeys.daysLeft)}`}
    </AppText>
  );
}

/**
 * Extend is offered in every state. Beside it stands resume while a pause runs or is agreed on,
 * else pause if the plan permits it, else nothing, and extend then fills the row.
 */
function Buttons(props: PurchasedPlanProps) {
  const { plan, isActive, isPaused, showLoader } = props;
  const colors = useColors();
  const styles = purchasedPlanDetailUIStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Without as const, look would widen to string and no longer be the literal that a button's look
  // is declared with.
  const outlined = { look: 'outlined', color: colors.nonAdaptableLightText } as const;
  // Three conditions must hold: the pass is active, the plan allows pausing, and days are left.
  // With 5 days available the button shows; with 0, or with the field missing, it does not.
  const canPause = isActive && plan.isPausingPassAllowed && Boolean(plan.totalPauseDaysAvailable);
  return (
    <View style={styles.buttons}>
      <PrimaryButton
        testID="purchasedPlan.extend"
        title={translationFn(textKeys.extend)}
        onPress={props.navigateToPassDetail}
        style={styles.button}
      />
      {isPaused ? (
        // Also on a plan that cannot be paused: the pause may be older than the plan.
        <PrimaryButton
          {...outlined}
          testID="purchasedPlan.resume"
          title={translationFn(textKeys.resumeMembership)}
          isBusy={showLoader}
          onPress={props.resumeMembership}
          style={styles.button}
        />
      ) : canPause ? (
        <PrimaryButton
          {...outlined}
          testID="purchasedPlan.pause"
          title={translationFn(textKeys.pauseMembership)}
          onPress={props.navigateToPauseMembership}
          style={styles.button}
        />
      ) : null}
    </View>
  );
}
