/*
 * Shapes a practice quiz, its questions and the player's answers. The quiz carries its questions
 * as one enciphered text, while the answers are plain records that repeat the question's text and
 * right options and are linked by questionId. Types vanish when compiled, so nothing here checks
 * what the service really sends.
 */
import type { By, Id, Iso, Media } from './common';
import type { Option } from './question';

export type PracticeQuiz = {
  _id: Id;
  title: string;
  description?: string;
  thumbnailImage?: Media;
  createdBy: By;
  allottedTimeInSeconds: number;
  /**
   * The type does not tie endDate to this flag, so a reader still has to allow for a missing date
   * when it is true.
   */
  hasEndDate: boolean;
  endDate?: Iso;
  questionCount: number;
  /** Enciphered; only in the detail for players. */
  questions?: string;
  channelInfo?: { _id: Id };
  channelId?: Id;
  lobbyJoiningCode?: string;
  participantCount: number;
  feedShareUrl: string;
  isPrized: false;
  mcqType?: string;
  quizathonId?: Id;
  hasUserResponded: boolean;
  userMcqResponse?: {
    isEditable: boolean;
    marksScored: number;
    totalTimeTakenInSeconds: number;
    userResponses: PracticeResponse[];
  };
  associatedFlowId?: Id;
  associatedFlowType?: string;
  leaderboardSnapshotCaptureTimestamp?: Iso;
};

export type PracticeQuestion = {
  questionId: Id;
  questionString: string;
  options: Option[];
  /**
   * Ids only, to be matched against options; in Question the same field may also be an enciphered
   * text.
   */
  correctOptions: { optionId: Id }[];
  overallOptionTypes: string[];
  audio?: Media;
  supportingMedias?: Media[];
  isAudioMediaOptions: boolean;
  timeTaken?: number;
};

export type PracticeResponse = {
  questionId: Id;
  questionString: string;
  marksScored: 0 | 1;
  skipped: boolean;
  isAnswerCorrect: boolean;
  timeTaken: number;
  userSelectedOptions?: { optionId: Id; optionString: string }[];
  correctOptions: { optionId: Id }[];
};
