import type { ApiResponse } from '@/core/services/http';
import { snackbarRef } from '@/core/services/snackbarRef';
import { translationFn } from '@/core/services/translation';
import { generalSlice } from '@/core/store/general';
import { textKeys } from '@/texts/textKeys';
import { paymentPlatforms, type PaymentInfo, type PaymentPlatformName } from '../rules/paymentInfo';
import type { Checkout } from './checkOut';
import { refreshWalletAmount } from './refreshWalletAmount';
import { settlePayment, type Settlement } from './settlePayment';

/** All that a screen says of what it sells. */
export type Sale<Reply extends ApiResponse = ApiResponse> = Checkout & {
  /** The very thing, down to plan or amount: "pass-<plan id>", "zelks-100". */
  id: string;
  /** Asks the service for the order. */
  order: (paymentPlatform: PaymentPlatformName) => Promise<Reply>;
  /** The service may find that nothing is left to pay, and answer without an order. */
  canBeFree?: boolean;
  /** Puts what was bought into the store. It may run late, when the screen is gone. */
  handOver?: () => unknown;
  /** In place of "Payment failed!", when the service refuses the order. */
  tellRefusal?: (reply: Reply) => unknown;
  /** For events: not paid, for whatever reason. */
  onFailure?: () => unknown;
};

/** The amount falls at once; the service has the last word. */
function takeFromWallet({ walletAmount }: PaymentInfo) {
  if (walletAmount <= 0) return;
  const { walletAmount: before } = generalSlice.get();
  generalSlice.updateWalletAmount(Math.max(0, Math.floor(before - walletAmount)));
  void refreshWalletAmount();
}

function tellFailure<Reply extends ApiResponse>(sale: Sale<Reply>, settlement: Settlement<Reply>) {
  // There may have been less in it than the app believed, or the money may have come back to it.
  void refreshWalletAmount();
  if (settlement.end === 'refused' && settlement.at === 'order' && sale.tellRefusal) {
    return sale.tellRefusal(settlement.reply);
  }
  const reason =
    settlement.end === 'refused' && settlement.at === 'verification' && settlement.reply?.message;
  snackbarRef.showSnackbar(reason || translationFn(textKeys.paymentFailed), 'error');
}

/** Sells something, paid as `info` says, and tells the player when that has failed. */
export async function takePayment<Reply extends ApiResponse>(
  sale: Sale<Reply>,
  info: PaymentInfo,
): Promise<Settlement<Reply>> {
  // A word about the last try would read as one about this.
  snackbarRef.hideSnackbar();
  const isFromWallet = info.mode === 'jx_wallet' && info.walletAmount > 0;
  const isFree = sale.canBeFree || info.totalPayableAmount <= 0;
  const settlement = await settlePayment({
    ...sale,
    order: () => sale.order(paymentPlatforms[info.mode]),
    from: isFromWallet ? 'wallet' : isFree ? 'either' : 'checkout',
    handOver: () => {
      takeFromWallet(info);
      return sale.handOver?.();
    },
  });
  if (settlement.end === 'refused' || settlement.end === 'cancelled') {
    tellFailure(sale, settlement);
    sale.onFailure?.();
  }
  if (settlement.end === 'confirming') {
    void settlement.later?.then(({ end }) => {
      if (end !== 'refused') return;
      void refreshWalletAmount();
      sale.onFailure?.();
    });
  }
  return settlement;
}
