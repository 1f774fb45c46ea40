/*
 * Lets the player put options in order, by finger or by single steps from keys and screen readers.
 * The parent owns the order: both ways end in `moveOption`, and the new order comes back in
 * `question`. `useOrderDrag` keeps the state of the drag for the whole list, while each
 * `DraggableOption` reports its own gesture and draws the offset it is given. Once the answers are
 * revealed, every option also gets a result, which sets its colour and its badge.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { formatString } from '@/core/kit/text';
import type { Option } from '@/core/services/records/question';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { announce } from '@/platform/announce';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { stepProps, type TakeSteps } from '@/widgets/stepProps';
import { useDrag } from '@/widgets/useDrag';
import { PLACE_HEIGHT } from '../../rules/answering';
import type { AnswerTask } from '../../rules/answerTask';
import type { QuestionInPlay } from '../../rules/questionInPlay';
import { useOrderDrag } from './useOrderDrag';

type Props = {
  question: QuestionInPlay;
  /**
   * Narrowed to orderings, because `correctOptionsOrder` and `matchUpCategories` are read from it.
   */
  task: Extract<AnswerTask, { kind: 'ordering' }>;
  isRevealed: boolean;
  moveOption: (from: number, to: number) => void;
};

/** Options that are dragged into their order, or beside what they belong to; keys move them as well. */
export function DraggableOrderOptions({ question, task, isRevealed, moveOption }: Props) {
  const { options, isAnswered } = question;
  const styles = orderStyles(useColors());
  // One drag for the whole list, since moving one option can shift others. It measures the first
  // row alone, as the rows share the height equally.
  const drag = useOrderDrag(options.length, moveOption);
  // Categories belong to places, not to options: they stay where they are while options move past
  // them. Without categories the places are numbered instead.
  const { matchUpCategories: categories } = task;
  const describePlace = usePlaceText(options.length, categories);
  // The way for keys and screen readers. It takes a signed number of places, negative towards the
  // top, and speaks the result, since such a player may not see the option move.
  function moveBy(from: number, places: number) {
    // Kept within the list: with 3 options, a step of -1 from place 0 gives 0, and +1 from place 2
    // gives 2.
    const to = Math.min(Math.max(from + places, 0), options.length - 1);
    // At either end there is neither a move nor an announcement, so nothing is spoken that did not
    // happen.
    if (to === from) return;
    moveOption(from, to);
    // `options` is still the list of this render, so `from` finds the moved option even after the
    // call above.
    announce(`${options[from].optionString}, ${describePlace(to)}`);
  }
  return (
    <View style={styles.list}>
      {options.map((option, index) => (
        <View
          key={option.optionId}
          onLayout={index === 0 ? drag.measurePlace : undefined}
          style={[styles.row, drag.draggedIndex === index && styles.topRow]}
        >
          {categories ? (
            <AppText aria-hidden numberOfLines={2} style={styles.category}>
              {categories[index]}
            </AppText>
          ) : (
            <View aria-hidden style={styles.place}>
              <AppText style={styles.placeText}>{index + 1}</AppText>
            </View>
          )}
          <DraggableOption
            option={option}
            place={describePlace(index)}
            offset={drag.offsets[index]}
            isOpen={!isAnswered && !isRevealed}
            isDragged={drag.draggedIndex === index}
            result={
              isRevealed
                ? {
                    isAnswered,
                    isInPlace: task.correctOptionsOrder[index] === option.optionId,
                    correctPlace: task.correctOptionsOrder.indexOf(option.optionId) + 1,
                  }
                : undefined
            }
            onBegin={() => drag.begin(index)}
            onMove={(distance) => drag.move(index, distance)}
            onEnd={(distance) => drag.end(index, distance)}
            // Up is towards the first place.
            onSteps={(count) => moveBy(index, -count)}
          />
        </View>
      ))}
    </View>
  );
}

/** "2 of 4"; in a match-up also what stands there. */
function usePlaceText(count: number, categories?: readonly string[]) {
  // Returns a function rather than a text, because the same wording serves the rows and the
  // announcement of a move. Places are counted from 0 inside and from 1 for the player: index 1 of
  // 4 becomes "2 of 4".
  const { translationFn } = useCustomTranslation();
  return (index: number) => {
    const place = formatString(translationFn(textKeys.placeOfCount), { place: index + 1, count });
    return categories ? `${categories[index]}, ${place}` : place;
  };
}

/**
 * Present only after the reveal. `correctPlace` counts from 1; an option missing from the correct
 * order gets -1 + 1 = 0, which hides the badge.
 */
type Result = { isAnswered: boolean; isInPlace: boolean; correctPlace: number };

