/*
 * Answers the calls for one quiz's details. All three build on `quizDetail`; the minimal one adds
 * the lobby and, for a registered player, the enciphered questions. That call also changes the
 * world: the first registered player who asks settles the questions for everybody through
 * `dealQuiz`, unless players of that kind come in by a door of their own. The feed calls never
 * deal.
 */
import { personOf } from '../accounts/players';
import type { Player } from '../accounts/state';
import { addressed } from '../core/addresses';
import { ok, refuse } from '../core/answers';
import type { Moment, Viewer } from '../core/area';
import { anyone, signedIn } from '../core/calls';
import { encipherSet } from '../core/ciphers';
import { id, oneOf } from '../core/readers';
import type { Id, Language } from '../core/records';
import { iso } from '../core/times';
import { acquaintances } from '../money/rules/acquaintances';
import { bankQuestion } from '../questions/bank';
import { questionFor } from '../questions/questionFor';
import { dealQuiz } from './dealSheet';
import { entryOf, registeredIds } from './entries';
import { kindOf } from './kinds';
import { lobbyInfo } from './play/lobby';
import { stickersUrls } from './play/stickers';
import { quizRecord, statusOf } from './quizRecord';
import { questionsAnalytics } from './results/analytics';
import { contendersOf } from './results/standings';
import { questionEnd, questionStart } from './rules/questionTimes';
import type { Quiz } from './state';

/** The people whom the player knows, among those who have registered. */
const friendsIn = (viewer: Viewer, quiz: Quiz, user: Player) => {
  const { world } = viewer;
  // Holds rivals as well as players, so people of the world count here once they have registered.
  const registered = new Set(registeredIds(viewer, quiz));
  const everybody = [...world.accounts.players.values()];
  const book = world.money.zelks.get(user._id) ?? [];
  return acquaintances(user, everybody, book).filter(({ _id }) => registered.has(_id));
};

const quizDetail = (viewer: Viewer, quiz: Quiz) => {
  const { user } = viewer;
  const isOver = statusOf(quiz, viewer.now) === 'completed';
  return {
    ...quizRecord(viewer, quiz),
    mutualConnectionsRegistrationInfo: user && {
      connections: friendsIn(viewer, quiz, user).map(personOf),
    },
    participationMetrics: isOver
      ? { questionsAnalytics: questionsAnalytics(quiz, contendersOf(viewer, quiz)) }
      : undefined,
  };
};

type Call = Moment & { language: Language; origin: string; user: Player };

/** Questions for the device itself, which plays from them when the live connection is switched off. */
const questionSet = ({ world, language, origin }: Call, quiz: Quiz, ids: Id[]) => {
  // An id that the bank no longer has drops out, but `index` still counts it: if the second of
  // three is gone, the third keeps the times of index 2.
  const questions = ids.flatMap((questionId, index) => {
    const item = bankQuestion(questionId);
    const times = {
      allottedTimeInSeconds: quiz.secondsPerQuestion,
      questionStartTime: iso(questionStart(quiz, index)),
      questionEndTime: iso(questionEnd(quiz, index)),
    };
    return item ? [{ ...questionFor(item, language), ...times }] : [];
  });
  // `addressed` needs the plain records, so it runs before they are enciphered.
  return encipherSet(addressed(questions, origin), world.app.questionKey);
};

const minimal = signedIn.get('v2 user/mcq/minimal/detail/get', { mcqid: id }, (call) => {
  const quiz = call.world.quizzes.byId.get(call.query.mcqid);
  // A quiz called off can still be found, unless its kind lets it vanish.
  if (!quiz || (quiz.isCancelled && kindOf(call, quiz).vanishes?.(quiz)))
    return refuse('not_found');
  const isRegistered = entryOf(call.world, quiz._id, call.user._id) !== undefined;
  // An arena has no times to give its questions before its host lets it begin.
  if (isRegistered && !kindOf(call, quiz).hasOwnDoor) dealQuiz(call, quiz);
  // Built after the dealing, which replaces `questionIds`: the rivals' answers and the set of
  // questions follow from them. Both sets stay out while the quiz is undealt, as with an arena
  // that has not begun or a quiz called off before its dealing.
  return ok({
    ...quizDetail(call, quiz),
    lobbyInfo: lobbyInfo(call, quiz),
    stickersUrls,
    ...(isRegistered &&
      !quiz.isUndealt && {
        questions: questionSet(call, quiz, quiz.questionIds),
        flipQuestions: questionSet(call, quiz, quiz.flipIds),
      }),
  });
});

const feedQuery = { ft: oneOf('mcq'), poid: id };

const feedDetail = (viewer: Viewer, feedId: Id) => {
  const quiz = viewer.world.quizzes.byId.get(feedId);
  return quiz && ok(quizDetail(viewer, quiz));
};

const detail = signedIn.get('v1 user/feed/details/get', feedQuery, (call) =>
  feedDetail(call, call.query.poid),
);

/**
 * Drops the user even if the caller has one, so whoever asks gets the visitor's view.
 */
const detailForVisitors = anyone.get('v1 home/feed/details/get', feedQuery, (call) =>
  feedDetail({ ...call, user: undefined }, call.query.poid),
);

export const detailCalls = [minimal, detail, detailForVisitors];
