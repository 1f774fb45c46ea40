import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { Tappable } from '@/widgets/Tappable';
import { isFull, isTileGone, type Board } from '../../rules/letterBoard';
import type { LetterQuizProps } from './LetterQuizUI';

type Props = {
  board: Board;
  /** Whether tiles can be taken. */
  isOpen: boolean;
  quiz: LetterQuizProps['quiz'];
};

/** So many stand in a row: the last row has room for the button. */
const getWidth = (count: number): `${number}%` => (count > 14 ? '10%' : '12.5%');

export function LetterTiles({ board, isOpen, quiz }: Props) {
  const { translationFn } = useCustomTranslation();
  const canTake = isOpen && !isFull(board);
  const width = getWidth(board.tiles.length);
  return (
    <View style={styles.tiles}>
      {board.tiles.map(({ letter }, at) =>
        isTileGone(board, at) ? (
          <View key={at} style={[styles.place, { width }]} />
        ) : (
          <Tappable
            key={at}
            testID={`letters.tile.${letter}`}
            label={letter}
            disabled={!canTake}
            onPress={() => quiz.handleCharacterSelect(at)}
            style={[styles.place, { width }]}
          >
            <View style={styles.tile}>
              <AppText style={styles.letter}>{letter === ' ' ? '␣' : letter}</AppText>
            </View>
          </Tappable>
        ),
      )}
      <PrimaryButton
        testID="letters.clear"
        size="small"
        title={translationFn(textKeys.clear)}
        color="#C9251A"
        titleStyle={styles.clearText}
        disabled={!isOpen}
        onPress={quiz.handleClearAnswer}
        style={styles.clear}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  place: { height: 50, padding: 3 },
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 2px 3px rgba(0, 0, 0, 0.18)',
  },
  letter: { fontFamily: 'Urbanist-Bold', fontSize: 18, color: '#0D0D0D' },
  clearText: { fontFamily: 'Urbanist-Bold', fontSize: 14 },
  clear: { width: '21%', height: 44, marginHorizontal: '2%' },
});
