import type { Player } from '../../accounts/state';
import { refuse } from '../../core/answers';
import type { Moment } from '../../core/area';
import type { Id, Language } from '../../core/records';
import { entryOf } from '../entries';
import { ongoingIndex } from '../rules/questionTimes';
import type { Entry, Play, QuestionSheet, Quiz } from '../state';

/** Somebody who speaks to a running quiz, over the socket or over HTTP. */
export type Caller = Moment & {
  user: Player;
  quizId: Id;
  language: Language;
  origin: string;
};

/** A registered player in a quiz. */
export type Room = Omit<Caller, 'quizId'> & {
  quiz: Quiz;
  entry: Entry;
  /** The questions to be played, and what the player has done with them. */
  sheet: QuestionSheet;
  play: Play;
  /** The question that the player has on the screen now. */
  runningIndex: number | undefined;
};

export const notRegistered = refuse('user_not_registered');

export const enterRoom = (caller: Caller): Room | undefined => {
  const { world, quizId, user, now } = caller;
  const quiz = world.quizzes.byId.get(quizId);
  const entry = entryOf(world, quizId, user._id);
  if (!quiz || !entry || quiz.isCancelled) return undefined;
  return {
    ...caller,
    quiz,
    entry,
    sheet: quiz,
    play: entry,
    runningIndex: ongoingIndex(quiz, now),
  };
};

/** The reserve question for a question of the sheet: the same one for everybody, whenever they ask. */
export const flipIdAt = ({ flipIds }: QuestionSheet, index: number): Id | undefined =>
  flipIds[index % flipIds.length];
