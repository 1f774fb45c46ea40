import { ok, type Answer } from '../core/answers';
import { signedIn } from '../core/calls';
import { reading, type QuizSeat, type QuizSocketHandlers } from '../core/quizSocket';
import { id, whole } from '../core/readers';
import type { Id } from '../core/records';
import { second } from '../core/times';
import { answerIn, answerShape } from '../quizzes/play/answers';
import { lifelineShape, redeemIn } from '../quizzes/play/lifelines';
import { questionNotOngoing } from '../quizzes/play/questions';
import { questionReply } from '../quizzes/play/questionReply';
import { enterRoom, notRegistered, type Caller } from '../quizzes/play/room';
import { playsIn } from './league';

/** The room of one play, in place of that of the whole league. */
const enterPlay = (caller: Caller, playId: unknown) => {
  const room = enterRoom(caller);
  const play = room && playsIn(room.entry).find(({ _id }) => _id === playId);
  if (!play) return undefined;
  // Once the league is over no answer counts, and no lifeline may be paid for one.
  const runningIndex = room.now < room.quiz.endsAt ? play.askedIndex : undefined;
  return { ...room, sheet: play, play, runningIndex };
};

/** Everybody goes at their own pace: a question's time runs from when it is shown. */
const ask = (caller: Caller, playId: unknown, index: number): Answer => {
  const room = enterPlay(caller, playId);
  if (!room) return notRegistered;
  const { quiz, play, now } = room;
  if (now > quiz.endsAt) return questionNotOngoing;
  const questionCount = play.questionIds.length;
  if (index >= questionCount) return ok({ questionCount });
  // A lifeline will not say for which question it is. An earlier request may come late, but nobody goes back to a
  // question after its time: the one asked for last is the one that runs.
  play.askedIndex = Math.max(play.askedIndex, index);
  const seconds = quiz.secondsPerQuestion;
  const times = { seconds, start: now, end: now + seconds * second };
  return ok({ ...questionReply(room, index, times), questionCount });
};

const playIdOf = ({ opening }: QuizSeat) => opening.dailySeriesMcqId;

export const leagueSocket: QuizSocketHandlers = {
  events: {
    get_daily_series_mcq_ongoing_question: reading(
      { questionIndex: whole(0, 100) },
      (seat, { questionIndex }) => ask(seat, playIdOf(seat), questionIndex),
    ),
    add_daily_series_mcq_question_response: reading(answerShape, (seat, sent) => {
      const room = enterPlay(seat, playIdOf(seat));
      return room ? answerIn(room, sent) : notRegistered;
    }),
  },
};

const ofPlay = { mcqId: id, dailySeriesMcqId: id };
type OfPlay = { body: { mcqId: Id; dailySeriesMcqId: Id } };

const roomOf = (call: Omit<Caller, 'quizId'> & OfPlay) =>
  enterPlay({ ...call, quizId: call.body.mcqId }, call.body.dailySeriesMcqId);

/** The same over HTTP, while the socket is down. */
export const leaguePlayCalls = [
  signedIn.put(
    'v1 user/mcq/daily_series/ongoing/question/get',
    { ...ofPlay, questionIndex: whole(0, 100) },
    (call) => {
      const { mcqId: quizId, dailySeriesMcqId, questionIndex } = call.body;
      return ask({ ...call, quizId }, dailySeriesMcqId, questionIndex);
    },
  ),
  signedIn.post(
    'v1 user/mcq/daily_series/ongoing/question/participate',
    { ...ofPlay, ...answerShape },
    (call) => {
      const room = roomOf(call);
      return room ? answerIn(room, call.body) : notRegistered;
    },
  ),
  signedIn.put(
    'v2 user/mcq/daily_series/lifeline/redeem',
    { ...ofPlay, ...lifelineShape },
    (call) => redeemIn(roomOf(call), call.body.lifelineOptionToRedeem),
  ),
];
