import { serverClock } from '@/core/kit/serverClock';
import { appState } from '@/core/services/appState';
import { hasAnswered } from '@/core/services/http';
import { logger } from '@/core/services/logger';
import { snackbarRef } from '@/core/services/snackbarRef';
import type { PaymentInfo } from '../../rules/paymentInfo';
import { refreshWalletAmount } from '../refreshWalletAmount';
import { checkOut, type CheckoutEnd } from './checkOut';
import { endEarlierPayment } from './endEarlierPayment';
import { handOver } from './handOver';
import { joinPayments, type Payer, type PaymentScreen } from './joinPayments';
import { openPayments } from './openPayments';
import { paymentsUnderWay } from './paymentsUnderWay';
import { getTerms, placeOrder, type OrderEnd } from './placeOrder';
import { hasJustBeenPaid, noteAnsweredLater } from './resumePayments';
import type { Sale } from './sale';
import { tellPaymentEnd } from './tellPaymentEnd';

/**
 * refused: by the service or the gateway, at the step named. unpriced: nobody knows what is to be paid, or it is not
 * what the player has seen; they have been told.
 */
export type Settlement = OrderEnd | CheckoutEnd | { end: 'unpriced' };

/** What is to be paid, and how. */
type ReadTerms = () => Promise<PaymentInfo | undefined>;

const join = joinPayments<Settlement>();

/**
 * Sells something, paid as `readTerms` says: order, checkout, confirmation, hand over. It resolves once
 * the end is known, however long that takes. From the press on there is no second order for the same
 * thing, also after a restart, and money that may have moved is never called failed.
 */
export const settlePayment = (sale: Sale, readTerms: ReadTerms, screen: PaymentScreen) =>
  join(`${appState.getUser()?.userId}/${sale.id}`, screen, (all) => settle(sale, readTerms, all));

async function settle(sale: Sale, readTerms: ReadTerms, payer: Payer): Promise<Settlement> {
  // A word about the last try would read as one about this.
  snackbarRef.hideSnackbar();
  const { id, title } = sale;
  const pressedAt = serverClock.elapsed();
  let isLate = false;
  const end = paymentsUnderWay.begin();
  const onStep: PaymentScreen['onStep'] = (step) => {
    isLate = step === 'confirming';
    if (isLate) end();
    payer.onStep(step);
  };
  const info = await readTerms().catch((error) => {
    logger.error('ERROR ::: found in settlePayment in readTerms', error);
    tellPaymentEnd({ end: 'unpriced' });
  });
  const isPaid = hasJustBeenPaid(id, pressedAt);
  if (isPaid || !info || !payer.isHere()) {
    end();
    return { end: isPaid ? 'paid' : info ? 'left' : 'unpriced' };
  }
  const settlement = await takeMoney(sale, info, { ...payer, onStep }).finally(end);
  // What has been bought by now waits for its player, who hears of it when they are back.
  if (!payer.isHere()) return settlement;
  const isFree = info.totalPayableAmount <= 0;
  if (settlement.end === 'paid') {
    await handOver(sale, info);
    if (!payer.isHere()) return settlement;
    // The player may have gone on, and wants to know what has come of it.
    const hasLeft = payer.hasLeft();
    if (hasLeft || (isLate && !isFree)) tellPaymentEnd({ ...settlement, title, isFree });
    if (hasLeft) noteAnsweredLater(id, true);
    void openPayments.forgetBought(id);
  } else if (settlement.end !== 'confirming') {
    tellFailure(sale, settlement, payer.hasLeft() ? { title, isFree } : {});
  }
  return settlement;
}

async function takeMoney(
  sale: Sale,
  info: PaymentInfo,
  { onStep, hasLeft, isHere }: Payer,
): Promise<Settlement> {
  const onLate = () => onStep('confirming');
  const waiting = { onLate, hasLeft, isHere };
  const start = serverClock.elapsed();
  const earlier = await endEarlierPayment(sale.id, getTerms(sale, info), onLate);
  // It may have ended by itself meanwhile.
  if (!earlier && hasJustBeenPaid(sale.id, start)) return { end: 'paid' };
  if (!isHere()) return { end: 'left' };
  const ordered = earlier ?? (await placeOrder(sale, info, waiting));
  if ('end' in ordered) return ordered;
  if (!hasLeft()) onStep('paying');
  return checkOut(sale, ordered, waiting);
}

/** `about` is for a player who looks at something else by now. */
function tellFailure(
  sale: Sale,
  settlement: Settlement,
  about: { title?: string; isFree?: boolean },
) {
  if (settlement.end === 'silent') return tellPaymentEnd({ ...settlement, ...about });
  const reply = 'reply' in settlement ? settlement.reply : undefined;
  // There may have been less in it than the app believed, or the money may have come back to it.
  // Without an answer the terms stay, so that the next press means the same order.
  if (!reply || hasAnswered(reply)) void refreshWalletAmount();
  const isOrderRefused = settlement.end === 'refused' && settlement.at === 'order';
  const isForScreen = isOrderRefused && sale.tellRefusal !== undefined;
  if (isForScreen) sale.tellRefusal?.(settlement.reply);
  if (!isForScreen || about.title) {
    (sale.tellFailure ?? tellPaymentEnd)({ ...settlement, ...about });
  }
  sale.onFailure?.(settlement);
}
