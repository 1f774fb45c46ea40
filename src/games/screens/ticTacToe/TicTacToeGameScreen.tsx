/*
 * Creates the game, starts it on mount, and passes its state and handlers to the view, which draws
 * again when the slice changes.
 */
import { useEffect, useState } from 'react';
import { routes } from '@/core/config/routes';
import { useLifetime } from '@/core/kit/useLifetime';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import { useSlice } from '@/core/store/useSlice';
import { createTicTacToeGame } from '../../services/ticTacToe/ticTacToeGame';
import { TicTacToeGameUI } from './TicTacToeGameUI';

export function TicTacToeGameScreen() {
  // The defaults cover names that are missing from the route data, not empty ones.
  const { player1 = 'X', player2 = 'O' } = useScreenData(routes.ticTacToeGameScreen);
  const lifetime = useLifetime();
  // The initializer runs once per mount, so later renders keep the same game.
  const [game] = useState(() => createTicTacToeGame(lifetime));
  // What start returns becomes the effect's cleanup.
  useEffect(() => game.start(), [game]);
  return (
    <TicTacToeGameUI
      names={{ X: player1, O: player2 }}
      game={useSlice(game.play, (state) => state)}
      onCellPress={(cell) => void game.handleCellPress(cell)}
      onAnswer={game.handleAnswer}
      onPlayAgain={game.resetGame}
      onBackPress={() => navigation.pop()}
    />
  );
}
