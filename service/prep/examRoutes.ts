/*
 * Serves the exam tests to signed-in players: the paper's description, the ladder of levels, and
 * one level from its beginning through answers to its result. A run is opened by `init`, changed
 * by `answer` and `clear`, and closed by `submit`, which sets its `totalTimeTaken`. That field
 * alone decides whether solutions are shown. Runs hang on the player's progress for a paper and
 * are changed in place, so refusals come before any change.
 */
import { ok, refuse } from '../core/answers';
import { signedIn } from '../core/calls';
import { id, list, oneOf, whole } from '../core/readers';
import type { Id } from '../core/records';
import { examLevelsOf, type ExamLevel } from './examLevels';
import { papers, RIGHT, showPaper, WRONG, type Paper } from './examPapers';
import { countRight, findBar, openRun, progressOf, runOf, showLadder } from './progress';
import type { Run } from './state';

const paperType = oneOf(...papers.map(({ type }) => type));
/**
 * The fallback only spares callers an undefined result; types from requests were already read with
 * `paperType`.
 */
const paperOf = (wanted: Paper['type']) => papers.find(({ type }) => type === wanted) ?? papers[0];

const levelWith = (type: Paper['type'], levelId: Id) =>
  examLevelsOf(type).find(({ _id }) => _id === levelId);

const levelShape = { quizId: id, quizLevel: whole(1, 1000), quizType: paperType };
const questionShape = { ...levelShape, questionId: id };

/**
 * Compares with undefined because a submitted time of 0 also ends the test. A level without a run
 * is not over.
 */
const isOver = (run?: Run) => run?.totalTimeTaken !== undefined;

/**
 * Works for open and finished runs alike. The submitted time wins; until there is one, the time
 * counted in the seat is shown.
 */
const resultOf = (type: Paper['type'], { _id, quizLevel, questions }: ExamLevel, run: Run) => {
  const right = countRight(run);
  // Only answered questions are in `answers`, so those left out are neither right nor wrong. With
  // 4 answers, 3 of them right, this is 1 and the score is 3 * 2 - 1 * 0.5 = 5.5.
  const wrong = run.answers.length - right;
  return {
    status: isOver(run) ? 'over' : 'progress',
    quizId: _id,
    quizLevel,
    quizType: type,
    totalTimeTaken: run.totalTimeTaken ?? run.seat?.timeTaken ?? 0,
    totalMarksScored: right * RIGHT - wrong * WRONG,
    correctAnswerCount: right,
    incorrectAnswerCount: wrong,
    questionCount: questions.length,
    responses: run.answers.map(({ questionId, optionIds, isRight }) => ({
      questionId,
      userSelectedOptions: optionIds.map((optionId) => ({ optionId })),
      isAnswerCorrect: isRight,
      marksScored: isRight ? RIGHT : -WRONG,
    })),
  };
};

/** Whoever leaves a test and comes back has the time that was left. */
const sitDown = (run: Run, now: number) => {
  // Only `seenAt` moves. With 60 seconds used and an hour away, the next answer counts from the
  // return and the 60 seconds remain.
  run.seat = { seenAt: now, timeTaken: run.seat?.timeTaken ?? 0 };
};

/** Milliseconds. Who takes longer for an answer is in a live quiz meanwhile: the time of the test stands. */
const LONGEST_THOUGHT = 120_000;

/**
 * Adds the time since the player was last seen, and must run once per answer or clearing, as it
 * also moves `seenAt`. An answer after 5 minutes adds 120 seconds, one after 40 seconds adds 40.
 */
const goOn = (run: Run, now: number) => {
  // A run without a seat starts now: the difference is 0 and nothing is added.
  const { seenAt, timeTaken } = run.seat ?? { seenAt: now, timeTaken: 0 };
  run.seat = { seenAt: now, timeTaken: timeTaken + Math.min(now - seenAt, LONGEST_THOUGHT) };
};

/** Solutions come once the level is over. */
const showQuestions = ({ questions }: ExamLevel, run?: Run) =>
  isOver(run)
    ? questions
    : questions.map(
        ({ correctOptions, answerExplanation, answerExplanationTranslation, ...open }) => open,
      );

const about = signedIn.get('v1 user/ssc/detail/get', { qt: paperType }, ({ query }) =>
  ok({ sscDetail: showPaper(paperOf(query.qt)) }),
);

const ladder = signedIn.get('v1 user/ssc/level/active/all', { qt: paperType }, (call) => {
  const { qt } = call.query;
  return ok(showLadder(call.world, call.user._id, qt, examLevelsOf(qt)));
});

