/*
 * Turns an amount in the wallet into a payout link. One order runs through moveBalance, whose
 * result says how the transfer ended but carries no link, so the order callback leaves the link in
 * a variable of the surrounding function. The wallet amount is refreshed whatever the end was. An
 * end of 'done' brings the success message and a link: the one from the order's reply, or else one
 * looked up among the latest withdrawals.
 */
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { statusString } from '@/core/config/statusString';
import { formatExactRupees } from '@/core/kit/money';
import { analytics } from '@/core/services/analytics';
import { askAgain, forAWhile } from '@/core/services/askAgain';
import { appState } from '@/core/services/appState';
import type { PayoutLink } from '@/core/services/records/money';
import { snackbarRef } from '@/core/services/snackbarRef';
import { tellRefusal } from '@/core/services/tellRefusal';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import type { PaymentScreen } from './payment/createPaymentQueues';
import { moveBalance, type TransferEnd } from './payment/moveBalance';
import { refreshWalletAmount } from './refreshWalletAmount';
import { walletService } from './walletService';

const { success } = statusString;
const { payoutLinkCreatedSuccessMsg, somethingWentWrongPleaseTryAgain } = textKeys;

/** The newest link for that amount, whose own answer got lost. */
async function findLink(rupees: number): Promise<string> {
  // Looks through the first page of ten withdrawals and takes the first match. Rounding matters
  // for the strict comparison: 1.1 * 100 gives 110.00000000000001, which would miss a row of 110.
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
  let link: string | undefined;
  const end = await moveBalance(
    amount,
    {
      id: `withdrawal-${amount}`,
      title: formatExactRupees(amount),
      boughtRow: { history: 'wallet', type: 'debit', flow: 'payout_initiated', amount },
      async order(_, key) {
        const wanted = { amount, email, mobileNumber };
        const reply = await walletService.createPayoutLinkForPaymentWithdraw(wanted, key);
        link = reply.data?.link;
        // Only the link says that money has moved.
        if (link) return { ...reply, status: success };
        // A reply of success without a link must not leave here as a success, so its status is
        // blanked; a refusal passes on unchanged.
        return reply.status === success ? { ...reply, status: '' } : reply;
      },
      tellRefusal: (reply) => tellRefusal(reply, somethingWentWrongPleaseTryAgain),
    },
    screen,
  );
  // Not awaited, so the result does not wait for the new balance.
  void refreshWalletAmount();
  if (end !== 'done') return { end };
  snackbarRef.showSnackbar(translationFn(payoutLinkCreatedSuccessMsg), 'success');
  // An order can end as done with no link in hand; the search then fills in, and gives an empty
  // string when it finds no row.
  return { end, link: link ?? (await findLink(amount)) };
}
