import type { Lifeline } from '@/core/services/records/question';
import { mcqConfig, type LifelineInfo } from './mcqConfig';
import { getFiftyFiftyIds, type QuestionInPlay } from './questionInPlay';
import type { LiveQuiz } from './quizRecord';

export type Balances = { availableLifelineCount?: number; zelkAmount: number };

/** What the player has done about lifelines in this quiz, and what the question leaves to do. */
export type LifelineUse = {
  usedLifelineCount: number;
  isFlipTheQuestionRedeemed: boolean;
  hasFlipQuestion: boolean;
  isAnswerTimeOver: boolean;
};

export type LifelineTerms = Pick<
  LiveQuiz,
  | 'isLifeLineOptionsEnabled'
  | 'isLifeLineOptionsPaid'
  | 'lifeLineOptionsPaidAmountInZelks'
  | 'allowedLifelineCount'
>;

/** Pack lifelines go first; a price counts only when none is left. */
export const isPaidFromPack = ({ availableLifelineCount = 0 }: Balances) =>
  availableLifelineCount > 0;

const getPrice = (terms: LifelineTerms) =>
  terms.isLifeLineOptionsPaid ? terms.lifeLineOptionsPaidAmountInZelks || 0 : 0;

export const canPayFor = (terms: LifelineTerms, balances: Balances) =>
  isPaidFromPack(balances) || balances.zelkAmount >= getPrice(terms);

/** Whether a lifeline would change anything on this question. */
function hasEffect(label: Lifeline, question: QuestionInPlay, use: LifelineUse) {
  if (label === 'flip_the_question') return use.hasFlipQuestion;
  if (label === 'fifty_fifty') return getFiftyFiftyIds(question).length === 2;
  const { options, task } = question;
  return task.kind === 'choice' && task.correctOptionIds.length === 1 && options.length > 2;
}

/** The three lifelines as they stand for the question on the screen. */
export function getLifelines(
  terms: LifelineTerms,
  balances: Balances,
  question: QuestionInPlay,
  use: LifelineUse,
): LifelineInfo[] {
  const amount = getPrice(terms);
  const isEligible = Boolean(terms.isLifeLineOptionsEnabled) && canPayFor(terms, balances);
  const isLimitReached = use.usedLifelineCount >= terms.allowedLifelineCount;
  const isSettled = question.isAnswered || question.selectedLifeline !== undefined;
  return mcqConfig.lifelines.map((lifeline) => {
    const { label } = lifeline;
    const isRedeemed = label === 'flip_the_question' && use.isFlipTheQuestionRedeemed;
    return {
      ...lifeline,
      amount,
      isRedeemed,
      isEligible,
      isLocked: !isEligible || isSettled || !hasEffect(label, question, use),
      isDisabled: use.isAnswerTimeOver || isLimitReached || isRedeemed,
    };
  });
}