type OptionProps = {
  option: Option;
  /** For players who hear it. */
  place: string;
  /**
   * An animated value, so the option can follow the finger without a render for each movement.
   */
  offset: Animated.Value;
  /**
   * False once the question is answered or the time is over; it stops both new drags and steps.
   */
  isOpen: boolean;
  isDragged: boolean;
  result?: Result;
  onBegin: () => void;
  onMove: (distance: number) => void;
  onEnd: (distance: number) => void;
  onSteps: TakeSteps;
};

/**
 * Steps are ignored while this option is being dragged, or two moves would compete for it. The
 * parent passes the place in words and the index within the callbacks, so the option itself need
 * not know where it stands.
 */
function DraggableOption(props: OptionProps) {
  const { option, place, offset, isOpen, isDragged, result, onBegin, onMove, onEnd } = props;
  const colors = useColors();
  const styles = orderStyles(colors);
  const handlers = useDrag({
    // The finger has to travel more than 5 points up or down first, so a tap or a sideways swipe
    // starts no drag.
    mayBegin: ({ dy }) => isOpen && Math.abs(dy) > 5,
    onBegin,
    // The list is a single column, so just the vertical distance is passed on.
    onMove: ({ dy }) => onMove(dy),
    onEnd: ({ dy }) => onEnd(dy),
  });
  // Also red when there is no result yet, which does not show: the colour is used for judged
  // options alone.
  const right = result?.isInPlace ? colors.shadesMediumSpringGreen : colors.shadesSalmonRed;
  // If the player gave no answer, the options keep their plain colours at the reveal, though the
  // badges still tell the correct places.
  const isJudged = result?.isAnswered;
  // Dark ink on the green or red of a judged option, light ink on the deep indigo of the others.
  const ink = isJudged ? colors.nonAdaptableDarkText : colors.nonAdaptableLightText;
  return (
    <Animated.View
      testID="play.option"
      {...handlers}
      {...stepProps((count) => isOpen && !isDragged && props.onSteps(count))}
      aria-label={option.optionString}
      aria-valuetext={place}
      aria-disabled={!isOpen}
      style={[
        styles.option,
        isOpen && styles.openOption,
        isDragged && styles.draggedOption,
        isJudged ? { backgroundColor: right, borderColor: right } : null,
        { transform: [{ translateY: offset }] },
      ]}
    >
      <AppText numberOfLines={2} style={[styles.text, { color: ink }]}>
        {option.optionString}
      </AppText>
      <Icon
        name="dragIndicator"
        size={20}
        color={isOpen ? ink : colors.nonAdaptiveLightGrayTransparent}
      />
      {result?.correctPlace ? (
        <View style={styles.badge}>
          <AppText style={styles.badgeText}>{result.correctPlace}</AppText>
        </View>
      ) : null}
    </Animated.View>
  );
}

/**
 * Split into margins of 4 above and below each option, which makes 8 between neighbours. The
 * margins lie inside the row, so the height of a place includes the gap.
 */
const GAP = 8;

/**
 * Rows share the height of the list equally up to `PLACE_HEIGHT`. The dragged row is raised above
 * its neighbours, or those drawn after it would cover it. On the web, `touchAction` keeps the
 * browser from scrolling with the finger that drags; the cast is there because the native style
 * types may not know such values.
 */
const orderStyles = stylesFor((colors) =>
  StyleSheet.create({
    list: { flex: 1 },
    // On a low screen the places are lower, and so is a step of the finger.
    row: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 10,
      maxHeight: PLACE_HEIGHT,
      // Without one the phone would take the row out and put it back, with the finger on it.
      zIndex: 0,
    },
    topRow: { zIndex: 1 },
    place: {
      width: 26,
      height: 26,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 13,
      backgroundColor: colors.nonAdaptableLightText,
    },
    placeText: { fontFamily: 'Urbanist-Bold', fontSize: 14, color: colors.nonAdaptableDarkText },
    category: {
      width: '42%',
      fontFamily: 'Urbanist-Bold',
      fontSize: 15,
      color: colors.nonAdaptableLightText,
    },
    option: {
      flex: 1,
      alignSelf: 'stretch',
      marginVertical: GAP / 2,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      paddingLeft: 14,
      paddingRight: 8,
      borderWidth: 1,
      borderRadius: 16,
      borderColor: colors.nonAdaptableLightText,
      backgroundColor: colors.nonAdaptableIndigoDeep,
      userSelect: 'none',
    },
    openOption: { cursor: 'pointer', touchAction: 'none' } as object,
    draggedOption: { opacity: 0.85, borderWidth: 2 },
    text: { flex: 1, minWidth: 0, fontFamily: 'Urbanist-Bold', fontSize: 15 },
    badge: {
      position: 'absolute',
      top: -6,
      right: -6,
      width: 22,
      height: 22,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 11,
      backgroundColor: colors.nonAdaptableLightText,
    },
    badgeText: { fontFamily: 'Urbanist-Bold', fontSize: 12, color: colors.nonAdaptableDarkText },
  }),
);
