/*
 * Lets a local caller make a quiz to order, change it and read its answer key. Making and reading
 * reply with the same key, so a test learns the id, the code and the right answers from the first
 * call.
 */
import { ok, refuse } from '../../core/answers';
import { local } from '../../core/calls';
import { id } from '../../core/readers';
import { answerKey } from './answerKey';
import { changeQuiz, changeShape } from './changeQuiz';
import { makeQuiz, wishShape } from './makeQuiz';

export const madeQuizCalls = [
  local.post('/dev/quiz', wishShape, (call) =>
    ok(answerKey(makeQuiz(call, call.sent), call.language)),
  ),
  local.post('/dev/quiz/change', changeShape, (call) =>
    changeQuiz(call, call.body) ? ok() : refuse('not_found'),
  ),
  /** Also for quizzes of the timetable: the way to the code of a closed one. */
  local.get('/dev/quiz', { mcqId: id }, ({ world, query, language }) => {
    const quiz = world.quizzes.byId.get(query.mcqId);
    return quiz ? ok(answerKey(quiz, language)) : refuse('not_found');
  }),
];
