import { byOf } from '../accounts/players';
import { ok, refuse } from '../core/answers';
import { anyone, signedIn } from '../core/calls';
import { id, list, oneOf, whole } from '../core/readers';
import type { Id } from '../core/records';
import { bookZelks } from '../money/books';
import { countRight, findBar, openRun, progressOf, runOf, showLadder } from './progress';
import { showLevels, type ShowLevel } from './showLevels';
import type { Answer, Run } from './state';

const SHOW = 'kaun_banega_crorepati';

/** In Zelks. */
const prices = { bonus_shot: 10, fifty_fifty: 10, flip_the_question: 10 };
type Lifeline = keyof typeof prices;
const lifelineNames = Object.keys(prices) as Lifeline[];

const levelWith = (_id: Id) => showLevels.find((level) => level._id === _id);

const levelShape = { quizId: id, quizLevel: whole(1, 1000) };
const questionShape = { ...levelShape, questionId: id };

/** One wrong answer ends a run. */
const isLost = (run: Run) => countRight(run) < run.answers.length;

const responseOf = (answer?: Answer) =>
  answer && {
    userSelectedOptions: answer.optionIds.map((optionId) => ({ optionId })),
    timeTaken: answer.timeTaken,
  };

const showLevel = ({ questions, flipQuestion }: ShowLevel, run?: Run) => ({
  questions: questions.map((question) => ({
    ...question,
    userResponse: responseOf(
      run?.answers.find(({ questionId }) => questionId === question.questionId),
    ),
  })),
  questionCount: questions.length,
  flipQuestion,
  userParticipationInfo: {
    lifelines: [...new Set(run?.lifelines.map((use) => use.split(' ')[1]))],
  },
});

const ladder = signedIn.get('v1 user/kbc/level/active/all', {}, ({ world, user }) =>
  ok(showLadder(world, user._id, SHOW, showLevels)),
);

const detail = signedIn.get('v1 user/kbc/level/detail/get', { qid: id }, (call) => {
  const level = levelWith(call.query.qid);
  if (!level) return refuse('quiz_not_found');
  const bar = findBar(call.world, call.user._id, SHOW, level);
  if (bar) return refuse(bar);
  const run = runOf(progressOf(call.world, call.user._id, SHOW), level);
  // A lost run is there to be seen until the next one begins.
  return ok({ quiz: showLevel(level, run) });
});

const detailForVisitors = anyone.get('v1 pl/user/kbc/level/detail/get', { ql: whole(1, 1) }, () =>
  ok({ quiz: showLevel(showLevels[0]) }),
);

const init = signedIn.post('v1 user/kbc/level/participate/init', levelShape, (call) => {
  const { world, user, body } = call;
  const level = levelWith(body.quizId);
  if (!level) return refuse('quiz_not_found');
  const bar = findBar(world, user._id, SHOW, level);
  if (bar) return refuse(bar);
  const progress = progressOf(world, user._id, SHOW);
  if (level.quizLevel < progress.quizLevel) return refuse('level_over');
  // Nothing answered yet: it is the same run, and what was paid in it stays paid.
  if (runOf(progress, level)?.answers.length !== 0) openRun(progress, level);
  return ok({});
});

/** The question that a run has come to; none once it is lost. */
const nextQuestion = (level: ShowLevel, run?: Run) =>
  run && !isLost(run) ? level.questions.at(run.answers.length) : undefined;

/** The run that the question can be played in now. */
const findOpenRun = (run: Run | undefined, level: ShowLevel, questionId: Id) =>
  nextQuestion(level, run)?.questionId === questionId ? run : undefined;

const FLIP = 'flip_the_question';
const keyOf = (questionId: Id, lifeline: Lifeline) => `${questionId} ${lifeline}`;

