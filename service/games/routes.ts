/*
 * Builds the same set of calls for each game family, with its segment in the address, and adds the
 * resume list and tic-tac-toe. A player goes from the ladder to init, which opens a run; answers
 * and lifelines are then noted in that run and refused without one, and detail shows it. The run
 * and the level reached are kept in the player's progress, while Zelks are earned and spent
 * through `bookZelks`.
 */
import { byOf, serviceAccount } from '../accounts/players';
import type { Player } from '../accounts/state';
import { ok, refuse } from '../core/answers';
import type { Moment } from '../core/area';
import { anyone, signedIn } from '../core/calls';
import { id, oneOf, text, whole } from '../core/readers';
import type { Id } from '../core/records';
import { bookZelks } from '../money/books';
import { families, type Family } from './families';
import { levelsOf } from './library';
import { currentLevelInfo, openRun, progressOf, runOf } from './progress';
import type { GameLevel } from './readLevels';
import type { Run } from './state';
import { ticTacToe } from './ticTacToe';

/**
 * These are the prices that are shown, and `priceOf` takes its amounts from them, so a change here
 * reaches both. Note that the names differ: `remove_letter` here, `remove_letters` when redeeming.
 */
const costs = { hint: 2, reveal_letter: 3, remove_letter: 3, reveal_answer: 5 };
const priceOf = {
  hint: costs.hint,
  reveal_letter: costs.reveal_letter,
  remove_letters: costs.remove_letter,
  reveal_answer: costs.reveal_answer,
};
type Lifeline = keyof typeof priceOf;
/**
 * `Object.keys` gives plain strings, hence the cast. The redeem call accepts just these names, so
 * an entry added to `priceOf` can be redeemed at once.
 */
const lifelineNames = Object.keys(priceOf) as Lifeline[];

const REWARD_OF_AN_ANSWER = 1;
const REWARD_OF_A_LEVEL = 5;

const unknownLevel = () => refuse('quiz_not_found');

const levelShape = { quizId: id, quizLevel: whole(1, 1000) };
const questionShape = { ...levelShape, questionId: id };

/**
 * Turns " red   sun " into "RED SUN", the form in which the level files must hold their answers.
 * That is why only the player's side is changed.
 */
const plain = (answer: string) => answer.trim().replace(/\s+/g, ' ').toUpperCase();

const showQuestions = ({ questions }: GameLevel, run?: Run) =>
  questions.map((question) => ({
    ...question,
    userResponse: run?.answered.includes(question.questionId)
      ? {
          questionId: question.questionId,
          isAnswerCorrect: run.right.includes(question.questionId),
        }
      : {},
  }));

const countsOf = ({ questions }: GameLevel, run: Run) => ({
  correctAnswerCount: run.right.length,
  questionCount: questions.length,
});

/**
 * This has to be put together just like `use` in the redeem call, or a revealed answer would earn
 * a Zelk.
 */
const isRevealed = (run: Run, questionId: Id) =>
  run.lifelines.includes(`${questionId} reveal_answer`);

const reward = (moment: Moment, player: Player, { segment }: Family) => {
  const details = { createdBy: serviceAccount, createdFor: byOf(player) };
  // Besides choosing the amount, this test rules out taf for the other branch, where no flow of
  // that name exists.
  if (segment === 'taf') {
    bookZelks(moment, player._id, REWARD_OF_A_LEVEL, 'taf_level_completed_reward', details);
  } else {
    bookZelks(moment, player._id, REWARD_OF_AN_ANSWER, `${segment}_correct_answer_reward`, details);
  }
};

