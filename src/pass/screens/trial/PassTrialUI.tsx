/*
 * Lays out the trial screen from props, keeping no state of its own. The page body stacks the
 * benefits, the panel and the welcome, and the foot offers the buttons that fit the moment. As the
 * claim and the animation move on, the props change which layers exist: the benefits are mounted
 * once the pass is claimed, still covered, and come to light when the welcome is gone and the
 * panel shrinks.
 */
import { View } from 'react-native';
import type { PlanBenefits } from '@/core/services/records/pass';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { Page } from '@/widgets/page/Page';
import { PageFoot } from '@/widgets/page/PageFoot';
import { PageScroll } from '@/widgets/page/PageScroll';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { ShadowCard } from '@/widgets/ShadowCard';
import { PassBenefits } from '../../parts/PassBenefits';
import { passTrialUIStyles } from './passTrialUIStyles';
import { TrialTicket } from './TrialTicket';
import type { PassTrialAnimation } from './usePassTrialAnimation';
import type { TrialPhase } from './useTrialClaim';
import { Welcome, WelcomePanel } from './WelcomePanel';

/**
 * The animated values travel together with the state of the claim, and the whole bundle is handed
 * on to the foot, the panel and the welcome.
 */
export type PassTrialProps = PassTrialAnimation & {
  phase: TrialPhase;
  /** Why the pass has not come; empty when nothing is wrong. */
  problem: string;
  userName: string;
  benefits?: PlanBenefits;
  /**
   * May be missing; the ticket then leaves out its date.
   */
  validTill?: string;
  onRetryPress: () => void;
  /**
   * Serves both "skip" after a problem and "Okay, got it!" otherwise.
   */
  onExplorePress: () => void;
};

export function PassTrialUI(props: PassTrialProps) {
  // The benefits start 20 below the panel's final height, not its present one, so they stay put
  // while it shrinks. In a window 800 high that is 0.32 × 800 + 20 = 276.
  const { phase, panelEndHeight, gradientRadiusChanged, benefits, validTill } = props;
  const styles = passTrialUIStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // Order matters in the body: later siblings are drawn over earlier ones, so the panel must
  // follow the benefits and the welcome must follow the panel. The welcome is removed when its
  // fade has finished, just as the panel begins to shrink.
  return (
    <Page testID="passTrial" foot={<Foot {...props} />}>
      <View style={styles.body}>
        {phase === 'claimed' ? (
          <PageScroll contentContainerStyle={[styles.content, { paddingTop: panelEndHeight + 20 }]}>
            <TrialTicket validTill={validTill} />
            <PassBenefits
              testID="passTrial.benefits"
              title={translationFn(textKeys.benefitOfHavingProPass)}
              benefits={benefits}
            />
          </PageScroll>
        ) : null}
        <WelcomePanel {...props} />
        {gradientRadiusChanged ? null : <Welcome {...props} />}
      </View>
    </Page>
  );
}

/** The foot has no ground of its own while the panel lies behind it. */
function Foot(props: PassTrialProps) {
  const { problem, heightAnimationCompleted, onRetryPress, onExplorePress } = props;
  const colors = useColors();
  const styles = passTrialUIStyles(colors);
  const { translationFn } = useCustomTranslation();
  // An empty text means no trouble, which includes the time of waiting: the player can go on
  // before the answer. "Try again" sets the phase back to claiming, so this branch gives way to
  // the single button at once.
  if (problem) {
    return (
      <PageFoot isClear>
        {/* "Okay, got it!" soon takes the lower place: a second press on "Try again" must not hit it. */}
        <View style={styles.choice}>
          <PrimaryButton
            testID="passTrial.retry"
            title={translationFn(textKeys.tryAgain)}
            onPress={onRetryPress}
          />
          <PrimaryButton
            testID="passTrial.skip"
            look="outlined"
            color={colors.nonAdaptableLightText}
            title={translationFn(textKeys.skip)}
            onPress={onExplorePress}
          />
        </View>
      </PageFoot>
    );
  }
  // `heightAnimationCompleted` is 0 until the panel has reached its final height and 1 from then
  // on, when the foot gets a ground of its own.
  return (
    <PageFoot isClear={!heightAnimationCompleted}>
      <ShadowCard shadowSize={3} shadowColor={colors.shadesDarkOrange}>
        <PrimaryButton
          testID="passTrial.explore"
          title={translationFn(textKeys.okayGotIt)}
          onPress={onExplorePress}
          style={styles.button}
        />
      </ShadowCard>
    </PageFoot>
  );
}
