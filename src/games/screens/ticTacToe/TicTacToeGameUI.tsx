/*
 * Lays out a running or finished game from the phase it is given. While the game is on, the page
 * shows the turn and the board, with the loading overlay or the question popup on top as the phase
 * asks; when it is over, the result and its buttons take their place. Presses and answers go
 * straight to the callbacks, so the phase changes only through new props.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Celebration } from '@/widgets/Celebration';
import { LoadingOverlay } from '@/widgets/LoadingOverlay';
import { Page } from '@/widgets/page/Page';
import { PageScroll } from '@/widgets/page/PageScroll';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { useAnnouncement } from '@/widgets/useAnnouncement';
import type { Game, Mark } from '../../rules/ticTacToe';
import type { TicTacToeOption } from '../../services/practiceGamesService';
import type { Turn } from '../../services/ticTacToe/ticTacToeGame';
import { QuestionModal } from './QuestionModal';
import { TicTacToeBoard } from './TicTacToeBoard';
import { TurnLine } from './TurnLine';

type Props = {
  names: Record<Mark, string>;
  /**
   * The turn is optional; without one the question popup stays closed, whatever the phase.
   */
  game: Game & { turn?: Turn };
  onCellPress: (cell: number) => void;
  onAnswer: (option: TicTacToeOption) => void;
  onPlayAgain: () => void;
  onBackPress: () => void;
};

export function TicTacToeGameUI(props: Props) {
  const { names, game, onCellPress, onAnswer, onBackPress } = props;
  const { phase, board, currentPlayer, turn } = game;
  const styles = TicTacToeGameScreenStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // An answered question is still shown, now with its verdict, so both phases must keep the popup
  // open as 'asked' does. The test also narrows the phase to the two values that the popup accepts
  // as a verdict.
  const isAnswered = phase === 'right' || phase === 'wrong';
  // In 'asking' the overlay covers the page while the popup has no question yet, and leaving it
  // does the same as the back button. The celebration follows the result, not the phase: it needs
  // a winner, so neither a draw nor a missing result brings it up.
  return (
    <Page testID="ticTacToe.game" bar={{ title: translationFn(textKeys.ticTacToe), onBackPress }}>
      <PageScroll contentContainerStyle={styles.content}>
        {phase === 'over' ? (
          <End {...props} />
        ) : (
          <>
            <TurnLine mark={currentPlayer} name={names[currentPlayer]} />
            <TicTacToeBoard board={board} onCellPress={onCellPress} />
          </>
        )}
      </PageScroll>
      <QuestionModal
        question={phase === 'asked' || isAnswered ? turn?.question : undefined}
        verdict={isAnswered ? phase : undefined}
        currentPlayer={currentPlayer}
        currentName={names[currentPlayer]}
        onAnswer={onAnswer}
      />
      {game.result && game.result !== 'Draw' ? <Celebration /> : null}
      {phase === 'asking' ? (
        <LoadingOverlay message={translationFn(textKeys.loading)} onLeave={onBackPress} />
      ) : null}
    </Page>
  );
}

/**
 * Gets all the props of the page, since it needs the names, the game and both ways out: another
 * round or back.
 */
function End({ names, game, onPlayAgain, onBackPress }: Props) {
  // A game that is over without a result is told as a draw. Past that case the result is a mark,
  // and so can serve as a key of the names.
  const { board, result = 'Draw' } = game;
  const colors = useColors();
  const styles = TicTacToeGameScreenStyles(colors);
  const { translationFn } = useCustomTranslation();
  // With X as the winner and names.X as "Asha", the text is "Asha", a space, the translated word
  // for winning and an exclamation mark. The order is fixed here, not in the translation.
  const text =
    result === 'Draw'
      ? translationFn(textKeys.itsADraw)
      : `${names[result]} ${translationFn(textKeys.wins)}!`;
  useAnnouncement(text);
  return (
    <>
      <AppText testID="ticTacToe.result" style={[textStyles(colors).paytoneLarge, styles.result]}>
        {text}
      </AppText>
      <TicTacToeBoard disable board={board} />
      <View style={styles.buttons}>
        <PrimaryButton
          testID="ticTacToe.playAgain"
          title={translationFn(textKeys.playAgain)}
          color={colors.shadesOrange}
          onPress={onPlayAgain}
          style={styles.button}
        />
        <PrimaryButton
          testID="ticTacToe.exit"
          look="outlined"
          title={translationFn(textKeys.exit)}
          onPress={onBackPress}
          style={styles.button}
        />
      </View>
    </>
  );
}

/**
 * Both buttons grow equally, so they share the row's width: at the full 340, less the gap of 16,
 * each gets 162.
 */
const TicTacToeGameScreenStyles = stylesFor((colors) =>
  StyleSheet.create({
    content: { alignItems: 'center', justifyContent: 'center', gap: 28 },
    result: { color: colors.labelsGreen, textAlign: 'center' },
    buttons: { flexDirection: 'row', gap: 16, width: '100%', maxWidth: 340 },
    button: { flex: 1 },
  }),
);
