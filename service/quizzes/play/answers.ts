import { ok, refuse, type Answer } from '../../core/answers';
import { decipher } from '../../core/ciphers';
import { id, list, optional, readAll, text, type Read, type Reader } from '../../core/readers';
import type { Id } from '../../core/records';
import { kindOf } from '../kinds';
import { isKnockedOut } from '../results/responseRecord';
import { takesAnswers } from '../rules/questionTimes';
import { isRightAnswer } from '../rules/solution';
import { lifelineNames, type GivenAnswer, type Lifeline } from '../state';
import { redeemLifeline } from './lifelines';
import { keyFor } from './questionReply';
import { questionNotOngoing } from './questions';
import { enterRoom, flipIdAt, notRegistered, type Caller, type Room } from './room';

export const answerShape = {
  attemptedQuestionId: id,
  selectedOptionIds: list(id, 20),
  encryptedMarksScored: optional(text),
};

type Sent = Read<typeof answerShape>;

const score: Reader<number> = (value) =>
  Math.min(Math.max(Math.round(Number(value)) || 0, 0), 1000);
const number: Reader<number | undefined> = (value) =>
  typeof value === 'number' ? value : undefined;
const word: Reader<string | undefined> = (value) => (typeof value === 'string' ? value : undefined);
const lifeline: Reader<Lifeline | undefined> = (value) =>
  lifelineNames.find((name) => name === value);

/** What travels enciphered. An app that could not encipher it sends nothing, and scores 0. */
const marksShape = {
  marksScored: score,
  totalTimeTakenInSeconds: score,
  redeemedLifeLine: lifeline,
  flippedWithQuestionId: word,
  selectedNumberFromRange: number,
  selectedJumbleWordsSequence: word,
};

type Marks = Read<typeof marksShape>;

const readMarks = ({ attemptedQuestionId, encryptedMarksScored = '' }: Sent, userId: Id): Marks => {
  const marks = decipher(encryptedMarksScored, keyFor(attemptedQuestionId, userId));
  return readAll(marksShape, Object(marks));
};

/** The place in the quiz of the question, or of the one that it came for. */
const indexOf = ({ sheet }: Room, questionId: Id, replaces: string | undefined) => {
  const index = sheet.questionIds.indexOf(replaces ?? questionId);
  return replaces === undefined || flipIdAt(sheet, index) === questionId ? index : -1;
};

/** Whether an answer is right is decided here; the app's word counts only for its moment. */
const judge = (room: Room, index: number, sent: Sent, marks: Marks): GivenAnswer => {
  const { redeemedLifeLine: named } = marks;
  const used = named && redeemLifeline(room, named, index) ? named : undefined;
  const isUnpaidFlip = marks.flippedWithQuestionId && used !== 'flip_the_question';
  const picks = {
    picked: sent.selectedOptionIds,
    number: marks.selectedNumberFromRange,
    words: marks.selectedJumbleWordsSequence,
  };
  const isRight = !isUnpaidFlip && isRightAnswer(sent.attemptedQuestionId, picks, used);
  return {
    index,
    questionId: sent.attemptedQuestionId,
    ...picks,
    isRight,
    marks: isRight ? marks.marksScored : 0,
    score: marks.totalTimeTakenInSeconds,
    at: room.now,
  };
};

const isEmpty = (selectedOptionIds: readonly Id[]) => selectedOptionIds.length === 0;

/**
 * Takes one answer for each question. A repeated one is acknowledged and changes nothing; only an empty one,
 * which may come from a second phone that just lies there, gives way to one that the player has given.
 */
export const answerIn = (room: Room, sent: Sent): Answer => {
  const { quiz, entry, play, user, now } = room;
  const { isOpenEnded, afterAnswer } = kindOf(room, quiz);
  const marks = readMarks(sent, user._id);
  const index = indexOf(room, sent.attemptedQuestionId, marks.flippedWithQuestionId);
  const earlier = play.answers.findIndex((answer) => answer.index === index);
  const isTaken = earlier >= 0 && !isEmpty(play.answers[earlier].picked);
  if (isTaken || (earlier >= 0 && isEmpty(sent.selectedOptionIds))) return ok();
  const isInTime = isOpenEnded || takesAnswers(quiz, index, now);
  if (index < 0 || !isInTime || quiz.isSettled) return questionNotOngoing;
  const others = entry.answers.filter((answer) => answer !== play.answers[earlier]);
  if (isKnockedOut(room, quiz, { ...entry, answers: others })) return refuse('user_knocked_out');
  const answer = judge(room, index, sent, marks);
  if (earlier >= 0) play.answers.splice(earlier, 1);
  play.answers.push(answer);
  afterAnswer?.(room, answer);
  return ok();
};

export const takeAnswer = (caller: Caller, sent: Sent): Answer => {
  const room = enterRoom(caller);
  return room ? answerIn(room, sent) : notRegistered;
};
