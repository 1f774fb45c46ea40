/*
 * Lists payout links page by page and lets the player cancel those still active. The pages
 * themselves are not changed by a cancellation: useCancelling keeps the ids that were cancelled,
 * and renderItem shows those links with the status 'cancelled', which also takes their button
 * away. If a cancellation does not succeed, the list is read again to learn how the link really
 * stands.
 */
import { useState } from 'react';
import { generalImages } from '@/assets/images/general';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { statusString } from '@/core/config/statusString';
import { usePages } from '@/core/kit/usePages';
import { formatString } from '@/core/kit/text';
import { useHasLeft } from '@/core/navigation/useHasLeft';
import { useRoute } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import { askAgain, forAWhile } from '@/core/services/askAgain';
import type { PayoutLink } from '@/core/services/records/money';
import { snackbarRef } from '@/core/services/snackbarRef';
import { tellRefusal } from '@/core/services/tellRefusal';
import { translationFn, useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { EndlessList } from '@/widgets/EndlessList';
import { walletService } from '../../services/walletService';
import { PayoutLinkRow } from './PayoutLinkRow';

const PAGE = 20;
const { somethingWentWrongPleaseTryAgain, withdrawalLinkSuccessfullyCancelled } = textKeys;

/** The links by which the player takes money out. One that nobody has used can be cancelled. */
export function PayoutLinks() {
  const { translationFn: text } = useCustomTranslation();
  const { cancelled, cancel } = useCancelling();
  const pages = usePages({
    key: 'withdrawals',
    // The 'withdrawals' filter makes this call bring payout links, hence the type given to it.
    load: (page) => walletService.getAllWalletTransactions<PayoutLink>(page, PAGE, 'withdrawals'),
  });
  // Success needs no reload, because the id kept in cancelled already changes the row.
  async function onCancel(link: PayoutLink) {
    // The service may have cancelled it all the same, or paid it out meanwhile.
    if (!(await cancel(link))) pages.reload();
  }
  return (
    <EndlessList
      testID="history.links"
      pages={pages}
      rowHeight={220}
      emptyPicture={generalImages.imgNoTransactions}
      emptyText={formatString(text(textKeys.noFlowTransactionsFound), {
        flow: text(textKeys.wallet),
      })}
      renderItem={(link) => (
        <PayoutLinkRow
          link={cancelled.includes(link._id) ? { ...link, status: 'cancelled' } : link}
          onCancel={() => onCancel(link)}
        />
      )}
    />
  );
}

/**
 * The ids last as long as the mounted list. When the history screen mounts a new one, it starts
 * with none and shows what the service says.
 */
function useCancelling() {
  const { name } = useRoute();
  const hasLeft = useHasLeft();
  const [cancelled, setCancelled] = useState<readonly string[]>([]);

  /** Resolves to whether the link is cancelled; if not, the player has been told why. */
  async function cancel({ _id }: PayoutLink): Promise<boolean> {
    analytics.trackEvent(
      mixpanelEvents.balancesAndHistory.BALANCES_AND_HISTORY_WITHDRAW_MONEY_PAYOUT_CANCEL_INITIATED,
      { flow: name },
    );
    // Made anew for each cancellation, so one press does not use up the time of another. Asking
    // again also stops being wanted once the player has left the screen.
    const isInTime = forAWhile();
    const reply = await askAgain(
      () => walletService.cancelCreatedPaymentPayoutLink({ transactionId: _id }),
      { isWanted: () => isInTime() && !hasLeft() },
    );
    if (!reply) return false;
    // A reply can still be a refusal. The id is then not added, and the row keeps the status it
    // was loaded with.
    const isDone = reply.status === statusString.success;
    if (!isDone) {
      tellRefusal(reply, somethingWentWrongPleaseTryAgain);
      return false;
    }
    // Adds to the newest state rather than to the array seen before the await; otherwise two links
    // cancelled at the same time could lose one of the ids.
    setCancelled((earlier) => [...earlier, _id]);
    snackbarRef.showSnackbar(
      reply.message || translationFn(withdrawalLinkSuccessfullyCancelled),
      'success',
    );
    return true;
  }
  return { cancelled, cancel };
}
