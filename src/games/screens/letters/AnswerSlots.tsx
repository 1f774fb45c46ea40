/*
 * Draws the spelt letters in rows of slots, one row to a word. The letters come as one flat list,
 * so each row needs to know where its word starts in it. The whole is labelled as a single image
 * with the spelt text, and is not an accessible element while nothing is spelt.
 */
import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import { getLetters, getPlacedLetters, isFull, isRight, type Board } from '../../rules/letterBoard';

type Props = {
  board: Board;
  /** Solved before: the answer stands there. */
  isDone: boolean;
};

/** One for each letter; every word of a title has a row of its own. */
export function AnswerSlots({ board, isDone }: Props) {
  const { shadesGreen } = useColors();
  // A question solved before may have nothing placed on its board, so the letters are then taken
  // from the answer itself.
  const letters = isDone ? getLetters(board) : getPlacedLetters(board);
  // Red waits until the board is full; a half-spelt answer is not marked wrong.
  const isWrong = !isDone && isFull(board) && !isRight(board);
  const spelt = letters.join('');
  // Words of 3 and 5 letters start at 0 and 3, so the third slot of the second word shows
  // letters[5]. The starts also serve as row keys, which holds as long as no word is empty.
  const starts = board.words.map((_, row) => board.words.slice(0, row).flat().length);
  return (
    <View
      accessible={spelt !== ''}
      testID="letters.answer"
      role="img"
      aria-label={spelt}
      style={styles.rows}
    >
      {board.words.map((word, row) => (
        <View key={starts[row]} style={styles.row}>
          {word.map((_, at) => (
            <View
              key={at}
              style={[
                styles.slot,
                board.words.length > 2 && styles.lowSlot,
                { borderColor: isWrong ? WRONG : shadesGreen },
              ]}
            >
              <AppText style={[styles.letter, isWrong && styles.wrong]}>
                {letters[starts[row] + at]}
              </AppText>
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const WRONG = '#BF261C';

/**
 * Slots are a share of the width, so a long word wraps within its row.
 */
const styles = StyleSheet.create({
  rows: { gap: 4 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 4 },
  slot: {
    width: '7%',
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 6,
    backgroundColor: '#FFFFFF',
  },
  // For titles with many rows.
  lowSlot: { height: 28 },
  letter: { fontFamily: 'Urbanist-Bold', fontSize: 18, color: '#00757B' },
  wrong: { color: WRONG },
});
