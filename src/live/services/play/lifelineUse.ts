import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { statusString } from '@/core/config/statusString';
import { serverClock } from '@/core/kit/serverClock';
import { analytics } from '@/core/services/analytics';
import { askAgain } from '@/core/services/askAgain';
import { hasAnswered } from '@/core/services/http';
import type { Lifeline } from '@/core/services/records/question';
import { newRequestKey } from '@/core/services/requestKey';
import { snackbarRef } from '@/core/services/snackbarRef';
import { translationFn } from '@/core/services/translation';
import { generalSlice } from '@/core/store/general';
import { passSlice } from '@/core/store/pass';
import { textKeys } from '@/texts/textKeys';
import { refreshLifelineCount } from '@/wallet/services/refreshLifelineCount';
import { refreshZelkAmounts } from '@/wallet/services/refreshZelkAmounts';
import { canPayFor, getLifelines, isPaidFromPack, type Balances } from '../../rules/lifelines';
import type { QuestionInPlay } from '../../rules/questionInPlay';
import type { Play } from './play';
import type { PlayRoom } from './playRoom';
import { readFlipped } from './readReply';

const getBalances = (): Balances => ({
  availableLifelineCount: passSlice.get().lifelineCountInfo.availableLifelineCount,
  zelkAmount: generalSlice.get().zelkAmount,
});

/** The lifelines as the player sees them, who has these balances to pay with. */
export const getLifelinesOf = (
  play: Pick<Play, 'question' | 'phase' | 'flipQuestion' | 'lifelineRedeemInfo'>,
  quiz: PlayRoom['quiz'],
  balances: Balances,
) => {
  const { question, phase, flipQuestion, lifelineRedeemInfo } = play;
  return question
    ? getLifelines(quiz, balances, question, {
        ...lifelineRedeemInfo,
        hasFlipQuestion: flipQuestion !== undefined,
        isAnswerTimeOver: phase !== 'answering',
      })
    : [];
};

/** The lifeline, when it can do something and the player can pay for it. */
function findOpen({ get, quiz }: PlayRoom, label: Lifeline) {
  const lifeline = getLifelinesOf(get(), quiz, getBalances()).find((one) => one.label === label);
  return lifeline && !lifeline.isLocked && !lifeline.isDisabled ? lifeline : undefined;
}

/** The player sees the price at once; the service books it with the request. */
function pay({ mcqType, isLifeLineOptionsPaid }: PlayRoom['quiz'], amount: number) {
  // In all other quizzes a lifeline comes from the player's packs first, also where it is free.
  if (mcqType === 'duel' && !isLifeLineOptionsPaid) return;
  const balances = getBalances();
  const { availableLifelineCount = 0, zelkAmount } = balances;
  if (!isPaidFromPack(balances)) return generalSlice.updateZelksAmount(zelkAmount - amount);
  passSlice.updateLifelineCountInfo({
    ...passSlice.get().lifelineCountInfo,
    availableLifelineCount: availableLifelineCount - 1,
  });
}

/** The true balances. The player may also have bought something on another phone. */
function readBalances() {
  void refreshLifelineCount();
  void refreshZelkAmounts();
}

/** Zelks matter only to those who could not use a lifeline without more of them. */
async function findPurchases(quiz: PlayRoom['quiz']) {
  await refreshLifelineCount();
  if (!canPayFor(quiz, getBalances())) await refreshZelkAmounts();
}

/** So the next question can be played with what was bought during this one. */
export const followPurchases = (room: PlayRoom) =>
  room.onChange((_, { phase }, before) => {
    const isResult = phase === 'result' && before.phase === 'answering';
    if (isResult && room.quiz.isLifeLineOptionsEnabled) void findPurchases(room.quiz);
  });

/** The service books it on the question that runs, so it must hear of it before the next one. */
async function redeem(room: PlayRoom, label: Lifeline, before: QuestionInPlay) {
  const { get, tell, source, lifetime } = room;
  const { questionIndex } = get();
  const key = newRequestKey();
  const reply = await askAgain(() => source.redeem(label, key), {
    // The phase of a play that has gone on elsewhere stands still.
    isWanted: () =>
      !lifetime.isOver() &&
      get().questionIndex === questionIndex &&
      get().phase === 'answering' &&
      serverClock.now() < before.times.answersEndAt,
    longestPause: room.longestPause,
  });
  if (reply?.status === statusString.success) return;
  // The lifeline may have been paid for or not.
  readBalances();
  // Too late says nothing: the answer has brought word of the lifeline, too.
  const isTooLate = reply?.status === statusString.question_not_ongoing;
  if (!reply || !hasAnswered(reply) || isTooLate) return;
  tell({ event: 'lifelineRefused', label, before });
  snackbarRef.showSnackbar(reply.message || translationFn(textKeys.lifelineNotUsed), 'error');
}

/** The question that the flip brings is read when it is wanted. */
async function readFlip({ get, clock }: PlayRoom) {
  const { question, flipQuestion } = get();
  return question && flipQuestion && readFlipped(flipQuestion, question, clock);
}

export async function selectLifeLine(room: PlayRoom, label: Lifeline): Promise<void> {
  if (!findOpen(room, label)) return;
  const flipped = label === 'flip_the_question' ? await readFlip(room) : undefined;
  // Meanwhile the player may have answered, or used another lifeline.
  const lifeline = findOpen(room, label);
  const { question } = room.get();
  if (!lifeline || !question) return;
  const { questionId } = question.question;
  room.tell({ event: 'lifelineUsed', label, flipped });
  pay(room.quiz, lifeline.amount);
  void redeem(room, label, question);
  analytics.trackEvent(mixpanelEvents.prized.MCQ_PARTICIPATION_LIFELINE_USED, {
    ...room.describeQuiz(),
    redeemedLifeLine: label,
    questionId,
    lifeLineOptionsPaidAmountInZelks: lifeline.amount,
    dailySeriesMcqId: room.request.dailySeriesMcqId,
  });
}
