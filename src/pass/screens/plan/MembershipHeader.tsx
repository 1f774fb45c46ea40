/*
 * Heads the plan screen with the words for a pro member, the moment until which the pass is valid,
 * and a label while it is active. Whether it is active is handed in and not worked out from the
 * date shown, so a pass can have a later end date and still lack the label.
 */
import { View } from 'react-native';
import { formatDateTime } from '@/core/kit/dates';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import type { PurchasedPlanProps } from './PurchasedPlanDetailUI';
import { purchasedPlanDetailUIStyles } from './purchasedPlanDetailUIStyles';

/**
 * Picked from the screen's own props, so the types stay in step when those change.
 */
type Props = Pick<PurchasedPlanProps, 'plan' | 'isActive'>;

/** Until when the membership runs, and whether its benefits hold today. */
export function MembershipHeader({ plan, isActive }: Props) {
  const colors = useColors();
  const styles = purchasedPlanDetailUIStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Called without a pattern, unlike on the pause screen, and both the date and the time of the
  // result are shown.
  const { date, time } = formatDateTime(plan.validTill ?? '');
  return (
    <View style={styles.header}>
      <View style={styles.words}>
        <AppText role="heading" style={styles.member}>
          {`${translationFn(textKeys.pro)} ${translationFn(textKeys.member)}`.toUpperCase()}
        </AppText>
        <AppText testID="purchasedPlan.validTill" style={[text.bodyMedium, text.labelsSecondary]}>
          {`${translationFn(textKeys.validTill)} ${date} ${time}`}
        </AppText>
      </View>
      {isActive ? (
        <AppText testID="purchasedPlan.active" style={styles.active}>
          {translationFn(textKeys.active).toUpperCase()}
        </AppText>
      ) : null}
    </View>
  );
}
