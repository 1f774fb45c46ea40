import { ScrollView, View } from 'react-native';
import type { PlanBenefits } from '@/core/services/records/pass';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { useFoot } from '@/widgets/layers/useFoot';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { ShadowCard } from '@/widgets/ShadowCard';
import { PassBenefits } from '../../parts/PassBenefits';
import { passTrialUIStyles } from './passTrialUIStyles';
import { TrialTicket } from './TrialTicket';
import type { PassTrialAnimation } from './usePassTrialAnimation';
import { WelcomePanel } from './WelcomePanel';

export type TrialPhase = 'claiming' | 'claimed' | 'refused' | 'unanswered';

export type PassTrialProps = PassTrialAnimation & {
  phase: TrialPhase;
  /** Why the pass has not come; empty when nothing is wrong. */
  problem: string;
  userName: string;
  benefits?: PlanBenefits;
  validTill?: string;
  onRetryPress: () => void;
  onExplorePress: () => void;
};

export function PassTrialUI(props: PassTrialProps) {
  const { phase, panelEndHeight, benefits, validTill } = props;
  const colors = useColors();
  const styles = passTrialUIStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { bottom } = useInsets();
  return (
    <View testID="passTrial" style={styles.screen}>
      {phase === 'claimed' ? (
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[
            styles.content,
            { paddingTop: panelEndHeight + 20, paddingBottom: 110 + bottom },
          ]}
        >
          <TrialTicket validTill={validTill} />
          <PassBenefits
            testID="passTrial.benefits"
            title={translationFn(textKeys.benefitOfHavingProPass)}
            benefits={benefits}
          >
            <AppText style={[text.captionRegular, text.labelsSecondary]}>
              {translationFn(textKeys.benefitAreCalculatedForSixMonthPass)}
            </AppText>
          </PassBenefits>
        </ScrollView>
      ) : null}
      <View style={[styles.barGround, { height: 84 + bottom }]} />
      <WelcomePanel {...props} />
      <View onLayout={useFoot()} style={[styles.bar, { paddingBottom: 16 + bottom }]}>
        <Buttons {...props} />
      </View>
    </View>
  );
}

function Buttons({ problem, onRetryPress, onExplorePress }: PassTrialProps) {
  const colors = useColors();
  const styles = passTrialUIStyles(colors);
  const { translationFn } = useCustomTranslation();
  if (problem) {
    return (
      <>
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
      </>
    );
  }
  return (
    <ShadowCard shadowSize={3} shadowColor={colors.shadesDarkOrange}>
      <PrimaryButton
        testID="passTrial.explore"
        title={translationFn(textKeys.okayGotIt)}
        onPress={onExplorePress}
        style={styles.button}
      />
    </ShadowCard>
  );
}
