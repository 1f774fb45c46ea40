import { ok, refuse, type Answer } from '../../core/answers';
import { second } from '../../core/times';
import { questionEnd, questionStart } from '../rules/questionTimes';
import { customsOf } from './customs';
import { questionReply } from './questionReply';
import { enterRoom, notRegistered, type Caller } from './room';

/** The question that runs now by the service's clock; nothing before the quiz and after it. */
export const askOngoingQuestion = (caller: Caller): Answer => {
  const room = enterRoom(caller);
  if (!room) return notRegistered;
  const { quiz, runningIndex: index } = room;
  if (index === undefined) return ok({});
  const seconds = quiz.secondsPerQuestion;
  const times = { seconds, start: questionStart(quiz, index), end: questionEnd(quiz, index) };
  return ok({ ...questionReply(room, index, times), ...customsOf(quiz).inReply?.(room, index) });
};

/** League play goes by the player's own pace: a question's time runs from when it is shown. */
export const askLeagueQuestion = (caller: Caller, index: number): Answer => {
  const room = enterRoom(caller);
  if (!room?.leaguePlay) return notRegistered;
  const { quiz, leaguePlay, now } = room;
  const questionCount = leaguePlay.questionIds.length;
  if (index >= questionCount) return ok({ questionCount });
  // A lifeline will not say for which question it is.
  leaguePlay.askedIndex = index;
  const seconds = quiz.secondsPerQuestion;
  const times = { seconds, start: now, end: now + seconds * second };
  return ok({ ...questionReply(room, index, times), questionCount });
};

export const questionNotOngoing = refuse('question_not_ongoing');
