import { ok } from '../core/answers';
import { anyone } from '../core/calls';
import { bankQuestion } from '../questions/bank';
import { questionFor } from '../questions/questionFor';
import { dealSheet } from '../quizzes/dealSheet';

const QUESTIONS_OF_A_PAGE = 10;

/** Every page brings new questions, whatever its number: a game never runs out of them. */
export const ticTacToe = anyone.get('v1 user/game/tic-tac-toe/fetch', {}, (call) => {
  const players = call.user ? [call.user._id] : [];
  const deck = { count: QUESTIONS_OF_A_PAGE, isQuick: true, isPlain: true };
  const { questionIds } = dealSheet(call, players, deck);
  const gameQuestions = questionIds.flatMap((id) => {
    const item = bankQuestion(id);
    return item ? [questionFor(item, call.language)] : [];
  });
  return ok({ gameQuestions });
});
