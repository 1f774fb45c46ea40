import type { KbcQuestion } from '../../rules/showQuestion';
import type { About, KbcLevel } from '../../services/kbcService';

/** What a question is opened with. */
export type QuestionInput = About & {
  question: KbcQuestion;
  flipQuestion?: KbcQuestion;
  userParticipationInfo?: KbcLevel['userParticipationInfo'];
  /** Of its rung. */
  prizeAmount: string;
  questionCount: number;
  /** From 0. */
  questionIndex: number;
};
