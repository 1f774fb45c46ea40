import type { KbcQuestion } from '../../../rules/showQuestion';
import type { LevelRef, KbcLevel } from '../../../services/kbcService';

/** What a question is opened with. */
export type QuestionInput = LevelRef & {
  question: KbcQuestion;
  flipQuestion?: KbcQuestion;
  userParticipationInfo?: KbcLevel['userParticipationInfo'];
  /** What the question is worth. */
  prizeAmount: string;
  questionCount: number;
  /** From 0. */
  questionIndex: number;
};
