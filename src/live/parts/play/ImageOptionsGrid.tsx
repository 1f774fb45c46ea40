/*
 * Draws the picture options of a question as wrapping tiles and lets one be enlarged while a
 * finger rests on it. The grid owns the address of the enlarged picture; the tiles set it on a
 * long press and reset it on release. A plain press goes out through selectOption, and the tiles
 * take their new look from useOptionStates when the question changes.
 */
import { memo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { ImageViewer } from '@/widgets/ImageViewer';
import { NextFrame } from '@/widgets/NextFrame';
import type { OptionState } from '../../rules/optionLook';
import type { QuestionInPlay } from '../../rules/questionInPlay';
import { CheckBox } from './CheckBox';
import { getOptionStyle, unselectable } from './optionStyles';
import { useOptionLabel } from './useOptionLabel';
import { useOptionStates } from './useOptionStates';

type Props = {
  question: QuestionInPlay;
  isRevealed: boolean;
  selectOption: (optionId: string) => void;
};

/** Pictures two by two. One that is held shows large until the finger lifts. */
export function ImageOptionsGrid({ question, isRevealed, selectOption }: Props) {
  // Two things reset it: the tile's onPressOut and the viewer's own closeImageViewer.
  const [held, setHeld] = useState('');
  // A fifth picture needs a third row.
  const height = question.options.length > 4 ? '30%' : '46%';
  return (
    <View style={styles.grid}>
      {useOptionStates(question, isRevealed).map((state) => (
        <ImageOption
          key={state.option.optionId}
          {...state}
          height={height}
          selectOption={selectOption}
          hold={setHeld}
        />
      ))}
      {held ? <ImageViewer imageSource={held} closeImageViewer={() => setHeld('')} isHeld /> : null}
    </View>
  );
}

type OptionProps = OptionState &
  Pick<Props, 'selectOption'> & {
    height: '30%' | '46%';
    /** The address of the picture under the finger; empty when it lifts. */
    hold: (address: string) => void;
  };

/**
 * The memo compares props one by one. setHeld keeps its identity, so enlarging a picture leaves
 * the tiles alone as long as selectOption and the spread state values keep theirs.
 */
const ImageOption = memo(function ImageOption(props: OptionProps) {
  const { option, look, isGone, isSelected, hasBox, height, selectOption, hold } = props;
  const { optionId, optionString, optionSupportingMedia } = option;
  const colors = useColors();
  const { ground } = getOptionStyle(look, colors);
  // Without media a long press sends the same value as the release does, so no viewer opens.
  const address = optionSupportingMedia?.cfUrl ?? '';
  // A tile that is gone stays mounted, transparent and disabled, so the others keep their places.
  // Because onLongPress is set, a press held past 300 ms does not also count as onPress: looking
  // at a picture does not select it.
  return (
    <Pressable
      testID="play.option"
      role={hasBox ? 'checkbox' : 'radio'}
      aria-label={useOptionLabel(optionString, look)}
      aria-checked={isSelected}
      aria-hidden={isGone}
      disabled={isGone}
      delayLongPress={300}
      onLongPress={() => hold(address)}
      onPressOut={() => hold('')}
      onPress={() => selectOption(optionId)}
      style={({ pressed }) => [
        styles.tile,
        { height, backgroundColor: ground },
        pressed && styles.pressed,
        isGone && styles.gone,
      ]}
    >
      <NextFrame>
        <Picture source={{ uri: address }} resizeMode="contain" style={styles.picture} />
      </NextFrame>
      {hasBox ? (
        <View style={styles.tick}>
          <CheckBox isSelected={isSelected} />
        </View>
      ) : null}
    </Pressable>
  );
});

/**
 * Two tiles with a basis of 40% fit in a row, while a third would need 120% and wraps. flexGrow
 * then lets a lone fifth tile fill its row.
 */
const styles = StyleSheet.create({
  grid: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignContent: 'stretch', gap: 12 },
  tile: {
    ...unselectable,
    flexGrow: 1,
    flexBasis: '40%',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
  },
  pressed: { opacity: 0.8 },
  gone: { opacity: 0 },
  picture: { width: '88%', height: '84%' },
  tick: { position: 'absolute', top: 8, left: 8 },
});
