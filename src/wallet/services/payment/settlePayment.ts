import { logger } from '@/core/services/logger';
import { snackbarRef } from '@/core/services/snackbarRef';
import type { PaymentInfo } from '../../rules/paymentInfo';
import { refreshWalletAmount } from '../refreshWalletAmount';
import { checkOut, type CheckoutEnd } from './checkOut';
import { awaitEarlierPayments, takeUpCheckout } from './endEarlierPayment';
import { createPaymentQueues, type Payer, type PaymentScreen } from './createPaymentQueues';
import { openPayments } from './openPayments';
import { placeOrder, takeBackOrder, type OrderEnd } from './placeOrder';
import { followPayment, forgetPaid, hasJustBeenPaid, noteAnsweredLater } from './resumePayments';
import type { Sale } from './sale';
import { tellPaymentEnd } from './tellPaymentEnd';

/**
 * refused: by the service or the gateway, at the step named. unpriced: nobody knows what is to be paid, or it is not
 * what the player has seen; they have been told.
 */
export type Settlement = OrderEnd | CheckoutEnd | { end: 'unpriced' };

/** What is to be paid, and how. */
type ReadTerms = () => Promise<PaymentInfo | undefined>;

const inQueue = createPaymentQueues<Settlement>();

/**
 * Sells something, paid as `readTerms` says: order, checkout, confirmation, hand over. It resolves once
 * the end is known, or a minute after the checkout. From the press on there is no second order for the same
 * thing, also after a restart, and money that may have moved is never called failed.
 */
export function settlePayment(sale: Sale, readTerms: ReadTerms, screen: PaymentScreen) {
  // A word about the last try would read as one about this.
  snackbarRef.hideSnackbar();
  return inQueue(sale, screen, async (payer, earlier) => {
    const isBought = earlier?.end === 'paid' || earlier?.end === 'confirming';
    // Whoever has left meanwhile hears of the earlier one.
    return earlier && (isBought || !payer.isWanted()) ? earlier : settle(sale, readTerms, payer);
  });
}

async function settle(sale: Sale, readTerms: ReadTerms, payer: Payer): Promise<Settlement> {
  const { id, title } = sale;
  let isFree = false;
  async function readInfo() {
    const info = await readTerms().catch((error) => {
      logger.error('ERROR ::: found in settlePayment in readTerms', error);
      tellPaymentEnd({ end: 'unpriced' });
      return undefined;
    });
    isFree = info !== undefined && info.totalPayableAmount <= 0;
    return info;
  }
  /** It is paid all the same, and comes with the next answer of the service. */
  const handOver = () =>
    Promise.resolve()
      .then(() => sale.handOver?.())
      .catch((error) => logger.error('ERROR ::: found in settlePayment', error));
  const ended = await takeMoney(sale, readInfo, payer);
  const open = await openPayments.find(id);
  // A checkout can be opened again. What a balance may have paid cannot be tried again.
  const isSilent = ended.end === 'confirming' && open?.state === 'open';
  const settlement: Settlement = isSilent ? { end: 'silent' } : ended;
  // What has been bought by now waits for its player, who hears of it when they are back.
  if (!payer.isHere()) return settlement;
  if (settlement.end === 'paid') {
    if (!isFree) void refreshWalletAmount();
    await handOver();
    if (!payer.isHere()) return settlement;
    // The player may have gone on, and wants to know what has come of it.
    const hasLeft = payer.hasLeft();
    if (hasLeft || (payer.isLate() && !isFree)) tellPaymentEnd({ ...settlement, title, isFree });
    if (hasLeft) noteAnsweredLater(id, true);
    void forgetPaid(id);
  } else if (isSilent ? !payer.hasLeft() : !/confirming|unpriced/.test(ended.end)) {
    tellFailure(sale, settlement, payer.hasLeft() ? { title, isFree } : {});
  }
  // What is still open ends later, and the player hears of it then.
  if (open && settlement.end !== 'paid') void followPayment(open, handOver);
  return settlement;
}

async function takeMoney(sale: Sale, readInfo: ReadTerms, payer: Payer): Promise<Settlement> {
  const earlier =
    (await awaitEarlierPayments(sale, payer)) ??
    (payer.usesWallet ? await takeBackOrder(sale, payer) : undefined);
  if (earlier) return earlier;
  if (!payer.isWanted()) return { end: 'left' };
  payer.onStep('ordering');
  const info = await readInfo();
  const ordered = info && payer.isHere() ? await takeUpCheckout(sale, info, payer) : undefined;
  // An earlier one may have ended by itself meanwhile.
  if (!ordered && hasJustBeenPaid(sale.id, payer.pressedAt)) return { end: 'paid' };
  if (!info || !payer.isHere()) return { end: info ? 'left' : 'unpriced' };
  const checkout = ordered ?? (await placeOrder(sale, info, payer));
  if ('end' in checkout) return checkout;
  payer.onStep('paying');
  return checkOut(sale, checkout, payer.onLate);
}

/** `about` is for a player who looks at something else by now. */
function tellFailure(
  sale: Sale,
  settlement: Settlement,
  about: { title?: string; isFree?: boolean },
) {
  if (settlement.end === 'silent') return tellPaymentEnd({ ...settlement, ...about });
  // There may have been less in it than the app believed, or the money may have come back to it.
  void refreshWalletAmount();
  const isOrderRefused = settlement.end === 'refused' && settlement.at === 'order';
  const isForScreen = isOrderRefused && sale.tellRefusal !== undefined;
  if (isForScreen) sale.tellRefusal?.(settlement.reply);
  if (!isForScreen || about.title) {
    (sale.tellFailure ?? tellPaymentEnd)({ ...settlement, ...about });
  }
  sale.onFailure?.(settlement);
}
