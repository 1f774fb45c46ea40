/*
 * Turns the service's record of a finished quiz into the flat shape that the response view reads.
 * Responses are first indexed by question id, then each question is joined with its own answer and
 * given a task that tells what was right. Orderings are rearranged to the player's order on the
 * way. Numbers that are absent become 0, so a sparse record still gives a full result.
 */
import type { ResponseDetail } from '@/core/services/records/board';
import type { Mcq } from '@/core/services/records/mcq';
import type { Option, Question, SelectedOption } from '@/core/services/records/question';
import { getAnswerTask, type AnswerTask } from '@/live/rules/answerTask';

/** A question of a finished quiz with what was right and what the player answered. */
export type ReviewedQuestion = {
  /**
   * The same value as `question.questionId`.
   */
  _id: string;
  question: Question;
  /**
   * Holds what is right, in a form that depends on its `kind`.
   */
  task: AnswerTask;
  /** Those of an ordering as the player left them. */
  options: readonly Option[];
  /** Empty when the player gave no answer. */
  selected: readonly SelectedOption[];
};

export type ResponseQuiz = Pick<
  ResponseDetail,
  'prizeAmountInWallet' | 'prizeAmountInZelks' | 'marksScored' | 'fullMarks'
> & {
  quiz: Mcq;
  /**
   * Comes from the caller. It is not worked out from the responses.
   */
  hasUserResponded: boolean;
  rank: number;
  playerCount: number;
  correctAnswerCount: number;
  usedLifelineCount: number;
  questions: ReviewedQuestion[];
};

/**
 * Sorts a copy, since sort would otherwise rearrange the record's own list. With delhi, paris,
 * tokyo selected, the options tokyo, paris, delhi get places 2, 1, 0 and turn round. An option
 * that was not selected has place -1 and comes first.
 */
const inPlayersOrder = (options: readonly Option[], selected: readonly SelectedOption[]) => {
  const place = ({ optionId }: Option) => selected.findIndex((one) => one.optionId === optionId);
  return [...options].sort((one, other) => place(one) - place(other));
};

function reviewQuestion(question: Question, selected: readonly SelectedOption[]): ReviewedQuestion {
  // Nothing is enciphered any more.
  const correct = typeof question.correctOptions === 'string' ? [] : question.correctOptions;
  const task = getAnswerTask(question, correct ?? []);
  // Without an answer there is no order to follow, and the question's own list is kept.
  const isReordered = task.kind === 'ordering' && selected.length > 0;
  const options = isReordered ? inPlayersOrder(question.options, selected) : question.options;
  return { _id: question.questionId, question, task, options, selected };
}

/** The service's record of a player's answers as the response view shows it. */
export function getResponseQuiz(detail: ResponseDetail, hasUserResponded: boolean): ResponseQuiz {
  const { userResponses = [], allQuestions = [], rankInfo } = detail;
  // Should a question have two responses, the later one replaces the earlier here, while the count
  // of correct answers below looks at both.
  const answers = new Map(userResponses.map((one) => [one.questionId, one.userSelectedOptions]));
  return {
    quiz: detail.mcqQuestionnaireId,
    hasUserResponded,
    prizeAmountInWallet: detail.prizeAmountInWallet || 0,
    prizeAmountInZelks: detail.prizeAmountInZelks || 0,
    marksScored: detail.marksScored || 0,
    fullMarks: detail.fullMarks || 0,
    rank: rankInfo?.userResponseRank || 0,
    playerCount: rankInfo?.totalResponseCount || 0,
    correctAnswerCount: userResponses.filter(({ isAnswerCorrect }) => isAnswerCorrect).length,
    usedLifelineCount: detail.usedLifelineNames?.length ?? 0,
    questions: allQuestions.map((question) =>
      reviewQuestion(question, answers.get(question.questionId) ?? []),
    ),
  };
}
