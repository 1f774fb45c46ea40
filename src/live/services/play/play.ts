import type { Board, BoardRow } from '@/core/services/records/board';
import type { Lifeline, LifelineRedeemInfo, Question } from '@/core/services/records/question';
import type { Verdict } from '../../rules/answering';
import type { Outcome } from '../../rules/outcome';
import { isCorrectResponse, type QuestionInPlay } from '../../rules/questionInPlay';
import type { QuestionPhase } from '../../rules/questionTimes';
import type { McqEvent, McqNotice } from '../mcqEvents';
import type { Session } from '../session';

export type Stage =
  | 'loading'
  | 'playing'
  | 'ended'
  /** The quiz was over before the player saw a question. */
  | 'missed'
  /** The quiz was cancelled, or begins later: its lobby says which. */
  | 'calledOff'
  /** Out of a knockout by the question on the screen. */
  | 'knockedOut'
  /** Out of a knockout before: a player who comes back has missed a question or answered one wrongly. */
  | 'wasKnockedOut';

/** What has come of a knockout for the player. */
export type KnockoutResult = 'won' | 'lost';

export type Play = {
  stage: Stage;
  session: Session;
  /** The player has done something on this phone: it does not just lie there. */
  isPlayedHere: boolean;
  /** The player may have answered the question elsewhere: it is read again before it can be played. */
  isOutdated: boolean;
  /** Every question has its full time from when it is shown, and nobody waits for others. */
  isOwnPace: boolean;
  /** From 0; -1 before the first question. */
  questionIndex: number;
  questionCount: number;
  question?: QuestionInPlay;
  phase: QuestionPhase;
  /** The question that the flip would bring. */
  flipQuestion?: Question;
  lifelineRedeemInfo: LifelineRedeemInfo;
  /** Players who have answered this question. */
  totalUserAnsweredCount: number;
  currentLeaderboard: readonly BoardRow[];
  participationMetrics?: Board['participationMetricsInfo'];
  /** The service has not answered lately. */
  isCutOff: boolean;
  /** Once a knockout is decided. */
  knockoutResult?: KnockoutResult;
  /** Known a moment after the end. */
  outcome?: Outcome;
  /** Totals of a duel before this question. */
  userScore: number;
  opponentScore: number;
  opponentQuestionAnsweredInfo?: McqNotice<'duel_opponent_question_answered'>;
};

export const openPlay = (quiz: Pick<Play, 'questionCount' | 'isOwnPace'>): Play => ({
  ...quiz,
  stage: 'loading',
  session: { phase: 'alone' },
  // Every play of a league is on one phone only.
  isPlayedHere: quiz.isOwnPace,
  isOutdated: false,
  questionIndex: -1,
  phase: 'over',
  lifelineRedeemInfo: { usedLifelineCount: 0, isFlipTheQuestionRedeemed: false },
  totalUserAnsweredCount: 0,
  currentLeaderboard: [],
  isCutOff: false,
  userScore: 0,
  opponentScore: 0,
});

/** There is a question, or one to come. */
export const isOnStage = ({ stage }: Pick<Play, 'stage'>) =>
  stage === 'loading' || stage === 'playing';

/** Totals of a duel after the question on the screen, as far as the device knows. */
export const getTotals = (play: Play): Pick<Play, 'userScore' | 'opponentScore'> => {
  const { question, userScore, opponentScore, opponentQuestionAnsweredInfo: news } = play;
  const gain = question && isCorrectResponse(question) ? question.answeredScore : 0;
  return { userScore: userScore + (gain ?? 0), opponentScore: news?.score || opponentScore };
};

/** A new question, and what it brings with it. */
export type Arrival = Required<Pick<Play, 'question' | 'questionIndex'>> &
  Partial<
    Pick<
      Play,
      'flipQuestion' | 'questionCount' | 'lifelineRedeemInfo' | 'userScore' | 'opponentScore'
    >
  >;

/** When a press came that may complete an answer, and what a right one was worth then. */
export type Moment = { now: number; score: number };

/** What happens in a play. */
export type PlayEvent =
  | McqEvent
  | { event: 'questionCame'; arrival: Arrival; now: number }
  | { event: 'timePassed'; now: number }
  /** The clock was wrong by so much. */
  | { event: 'clockSet'; correction: number }
  | ({ event: 'optionSelected'; optionId: string } & Moment)
  | { event: 'wordSelected'; index: number }
  | { event: 'wordsReset' }
  | { event: 'optionMoved'; from: number; to: number }
  | { event: 'numberSelected'; number: number }
  | ({ event: 'submitted' } & Moment)
  | { event: 'answerSettled'; questionId: string; verdict: Verdict }
  | { event: 'lifelineUsed'; label: Lifeline; flipped?: QuestionInPlay }
  /** The service has not taken the lifeline. `before` is the question as it was without it. */
  | { event: 'lifelineRefused'; label: Lifeline; before: QuestionInPlay }
  | {
      event: 'boardCame';
      board: Pick<Play, 'currentLeaderboard' | 'participationMetrics'>;
    }
  | { event: 'outcomeCame'; outcome: Outcome }
  | { event: 'serviceHeard'; isSilent: boolean }
  | { event: 'knockoutDecided'; result: KnockoutResult }
  | { event: 'deviceChosen' }
  | { event: 'stageReached'; stage: Stage };
