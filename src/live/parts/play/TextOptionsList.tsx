import { memo } from 'react';
import { View } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import { Tappable } from '@/widgets/Tappable';
import type { OptionState } from '../../rules/optionLook';
import type { QuestionInPlay } from '../../rules/questionInPlay';
import { CheckBox } from './CheckBox';
import { ListenButton } from './ListenButton';
import { PlayerPhoto } from './PlayerPhoto';
import { getOptionStyle, optionStyles } from './optionStyles';
import { useOptionStates } from './useOptionStates';

/** The other player of a duel, with what they have answered. */
export type Rival = { photo?: string; optionIds: readonly string[] };

type Props = {
  question: QuestionInPlay;
  isRevealed: boolean;
  selectOption: (optionId: string) => void;
  rival?: Rival;
};

export function TextOptionsList({ question, isRevealed, selectOption, rival }: Props) {
  const styles = optionStyles(useColors());
  return (
    <View style={styles.list}>
      {useOptionStates(question, isRevealed).map((state, index) => (
        <TextOption
          key={index}
          {...state}
          selectOption={selectOption}
          rivalPhoto={
            rival?.optionIds.includes(state.option.optionId) ? (rival.photo ?? '') : undefined
          }
        />
      ))}
    </View>
  );
}

type OptionProps = OptionState &
  Pick<Props, 'selectOption'> & {
    /** The other player has chosen this one. */
    rivalPhoto?: string;
  };

const TextOption = memo(function TextOption(props: OptionProps) {
  const { option, look, isGone, isTicked, selectOption, rivalPhoto } = props;
  const { optionId, optionString, optionAudio } = option;
  const colors = useColors();
  const styles = optionStyles(colors);
  const { ground, ink } = getOptionStyle(look, colors);
  const { length } = optionString;
  const size = length > 80 ? styles.longestText : length > 40 && styles.longText;
  return (
    <View aria-hidden={isGone} style={[styles.row, isGone && styles.gone]}>
      <Tappable
        testID="play.option"
        role={isTicked === undefined ? 'radio' : 'checkbox'}
        aria-checked={look === 'selected'}
        disabled={isGone}
        onPress={() => selectOption(optionId)}
        style={[styles.box, { backgroundColor: ground }]}
      >
        {isTicked === undefined ? null : <CheckBox isSelected={isTicked} />}
        <AppText numberOfLines={length > 80 ? 4 : 2} style={[styles.text, size, { color: ink }]}>
          {optionString}
        </AppText>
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
