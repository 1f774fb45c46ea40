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
const getSizes = (count: number) =>
  count > 14 ? ({ width: '10%', height: 46 } as const) : ({ width: '12.5%', height: 50 } as const);

export function LetterTiles({ board, isOpen, quiz }: Props) {
  const { translationFn } = useCustomTranslation();
  const canTake = isOpen && !isFull(board);
  const size = getSizes(board.tiles.length);
  return (
    <View style={styles.tiles}>
      {board.tiles.map(({ letter }, at) =>
        isTileGone(board, at) ? (
          <View key={at} style={[styles.place, size]} />
        ) : (
          <Tappable
            key={at}
            testID={`letters.tile.${letter}`}
            label={letter}
            disabled={!canTake}
            onPress={() => quiz.handleCharacterSelect(at)}
            style={[styles.place, size]}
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
  place: { padding: 3 },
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
  clear: { width: '18%', height: 44, marginHorizontal: '1%', paddingHorizontal: 0 },
});
