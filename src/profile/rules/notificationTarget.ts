/*
 * Decides which screen a pressed notification opens, and with what data. The checks run from the
 * particular action to the general flowType, and the first match wins.
 */
import { conditionalString } from '@/core/config/conditionalString';
import { routes } from '@/core/config/routes';
import type { Opening } from '@/core/navigation/screens';
import type { BellNotification } from './notifications';

const balances = (flow: 'wallet' | 'zelks'): Opening => ({
  screen: routes.balancesAndHistory,
  data: { flow },
});

/**
 * Checked before the flowType, so a prize for a quiz leads to the balance and not to the quiz.
 */
const intoBalances = [
  'mcq_winners_prize_credited',
  'mcq_arena_winners_prize_credited',
  'mcq_arena_host_cancellation_refund_credited',
  'mcq_arena_auto_cancelled_refund_credited',
];

/** Where a press on a notification leads; some lead nowhere. */
export function getNotificationTarget(notification: BellNotification): Opening | undefined {
  const { action, flowType, postId = '', otherInfo } = notification;
  const { amount, zelkCount = 0, mcqType } = otherInfo ?? {};
  if (action === 'mcq_promotional_reimbursement_credited') return balances('zelks');
  if (action === 'referral_pass_expiry_extended') return { screen: routes.purchasedPlanDetail };
  if (action.endsWith('zelks_credited') && otherInfo) return balances('zelks');
  if (intoBalances.includes(action)) {
    // The larger share picks the tab: an amount of 100 with 50 Zelks opens the wallet, and 40
    // Zelks without an amount open the Zelks. A tie goes to the wallet.
    return balances(amount !== undefined && amount >= zelkCount ? 'wallet' : 'zelks');
  }
  if (flowType === conditionalString.mcq) {
    const isLeague = mcqType === 'daily_prized_quiz_series';
    const screen = isLeague ? routes.leagueDetail : routes.prizedQuizDetail;
    return { screen, data: { mcqId: postId } };
  }
  if (action === 'jx_quizathon_added') {
    return { screen: routes.quizathonDetail, data: { quizathonId: postId } };
  }
  return undefined;
}
