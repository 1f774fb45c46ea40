/*
 * Lets the player pick a whole number between two ends by sliding. The track speaks in shares from
 * 0 to 1, which are turned into numbers here and back into a share for drawing. While the finger
 * moves, the number lives in local state alone; letting go reports it through `selectNumber`, and
 * the display follows the question again. Once revealed, the solution appears in a foot whose room
 * was kept from the start.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { SIDE_ROOM, SlideTrack } from '@/widgets/SlideTrack';
import type { AnswerTask } from '../../rules/answerTask';
import type { QuestionInPlay } from '../../rules/questionInPlay';

type Props = {
  question: QuestionInPlay;
  task: Extract<AnswerTask, { kind: 'slider' }>;
  isRevealed: boolean;
  selectNumber: (number: number) => void;
};

/**
 * Shared by the track, the slider's height, the round thumb and the bubble above it, so these must
 * change together.
 */
const THUMB = 40;

/** A number between two others, chosen by sliding. */
export function RangeSliderOption({ question, task, isRevealed, selectNumber }: Props) {
  // The number held by the question, shown whenever no slide is under way.
  const { selectedNumberFromRange: chosen, isAnswered } = question;
  const { minValue, maxValue } = task;
  const colors = useColors();
  const styles = sliderStyles(colors);
  const { translationFn } = useCustomTranslation();
  /** Only while the finger slides. */
  const [slid, setSlid] = useState<number>();
  // An answer or the reveal closes the slider, whichever comes first.
  const isOpen = !isAnswered && !isRevealed;
  // May be 0 when both ends are equal. The share is then set to 0 instead of dividing by zero, and
  // the steps stay at 1.
  const range = maxValue - minValue;
  // Tested with `??`, because 0 is a number that can be slid to and must not fall back to the
  // chosen one.
  const number = slid ?? chosen;
  // Rounds to a whole number: from 10 to 50, a share of 0.26 gives 10 + 10.4, so 20. Drawn again,
  // 20 becomes a share of 0.25, so the thumb rests on whole numbers.
  const getNumber = (share: number) => Math.round(minValue + share * range);
  return (
    <View style={styles.place}>
      <SlideTrack
        testID="play.slider"
        share={range > 0 ? (number - minValue) / range : 0}
        steps={Math.max(1, range)}
        label={translationFn(textKeys.answer)}
        valueText={String(number)}
        thumbSize={THUMB}
        isOpen={isOpen}
        onSlide={(share) => setSlid(getNumber(share))}
        onSlideEnd={(share) => {
          // Reports the number before the local one is dropped, since from then on the display
          // depends on the question's own number.
          selectNumber(getNumber(share));
          setSlid(undefined);
        }}
        style={styles.slider}
        track={<View style={[styles.track, !isOpen && styles.closedTrack]} />}
        thumb={
          <>
            <View style={styles.bubble}>
              <AppText testID="play.slider.number" style={styles.number}>
                {number}
              </AppText>
              <View style={styles.pointer} />
            </View>
            <View style={styles.thumb} />
          </>
        }
      />
      <View style={styles.ends}>
        <AppText style={styles.end}>{minValue}</AppText>
        <AppText style={styles.end}>{maxValue}</AppText>
      </View>
      <View style={styles.foot}>
        {isRevealed && task.correct ? <Solution correct={task.correct} /> : null}
      </View>
    </View>
  );
}

/**
 * Takes both ends of the correct range. Equal ends read as one number: 5 and 5 give "5", while 5
 * and 8 give "5-8".
 */
function Solution({ correct: [from, to] }: { correct: readonly [number, number] }) {
  const styles = sliderStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <AppText testID="play.slider.solution" style={styles.solution}>
      {from === to
        ? `${translationFn(textKeys.correctAnswer)}: ${from}`
        : `${translationFn(textKeys.correctRange)}: ${from}-${to}`}
    </AppText>
  );
}

/**
 * The bubble's bottom lies at 40 + 10 = 50, which leaves a gap of 10 above the thumb; the pointer,
 * a square turned by 45 degrees, reaches into that gap.
 */
const sliderStyles = stylesFor((colors) =>
  StyleSheet.create({
    place: {
      flex: 1,
      justifyContent: 'center',
      paddingTop: 40,
      paddingHorizontal: SIDE_ROOM,
      gap: 14,
    },
    slider: { height: THUMB },
    track: {
      height: 22,
      borderRadius: 11,
      borderWidth: 2,
      borderColor: colors.nonAdaptableDarkText,
      backgroundColor: colors.shadesGoldYellow,
    },
    closedTrack: { backgroundColor: colors.shadesGoldenRod },
    thumb: {
      width: THUMB,
      height: THUMB,
      borderRadius: THUMB / 2,
      borderWidth: 2,
      borderColor: colors.nonAdaptableDarkText,
      backgroundColor: colors.nonAdaptableLightText,
    },
    bubble: {
      position: 'absolute',
      bottom: THUMB + 10,
      alignSelf: 'center',
      minWidth: 48,
      alignItems: 'center',
      paddingHorizontal: 10,
      paddingVertical: 6,
      borderRadius: 12,
      backgroundColor: colors.nonAdaptableLightText,
    },
    pointer: {
      position: 'absolute',
      bottom: -5,
      width: 12,
      height: 12,
      transform: [{ rotate: '45deg' }],
      backgroundColor: colors.nonAdaptableLightText,
    },
    number: { fontFamily: 'Urbanist-ExtraBold', fontSize: 20, color: colors.nonAdaptableDarkText },
    ends: { flexDirection: 'row', justifyContent: 'space-between' },
    end: { fontFamily: 'Urbanist-Bold', fontSize: 16, color: colors.nonAdaptableLightText },
    // Its place is there from the beginning, so that nothing moves.
    foot: { height: 44, alignItems: 'center' },
    solution: {
      paddingHorizontal: 18,
      paddingVertical: 8,
      borderRadius: 14,
      overflow: 'hidden',
      backgroundColor: colors.nonAdaptableIndigoDeep,
      fontFamily: 'Urbanist-Bold',
      fontSize: 18,
      color: colors.shadesMediumSpringGreen,
    },
  }),
);
