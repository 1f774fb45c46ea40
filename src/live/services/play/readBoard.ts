import { askAgain } from '@/core/services/askAgain';
import { saysHowItStands } from '@/core/services/http';
import type { Board } from '@/core/services/records/board';
import type { QuestionInPlay } from '../../rules/questionInPlay';
import type { PlayRoom } from './playRoom';

/** After so long without an answer a board is asked for once more. */
const PATIENCE = 4_000;

/** A player who has flipped the question stands on the same board as everybody else. */
export const getBoardId = ({ flippedWithQuestionId, question }: QuestionInPlay) =>
  flippedWithQuestionId ?? question.questionId;

/** The standing after the question with this id, or at the end of the quiz, for as long as it is wanted. */
export async function readBoard(
  { source, lifetime }: PlayRoom,
  isWanted: () => boolean,
  qid?: string,
): Promise<Board | undefined> {
  const isHere = () => !lifetime.isOver() && isWanted();
  const reply = await askAgain(() => source.readBoard(qid), {
    isWanted: isHere,
    isAnswer: saysHowItStands,
    patience: PATIENCE,
  });
  const board = reply?.data;
  if (!board?.leaderboard || !isHere()) return undefined;
  // A player who has gone may have left a row behind.
  return { ...board, leaderboard: board.leaderboard.filter((row) => row.userInfo) };
}
