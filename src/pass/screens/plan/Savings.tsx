/*
 * Shows the money the pass has saved, first as a total and then for two kinds of quiz
 * registration. The total is the plan's own figure and not the sum of the two rows, so the rows
 * need not add up to it. Each row looks up its count and its amount in two maps of the plan under
 * the same flow key.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { proPassImages } from '@/assets/images/proPass';
import { conditionalString } from '@/core/config/conditionalString';
import { formatExactRupees } from '@/core/kit/money';
import type { PassPurchasedInfo } from '@/core/services/records/pass';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { purchasedPlanDetailUIStyles } from './purchasedPlanDetailUIStyles';

/**
 * Used for the whole section and, with three more props, for each row, so that a row can do its
 * own lookups.
 */
type Props = { plan: Partial<PassPurchasedInfo> };

/** What the pass has saved in all, and with each kind of quiz. */
export function Savings({ plan }: Props) {
  const colors = useColors();
  const styles = purchasedPlanDetailUIStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // These two strings are the keys into the plan's maps; a key that does not match an entry there
  // gives a row of zeros and no error.
  const { prizedMcqRegistration, prizedExclusiveMcqRegistration } = conditionalString;
  return (
    <View style={styles.savings}>
      <View>
        <AppText role="heading" style={[text.bodyBold, text.labelsSecondary]}>
          {translationFn(textKeys.savingsTillNow).toUpperCase()}
        </AppText>
        <AppText testID="purchasedPlan.savings" style={text.extraLargeHeadlineExtraBold}>
          {formatExactRupees(plan.totalSavings ?? 0)}
        </AppText>
      </View>
      <View style={styles.card}>
        <Saving
          plan={plan}
          flow={prizedMcqRegistration}
          icon={<Picture source={proPassImages.imgPrizedQuiz} style={styles.savingIcon} />}
          name={translationFn(textKeys.prizedQuizzes)}
        />
        <View style={styles.line} />
        <Saving
          plan={plan}
          flow={prizedExclusiveMcqRegistration}
          icon={<ProBadge />}
          name={translationFn(textKeys.proPassQuizzes)}
        />
      </View>
    </View>
  );
}

/**
 * Stands where the other row has a picture and takes the same size from savingIcon. It is hidden
 * from screen readers because the row's name beside it already says what the row is about.
 */
function ProBadge() {
  const styles = purchasedPlanDetailUIStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <View aria-hidden style={[styles.savingIcon, styles.badge]}>
      <AppText style={styles.badgeText}>
        {translationFn(textKeys.proPassQuiz).toUpperCase()}
      </AppText>
    </View>
  );
}

/**
 * One row of the card. The flow selects the numbers, while the icon and the name are purely what
 * is shown, so the caller must pass a matching set.
 */
function Saving({
  plan,
  flow,
  icon,
  name,
}: Props & { flow: string; icon: ReactNode; name: string }) {
  const colors = useColors();
  const styles = purchasedPlanDetailUIStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Covers a plan without the map as well as a map without this flow; both read as 0. With 3
  // registrations stored under the flow the row shows 3, and the amount is looked up in the same
  // way.
  const count = plan.totalSavingsFlowsCountInfo?.[flow] ?? 0;
  return (
    <View style={styles.row}>
      {icon}
      <View style={styles.words}>
        <AppText style={text.subHeadlineBold}>{name}</AppText>
        <AppText style={[text.bodyMedium, text.labelsSecondary]}>
          {`${translationFn(textKeys.registered)}: ${count}`}
        </AppText>
      </View>
      <AppText style={text.headlineBold}>
        {formatExactRupees(plan.totalFlowWiseSavingsInfo?.[flow] ?? 0)}
      </AppText>
    </View>
  );
}
