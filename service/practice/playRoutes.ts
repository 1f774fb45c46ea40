/*
 * Serves practice quizzes to players: lists, details, the questions themselves, answers and the
 * board. Lists and details also exist for visitors, through the same helpers but without a user.
 * While a quiz is played, `participate` and `timeTaken` both write the one attempt kept for that
 * player, and requests may arrive late or twice. Once an attempt is final, neither of them changes
 * it.
 */
import { personWithId } from '../accounts/players';
import { ok, refuse } from '../core/answers';
import type { Viewer } from '../core/area';
import { anyone, signedIn } from '../core/calls';
import { paged, paging } from '../core/paging';
import {
  flag,
  id,
  list,
  oneOf,
  optional,
  record,
  text,
  whole,
  withDefault,
  type Reader,
} from '../core/readers';
import type { Id } from '../core/records';
import { fingerStandings } from '../prep/fingerBoard';
import { addProgress } from '../profile/progress';
import { attemptOf, keepAttempt } from './attempts';
import { standingsIn, type Standing } from './board';
import { isPracticeCategory, type PracticeCategory } from './categories';
import { practiceQuizWith, practiceQuizzesIn } from './quizzes';
import { playableRecord, practiceRecord } from './records';
import type { Response } from './state';

/**
 * No category means trivia. An unknown one reads as undefined instead of failing, and `quizzesFor`
 * then answers with an empty page.
 */
const category: Reader<PracticeCategory | undefined> = (value, name) => {
  const wanted = optional(text)(value, name) ?? 'trivia';
  return isPracticeCategory(wanted) ? wanted : undefined;
};
const listQuery = { ...paging, ctg: category };

const quizzesFor = (
  viewer: Viewer,
  { ctg, ...page }: Parameters<typeof paged>[1] & { ctg?: PracticeCategory },
) =>
  paged(ctg ? practiceQuizzesIn(viewer.world, ctg) : [], page, (quiz) =>
    practiceRecord(viewer, quiz),
  );

const quizzes = signedIn.get('v1 user/mcq/encrypted/all/get', listQuery, (call) =>
  quizzesFor(call, call.query),
);

/**
 * The user is taken out even if the call has one, so the records are made as for a visitor.
 */
const quizzesForVisitors = anyone.get('v1 home/mcq/all/get', listQuery, (call) =>
  quizzesFor({ ...call, user: undefined }, call.query),
);

const feedQuery = { ft: oneOf('mcq'), poid: id };

/**
 * An unknown quiz gives undefined and no record.
 */
const feedDetail = (viewer: Viewer, quizId: Id) => {
  const quiz = practiceQuizWith(viewer.world, quizId);
  return quiz && ok(practiceRecord(viewer, quiz));
};

const detail = signedIn.get('v1 user/feed/details/get', feedQuery, (call) =>
  feedDetail(call, call.query.poid),
);

const detailForVisitors = anyone.get('v1 home/feed/details/get', feedQuery, (call) =>
  feedDetail({ ...call, user: undefined }, call.query.poid),
);

const playable = signedIn.get('v1 user/mcq/encrypted/detail/get', { mcqid: id }, (call) => {
  const quiz = practiceQuizWith(call.world, call.query.mcqid);
  return quiz && ok(playableRecord(call, quiz));
});

/**
 * A bad time is not worth losing the answers for: text, negative numbers, NaN and anything from
 * 1e6 up are read as 0.
 */
const seconds: Reader<number> = (value) =>
  typeof value === 'number' && value >= 0 && value < 1e6 ? value : 0;

const responses = list(
  record({
    questionId: id,
    skipped: flag,
    timeTaken: seconds,
    userSelectedOptions: withDefault(list(record({ optionId: id }), 20), []),
  }),
);

/** One a question: the last word counts. */
const single = (all: Response[]): Response[] => [
  ...new Map(all.map((response) => [response.questionId, response])).values(),
];

/**
 * Takes the answers given so far, not only the newest one: what arrives replaces what was kept,
 * unless it holds fewer answers. The attempt becomes final when time is up or each question has a
 * response.
 */
