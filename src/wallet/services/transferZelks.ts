/*
 * Gives Zelks to another player by describing the transfer to `moveBalance`, which carries it out
 * and reports its end. The description holds what identifies the gift, the history row that it
 * leaves, the request itself and the words for a refusal. The start is tracked before anything is
 * sent, and the balances are read anew after the end, whichever it is.
 */
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { statusString } from '@/core/config/statusString';
import { formatString } from '@/core/kit/text';
import { analytics } from '@/core/services/analytics';
import type { By } from '@/core/services/records/common';
import { tellRefusal } from '@/core/services/tellRefusal';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import type { PaymentScreen } from './payment/createPaymentQueues';
import { moveBalance, type TransferEnd } from './payment/moveBalance';
import { refreshZelkAmounts } from './refreshZelkAmounts';
import { zelkService } from './zelkService';

const refusals = { [statusString.insufficient_balance]: textKeys.insufficientBalanceToTransfer };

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
  // Amount and receiver both go into the id: 10 to "diya" is "transfer-10-diya", apart from the
  // same 10 to "ravi". The expected row names the receiver too, as equal gifts to two friends
  // would otherwise look alike in the history.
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
      // The platform is ignored, as Zelks are moved and nothing is charged; the key must be passed
      // on, since a service that knows keys tells a repeated request by it.
      order: (_, key) => zelkService.initiateZelksTransfer({ amount, createdFor }, key),
      tellRefusal: (reply) =>
        tellRefusal(reply, textKeys.somethingWentWrongPleaseTryAgain, refusals),
    },
    screen,
  );
  // Also after a failure, and not awaited, so the caller gets the end without waiting for the
  // balances.
  void refreshZelkAmounts();
  return end;
}
