/*
 * Draws the sales page from props alone. With a pass it scrolls through the saving card, the
 * benefits, a card for each plan that has benefits, and the claiming steps; without one it shows
 * the phase and a way to retry. Presses on a card travel up through the callbacks together with
 * their plan. The detail sheet stands outside that choice, next to the scrolling body.
 */
import { View } from 'react-native';
import { proPassImages } from '@/assets/images/proPass';
import type { LoadedPhase } from '@/core/kit/createPages';
import { isFilled } from '@/core/kit/isFilled';
import { formatExactRupees } from '@/core/kit/money';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';
import { AppText } from '@/widgets/AppText';
import { GradientBackground } from '@/widgets/GradientBackground';
import { Page } from '@/widgets/page/Page';
import { PageScroll } from '@/widgets/page/PageScroll';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';
import { PassBenefits } from '../../parts/PassBenefits';
import { PassInstructions } from '../../parts/PassInstructions';
import { passInstructionTable } from '../../parts/passInstructionTable';
import type { ReadyPass, ReadyPlan } from '../../rules/passRecord';
import { passDetailUIStyles } from './passDetailUIStyles';
import { PlanCard } from './PlanCard';
import { PlanDetailSheet } from './PlanDetailSheet';

type Props = {
  /**
   * Decides between body and absent state, and the bar has no title while it is undefined. The
   * back button works in both cases.
   */
  passesInfo?: ReadyPass;
  /**
   * Read only while there is no pass; once passesInfo is set, the phase no longer affects the
   * page.
   */
  phase: LoadedPhase;
  /**
   * Undefined until an info button is pressed, and the sheet renders nothing until then.
   */
  selectedPlan?: ReadyPlan;
  bottomSheetModalRef: BottomSheetRef;
  onRetry: () => void;
  onBackPress: () => void;
  openPassPaymentScreen: (plan: ReadyPlan) => void;
  openPlanDetailBottomSheet: (plan: ReadyPlan) => void;
};

/**
 * Body gets passesInfo a second time after the spread because the check narrows the local
 * constant, not the optional field inside props.
 */
export function PassDetailUI(props: Props) {
  const { passesInfo, phase, onRetry, onBackPress } = props;
  const styles = passDetailUIStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <Page
      testID="passDetail"
      bar={{ title: passesInfo && translationFn(textKeys.proPass), onBackPress }}
    >
      {passesInfo ? (
        <Body {...props} passesInfo={passesInfo} />
      ) : (
        <AbsentState phase={phase} onRetry={onRetry} style={styles.absent} />
      )}
      <PlanDetailSheet plan={props.selectedPlan} bottomSheetRef={props.bottomSheetModalRef} />
    </Page>
  );
}

/**
 * Plans whose benefits are not filled get no card, so fewer cards than plans may show. Each
 * callback closes over its own plan, which is why PlanCard can call onSelect and onInfoPress
 * without arguments.
 */
function Body(props: Props & { passesInfo: ReadyPass }) {
  const { plansArray } = props.passesInfo;
  const styles = passDetailUIStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // The first plan alone supplies the headline amount and the benefit list, so the order of
  // plansArray matters: with worths of 500 and then 900, the card shows 500. The array must hold
  // at least one plan, since taking fields from undefined throws. If the first plan has no filled
  // benefits, the list is left out but the amount still shows.
  const [{ parsedBenefitsObject, benefitsWorthPrice }] = plansArray;
  return (
    <PageScroll contentContainerStyle={styles.body}>
      <SavingCard maxPlanBenefit={benefitsWorthPrice} />
      {isFilled(parsedBenefitsObject) ? (
        <PassBenefits
          testID="passDetail.benefits"
          title={translationFn(textKeys.whatYouGet)}
          benefits={parsedBenefitsObject}
          hasPause
        />
      ) : null}
      <View style={styles.plans}>
        {plansArray.map((plan) =>
          isFilled(plan.parsedBenefitsObject) ? (
            <PlanCard
              key={plan._id}
              plan={plan}
              onSelect={() => props.openPassPaymentScreen(plan)}
              onInfoPress={() => props.openPlanDetailBottomSheet(plan)}
            />
          ) : null,
        )}
      </View>
      <PassInstructions
        title={translationFn(textKeys.howToClaim)}
        instructions={passInstructionTable.passClaimInstructions}
      />
    </PageScroll>
  );
}

/**
 * Builds one sentence from translated pieces around the amount, in an order fixed here. The pass
 * name is nested text, so it flows within the line but takes its own font and colour.
 */
function SavingCard({ maxPlanBenefit }: { maxPlanBenefit: number }) {
  const colors = useColors();
  const styles = passDetailUIStyles(colors);
  const { translationFn } = useCustomTranslation();
  // JSX drops the line breaks between these pieces, so the spaces are written into the strings
  // that surround the pass name.
  const { get, proPass, andSaveUpto, onPrizedQuizRegistrations } = textKeys;
  return (
    <GradientBackground
      colors={[colors.shadesGoldenBrown, colors.shadesDarkCoffee]}
      direction={15}
      borderRadius={20}
      style={styles.saving}
    >
      <View style={styles.savingWords}>
        <AppText style={styles.savingText}>
          {`${translationFn(get)} `}
          <AppText style={styles.savingPass}>{translationFn(proPass)}</AppText>
          {` ${translationFn(andSaveUpto)}`}
        </AppText>
        <AppText style={styles.savingAmount}>{formatExactRupees(maxPlanBenefit)}</AppText>
        <AppText style={styles.savingText}>{translationFn(onPrizedQuizRegistrations)}</AppText>
      </View>
      <Picture source={proPassImages.imgSaving} style={styles.savingPicture} />
    </GradientBackground>
  );
}
