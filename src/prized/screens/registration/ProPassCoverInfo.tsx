/*
 * Draws a note for a member whose pass does not count for this quiz, with the date on which the
 * pass ends. Everyone else sees nothing. Membership and validity come from the pass manager, the
 * start of the quiz from the prop.
 */
import { View } from 'react-native';
import { formatDateTime } from '@/core/kit/dates';
import { formatString } from '@/core/kit/text';
import type { Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { usePassManager } from '@/pass/services/passManager';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { prizedQuizRegistrationStyles } from './prizedQuizRegistrationStyles';

/** Tells a member why the pass does not help: it ends before the quiz starts. */
export function ProPassCoverInfo({ quiz }: { quiz?: Mcq }) {
  const colors = useColors();
  const styles = prizedQuizRegistrationStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { isUserPassMember, isFlowEligibleForPassBenefit, passPurchasedInfo } = usePassManager();
  // Two cases need no note: no membership at all, and a pass that still counts at the start of the
  // quiz. The return stands after the hooks, which have to run each time.
  if (!isUserPassMember() || isFlowEligibleForPassBenefit(quiz?.startDate)) return null;
  const { date } = formatDateTime(passPurchasedInfo?.validTill ?? '');
  const info = translationFn(textKeys.proPassPlanQuizCoverPlaceholderInfo);
  return (
    <View testID="registration.passEnds" style={[styles.card, styles.row]}>
      <Icon name="info" color={colors.shadesAmber} />
      <AppText style={[textStyles(colors).bodyMedium, styles.words]}>
        {formatString(info, { validTillDate: date })}
      </AppText>
    </View>
  );
}
