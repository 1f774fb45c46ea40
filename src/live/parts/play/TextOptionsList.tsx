import { memo } from 'react';
import { View } from 'react-native';
import type { Option } from '@/core/services/records/question';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import { Tappable } from '@/widgets/Tappable';
import { hasSeveralAnswers } from '../../rules/answering';
import { getOptionLook, type OptionLook } from '../../rules/optionLook';
import type { QuestionInPlay } from '../../rules/questionInPlay';
import { CheckBox } from './CheckBox';
import { ListenButton } from './ListenButton';
import { getOptionStyle, optionStyles } from './optionStyles';

type Props = {
  question: QuestionInPlay;
  isRevealed: boolean;
  selectOption: (optionId: string) => void;
};

export function TextOptionsList({ question, isRevealed, selectOption }: Props) {
  const styles = optionStyles(useColors());
  const { options, eliminatedOptionIds, selectedOptionIds } = question;
  return (
    <View style={styles.list}>
      {options.map((option) => (
        <TextOption
          key={option.optionId}
          option={option}
          look={getOptionLook(question, option.optionId, isRevealed)}
          isGone={eliminatedOptionIds.includes(option.optionId)}
          isTicked={
            hasSeveralAnswers(question) ? selectedOptionIds.includes(option.optionId) : undefined
          }
          selectOption={selectOption}
        />
      ))}
    </View>
  );
}

type OptionProps = Pick<Props, 'selectOption'> & {
  option: Option;
  look: OptionLook;
  /** Taken away by a lifeline: its place stays empty. */
  isGone: boolean;
  /** Where several answers are right. */
  isTicked?: boolean;
};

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
      {optionAudio ? <ListenButton id={optionId} path={optionAudio.cfUrl} /> : null}
    </View>
  );
});