const callsOf = (family: Family) => {
  const { type, segment } = family;
  const address = `user/${segment}/level` as const;
  const levels = levelsOf(type);
  const levelWith = (_id: Id) => levels.find((level) => level._id === _id);

  const ladder = signedIn.get(`v1 ${address}/active/all`, {}, ({ world, user }) =>
    ok({
      quizzes: levels.map(({ _id, quizLevel, questions }) => ({
        _id,
        quizLevel,
        questionCount: questions.length,
      })),
      userCurrentLevelInfo: currentLevelInfo(progressOf(world, user._id, type), type),
    }),
  );

  const detail = signedIn.get(`v1 ${address}/detail/get`, { qid: id }, ({ world, user, query }) => {
    const level = levelWith(query.qid);
    if (!level) return unknownLevel();
    const run = runOf(progressOf(world, user._id, type), level);
    return ok({
      quiz: {
        questions: showQuestions(level, run),
        userParticipationInfo: run && countsOf(level, run),
      },
    });
  });

  // Visitors can ask for level 1 alone and have no run, so their responses are empty.
  const detailForVisitors = anyone.get(`v1 pl/${address}/detail/get`, { ql: whole(1, 1) }, () =>
    ok({ quiz: { questions: showQuestions(levels[0]) } }),
  );

  const lifelines = signedIn.get(`v1 ${address}/lifeline/detail/get`, {}, () =>
    ok({ lifelines: costs }),
  );

  const init = signedIn.post(`v1 ${address}/participate/init`, levelShape, (call) => {
    const { world, user, body } = call;
    const level = levelWith(body.quizId);
    const progress = progressOf(world, user._id, type);
    if (!level) return unknownLevel();
    // Levels passed before can be opened again; only those beyond the current one are refused.
    if (level.quizLevel > progress.quizLevel) return refuse('level_not_reached');
    openRun(progress, type, level);
    return ok({});
  });

  const redeemShape = { ...questionShape, lifelineName: oneOf<Lifeline>(...lifelineNames) };
  const redeem = signedIn.put(`v1 ${address}/lifeline/redeem`, redeemShape, (call) => {
    const { world, user, body } = call;
    const { questionId, lifelineName } = body;
    const level = levelWith(body.quizId);
    // There is no test of the level reached here, since init opens a run only for levels within
    // reach.
    const run = level && runOf(progressOf(world, user._id, type), level);
    if (!run) return unknownLevel();
    const use = `${questionId} ${lifelineName}`;
    // A lifeline is paid for once per question; asking again is fine and costs nothing.
    if (run.lifelines.includes(use)) return ok({});
    // The answer that it reveals may have come first, and earned a Zelk.
    const isTooLate = lifelineName === 'reveal_answer' && run.right.includes(questionId);
    // Revealing a word that was already right costs 5 + 1 = 6. A statement earned nothing by
    // itself, so there is nothing to take back.
    const earned = isTooLate && segment !== 'taf' ? REWARD_OF_AN_ANSWER : 0;
    const otherInfo = { lifelineOptionToRedeem: { lifelineName } };
    const flow = `${segment}_lifeline_redeemed` as const;
    const price = priceOf[lifelineName] + earned;
    // The lifeline is noted only after the booking went through, so a refused one can be tried
    // again later.
    if (!bookZelks(call, user._id, -price, flow, { createdBy: byOf(user), otherInfo })) {
      return refuse('insufficient_balance');
    }
    run.lifelines.push(use);
    return ok({});
  });

  const answer = signedIn.put(
    `v1 ${address}/participate/answer`,
    { ...questionShape, answer: text },
    (call) => {
      const { world, user, body } = call;
      const { questionId } = body;
      const level = levelWith(body.quizId);
      const question = level?.questions.find((one) => one.questionId === questionId);
      if (!level || !question) return unknownLevel();
      const progress = progressOf(world, user._id, type);
      if (level.quizLevel > progress.quizLevel) return refuse('level_not_reached');
      const run = runOf(progress, level);
      if (!run) return refuse('level_not_begun');
      const isRight = plain(body.answer) === question.answer;
      // Has to be read before the push below; afterwards each answer would look old, and no
      // statement could be counted as right.
      const isNew = !run.answered.includes(questionId);
      if (isNew) run.answered.push(questionId);
      // Letters can be tried again until they are right; a statement is judged once.
      if (isRight && !run.right.includes(questionId) && (isNew || segment !== 'taf')) {
        run.right.push(questionId);
        // A revealed word still counts as right and helps to finish the level, but it isn't paid.
        if (segment !== 'taf' && !isRevealed(run, questionId)) reward(call, user, family);
      }
      // Statements are done once all are answered, words once all are right. With 9 of 10
      // statements right the next level opens, but without the reward.
      const done = segment === 'taf' ? run.answered : run.right;
      // Once the level has gone up, this no longer holds for the finished one, so playing it again
      // neither moves the player on nor pays twice.
      if (level.quizLevel === progress.quizLevel && done.length === level.questions.length) {
        progress.quizLevel += 1;
        if (segment === 'taf' && run.right.length === done.length) reward(call, user, family);
      }
      return ok(countsOf(level, run));
    },
  );

  return [ladder, detail, detailForVisitors, lifelines, init, redeem, answer];
};

/** Where the player goes on, in each game that they have begun. */
const resumeLevels = signedIn.get('v1 user/vn/games/level/all/get', {}, ({ world, user }) => {
  const begun = families.flatMap(({ type }) => {
    // `progressOf` creates an entry just by being asked, so having one doesn't show that a game
    // was begun; its runs do.
    const { quizLevel, runs } = progressOf(world, user._id, type);
    const level = levelsOf(type)[quizLevel - 1];
    // After the last level there is none to go on with, and the game is left out.
    return level && Object.keys(runs).length > 0 ? [[type, { _id: level._id, quizLevel }]] : [];
  });
  return ok({ practiseGamesLevel: Object.fromEntries(begun) });
});

export const gameCalls = [...families.flatMap(callsOf), resumeLevels, ticTacToe];
