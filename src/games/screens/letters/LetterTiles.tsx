/*
 * Draws the board's letters as tappable tiles and reports a tap by the tile's place in
 * board.tiles. It keeps no state: isTileGone and isFull read the board, and
 * quiz.handleCharacterSelect takes the choice.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/widgets/AppText';
import { Tappable } from '@/widgets/Tappable';
import { isFull, isTileGone, type Board } from '../../rules/letterBoard';
import type { LetterQuizProps } from './LetterQuizUI';

type Props = {
  board: Board;
  /** Whether tiles can be taken. */
  isOpen: boolean;
  quiz: LetterQuizProps['quiz'];
};

/** Two rows that fill the panel. A tile that has gone leaves its place empty, so that no other moves. */
export function LetterTiles({ board, isOpen, quiz }: Props) {
  const canTake = isOpen && !isFull(board);
  // An odd tile goes to the first row: 15 tiles give 8, so places 0 to 7 and then 8 to 14. Working
  // with places keeps two tiles of the same letter apart.
  const inRow = Math.ceil(board.tiles.length / 2);
  const places = board.tiles.map((_, at) => at);
  return [places.slice(0, inRow), places.slice(inRow)].map((row, number) => (
    <View key={number} style={styles.row}>
      {row.map((at) => {
        const { letter } = board.tiles[at];
        // A gone tile is merely transparent, so it must also be disabled and hidden from screen
        // readers. It loses its testID, too, so a search by letter does not find it.
        const isGone = isTileGone(board, at);
        return (
          <Tappable
            key={at}
            testID={isGone ? undefined : `letters.tile.${letter}`}
            label={letter}
            disabled={!canTake || isGone}
            aria-hidden={isGone}
            onPress={() => quiz.handleCharacterSelect(at)}
            style={[styles.place, isGone && styles.gone]}
          >
            <View style={styles.tile}>
              <AppText style={styles.letter}>{letter === ' ' ? '␣' : letter}</AppText>
            </View>
          </Tappable>
        );
      })}
    </View>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexGrow: 1, flexBasis: 46, maxHeight: 66 },
  place: { flex: 1, paddingVertical: 3, paddingHorizontal: 2 },
  gone: { opacity: 0 },
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 2px 3px rgba(0, 0, 0, 0.18)',
  },
  letter: { fontFamily: 'Urbanist-Bold', fontSize: 21, color: '#0D0D0D' },
});
