import type { Id } from '@/core/services/records/common';

type Translated = { hi?: string };
type InBoth<Value> = { en?: Value; hi?: Value };

export type ExamQuestion = {
  questionId: Id;
  questionString: string;
  questionTranslation?: Translated;
  /** What a right answer brings, and what a wrong one costs, if it costs anything. */
  marks: number;
  negativeMarking?: number;
  options: { optionId: Id; optionString: string; optionTranslation?: Translated }[];
  /** These come once the level is over. */
  correctOptions?: { optionId: Id }[];
  answerExplanation?: string;
  answerExplanationTranslation?: Translated;
};

export type ExamDetail = {
  name?: InBoth<string>;
  description?: InBoth<string>;
  questionCount: number;
  durationInSeconds: number;
  marksPerQuestion: number;
  negativeMarking?: number;
  topics?: { values?: InBoth<string[]> };
  totalMarks?: number;
};

export type ExamResponse = {
  questionId: Id;
  /** Of an answer that was taken back there may be none. */
  userSelectedOptions?: { optionId: Id }[];
  isAnswerCorrect: boolean;
  marksScored: number;
};

export type ExamResult = {
  /** "over" once it has been submitted. */
  status?: string;
  quizId: Id;
  quizLevel: number;
  quizType: string;
  /** In milliseconds. */
  totalTimeTaken?: number;
  totalMarksScored?: number;
  correctAnswerCount?: number;
  incorrectAnswerCount?: number;
  questionCount?: number;
  responses?: ExamResponse[];
  sscDetail?: ExamDetail;
};
