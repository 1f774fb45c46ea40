import type { Id, Person } from './common';
import type { CategoryScore, Mcq } from './mcq';
import type { Lifeline, Question, SelectedOption } from './question';

export type BoardRow = {
  _id: Id;
  userInfo: Person;
  rank?: number;
  marksScored?: number;
  /** Of practice quizzes. */
  totalTimeTakenInSeconds?: number;
  /** Of leagues. */
  overallScore?: number;
  score?: number;
  /** Noted by the app: the league was still on when it was read, so that the place wins nothing yet. */
  isPreliminary?: boolean;
  isUserKnockedOut?: boolean;
  userMcqResponse?: { isUserKnockedOut: boolean };
};

export type Board = {
  leaderboard: BoardRow[];
  userParticipationInfo?: BoardRow & {
    rank: number;
    categoriesParticipatedScores?: CategoryScore[];
  };
  /** Only of the board as it stood at a question. */
  participationMetricsInfo?: {
    answeredCorrectlyCount: number;
    answeredWronglyCount: number;
    lifelineUsedCount: number;
  };
};

export type ResponseDetail = {
  mcqQuestionnaireId: Mcq;
  prizeAmountInWallet: number;
  prizeAmountInZelks: number;
  usedLifelineNames: Lifeline[];
  rankInfo: { userResponseRank: number; totalResponseCount: number };
  marksScored: number;
  fullMarks: number;
  allQuestions: Question[];
  userResponses: {
    questionId: Id;
    isAnswerCorrect: boolean;
    userSelectedOptions: SelectedOption[];
  }[];
};

export type Winner = { userInfo: Person; totalPrizeAmountInInr: number };

export type Feedback = {
  overallRating: number;
  ratings: { _id: Id; title: string; rating: number }[];
  comment?: string;
};
