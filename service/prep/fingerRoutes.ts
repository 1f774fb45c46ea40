/*
 * Serves the put-in-order game: the ladder, a level with its questions, the start of a level and
 * the answers in it. Init must open a run before an answer counts, and only right answers are
 * stored in that run. Detail, init and answer find the level by its id and ask findBar before they
 * go on, so a level not reached or not bought stays shut. Progress lives in the world, for each
 * player apart, where fingerStandings reads it too.
 */
import { invalidRequest, ok, refuse } from '../core/answers';
import { signedIn } from '../core/calls';
import { id, list, optional, whole, type Reader } from '../core/readers';
import type { Id } from '../core/records';
import { fingerLevels, type FingerQuestion } from './fingerLevels';
import { countRight, findBar, openRun, progressOf, runOf, showLadder } from './progress';
import type { Run } from './state';

/**
 * Part of the key under which progress is kept; fingerBoard.ts looks for the same text.
 */
const FINGER = 'fastest_finger_first';

const levelWith = (_id: Id) => fingerLevels.find((level) => level._id === _id);

const levelShape = { quizId: id, quizLevel: whole(1, 1000) };

/** As a number or as its text. */
const seconds: Reader<number> = (value, name) => {
  const number = Number(value);
  // Written as a negation so that NaN fails too: 'abc' becomes NaN, for which both comparisons are
  // false. 0 and 3600 themselves pass.
  if (!(number >= 0 && number <= 3600)) throw invalidRequest(name);
  return number;
};

/**
 * A stored answer is a right one, hence the fixed true. A missing time shows as 0 here, while the
 * standings count it as 60 seconds.
 */
const showQuestion = (question: FingerQuestion, run?: Run) => {
  const answer = run?.answers.find(({ questionId }) => questionId === question.questionId);
  return answer
    ? { ...question, userResponse: { isAnswerCorrect: true, timeTaken: answer.timeTaken ?? 0 } }
    : question;
};

const ladder = signedIn.get('v1 user/fff/level/active/all', {}, ({ world, user }) =>
  ok(showLadder(world, user._id, FINGER, fingerLevels)),
);

const detail = signedIn.get('v1 user/fff/level/detail/get', { qid: id }, (call) => {
  const level = levelWith(call.query.qid);
  if (!level) return refuse('quiz_not_found');
  const bar = findBar(call.world, call.user._id, FINGER, level);
  if (bar) return refuse(bar);
  const run = runOf(progressOf(call.world, call.user._id, FINGER), level);
  return ok({
    quiz: {
      questions: level.questions.map((question) => showQuestion(question, run)),
      userParticipationInfo: run && {
        correctAnswerCount: countRight(run),
        questionCount: level.questions.length,
      },
    },
  });
});

const init = signedIn.post('v1 user/fff/level/participate/init', levelShape, (call) => {
  const { world, user, body } = call;
  const level = levelWith(body.quizId);
  if (!level) return refuse('quiz_not_found');
  const bar = findBar(world, user._id, FINGER, level);
  if (bar) return refuse(bar);
  const progress = progressOf(world, user._id, FINGER);
  // openRun would replace the answers already given, so an existing run is left alone and init may
  // be repeated.
  if (!runOf(progress, level)) openRun(progress, level);
  return ok({});
});

/** Only what is right is kept: the rest may be tried again. */
const answer = signedIn.put(
  'v1 user/fff/level/participate/answer',
  { ...levelShape, questionId: id, userOptionIds: list(id, 4), timeTaken: optional(seconds) },
  (call) => {
    const { world, user, body } = call;
    const { questionId, userOptionIds: optionIds, timeTaken } = body;
    const level = levelWith(body.quizId);
    const question = level?.questions.find((one) => one.questionId === questionId);
    if (!level || !question) return refuse('quiz_not_found');
    const bar = findBar(world, user._id, FINGER, level);
    if (bar) return refuse(bar);
    const order = question.correctOptions.map(({ optionId }) => optionId);
    // The joined ids match only in the same order and number. Nothing is stored before this check,
    // so a wrong try leaves no trace.
    if (order.join() !== optionIds.join()) return refuse('wrong_answer');
    const progress = progressOf(world, user._id, FINGER);
    const run = runOf(progress, level);
    if (!run) return refuse('level_not_begun');
    // A repeat succeeds without a second entry and the first time stands. Otherwise four entries
    // could come from fewer than four questions and finish the level early.
    if (run.answers.some((known) => known.questionId === questionId)) return ok({});
    run.answers.push({ questionId, optionIds, timeTaken, isRight: true });
    const isDone = countRight(run) === level.questions.length;
    // After level 25 the ladder stands at 26, for which showLadder finds no level and shows zeros.
    if (isDone && progress.quizLevel === level.quizLevel) progress.quizLevel += 1;
    return ok({});
  },
);

export const fingerCalls = [ladder, detail, init, answer];
