/*
 * Draws the cells as a wrapping row of tappable squares and reports the index of the one pressed.
 * It knows nothing of turns or rules: a taken cell is reported like an empty one, and the receiver
 * decides what the press means.
 */
import { StyleSheet, View } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import { Tappable } from '@/widgets/Tappable';
import type { Cells } from '../../rules/ticTacToe';
import { getMarkColors } from './marks';

type Props = { board: Cells; onCellPress?: (cell: number) => void; disable?: boolean };

export function TicTacToeBoard({ board, onCellPress, disable = false }: Props) {
  const colors = useColors();
  const styles = TicTacToeBoardStyles(colors);
  const markColors = getMarkColors(colors);
  // The label counts from 1 while the callback and the testID count from 0. An empty first cell
  // reads "1", and the fifth cell with a mark reads "5 X"; flattening the empty array drops the
  // missing mark without a trailing space.
  return (
    <View style={styles.board}>
      {board.map((mark, cell) => (
        <Tappable
          key={cell}
          testID={`ticTacToe.cell.${cell}`}
          label={[cell + 1, mark ?? []].flat().join(' ')}
          disabled={disable}
          onPress={() => onCellPress?.(cell)}
          style={styles.cell}
        >
          {mark ? (
            <AppText style={[textStyles(colors).paytoneLarge, { color: markColors[mark] }]}>
              {mark}
            </AppText>
          ) : null}
        </Tappable>
      ))}
    </View>
  );
}

/**
 * The sizes depend on each other: 300 less a border of 3 on both sides leaves 294, just three
 * cells of 98. A wider border or cell would wrap after two.
 */
const TicTacToeBoardStyles = stylesFor((colors) =>
  StyleSheet.create({
    board: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      width: 300,
      height: 300,
      overflow: 'hidden',
      borderWidth: 3,
      borderRadius: 10,
      borderColor: colors.labelsPrimary,
    },
    cell: {
      width: 98,
      height: 98,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 2,
      borderColor: colors.labelsPrimary,
    },
  }),
);
