import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { statusString } from '@/core/config/statusString';
import { serverClock } from '@/core/kit/serverClock';
import { analytics } from '@/core/services/analytics';
import type { Lifeline } from '@/core/services/records/question';
import { storageService } from '@/core/services/storage';
import { generalSlice } from '@/core/store/general';
import { passSlice } from '@/core/store/pass';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { refreshLifelineCount } from '@/wallet/services/refreshLifelineCount';
import { refreshZelkAmounts } from '@/wallet/services/refreshZelkAmounts';
import { getLifelines, isPaidFromPack, type Balances } from '../../rules/lifelines';
import type { Play } from './play';
import type { PlayRoom } from './playRoom';

const getBalances = (): Balances => ({
  availableLifelineCount: passSlice.get().lifelineCountInfo.availableLifelineCount,
  zelkAmount: generalSlice.get().zelkAmount,
});

/** The lifelines as they stand in the play, for a player who holds so much. */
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

/** The player sees the price at once; the service books it with the request. */
function pay(balances: Balances, amount: number) {
  const { availableLifelineCount = 0, zelkAmount } = balances;
  if (!isPaidFromPack(balances)) return generalSlice.updateZelksAmount(zelkAmount - amount);
  passSlice.updateLifelineCountInfo({
    ...passSlice.get().lifelineCountInfo,
    availableLifelineCount: availableLifelineCount - 1,
  });
}

async function redeem({ quiz, request, source }: PlayRoom, lifelineOptionToRedeem: Lifeline) {
  const wanted = { mcqId: quiz._id, lifelineOptionToRedeem };
  const { dailySeriesMcqId } = request;
  const { status } =
    source.isOwnPace && dailySeriesMcqId
      ? await prizedQuizService.dailySeriesRedeemLifelineV2({ ...wanted, dailySeriesMcqId })
      : await prizedQuizService.mcqRedeemLifelineV2(wanted);
  if (status === statusString.success) return;
  // Whatever was booked or not: the service knows.
  void refreshLifelineCount();
  void refreshZelkAmounts();
}

/** Uses a lifeline, when it can do something and the player can pay for it. */
export function selectLifeLine(room: PlayRoom, label: Lifeline): void {
  const { quiz } = room;
  const balances = getBalances();
  const lifeline = getLifelinesOf(room.get(), quiz, balances).find((one) => one.label === label);
  if (!lifeline || lifeline.isLocked || lifeline.isDisabled) return;
  const questionId = room.get().question?.question.questionId ?? '';
  room.tell({ event: 'lifelineUsed', label, now: serverClock.now() });
  pay(balances, lifeline.amount);
  void redeem(room, label);
  // The questions on the device come without it, until the question is answered.
  void storageService.setDataInUserActionBasedInfo('lastLifeline', { questionId, label });
  analytics.trackEvent(mixpanelEvents.prized.MCQ_PARTICIPATION_LIFELINE_USED, {
    ...room.describeQuiz(),
    redeemedLifeLine: label,
    questionId,
    lifeLineOptionsPaidAmountInZelks: lifeline.amount,
    dailySeriesMcqId: room.request.dailySeriesMcqId,
  });
}
