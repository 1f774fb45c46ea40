import { Animated, StyleSheet, View } from 'react-native';
import { proPassImages } from '@/assets/images/proPass';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { GradientBackground } from '@/widgets/GradientBackground';
import { usePageRoom } from '@/widgets/page/usePageRoom';
import { GoldText } from '../../parts/GoldText';
import type { PassTrialProps } from './PassTrialUI';
import { passTrialUIStyles } from './passTrialUIStyles';
import { Surprise } from './Surprise';

/** The ground of the welcome: it covers the page, and shrinks to the head of the benefits. */
export function WelcomePanel(props: PassTrialProps) {
  const { gradientRadiusChanged, heightAnimationCompleted } = props;
  const colors = useColors();
  const styles = passTrialUIStyles(colors);
  return (
    <Animated.View
      style={[
        styles.panel,
        { height: props.gradientSectionHeightAnimatedValue },
        gradientRadiusChanged && styles.roundPanel,
      ]}
    >
      {/* Built anew at its final height: on phones a gradient keeps the size that it began with. */}
      <GradientBackground
        key={heightAnimationCompleted}
        colors={[colors.shadesDarkCoffee, colors.shadesGoldenBrown]}
        direction={260}
        style={StyleSheet.absoluteFill}
      />
      <MemberRow {...props} />
    </Animated.View>
  );
}

function MemberRow(props: PassTrialProps) {
  const { proContentHalfOpacityAnimatedValue: opacity, panelEndHeight: height } = props;
  const styles = passTrialUIStyles(useColors());
  const { top: paddingTop } = usePageRoom();
  const { translationFn } = useCustomTranslation();
  return (
    <Animated.View
      aria-hidden={!props.gradientRadiusChanged}
      style={[styles.memberRow, { opacity, height, paddingTop }]}
    >
      <Picture source={proPassImages.imgEmblem} style={styles.smallEmblem} />
      <View>
        <SnugGoldText text={translationFn(textKeys.pro)} />
        <SnugGoldText text={translationFn(textKeys.member)} />
      </View>
    </Animated.View>
  );
}

/** Text drawn as SVG has no width of its own, so an invisible copy in plain text gives it one. */
function SnugGoldText({ text }: { text: string }) {
  const styles = passTrialUIStyles(useColors());
  return (
    <View style={styles.snug}>
      <AppText aria-hidden style={styles.copy}>
        {text.toUpperCase()}
      </AppText>
      <GoldText text={text} fontSize={30} style={StyleSheet.absoluteFill} />
    </View>
  );
}

/** Greets the player, and shows what the gift is once it has come. */
export function Welcome(props: PassTrialProps) {
  const { userName, proContentFullOpacityAnimatedValue: opacity } = props;
  const styles = passTrialUIStyles(useColors());
  const { top: paddingTop } = usePageRoom();
  const { translationFn } = useCustomTranslation();
  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.welcome, { opacity, paddingTop }]}>
      <GoldText text={translationFn(textKeys.welcome)} fontSize={30} />
      <AppText role="heading" numberOfLines={2} style={styles.name}>
        {userName}
      </AppText>
      <Surprise {...props} />
    </Animated.View>
  );
}
