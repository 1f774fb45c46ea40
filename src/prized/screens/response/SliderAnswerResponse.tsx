/*
 * Shows a slider question after the event: a track with its two end values, the player's number as
 * a thumb with a bubble, and the right number or range below. Without a chosen number the thumb is
 * left out and a "not attempted" note stands beside the solution.
 */
import { View } from 'react-native';
import { animations } from '@/assets/lottie';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import type { AnswerTask } from '@/live/rules/answerTask';
import { LottieView } from '@/platform/LottieView';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { questionResponseStyles, THUMB } from './questionResponseStyles';

type Props = {
  /**
   * Narrows the union of tasks to the slider kind, which is what makes the end values and the
   * correct pair available here.
   */
  task: Extract<AnswerTask, { kind: 'slider' }>;
  /** 0 is a number like any other. */
  chosen?: number;
};

/** The number that the player chose on its scale, and what was right. */
export function SliderAnswerResponse({ task, chosen }: Props) {
  const colors = useColors();
  const styles = questionResponseStyles(colors);
  const { bodySemiBold } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // The choice is compared with undefined, not tested for truth, or a chosen 0 would pass for no
  // attempt. The extra space above the track is added just when there is a bubble to fill it.
  return (
    <View>
      <View style={[styles.scale, chosen !== undefined && styles.scaleWithBubble]}>
        <View style={styles.track} />
        {chosen === undefined ? null : <Thumb task={task} chosen={chosen} />}
      </View>
      <View style={styles.ends}>
        <AppText style={bodySemiBold}>{task.minValue}</AppText>
        <AppText style={bodySemiBold}>{task.maxValue}</AppText>
      </View>
      <View style={styles.ends}>
        <Solution correct={task.correct} />
        {chosen === undefined ? (
          <AppText style={bodySemiBold}>{translationFn(textKeys.notAttempted)}</AppText>
        ) : null}
      </View>
    </View>
  );
}

/**
 * `Required` makes the choice a definite number, so the caller has to rule out undefined first.
 */
function Thumb({ task: { minValue, maxValue, correct }, chosen }: Required<Props>) {
  const styles = questionResponseStyles(useColors());
  const range = maxValue - minValue;
  // The place on the scale from 0 to 1: on a scale of 10 to 50, a choice of 20 gives 10 / 40 =
  // 0.25. Choices beyond the ends are held at the ends, and a scale without length gives 0 instead
  // of a division by zero.
  const share = range > 0 ? Math.min(Math.max((chosen - minValue) / range, 0), 1) : 0;
  // Both ends belong to the right range: with 10 to 20, choosing 10 or 20 is correct.
  const isCorrect = correct !== undefined && correct[0] <= chosen && chosen <= correct[1];
  // The negative margin keeps the thumb within the track. At 0.25 it starts at 25% less 10 of its
  // 40 units; at 1 it starts at 100% less 40, flush with the right end.
  return (
    <View
      testID={`response.slider.${isCorrect ? 'correct' : 'wrong'}`}
      style={[styles.thumb, { left: `${share * 100}%`, marginLeft: -share * THUMB }]}
    >
      <View style={styles.bubble}>
        <AppText style={styles.bubbleText}>{chosen}</AppText>
        <View style={styles.pointer} />
      </View>
      <LottieView source={isCorrect ? animations.correct : animations.wrong} style={styles.fill} />
    </View>
  );
}

function Solution({ correct }: Pick<Props['task'], 'correct'>) {
  const styles = questionResponseStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // Nothing is claimed about the solution when the task does not carry one.
  if (!correct) return null;
  const [from, to] = correct;
  // Equal ends mean a single right number: 5 and 5 print as 5, while 5 and 8 print as 5-8.
  const text =
    from === to
      ? `${translationFn(textKeys.correctAnswer)}: ${from}`
      : `${translationFn(textKeys.correctRange)}: ${from}-${to}`;
  return <AppText style={styles.solution}>{text}</AppText>;
}
