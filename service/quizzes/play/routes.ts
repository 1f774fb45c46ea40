/*
 * Offers over HTTP what a player needs around live play: the time, the running question, answers,
 * lifelines and the list of registered people. The handlers for play add the quizId from the body
 * to the call and pass it to the functions that hold the rules, so those rules do not depend on
 * the way a request came.
 */
import { personWithId } from '../../accounts/players';
import { ok, refuse } from '../../core/answers';
import { anyone, signedIn } from '../../core/calls';
import { paged, paging } from '../../core/paging';
import { id } from '../../core/readers';
import { iso } from '../../core/times';
import { registeredIds } from '../entries';
import { answerShape, takeAnswer } from './answers';
import { lifelineShape, redeemIn } from './lifelines';
import { askOngoingQuestion } from './questions';
import { enterRoom } from './room';

/**
 * Open to callers who are not signed in.
 */
const currentDate = anyone.get('v1 home/com/currentdate/get', {}, ({ now }) =>
  ok({ currentDate: iso(now) }),
);

const quizOnly = { mcqId: id };

/** Live play comes this way while the socket is down. */
const askQuestion = signedIn.put('v2 user/mcq/ongoing/question/get', quizOnly, (call) =>
  askOngoingQuestion({ ...call, quizId: call.body.mcqId }),
);

const answerPaths = [
  'v2 user/mcq/ongoing/question/participate',
  'v2 user/mcq/knockout/ongoing/question/participate',
] as const;

/**
 * Both paths run the same handler, so the path does not decide whether an answer is treated as one
 * of a knockout.
 */
const answers = answerPaths.map((path) =>
  signedIn.post(path, { ...quizOnly, ...answerShape }, (call) =>
    takeAnswer({ ...call, quizId: call.body.mcqId }, call.body),
  ),
);

const redeem = signedIn.put(
  'v2 user/mcq/lifeline/redeem',
  { ...quizOnly, ...lifelineShape },
  (call) =>
    redeemIn(enterRoom({ ...call, quizId: call.body.mcqId }), call.body.lifelineOptionToRedeem),
);

/** The lobby shows who will be there, in every kind of quiz. */
const registeredUsers = signedIn.get(
  'v1 user/mcq/registered/users/all/get',
  { mcqId: id, ...paging },
  (call) => {
    const quiz = call.world.quizzes.byId.get(call.query.mcqId);
    // The caller need not be registered to see this list, but the quiz must exist.
    if (!quiz) return refuse('not_found');
    return paged(
      registeredIds(call, quiz),
      call.query,
      (userId) => ({ userInfo: personWithId(call.world, userId) }),
      (registrations) => ({ registrations }),
    );
  },
);

export const playCalls = [currentDate, askQuestion, ...answers, redeem, registeredUsers];
