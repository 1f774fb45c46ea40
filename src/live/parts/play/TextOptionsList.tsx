/*
 * Draws the answers in words as rows that can be pressed, each with its look, an optional box, the
 * rival's photo and a button for listening. The states come from `useOptionStates`, and a press
 * goes back through `selectOption` with the option's id. One long answer changes the layout of the
 * whole list, so that all rows keep the same text size.
 */
import { memo } from 'react';
import { ScrollView, View } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import { Tappable } from '@/widgets/Tappable';
import type { OptionState } from '../../rules/optionLook';
import type { QuestionInPlay } from '../../rules/questionInPlay';
import { CheckBox } from './CheckBox';
import { ListenButton } from './ListenButton';
import { PlayerPhoto } from './PlayerPhoto';
import { getOptionStyle, optionStyles } from './optionStyles';
import { useOptionLabel } from './useOptionLabel';
import { useOptionStates } from './useOptionStates';

/** The other player of a duel, with what they have answered. */
export type Rival = { photo?: string; optionIds: readonly string[] };

type Props = {
  question: QuestionInPlay;
  isRevealed: boolean;
  selectOption: (optionId: string) => void;
  rival?: Rival;
};

/** Two lines, also on a narrow phone. Players write longer answers in their own quizzes. */
const SHORT = 60;

/** Answers in words. Whatever is too long for its place gets more, and the list scrolls. */
export function TextOptionsList({ question, isRevealed, selectOption, rival }: Props) {
  const styles = optionStyles(useColors());
  // Strictly more than 60: an answer of exactly 60 characters still counts as short.
  const isLong = question.options.some(({ optionString }) => optionString.length > SHORT);
  // Keyed by position, so rows are reused when the next question comes. A rival without a photo
  // passes a blank one, because undefined means that the rival has not chosen this option.
  const rows = useOptionStates(question, isRevealed).map((state, index) => (
    <TextOption
      key={index}
      {...state}
      isLong={isLong}
      selectOption={selectOption}
      rivalPhoto={
        rival?.optionIds.includes(state.option.optionId) ? (rival.photo ?? '') : undefined
      }
    />
  ));
  // Short rows share the height there is, while long ones grow with their text and may run past
  // the screen.
  if (!isLong) return <View style={styles.list}>{rows}</View>;
  return (
    <ScrollView nestedScrollEnabled contentContainerStyle={styles.longList}>
      {rows}
    </ScrollView>
  );
}

type OptionProps = OptionState &
  Pick<Props, 'selectOption'> & {
    /** One of the answers is. */
    isLong: boolean;
    /** The other player has chosen this one. */
    rivalPhoto?: string;
  };

/**
 * Memoized, so a row whose props are all unchanged is not drawn again. This works as long as
 * `selectOption` stays the same function between renders.
 */
const TextOption = memo(function TextOption(props: OptionProps) {
  const { option, look, isGone, isSelected, hasBox, isLong, selectOption, rivalPhoto } = props;
  const { optionId, optionString, optionAudio } = option;
  const colors = useColors();
  const styles = optionStyles(colors);
  const { ground, ink } = getOptionStyle(look, colors);
  // With no answer over 60 characters, one of 45 gets the smaller text by itself; a single answer
  // of 61 puts all rows in the smallest.
  const size = isLong ? styles.longestText : optionString.length > 40 && styles.longText;
  return (
    <View
      aria-hidden={isGone}
      style={[isLong ? styles.longRow : styles.row, isGone && styles.gone]}
    >
      <Tappable
        testID="play.option"
        role={hasBox ? 'checkbox' : 'radio'}
        label={useOptionLabel(optionString, look)}
        aria-checked={isSelected}
        disabled={isGone}
        onPress={() => selectOption(optionId)}
        style={[styles.box, { backgroundColor: ground }]}
      >
        {hasBox ? <CheckBox isSelected={isSelected} /> : null}
        <AppText style={[styles.text, size, { color: ink }]}>{optionString}</AppText>
        {rivalPhoto === undefined ? null : (
          <View testID="play.option.rival" style={styles.rival}>
            <PlayerPhoto photo={rivalPhoto} size={28} />
          </View>
        )}
      </Tappable>
      {optionAudio ? <ListenButton key={optionId} id={optionId} path={optionAudio.cfUrl} /> : null}
    </View>
  );
});
