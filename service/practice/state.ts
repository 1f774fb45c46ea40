import type { Id, Media } from '../core/records';
import type { Option, OptionType } from '../questions/question';
import type { PracticeCategory } from './categories';

export type PracticeQuestion = {
  questionId: Id;
  questionString: string;
  options: Option[];
  correctOptions: { optionId: Id }[];
  overallOptionTypes: OptionType[];
  isAudioMediaOptions: boolean;
  supportingMedias?: Media[];
  audio?: Media;
  answerExplanation: string;
};

/** What a player has written. */
export type WrittenQuiz = {
  _id: Id;
  authorId: Id;
  title: string;
  description: string;
  seconds: number;
  thumbnail?: Media;
  questions: PracticeQuestion[];
  category: PracticeCategory;
  /** Others find it from then on. */
  publishedAt?: number;
};

export type Response = {
  questionId: Id;
  optionIds: Id[];
  skipped: boolean;
  timeTaken: number;
};

/** How far a player has come in a quiz. */
export type Attempt = {
  /** One for each question, in the order in which they were answered. */
  responses: Response[];
  totalTimeTakenInSeconds: number;
  isFinal: boolean;
};

export const emptyPractice = () => ({
  written: new Map<Id, Readonly<WrittenQuiz>>(),
  /** By `quiz player`. */
  attempts: new Map<string, Readonly<Attempt>>(),
});
