/*
 * Answers a player who asks for the running question. The room supplies the registration check and
 * the index, and questionReply builds the answer from them.
 */
import { ok, refuse, type Answer } from '../../core/answers';
import { kindOf } from '../kinds';
import { questionEnd, questionStart } from '../rules/questionTimes';
import { questionReply } from './questionReply';
import { enterRoom, notRegistered, type Caller } from './room';

/** The question that runs now by the service's clock; nothing before the quiz and after it. */
export const askOngoingQuestion = (caller: Caller): Answer => {
  const room = enterRoom(caller);
  if (!room) return notRegistered;
  const { quiz, runningIndex: index } = room;
  // A registered player gets an empty success here, which differs from the refusal for someone not
  // registered.
  if (index === undefined) return ok({});
  const seconds = quiz.secondsPerQuestion;
  const times = { seconds, start: questionStart(quiz, index), end: questionEnd(quiz, index) };
  const { inReply } = kindOf(room, quiz);
  // The fields of the quiz kind are spread last, so they win over common ones of the same name.
  return ok({ ...questionReply(room, index, times), ...inReply?.(room, index) });
};

export const questionNotOngoing = refuse('question_not_ongoing');
