import { personWithId } from '../../accounts/players';
import { ok, refuse } from '../../core/answers';
import { anyone, signedIn } from '../../core/calls';
import { paged, paging } from '../../core/paging';
import { id, oneOf, whole } from '../../core/readers';
import { iso } from '../../core/times';
import { registeredIds } from '../entries';
import { lifelineNames, type Lifeline } from '../state';
import { answerShape, takeAnswer } from './answers';
import { redeemLifeline } from './lifelines';
import { askLeagueQuestion, askOngoingQuestion, questionNotOngoing } from './questions';
import { enterRoom, notRegistered, type Caller } from './room';

const currentDate = anyone.get('v1 home/com/currentdate/get', {}, ({ now }) =>
  ok({ currentDate: iso(now) }),
);

const quizOnly = { mcqId: id };
const leaguePlay = { mcqId: id, dailySeriesMcqId: id };

/** Live play comes this way while the socket is down. */
const askQuestion = signedIn.put('v2 user/mcq/ongoing/question/get', quizOnly, (call) =>
  askOngoingQuestion({ ...call, quizId: call.body.mcqId }),
);

const askQuestionOfLeague = signedIn.put(
  'v1 user/mcq/daily_series/ongoing/question/get',
  { ...leaguePlay, questionIndex: whole(0, 100) },
  (call) => {
    const { mcqId: quizId, dailySeriesMcqId: leaguePlayId, questionIndex } = call.body;
    return askLeagueQuestion({ ...call, quizId, leaguePlayId }, questionIndex);
  },
);

const answerPaths = [
  'v2 user/mcq/ongoing/question/participate',
  'v2 user/mcq/knockout/ongoing/question/participate',
] as const;

const answers = answerPaths.map((path) =>
  signedIn.post(path, { ...quizOnly, ...answerShape }, (call) =>
    takeAnswer({ ...call, quizId: call.body.mcqId }, call.body),
  ),
);

const answerInLeague = signedIn.post(
  'v1 user/mcq/daily_series/ongoing/question/participate',
  { ...leaguePlay, ...answerShape },
  (call) => {
    const { mcqId: quizId, dailySeriesMcqId: leaguePlayId } = call.body;
    return takeAnswer({ ...call, quizId, leaguePlayId }, call.body);
  },
);

/** A lifeline names no question: it belongs to the one that is running. */
const redeem = (caller: Caller, name: Lifeline) => {
  const room = enterRoom(caller);
  if (!room) return notRegistered;
  if (room.runningIndex === undefined) return questionNotOngoing;
  return redeemLifeline(room, name, room.runningIndex) ? ok() : refuse('lifeline_not_allowed');
};

const lifeline = { lifelineOptionToRedeem: oneOf(...lifelineNames) };

const redeemInQuiz = signedIn.put(
  'v2 user/mcq/lifeline/redeem',
  { ...quizOnly, ...lifeline },
  (call) => redeem({ ...call, quizId: call.body.mcqId }, call.body.lifelineOptionToRedeem),
);

const redeemInLeague = signedIn.put(
  'v2 user/mcq/daily_series/lifeline/redeem',
  { ...leaguePlay, ...lifeline },
  (call) => {
    const { mcqId: quizId, dailySeriesMcqId: leaguePlayId, lifelineOptionToRedeem } = call.body;
    return redeem({ ...call, quizId, leaguePlayId }, lifelineOptionToRedeem);
  },
);

/** The lobby shows who will be there, in every kind of quiz. */
const registeredUsers = signedIn.get(
  'v1 user/mcq/registered/users/all/get',
  { mcqId: id, ...paging },
  ({ world, now, query }) => {
    const quiz = world.quizzes.byId.get(query.mcqId);
    if (!quiz) return refuse('not_found');
    return paged(
      registeredIds(world, quiz, now),
      query,
      (userId) => ({ userInfo: personWithId(world, userId) }),
      (registrations) => ({ registrations }),
    );
  },
);

export const playCalls = [
  currentDate,
  askQuestion,
  askQuestionOfLeague,
  ...answers,
  answerInLeague,
  redeemInQuiz,
  redeemInLeague,
  registeredUsers,
];
