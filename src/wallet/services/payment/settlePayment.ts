import { serverClock } from '@/core/kit/serverClock';
import { appState } from '@/core/services/appState';
import { hasAnswered } from '@/core/services/http';
import { snackbarRef } from '@/core/services/snackbarRef';
import type { PaymentInfo } from '../../rules/paymentInfo';
import { refreshWalletAmount } from '../refreshWalletAmount';
import { checkOut, type CheckoutEnd } from './checkOut';
import { confirmPayment, PATIENCE, type Confirmation } from './confirmPayment';
import { handOver } from './handOver';
import { joinPayments, type PaymentScreen } from './joinPayments';
import { openPayments } from './openPayments';
import { paymentsUnderWay } from './paymentsUnderWay';
import { placeOrder, type OrderEnd } from './placeOrder';
import type { Sale } from './sale';
import { tellPaymentEnd } from './tellPaymentEnd';

/** refused: by the service or the gateway, at the step named. */
export type Settlement = OrderEnd | CheckoutEnd;

const join = joinPayments<Settlement>();

/**
 * Sells something, paid as `info` says: order, checkout, confirmation, hand over. It resolves once
 * the end is known, however long that takes. Until then there is no second order for the same thing,
 * also after a restart, and money that may have moved is never called failed.
 */
export const settlePayment = (sale: Sale, info: PaymentInfo, screen: PaymentScreen) =>
  join(`${appState.getUser()?.userId}/${sale.id}`, screen, (all) => settle(sale, info, all));

async function settle(sale: Sale, info: PaymentInfo, screen: PaymentScreen): Promise<Settlement> {
  // A word about the last try would read as one about this.
  snackbarRef.hideSnackbar();
  let isLate = false;
  const end = paymentsUnderWay.begin();
  const onStep: PaymentScreen['onStep'] = (step) => {
    isLate = step === 'confirming';
    if (isLate) end();
    screen.onStep(step);
  };
  const settlement = await takeMoney(sale, info, { ...screen, onStep }).finally(end);
  if (settlement.end === 'paid') {
    await handOver(sale, info);
    // The player may have gone on, and wants to know what they have paid for.
    const isUnseen = isLate || screen.hasLeft();
    if (isUnseen && info.totalPayableAmount > 0) tellPaymentEnd(settlement);
  } else if (settlement.end !== 'confirming' && settlement.end !== 'left') {
    tellFailure(sale, settlement);
  }
  return settlement;
}

async function takeMoney(
  sale: Sale,
  info: PaymentInfo,
  { onStep, hasLeft }: PaymentScreen,
): Promise<Settlement> {
  const waiting = { onLate: () => onStep('confirming'), hasLeft };
  const earlier = await endEarlier(sale.id, waiting.onLate);
  if (earlier) return earlier;
  const ordered = await placeOrder(sale, info, waiting);
  if ('end' in ordered) return ordered;
  if (!hasLeft()) onStep('paying');
  return checkOut(sale, ordered, info, waiting);
}

/**
 * The end of an earlier payment for the same thing that nobody knew yet. One that was never paid
 * makes room for a new order, unless the player has waited so long that a checkout would surprise.
 */
async function endEarlier(id: string, onLate: () => void): Promise<Confirmation | undefined> {
  const earlier = await openPayments.find(id);
  if (!earlier) return undefined;
  const start = serverClock.elapsed();
  const end = await confirmPayment(earlier, onLate);
  return end.end === 'cancelled' && serverClock.elapsed() - start < PATIENCE ? undefined : end;
}

function tellFailure(sale: Sale, settlement: Settlement) {
  const reply = 'reply' in settlement ? settlement.reply : undefined;
  // There may have been less in it than the app believed, or the money may have come back to it.
  // Without an answer the terms stay, so that the next press means the same order.
  if (!reply || hasAnswered(reply)) void refreshWalletAmount();
  const isOrderRefused = settlement.end === 'refused' && settlement.at === 'order';
  if (isOrderRefused && sale.tellRefusal) sale.tellRefusal(settlement.reply);
  else (sale.tellFailure ?? tellPaymentEnd)(settlement);
  sale.onFailure?.(settlement);
}
