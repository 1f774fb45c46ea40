import { useEffect, useState } from 'react';
import { useLifetime } from '@/core/kit/useLifetime';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import { useSlice } from '@/core/store/useSlice';
import { createTicTacToeGame } from '../../services/ticTacToe/ticTacToeGame';
import { TicTacToeGameUI } from './TicTacToeGameUI';

type Input = { player1: string; player2: string };

export function TicTacToeGameScreen() {
  const { player1 = 'X', player2 = 'O' } = useScreenData<Input>();
  const lifetime = useLifetime();
  const [game] = useState(() => createTicTacToeGame(lifetime));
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
