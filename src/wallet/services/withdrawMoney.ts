import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { formatExactRupees } from '@/core/kit/money';
import { analytics } from '@/core/services/analytics';
import { askAgain, forAWhile } from '@/core/services/askAgain';
import { appState } from '@/core/services/appState';
import type { PayoutLink } from '@/core/services/records/money';
import { snackbarRef } from '@/core/services/snackbarRef';
import { tellFailure } from '@/core/services/tellFailure';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import type { PaymentScreen } from './payment/joinPayments';
import { moveBalance, type TransferEnd } from './payment/moveBalance';
import { refreshWalletAmount } from './refreshWalletAmount';
import { walletService } from './walletService';

const { payoutLinkCreatedSuccessMsg, somethingWentWrongPleaseTryAgain } = textKeys;

/** The newest link for that amount, whose own answer got lost. */
async function findLink(rupees: number): Promise<string> {
  const reply = await askAgain(
    () => walletService.getAllWalletTransactions<PayoutLink>(1, 10, 'withdrawals'),
    { isWanted: forAWhile() },
  );
  // The list counts in paise.
  return reply?.data?.find(({ amount }) => amount === Math.round(rupees * 100))?.link ?? '';
}

/** Takes rupees out of the wallet: the player gets a link by which the bank pays them. */
export async function withdrawMoney(
  amount: number,
  screen: PaymentScreen,
): Promise<{ end: TransferEnd; link?: string }> {
  const { email = '', mobileNumber = '' } = appState.getUser() ?? {};
  analytics.trackEvent(
    mixpanelEvents.balancesAndHistory.BALANCES_AND_HISTORY_WITHDRAW_MONEY_INITIATED,
    { flow: routes.balancesAndHistory },
  );
  const { end, reply } = await moveBalance(
    {
      id: `withdrawal-${amount}`,
      title: formatExactRupees(amount),
      row: { history: 'wallet', type: 'debit', flow: 'payout_initiated', amount },
      send: (key) =>
        walletService.createPayoutLinkForPaymentWithdraw({ amount, email, mobileNumber }, key),
      hasMoved: ({ data }) => Boolean(data?.link),
    },
    screen,
  );
  void refreshWalletAmount();
  if (end === 'failed' && reply) {
    tellFailure(reply, reply.message || translationFn(somethingWentWrongPleaseTryAgain));
  }
  if (end !== 'done') return { end };
  snackbarRef.showSnackbar(translationFn(payoutLinkCreatedSuccessMsg), 'success');
  return { end, link: reply?.data?.link ?? (await findLink(amount)) };
}
