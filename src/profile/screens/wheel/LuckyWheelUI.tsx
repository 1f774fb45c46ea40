/*
 * Draws the page of the wheel from what the controller hands it, and reports presses back through
 * callbacks. The body is the won prize, else the wheel, else the state of loading, and the foot
 * holds a button to match. Whether the prize is shown is worked out once and given to body and
 * button alike, so that the two change in the same render. The animated values come from the spin
 * hook and drive the opacity and the turn without a render for each frame. The balance alone is
 * read from the store.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import type { LoadedPhase } from '@/core/kit/createPages';
import type { Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { generalSlice } from '@/core/store/general';
import { useSlice } from '@/core/store/useSlice';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { QuizButtonSheets } from '@/quiz/parts/button/QuizButtonSheets';
import type { QuizSheets } from '@/quiz/parts/button/useQuizButton';
import type { QuizzesPress } from '@/quiz/parts/PrizedQuizzes';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';
import { NamedCount } from '@/widgets/NamedCount';
import { Page } from '@/widgets/page/Page';
import { PageBody } from '@/widgets/page/PageBody';
import { PageFoot } from '@/widgets/page/PageFoot';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import type { LuckyWheel, LuckyWheelOption } from '../../services/luckyWheelService';
import type { useSpin } from './useSpin';
import { Wheel } from './Wheel';
import { WonPrize } from './WonPrize';

type Props = {
  wheel?: LuckyWheel;
  loading: LoadedPhase;
  onRetry: () => void;
  /**
   * The controller sets it just when there is no wheel to draw, so a wheel spun on this visit
   * still shows its prize.
   */
  isAlreadySpun: boolean;
  /**
   * What remains of the hook: the phase and the animated values `turn`, `wheel` and `result`.
   */
  spinning: Omit<ReturnType<typeof useSpin>, 'spin' | 'spun'>;
  /**
   * Known as soon as the player's wheel is loaded, before any spin: it must not be shown on its
   * own account.
   */
  won?: LuckyWheelOption;
  prizedQuizzes: readonly Mcq[];
  sheets: QuizSheets;
  onSpinPress: () => void;
  onQuizPress: (press: QuizzesPress) => void;
  onClaimPress: () => void;
  onBackPress: () => void;
};

export function LuckyWheelUI(props: Props) {
  const { wheel, loading, isAlreadySpun, spinning, won, prizedQuizzes } = props;
  // The phase becomes 'won' after the claim has succeeded and the wheel has faded out. The prize
  // then takes its place at opacity 0 and fades in.
  const isWon = spinning.phase === 'won' && won !== undefined;
  return (
    <Page
      testID="wheel"
      startsBesideBar
      bar={{ hideTextAndBG: true, onBackPress: props.onBackPress }}
      foot={
        <PageFoot isClear>
          <View style={styles.footButton}>
            <FootButton {...props} isWon={isWon} />
          </View>
        </PageFoot>
      }
    >
      <PageBody scrollsInside>
        <ZelkBalance />
        {isWon ? (
          <Animated.View style={[styles.body, { opacity: spinning.result }]}>
            <WonPrize won={won} quizzes={prizedQuizzes} onQuizPress={props.onQuizPress} />
          </Animated.View>
        ) : wheel || isAlreadySpun ? (
          <Animated.View style={[styles.body, styles.centred, { opacity: spinning.wheel }]}>
            <Wheel options={wheel?.options} turn={spinning.turn} />
          </Animated.View>
        ) : (
          <AbsentState phase={loading} onRetry={props.onRetry} style={styles.body} />
        )}
      </PageBody>
      <QuizButtonSheets {...props.sheets} />
    </Page>
  );
}

/**
 * Reads the store itself, so an amount refreshed after a claim shows up without the controller.
 * Digits are grouped the Indian way: 150000 reads 1,50,000.
 */
function ZelkBalance() {
  const colors = useColors();
  const zelks = useSlice(generalSlice, (state) => state.zelkAmount);
  if (zelks === 0) return null;
  return (
    <View testID="wheel.zelks" style={[styles.balance, { backgroundColor: colors.fillTertiary }]}>
      <Picture source={generalImages.icZelk} style={styles.zelk} />
      <NamedCount name={textKeys.zelks} style={textStyles(colors).subHeadlineBold}>
        {zelks.toLocaleString('en-IN')}
      </NamedCount>
    </View>
  );
}

/**
 * The checks run from the end of the spin to its start. While the wheel loads or turns none of
 * them holds, and there is no button.
 */
function FootButton(props: Props & { isWon: boolean }) {
  const { wheel, isAlreadySpun, spinning, isWon, won, onQuizPress } = props;
  const { translationFn } = useCustomTranslation();
  if (isWon) {
    // The prize has been credited by now, so neither button claims anything: one leads to the
    // pass, the other to the list of quizzes, also after a spin that won nothing.
    return won?.discountOnFlowType === 'pass_plan' ? (
      <PrimaryButton
        testID="wheel.claim"
        title={translationFn(textKeys.claim)}
        onPress={props.onClaimPress}
      />
    ) : (
      <PrimaryButton
        testID="wheel.quizzes"
        title={translationFn(textKeys.viewAllQuizzes)}
        onPress={() => onQuizPress({ action: 'viewAll' })}
      />
    );
  }
  if (isAlreadySpun) {
    return (
      <PrimaryButton
        testID="wheel.claimed"
        title={translationFn(textKeys.alreadyClaimed)}
        disabled
        onPress={() => undefined}
      />
    );
  }
  // The button goes when the spin starts and comes back if the claim is refused, since the phase
  // is then 'ready' again.
  return wheel && spinning.phase === 'ready' ? (
    <PrimaryButton
      testID="wheel.spin"
      title={translationFn(textKeys.spin)}
      onPress={props.onSpinPress}
    />
  ) : null;
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  centred: { alignItems: 'center', justifyContent: 'center' },
  balance: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 8,
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderRadius: 20,
  },
  zelk: { width: 28, height: 28 },
  /** As high while the wheel turns and there is no button. */
  footButton: { minHeight: 50 },
});