const participate = signedIn.post(
  'v1 user/mcq/partial/participate',
  {
    mcqQuestionnaireId: id,
    userResponses: responses,
    hasTimeExceeded: flag,
    totalTimeTakenInSeconds: whole(0, 1e6),
  },
  (call) => {
    const { world, user, body } = call;
    const quiz = practiceQuizWith(world, body.mcqQuestionnaireId);
    if (!quiz) return refuse('not_found');
    const before = attemptOf(world, quiz._id, user._id);
    // Must come before anything is written: it keeps finished answers fixed, and also makes sure
    // that the progress below is added once.
    if (before?.isFinal) return refuse('cannot_edit_mcq_response');
    // Only ids are needed here, to drop responses to questions that are not in this quiz. Without
    // that, foreign ids could bring the count up to the quiz's size and end it early.
    const known = new Set(quiz.questionsIn('en').map(({ questionId }) => questionId));
    // Repeated questions are merged before counting. Responses to A, B and again A make two, with
    // the later A in the first place.
    const given = single(
      body.userResponses
        .filter(({ questionId }) => known.has(questionId))
        .map(({ userSelectedOptions, ...response }) => ({
          ...response,
          optionIds: userSelectedOptions.map(({ optionId }) => optionId),
        })),
    );
    // What was sent earlier may arrive later.
    const isOld = before !== undefined && given.length < before.responses.length;
    // If five answers are kept and three arrive, the request is accepted but changes nothing. If
    // it also says that time is up, it goes on: the five stay and the attempt is closed.
    if (isOld && !body.hasTimeExceeded) return ok();
    // A skipped question counts as well, as long as a response for it was sent.
    const isFinal = body.hasTimeExceeded || given.length === known.size;
    // The time comes from the app, so it is held to what the quiz allows. It decides between equal
    // marks on the board.
    const totalTimeTakenInSeconds = Math.min(body.totalTimeTakenInSeconds, quiz.seconds);
    keepAttempt(world, quiz._id, user._id, {
      responses: isOld ? before.responses : given,
      totalTimeTakenInSeconds,
      isFinal,
    });
    if (isFinal) addProgress(call, user._id, 'practiceQuiz');
    return ok();
  },
);

/**
 * Saves the time alone, between answers. It may come before the first answer, and then starts an
 * attempt without responses.
 */
const timeTaken = signedIn.post(
  'v1 user/mcq/response/timetaken/update',
  { mcqQuestionnaireId: id, totalTimeTakenInSeconds: whole(0, 1e6) },
  ({ world, user, body }) => {
    const quiz = practiceQuizWith(world, body.mcqQuestionnaireId);
    if (!quiz) return refuse('not_found');
    const before = attemptOf(world, quiz._id, user._id);
    // A late report after the end is answered as a success, but the final time stays.
    if (before?.isFinal) return ok();
    const { responses = [], totalTimeTakenInSeconds = 0 } = before ?? {};
    // Time does not run backwards: with 50 seconds kept, a delayed report of 40 leaves 50. The
    // quiz's limit is applied afterwards.
    const latest = Math.max(totalTimeTakenInSeconds, body.totalTimeTakenInSeconds);
    keepAttempt(world, quiz._id, user._id, {
      responses,
      totalTimeTakenInSeconds: Math.min(latest, quiz.seconds),
      isFinal: false,
    });
    return ok();
  },
);

const board = signedIn.get('v1 user/mcq/summary/get', { ...paging, mcqid: id }, (call) => {
  const { world, user, query } = call;
  const quiz = practiceQuizWith(world, query.mcqid);
  // Levels of fastest finger first have their boards here, too.
  const standings = quiz ? standingsIn(call, quiz) : fingerStandings(call, query.mcqid);
  // Neither a practice quiz nor a level has this id.
  if (!standings) return undefined;
  const show = ({ userId, marks, seconds: taken }: Standing) => ({
    _id: userId,
    userInfo: personWithId(world, userId),
    marksScored: marks,
    totalTimeTakenInSeconds: taken,
  });
  // Searched in the whole standings and not just the page, so players see their own rank wherever
  // they stand. Index 0 is rank 1, and for someone who has not finished, -1 leaves the entry out.
  const place = standings.findIndex(({ userId }) => userId === user._id);
  return {
    ...paged(standings, query, show),
    ...(place >= 0 && { userParticipationInfo: { ...show(standings[place]), rank: place + 1 } }),
  };
});

export const playCalls = [
  quizzes,
  quizzesForVisitors,
  detail,
  detailForVisitors,
  playable,
  participate,
  timeTaken,
  board,
];
