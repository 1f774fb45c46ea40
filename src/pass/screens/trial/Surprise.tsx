/*
 * Shows the middle of the welcome: a rocking gift box that gives way to the emblem, with the words
 * of membership around it. A single scale value, running from 0 to 1, fades the words in, fades
 * the box out and makes the emblem grow, so the three cannot drift apart. Sizes follow the window,
 * and a problem is shown in the place of the words.
 */
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { proPassImages } from '@/assets/images/proPass';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Confetti } from '../../parts/Confetti';
import { Glow } from '../../parts/Glow';
import { GoldText } from '../../parts/GoldText';
import { GiftBox } from './GiftBox';
import type { PassTrialProps } from './PassTrialUI';
import { passTrialUIStyles } from './passTrialUIStyles';

/** A gift box while the pass is being claimed, then "You are a PRO member" with the emblem. */
export function Surprise(props: PassTrialProps) {
  const { phase, problem, proIconScaleAnimatedValue: scale } = props;
  const styles = passTrialUIStyles(useColors());
  const { width, height } = useWindowDimensions();
  const { translationFn } = useCustomTranslation();
  // Bound by both sides of the window, so the words fit a low one too: 400 × 800 gives min(60, 56)
  // = 56, and the second word moves up by 11.2.
  const letters = Math.min(width * 0.15, height * 0.07);
  // Text of opacity 0 would still be read out, so it is hidden from screen readers until the pass
  // has come.
  const isSecret = phase !== 'claimed';
  // The scale springs beyond 1 before it settles; the clamp holds the opacity at 1 meanwhile.
  const opacity = scale.interpolate({
    inputRange: [0, 1],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  // The problem is laid over the still invisible words, which keep their room, so nothing shifts
  // when it comes or goes.
  return (
    <>
      <Animated.View aria-hidden={isSecret} style={{ opacity }}>
        <AppText style={styles.youAreA}>{translationFn(textKeys.youAreA)}</AppText>
      </Animated.View>
      <Stage {...props} />
      <View style={styles.member}>
        <Animated.View aria-hidden={isSecret} style={{ opacity }}>
          <GoldText text={translationFn(textKeys.pro)} fontSize={letters} />
          <GoldText
            text={translationFn(textKeys.member)}
            fontSize={letters}
            style={{ marginTop: -letters * 0.2 }}
          />
        </Animated.View>
        {problem ? (
          <AppText testID="passTrial.problem" role="alert" style={styles.problem}>
            {problem}
          </AppText>
        ) : null}
      </View>
    </>
  );
}

function Stage(props: PassTrialProps) {
  // The rotation value is used as a horizontal scale from -1 to 1: the emblem begins mirrored,
  // narrows to nothing at 0 and opens the right way round, which looks like a turn about its
  // upright axis.
  const { proIconScaleAnimatedValue: scale, proIconRotationAnimatedValue: scaleX } = props;
  const styles = passTrialUIStyles(useColors());
  const { width, height } = useWindowDimensions();
  // A window of 360 × 800 gives min(180, 200) = 180, and a glow of 360.
  const side = Math.min(width / 2, height / 4);
  // The box is gone when the emblem has reached 0.3 of its size; at 0.15 it is half faded. The
  // clamp keeps the opacity from falling below 0 after that.
  const opacity = scale.interpolate({
    inputRange: [0, 0.3],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });
  // The emblem stays in the layout even at scale 0, since a transform takes no room away, and so
  // gives the stage its height from the start. The box fills that same space, and stands still
  // while there is a problem.
  return (
    <View style={styles.stage}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.centred, { opacity }]}>
        <GiftBox isWaiting={!props.problem} />
      </Animated.View>
      <Animated.View style={[styles.emblem, { transform: [{ scale }] }]}>
        <Glow size={side * 2} />
        <Animated.Image
          source={proPassImages.imgEmblem}
          style={{ width: side, height: side, transform: [{ scaleX }] }}
        />
        <Picture
          source={proPassImages.imgEmblemBase}
          resizeMode="contain"
          style={[styles.ribbon, { width: width * 0.35 }]}
        />
      </Animated.View>
      <Confetti progress={props.confettiAnimatedValue} />
    </View>
  );
}