/** A level has one question in reserve, so only one question of a run can be flipped. */
const lifelinesFor = (questionId: Id, { lifelines: uses }: Run) => {
  const isFlipGone = uses.some((use) => use.endsWith(FLIP) && use !== keyOf(questionId, FLIP));
  return lifelineNames.filter((name) => name !== FLIP || !isFlipGone);
};

/** The app asks before every question. */
const lifelines = signedIn.get(
  'v1 user/kbc/level/lifeline/detail/get',
  { qid: id },
  ({ world, user, query }) => {
    const level = levelWith(query.qid);
    const run = level && runOf(progressOf(world, user._id, SHOW), level);
    const next = level && nextQuestion(level, run);
    const allowedValues = run && next ? lifelinesFor(next.questionId, run) : lifelineNames;
    return ok({ lifelines: { allowedValues, ...prices } });
  },
);

const redeem = signedIn.put(
  'v1 user/kbc/level/lifeline/redeem',
  { ...questionShape, lifelineName: oneOf(...lifelineNames) },
  (call) => {
    const { world, user, body } = call;
    const { questionId, lifelineName } = body;
    const level = levelWith(body.quizId);
    if (!level) return refuse('quiz_not_found');
    const run = findOpenRun(runOf(progressOf(world, user._id, SHOW), level), level, questionId);
    if (!run) return refuse('question_not_open');
    const use = keyOf(questionId, lifelineName);
    // The player has left the question and is back at it.
    if (run.lifelines.includes(use)) return ok({});
    if (!lifelinesFor(questionId, run).includes(lifelineName))
      return refuse('lifeline_not_allowed');
    const details = {
      createdBy: byOf(user),
      otherInfo: { lifelineOptionToRedeem: { lifelineName } },
    };
    if (!bookZelks(call, user._id, -prices[lifelineName], 'kbc_lifeline_redeemed', details)) {
      return refuse('insufficient_balance');
    }
    run.lifelines.push(use);
    return ok({});
  },
);

/**
 * After a flip the options are those of the question that has taken the place. Both that question and a
 * second pick count only for who has paid for them.
 */
const isRight = (
  { questions, flipQuestion }: ShowLevel,
  { lifelines: uses }: Run,
  { questionId, optionIds }: Pick<Answer, 'questionId' | 'optionIds'>,
) => {
  const own = questions.filter((question) => question.questionId === questionId);
  const isFlipped = uses.includes(keyOf(questionId, FLIP));
  const picks = uses.includes(keyOf(questionId, 'bonus_shot')) ? optionIds : optionIds.slice(0, 1);
  return [...own, ...(isFlipped ? [flipQuestion] : [])]
    .flatMap(({ correctOptions }) => correctOptions)
    .some(({ optionId }) => picks.includes(optionId));
};

const answer = signedIn.put(
  'v1 user/kbc/level/participate/answer',
  { ...questionShape, userOptionIds: list(id, 2), timeTaken: whole(0, 100_000_000) },
  (call) => {
    const { world, user, body } = call;
    const { questionId, userOptionIds: optionIds, timeTaken } = body;
    const level = levelWith(body.quizId);
    if (!level) return refuse('quiz_not_found');
    const progress = progressOf(world, user._id, SHOW);
    const run = runOf(progress, level);
    const earlier = run?.answers.find((known) => known.questionId === questionId);
    if (earlier) {
      // The line may bring an answer twice; another one comes too late, from a second phone.
      const isSame = earlier.optionIds.join() === optionIds.join();
      return isSame ? ok({}) : refuse('question_already_answered');
    }
    const open = findOpenRun(run, level, questionId);
    if (!open) return refuse('question_not_open');
    const given = { questionId, optionIds, timeTaken };
    open.answers.push({ ...given, isRight: isRight(level, open, given) });
    if (countRight(open) === level.questions.length) progress.quizLevel = level.quizLevel + 1;
    return ok({});
  },
);

export const showCalls = [ladder, detail, detailForVisitors, init, lifelines, redeem, answer];
