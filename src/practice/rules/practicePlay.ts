import { shuffle } from '@/core/kit/lists';
import type { PracticeQuestion, PracticeResponse } from '@/core/services/records/practiceQuiz';
import type { Question } from '@/core/services/records/question';
import { hasSeveralAnswers, selectOption, submit } from '@/live/rules/answering';
import {
  isCorrectResponse,
  prepareQuestion,
  withAnswer,
  type QuestionInPlay,
} from '@/live/rules/questionInPlay';

/** How far the player has come in a practice quiz. */
export type PracticePlay = {
  /** In the order in which they are played. */
  questions: readonly QuestionInPlay[];
  index: number;
  /** When the present question appeared, or its answer. */
  shownAt: number;
  /** Seconds that the player took for each question. */
  timeTaken: Readonly<Record<string, number>>;
  /** Once it is over, nothing changes any more. */
  over?: 'answered' | 'ended' | 'timeExceeded';
};

/** Questions of a practice quiz have no times of their own: one clock runs for the whole quiz. */
const untimed = { startsAt: 0, answersEndAt: 0, endsAt: 0, answerTime: 0, appearsAt: 0 };

function prepare(question: PracticeQuestion, random: () => number): QuestionInPlay {
  const { correctOptions = [] } = question;
  const isCorrect = new Set(correctOptions.map(({ optionId }) => optionId));
  const solved = {
    question: { ...question, questionTypes: [] } as unknown as Question,
    correctOptions: question.options.filter(({ optionId }) => isCorrect.has(optionId)),
  };
  return prepareQuestion(solved, untimed, random);
}

const idOf = ({ question }: QuestionInPlay) => question.questionId;

/**
 * Questions that were answered on an earlier visit come first, and the player goes on after them. The same
 * `random` gives the same order again.
 */
export function beginPlay(
  questions: readonly PracticeQuestion[],
  earlier: readonly PracticeResponse[],
  now: number,
  random: () => number,
): PracticePlay {
  const all = shuffle(questions, random).map((question) => prepare(question, random));
  const answered = earlier.flatMap(({ questionId, skipped, userSelectedOptions = [] }) => {
    const question = skipped ? undefined : all.find((one) => idOf(one) === questionId);
    return question ? { ...withAnswer(question, userSelectedOptions, 0), isAnswered: true } : [];
  });
  const answeredIds = new Set(answered.map(idOf));
  const open = all.filter((question) => !answeredIds.has(idOf(question)));
  return {
    questions: [...answered, ...open],
    index: Math.min(answered.length, all.length - 1),
    shownAt: now,
    timeTaken: Object.fromEntries(
      earlier.map(({ questionId, timeTaken }) => [questionId, timeTaken]),
    ),
    over: open.length === 0 ? 'answered' : undefined,
  };
}

const withTime = (play: PracticePlay, now: number): PracticePlay['timeTaken'] => {
  const id = idOf(play.questions[play.index]);
  const seconds = (play.timeTaken[id] ?? 0) + Math.max(0, now - play.shownAt) / 1000;
  return { ...play.timeTaken, [id]: Math.round(seconds * 100) / 100 };
};

function answer(
  play: PracticePlay,
  now: number,
  change: (question: QuestionInPlay) => QuestionInPlay,
): PracticePlay {
  const present = play.questions[play.index];
  const next = play.over ? present : change(present);
  if (next === present) return play;
  const questions = play.questions.map((question, at) => (at === play.index ? next : question));
  if (!next.isAnswered) return { ...play, questions };
  const isAll = questions.every(({ isAnswered }) => isAnswered);
  const over = isAll ? 'answered' : undefined;
  // Where the player has just pressed Submit, the next button appears under the finger.
  const shownAt = hasSeveralAnswers(next) ? now : -Infinity;
  return { ...play, questions, timeTaken: withTime(play, now), shownAt, over };
}

/** One answer counts at once; of several, each is taken or taken back until they are submitted. */
export const select = (play: PracticePlay, optionId: string, now: number) =>
  answer(play, now, (question) => selectOption(question, optionId, 0));

export const submitSelection = (play: PracticePlay, now: number) =>
  answer(play, now, (question) => submit(question, 0));

/**
 * Whether this is the second half of a double press. The button has meanwhile become another one, which the
 * player did not mean to press.
 */
const isTooSoon = ({ shownAt }: PracticePlay, now: number) => now >= shownAt && now - shownAt < 300;

/** Goes to the next question. One that was not answered counts as skipped at the end. */
export function goOn(play: PracticePlay, now: number): PracticePlay {
  if (play.over || play.index >= play.questions.length - 1 || isTooSoon(play, now)) return play;
  const { isAnswered } = play.questions[play.index];
  const timeTaken = isAnswered ? play.timeTaken : withTime(play, now);
  return { ...play, index: play.index + 1, timeTaken, shownAt: now };
}

/** A selection that was not submitted yet still counts when the player ends the quiz. */
export function endPlay(play: PracticePlay, now: number): PracticePlay {
  if (play.over || isTooSoon(play, now)) return play;
  const isSelecting = hasSeveralAnswers(play.questions[play.index]);
  return { ...(isSelecting ? submitSelection(play, now) : play), over: 'ended' };
}

export const runOutOfTime = (play: PracticePlay): PracticePlay =>
  play.over ? play : { ...play, over: 'timeExceeded' };

export type PlayControl = 'next' | 'submit' | 'end';

/** The one thing to press beside the answers. */
export function getControl({ questions, index }: PracticePlay): PlayControl {
  const { isAnswered, selectedOptionIds } = questions[index];
  const isSelecting = hasSeveralAnswers(questions[index]) && selectedOptionIds.length > 0;
  if (isSelecting && !isAnswered) return 'submit';
  return index < questions.length - 1 ? 'next' : 'end';
}

export const getMarks = ({ questions }: PracticePlay) => questions.filter(isCorrectResponse).length;

/** The right options as the service sent them with the question. */
const solutionOf = ({ question }: QuestionInPlay) =>
  (question as unknown as PracticeQuestion).correctOptions;

/** One for each answered question; at the end also for those that were skipped. */
export function getResponses({ questions, timeTaken, over }: PracticePlay): PracticeResponse[] {
  const told = over ? questions : questions.filter(({ isAnswered }) => isAnswered);
  return told.map((inPlay) => {
    const { question, options, isAnswered, selectedOptionIds } = inPlay;
    const isAnswerCorrect = isCorrectResponse(inPlay);
    return {
      questionId: question.questionId,
      questionString: question.questionString,
      marksScored: isAnswerCorrect ? 1 : 0,
      skipped: !isAnswered,
      isAnswerCorrect,
      timeTaken: timeTaken[question.questionId] ?? 0,
      correctOptions: solutionOf(inPlay),
      ...(isAnswered && {
        userSelectedOptions: options
          .filter(({ optionId }) => selectedOptionIds.includes(optionId))
          .map(({ optionId, optionString }) => ({ optionId, optionString })),
      }),
    };
  });
}
