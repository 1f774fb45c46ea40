import { memo } from 'react';
import { View } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import { Tappable } from '@/widgets/Tappable';
import type { OptionState } from '../../rules/optionLook';
import type { QuestionInPlay } from '../../rules/questionInPlay';
import { CheckBox } from './CheckBox';
import { ListenButton } from './ListenButton';
import { getOptionStyle, optionStyles } from './optionStyles';
import { useOptionStates } from './useOptionStates';

type Props = {
  question: QuestionInPlay;
  isRevealed: boolean;
  selectOption: (optionId: string) => void;
};

export function TextOptionsList({ question, isRevealed, selectOption }: Props) {
  const styles = optionStyles(useColors());
  return (
    <View style={styles.list}>
      {useOptionStates(question, isRevealed).map((state, index) => (
        <TextOption key={index} {...state} selectOption={selectOption} />
      ))}
    </View>
  );
}

type OptionProps = OptionState & Pick<Props, 'selectOption'>;

const TextOption = memo(function TextOption(props: OptionProps) {
  const { option, look, isGone, isTicked, selectOption } = props;
  const { optionId, optionString, optionAudio } = option;
  const colors = useColors();
  const styles = optionStyles(colors);
  const { ground, ink } = getOptionStyle(look, colors);
  const isLong = optionString.length > 40;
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
        <AppText numberOfLines={2} style={[styles.text, isLong && styles.longText, { color: ink }]}>
          {optionString}
        </AppText>
      </Tappable>
      {optionAudio ? <ListenButton key={optionId} id={optionId} path={optionAudio.cfUrl} /> : null}
    </View>
  );
});
