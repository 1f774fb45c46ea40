/*
 * Shows the two halves of a word-ordering question: the tiles to tap and the slots that fill up.
 * Both read selectedJumbleWordsIndex, a list of indexes into task.words in the order of taking,
 * and neither keeps state of its own. A tap on a tile or on the clear button only calls back; the
 * views change when the question arrives with a new list.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { useIsLow } from '@/widgets/page/useIsLow';
import { Tappable } from '@/widgets/Tappable';
import type { AnswerTask } from '../../rules/answerTask';
import type { QuestionInPlay } from '../../rules/questionInPlay';

/**
 * Extract narrows the task to its jumble variant, so words and slotCount can be read without
 * checking the kind again.
 */
type Props = { question: QuestionInPlay; task: Extract<AnswerTask, { kind: 'jumble' }> };

/** The words to choose from. One that is taken leaves its place empty. */
export function JumbleWordTiles(
  props: Props & { isRevealed: boolean; selectJumbleWord: (index: number) => void },
) {
  const { question, task, isRevealed, selectJumbleWord } = props;
  const styles = wordStyles(useColors());
  const isOpen = !question.isAnswered && !isRevealed;
  return (
    <View style={styles.tiles}>
      {task.words.map((word, index) => {
        // Compares positions, not text, so that of two equal words only the tapped one goes. With
        // the words [a, b, a] and the taken list [2], tile 2 is hidden and tile 0 can still be
        // tapped.
        const isTaken = question.selectedJumbleWordsIndex.includes(index);
        // The index is the key because words may repeat. A taken tile stays mounted at opacity 0,
        // or the wrapped rows would shift under the finger.
        return (
          <Tappable
            key={index}
            testID="play.word"
            disabled={!isOpen || isTaken}
            aria-hidden={isTaken}
            onPress={() => selectJumbleWord(index)}
            style={[styles.tile, !isOpen && styles.closedTile, isTaken && styles.gone]}
          >
            <AppText style={styles.word}>{word}</AppText>
          </Tappable>
        );
      })}
    </View>
  );
}

/** The sentence so far, one place for each of its words. */
export function JumbleAnswerSlots(props: Props & { resetSelectedJumbleWordSequence: () => void }) {
  const { question, task, resetSelectedJumbleWordSequence } = props;
  // The order of this list is the sentence: with [2, 0] the first slot shows words[2] and the
  // second words[0]. Slots beyond its end look up an undefined index and take the fallback text.
  const { selectedJumbleWordsIndex: taken, isAnswered } = question;
  const colors = useColors();
  const styles = wordStyles(colors);
  const { translationFn } = useCustomTranslation();
  const isLow = useIsLow();
  // Counted in characters. With no words Math.max gives -Infinity, which does not count as tight,
  // so no minimum width is set.
  const longest = Math.max(...task.words.map((word) => word.length));
  // Four slots and a longest word of 6 characters give exactly 24 and keep the large text. With 7
  // characters it is 28: the text becomes small and minWidth is 7 * 6.6 + 8 = 54.2. The 8 equals
  // the slot's own padding and border, 2 + 2 on either side.
  const isTight = longest * task.slotCount > 24;
  // Each slot holds the longest word: what does not fit beside each other goes into a second row.
  const minWidth = isTight ? longest * 6.6 + 8 : undefined;
  return (
    <View style={styles.slots}>
      {Array.from({ length: task.slotCount }, (_, place) => (
        <View
          key={place}
          testID="play.slot"
          style={[styles.slot, isLow && styles.lowSlot, { minWidth }]}
        >
          <AppText style={[styles.word, isTight && styles.smallWord]}>
            {task.words[taken[place]] ?? ''}
          </AppText>
        </View>
      ))}
      {taken.length > 0 && !isAnswered ? (
        <ImageButton
          testID="play.clearWords"
          label={translationFn(textKeys.clear)}
          buttonSize={24}
          borderRadius={12}
          iconSizePercent={65}
          imageSource={<Icon name="close" />}
          tintColor={colors.nonAdaptableLightText}
          backgroundColor={colors.nonAdaptableDarkText}
          onPress={resetSelectedJumbleWordSequence}
          style={styles.clear}
        />
      ) : null}
    </View>
  );
}

/**
 * flex: 1 gives the slots a zero basis, so without minWidth they would all squeeze into one row.
 * The right margin of 10 on the slots makes room for the clear button, which sticks out by as
 * much.
 */
const wordStyles = stylesFor((colors) =>
  StyleSheet.create({
    tiles: {
      flex: 1,
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignContent: 'center',
      justifyContent: 'center',
      gap: 12,
    },
    tile: {
      paddingHorizontal: 16,
      paddingVertical: 11,
      borderRadius: 12,
      borderWidth: 1,
      borderBottomWidth: 4,
      borderColor: colors.nonAdaptableDarkText,
      backgroundColor: colors.nonAdaptableLightText,
    },
    closedTile: { backgroundColor: colors.nonAdaptableSecondaryDarkText },
    gone: { opacity: 0 },
    word: { fontFamily: 'Urbanist-Bold', fontSize: 16, color: colors.nonAdaptableDarkText },
    smallWord: { fontSize: 12.5 },
    slots: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 8, marginRight: 10 },
    slot: {
      flex: 1,
      height: 44,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 2,
      borderRadius: 12,
      borderWidth: 2,
      borderStyle: 'dashed',
      borderColor: colors.nonAdaptiveVividPurple,
    },
    lowSlot: { height: 32 },
    clear: { position: 'absolute', top: -12, right: -10 },
  }),
);
