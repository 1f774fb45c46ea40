import type { Board, BoardRow } from '@/core/services/records/board';
import type { Lifeline, LifelineRedeemInfo } from '@/core/services/records/question';
import type { QuestionInPlay } from '../../rules/questionInPlay';
import type { QuestionPhase } from '../../rules/questionTimes';
import type { McqEvent, McqNotice } from '../mcqEvents';
import type { Session } from '../session';

export type Stage =
  | 'loading'
  | 'playing'
  | 'ended'
  /** The quiz was over before the player saw a question. */
  | 'missed'
  /** Out of a knockout, which the player has just seen happen. */
  | 'knockedOut'
  /** Found out on the way to a question: one was missed, or answered wrongly, before. */
  | 'wasKnockedOut';

export type Play = {
  stage: Stage;
  session: Session;
  /** Every question has its full time from when it is shown, and nobody waits for others. */
  isOwnPace: boolean;
  /** From 0; -1 before the first question. */
  questionIndex: number;
  questionCount: number;
  question?: QuestionInPlay;
  phase: QuestionPhase;
  /** What the flip would bring. */
  flipQuestion?: QuestionInPlay;
  lifelineRedeemInfo: LifelineRedeemInfo;
  /** Players who have answered this question. */
  totalUserAnsweredCount: number;
  currentLeaderboard: readonly BoardRow[];
  participationMetrics?: Board['participationMetricsInfo'];
  /** The service has not answered lately. */
  isCutOff: boolean;
  /** Once a knockout is decided. */
  knockoutWinnersIds?: readonly string[];
  /** Totals of a duel before this question. */
  userScore: number;
  opponentScore: number;
  opponentQuestionAnsweredInfo?: McqNotice<'duel_opponent_question_answered'>;
};

export const openPlay = (quiz: Pick<Play, 'questionCount' | 'isOwnPace'>): Play => ({
  ...quiz,
  stage: 'loading',
  session: { phase: 'alone' },
  questionIndex: -1,
  phase: 'over',
  lifelineRedeemInfo: { usedLifelineCount: 0, isFlipTheQuestionRedeemed: false },
  totalUserAnsweredCount: 0,
  currentLeaderboard: [],
  isCutOff: false,
  userScore: 0,
  opponentScore: 0,
});

/** A new question, and what it brings with it. */
export type Arrival = Required<Pick<Play, 'question' | 'questionIndex'>> &
  Partial<Pick<Play, 'questionCount' | 'lifelineRedeemInfo' | 'userScore' | 'opponentScore'>>;

/** What happens in a play. `score` is what a right answer is worth at that moment. */
export type PlayEvent =
  | McqEvent
  | { event: 'questionCame'; arrival: Arrival }
  | { event: 'flipPrepared'; questionIndex: number; flipQuestion: QuestionInPlay }
  | { event: 'phaseChanged'; phase: QuestionPhase }
  | { event: 'optionSelected'; optionId: string; score: number }
  | { event: 'wordSelected'; index: number }
  | { event: 'wordsReset' }
  | { event: 'optionMoved'; from: number; to: number }
  | { event: 'numberSelected'; number: number }
  | { event: 'submitted'; score: number }
  /** At the player's own pace an answer ends the time for answers. */
  | { event: 'answersEnded'; now: number }
  | { event: 'lifelineUsed'; label: Lifeline; now: number }
  | { event: 'boardCame'; board: Pick<Play, 'currentLeaderboard' | 'participationMetrics'> }
  | { event: 'serviceHeard'; isSilent: boolean }
  | { event: 'knockoutDecided'; knockoutWinnersIds: readonly string[] }
  | { event: 'deviceChosen' }
  | { event: 'stageReached'; stage: Stage };
