import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { statusString } from '@/core/config/statusString';
import { formatString } from '@/core/kit/text';
import { analytics } from '@/core/services/analytics';
import type { ApiResponse } from '@/core/services/http';
import type { By } from '@/core/services/records/common';
import { tellFailure } from '@/core/services/tellFailure';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import type { PaymentScreen } from './payment/createPaymentQueues';
import { moveBalance, type TransferEnd } from './payment/moveBalance';
import { refreshZelkAmounts } from './refreshZelkAmounts';
import { zelkService } from './zelkService';

const { insufficient_balance } = statusString;
const { insufficientBalanceToTransfer, somethingWentWrongPleaseTryAgain } = textKeys;

/** Gives Zelks to another player, and says itself why that has failed. */
export async function transferZelks(
  amount: number,
  createdFor: By,
  screen: PaymentScreen,
): Promise<TransferEnd> {
  analytics.trackEvent(
    mixpanelEvents.balancesAndHistory.BALANCES_AND_HISTORY_TRANSFER_ZELKS_INITIATED,
    { flow: routes.balancesAndHistory },
  );
  const end = await moveBalance(
    amount,
    {
      id: `transfer-${amount}-${createdFor.userId}`,
      title: formatString(translationFn(textKeys.zelksForPlaceholder), {
        amount,
        name: createdFor.userName,
      }),
      boughtRow: {
        history: 'zelks',
        type: 'debit',
        flow: 'user_zelk_transfer',
        amount,
        receiver: createdFor,
      },
      order: (_, key) => zelkService.initiateZelksTransfer({ amount, createdFor }, key),
      tellRefusal,
    },
    screen,
  );
  void refreshZelkAmounts();
  return end;
}

function tellRefusal(reply: ApiResponse) {
  const isTooMuch = reply.status === insufficient_balance;
  const text = isTooMuch ? insufficientBalanceToTransfer : somethingWentWrongPleaseTryAgain;
  const reason = isTooMuch ? undefined : reply.message;
  tellFailure(reply, reason || translationFn(text));
}
