import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { statusString } from '@/core/config/statusString';
import { analytics } from '@/core/services/analytics';
import type { ApiResponse } from '@/core/services/http';
import type { By } from '@/core/services/records/common';
import { tellFailure } from '@/core/services/tellFailure';
import { translationFn } from '@/core/services/translation';
import { generalSlice } from '@/core/store/general';
import { textKeys } from '@/texts/textKeys';
import { sendOnce, type TransferEnd } from './payment/sendOnce';
import { refreshZelkAmounts } from './refreshZelkAmounts';
import { zelkService } from './zelkService';

const { success, insufficient_balance } = statusString;
const { insufficientBalanceToTransfer, somethingWentWrongPleaseTryAgain } = textKeys;

/** Gives Zelks to another player, and says itself why that has failed. */
export async function transferZelks(
  amount: number,
  createdFor: By,
  onLate: () => void,
): Promise<TransferEnd> {
  const { zelkAmount: before, isZelkAmountKnown } = generalSlice.get();
  analytics.trackEvent(
    mixpanelEvents.balancesAndHistory.BALANCES_AND_HISTORY_TRANSFER_ZELKS_INITIATED,
    { flow: routes.balancesAndHistory },
  );
  const sent = await sendOnce(
    {
      id: `transfer-${amount}-${createdFor.userId}`,
      booking: { history: 'zelkHistory', amount },
      send: (key) => zelkService.initiateZelksTransfer({ amount, createdFor }, key),
      hasMoved: ({ status }) => status === success,
    },
    onLate,
  );
  if (sent.end === 'done' && isZelkAmountKnown)
    generalSlice.updateZelksAmount(Math.max(0, before - amount));
  if (sent.end === 'failed') tellRefusal(sent.reply);
  void refreshZelkAmounts();
  return sent.end;
}

function tellRefusal(reply: ApiResponse) {
  const isTooMuch = reply.status === insufficient_balance;
  const text = isTooMuch ? insufficientBalanceToTransfer : somethingWentWrongPleaseTryAgain;
  const reason = isTooMuch ? undefined : reply.message;
  tellFailure(reply, reason || translationFn(text));
}