const detail = signedIn.get(
  'v1 user/ssc/level/detail/get',
  { qt: paperType, qid: id },
  ({ world, user, query, now }) => {
    const { qt, qid } = query;
    const level = levelWith(qt, qid);
    if (!level) return refuse('quiz_not_found');
    const bar = findBar(world, user._id, qt, level);
    if (bar) return refuse(bar);
    const run = runOf(progressOf(world, user._id, qt), level);
    // Loading an open test counts as coming back to it. A run that is over is left alone, and a
    // level without one is shown without opening it.
    if (run && !isOver(run)) sitDown(run, now);
    return ok({
      quiz: {
        questions: showQuestions(level, run),
        userParticipationInfo: run && resultOf(qt, level, run),
        sscDetail: showPaper(paperOf(qt)),
      },
    });
  },
);

/** What was answered stays until the test is handed in, also when it is begun again or on another phone. */
const init = signedIn.post('v1 user/ssc/level/participate/init', levelShape, (call) => {
  const { world, user, body } = call;
  const level = levelWith(body.quizType, body.quizId);
  if (!level) return refuse('quiz_not_found');
  const bar = findBar(world, user._id, body.quizType, level);
  if (bar) return refuse(bar);
  const progress = progressOf(world, user._id, body.quizType);
  // Any existing run is kept, even one that is over, so a repeated or late `init` can neither
  // erase answers nor reopen a result.
  if (!runOf(progress, level)) sitDown(openRun(progress, level), call.now);
  return ok({});
});

const answer = signedIn.put(
  'v1 user/ssc/level/participate/answer',
  { ...questionShape, userOptionIds: list(id, 1) },
  (call) => {
    const { world, user, body } = call;
    const { quizType, questionId, userOptionIds: optionIds } = body;
    const level = levelWith(quizType, body.quizId);
    // The question is searched within the given level only, so an id from another level is refused
    // like an unknown one.
    const question = level?.questions.find((one) => one.questionId === questionId);
    if (!level || !question) return refuse('quiz_not_found');
    const bar = findBar(world, user._id, quizType, level);
    if (bar) return refuse(bar);
    const progress = progressOf(world, user._id, quizType);
    const known = runOf(progress, level);
    if (!known) return refuse('level_not_begun');
    // A level that is over may be played again.
    const run = isOver(known) ? openRun(progress, level) : known;
    const isRight = question.correctOptions.some(({ optionId }) => optionIds.includes(optionId));
    // The earlier answer to this question is taken out before the new one is added. The last
    // choice thus wins, and each question counts once in the marks, which rely on the length of
    // this list.
    run.answers = [
      ...run.answers.filter((one) => one.questionId !== questionId),
      { questionId, optionIds, isRight },
    ];
    goOn(run, call.now);
    return ok({});
  },
);

const clear = signedIn.put('v1 user/ssc/level/participate/clear', questionShape, (call) => {
  const { world, user, body } = call;
  const level = levelWith(body.quizType, body.quizId);
  // An unknown level and one that was not begun end in the same refusal.
  const run = level && runOf(progressOf(world, user._id, body.quizType), level);
  if (!run) return refuse('quiz_not_found');
  // The result is computed from the answers each time it is asked for, so removing one after the
  // end would change marks already given.
  if (isOver(run)) return refuse('level_over');
  run.answers = run.answers.filter(({ questionId }) => questionId !== body.questionId);
  // Time is counted even if the question had no answer to remove.
  goOn(run, call.now);
  return ok({});
});

const submit = signedIn.put(
  'v1 user/ssc/level/participate/submit',
  { ...levelShape, totalTimeTaken: whole(0, 100_000_000) },
  (call) => {
    const { world, user, body } = call;
    const { quizType } = body;
    const level = levelWith(quizType, body.quizId);
    if (!level) return refuse('quiz_not_found');
    const bar = findBar(world, user._id, quizType, level);
    if (bar) return refuse(bar);
    const progress = progressOf(world, user._id, quizType);
    const run = runOf(progress, level);
    if (!run) return refuse('level_not_begun');
    // Submitted already: the result stays what it was.
    run.totalTimeTaken ??= body.totalTimeTaken;
    // Opens the next level whatever the marks. Only the level the player stands on counts: handing
    // in level 1 again while on level 2 leaves the progress at 2.
    if (progress.quizLevel === level.quizLevel) progress.quizLevel += 1;
    // Built after the time is set, so the status is already `over`.
    return ok({ ...resultOf(quizType, level, run), sscDetail: showPaper(paperOf(quizType)) });
  },
);

/**
 * `prepArea` takes its exam calls from this list, so a new call has to be added here to be served.
 */
export const examCalls = [about, ladder, detail, init, answer, clear, submit];
