/*
 * Lays out the whole plan screen as one scrolled column: header, plan card, savings, invitation,
 * banner, benefits and instructions. It holds no state; the controller's props are spread into the
 * header and the card, while the savings receive just the plan.
 */
import { isFilled } from '@/core/kit/isFilled';
import type { PassPurchasedInfo } from '@/core/services/records/pass';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { Page } from '@/widgets/page/Page';
import { PageScroll } from '@/widgets/page/PageScroll';
import { CommunityInvitation } from '../../parts/CommunityInvitation';
import { PassBanner } from '../../parts/PassBanner';
import { PassBenefits } from '../../parts/PassBenefits';
import { PassInstructions } from '../../parts/PassInstructions';
import { passInstructionTable } from '../../parts/passInstructionTable';
import { MembershipHeader } from './MembershipHeader';
import { PlanCard } from './PlanCard';
import { purchasedPlanDetailUIStyles } from './purchasedPlanDetailUIStyles';
import { Savings } from './Savings';

/**
 * The header's props are picked from this type and the card takes it whole, so a change here
 * reaches them both. The plan is partial, and the parts that read it supply their own defaults.
 */
export type PurchasedPlanProps = {
  plan: Partial<PassPurchasedInfo>;
  /** Whether the benefits hold today. */
  isActive: boolean;
  /** Whether a pause runs or has been agreed on. */
  isPaused: boolean;
  /** While the pass is being resumed. */
  showLoader: boolean;
  /**
   * Behind the extend button, which is there whether or not the pass is active or paused.
   */
  navigateToPassDetail: () => void;
  /**
   * Can be reached only while the pass is active, not paused, and has pause days left.
   */
  navigateToPauseMembership: () => void;
  /**
   * Takes the place of the pause button's action while isPaused is true.
   */
  resumeMembership: () => void;
  onBackPress: () => void;
};

/**
 * The benefits are left out, title included, when the plan brings none. The instructions on how to
 * claim come from a fixed table and do not depend on the plan.
 */
export function PurchasedPlanDetailUI(props: PurchasedPlanProps) {
  const { plan, onBackPress } = props;
  const styles = purchasedPlanDetailUIStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <Page testID="purchasedPlan" bar={{ title: translationFn(textKeys.planDetail), onBackPress }}>
      <PageScroll contentContainerStyle={styles.body}>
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
      </PageScroll>
    </Page>
  );
}
