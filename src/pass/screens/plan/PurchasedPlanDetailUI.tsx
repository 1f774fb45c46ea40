import { ScrollView, View } from 'react-native';
import type { PassPurchasedInfo } from '@/core/services/records/pass';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { textKeys } from '@/texts/textKeys';
import { TopBar } from '@/widgets/TopBar';
import { CommunityInvitation } from '../../parts/CommunityInvitation';
import { PassBanner } from '../../parts/PassBanner';
import { PassBenefits } from '../../parts/PassBenefits';
import { PassInstructions } from '../../parts/PassInstructions';
import { passInstructionTable } from '../../parts/passInstructionTable';
import { isFilled } from '../../rules/passRecord';
import { MembershipHeader } from './MembershipHeader';
import { PlanCard } from './PlanCard';
import { purchasedPlanDetailUIStyles } from './purchasedPlanDetailUIStyles';
import { Savings } from './Savings';

export type PurchasedPlanProps = {
  plan: Partial<PassPurchasedInfo>;
  /** Whether the benefits hold today. */
  isActive: boolean;
  /** Whether there is a pause, be it to come. */
  isPaused: boolean;
  /** While the pass is being resumed. */
  showLoader: boolean;
  navigateToPassDetail: () => void;
  navigateToPauseMembership: () => void;
  resumeMembership: () => void;
  onBackPress: () => void;
};

export function PurchasedPlanDetailUI(props: PurchasedPlanProps) {
  const { plan, onBackPress } = props;
  const styles = purchasedPlanDetailUIStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const { top, bottom } = useInsets();
  return (
    <View testID="purchasedPlan" style={styles.screen}>
      <TopBar title={translationFn(textKeys.planDetail)} onBackPress={onBackPress} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.body, { paddingTop: 72 + top, paddingBottom: 24 + bottom }]}
      >
        <MembershipHeader {...props} />
        <PlanCard {...props} />
        <Savings plan={plan} />
        <CommunityInvitation />
        <PassBanner />
        {isFilled(plan.parsedBenefitsObject) ? (
          <PassBenefits
            title={translationFn(textKeys.currentBenefits).toUpperCase()}
            benefits={plan.parsedBenefitsObject}
          />
        ) : null}
        <PassInstructions
          title={translationFn(textKeys.howToClaim).toUpperCase()}
          instructions={passInstructionTable.passClaimInstructions}
        />
      </ScrollView>
    </View>
  );
}
