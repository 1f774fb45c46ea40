import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { analytics } from '@/core/services/analytics';
import { appState } from '@/core/services/appState';
import type { PayoutLink } from '@/core/services/records/money';
import { snackbarRef } from '@/core/services/snackbarRef';
import { tellFailure } from '@/core/services/tellFailure';
import { translationFn } from '@/core/services/translation';
import { generalSlice } from '@/core/store/general';
import { textKeys } from '@/texts/textKeys';
import { askAgain } from './askAgain';
import { sendOnce, type TransferEnd } from './payment/sendOnce';
import { refreshWalletAmount } from './refreshWalletAmount';
import { walletService } from './walletService';

const { payoutLinkCreatedSuccessMsg, somethingWentWrongPleaseTryAgain } = textKeys;

/** The newest link of the player, whose own answer got lost. */
async function findNewestLink(): Promise<string> {
  const { data } = await askAgain(() =>
    walletService.getAllWalletTransactions<PayoutLink>(1, 1, 'withdrawals'),
  );
  return data?.[0]?.link ?? '';
}

/** Takes rupees out of the wallet: the player gets a link by which the bank pays them. */
export async function withdrawMoney(
  amount: number,
  onLate: () => void,
): Promise<{ end: TransferEnd; link?: string }> {
  const { email = '', mobileNumber = '' } = appState.getUser() ?? {};
  const { walletAmount: before, isWalletAmountKnown } = generalSlice.get();
  analytics.trackEvent(
    mixpanelEvents.balancesAndHistory.BALANCES_AND_HISTORY_WITHDRAW_MONEY_INITIATED,
    { flow: routes.balancesAndHistory },
  );
  const sent = await sendOnce(
    {
      id: `withdrawal-${amount}`,
      booking: { history: 'walletHistory', amount },
      send: (key) =>
        walletService.createPayoutLinkForPaymentWithdraw({ amount, email, mobileNumber }, key),
      hasMoved: ({ data }) => Boolean(data?.link),
    },
    onLate,
  );
  const { end, reply } = sent;
  if (end === 'done' && isWalletAmountKnown)
    generalSlice.updateWalletAmount(Math.max(0, before - amount));
  void refreshWalletAmount();
  if (sent.end === 'failed') {
    tellFailure(sent.reply, sent.reply.message || translationFn(somethingWentWrongPleaseTryAgain));
  }
  if (end !== 'done') return { end };
  snackbarRef.showSnackbar(translationFn(payoutLinkCreatedSuccessMsg), 'success');
  return { end, link: reply?.data?.link ?? (await findNewestLink()) };
}
