import { appState } from '@/core/services/appState';
import { hasAnswered } from '@/core/services/http';
import { snackbarRef } from '@/core/services/snackbarRef';
import type { PaymentInfo } from '../../rules/paymentInfo';
import { refreshWalletAmount } from '../refreshWalletAmount';
import { checkOut, type CheckoutEnd } from './checkOut';
import { confirmPayment, PATIENCE, type Confirmation } from './confirmPayment';
import { handOver } from './handOver';
import { openPayments } from './openPayments';
import { placeOrder, type OrderEnd } from './placeOrder';
import type { Sale } from './sale';
import { tellPaymentEnd } from './tellPaymentEnd';

/** confirming: money may have moved, and the service has not answered yet. */
export type PaymentStep = 'ordering' | 'paying' | 'confirming';

/** refused: by the service or the gateway, at the step named. */
export type Settlement = OrderEnd | CheckoutEnd;

type OnStep = (step: PaymentStep) => void;

const settling = new Map<string, Promise<Settlement>>();

/**
 * Sells something, paid as `info` says: order, checkout, confirmation, hand over. It resolves once
 * the end is known, however long that takes. Until then there is no second order for the same thing,
 * also after a restart, and money that may have moved is never called failed.
 */
export function settlePayment(
  sale: Sale,
  info: PaymentInfo,
  onStep: OnStep = () => undefined,
): Promise<Settlement> {
  const key = `${appState.getUser()?.userId}/${sale.id}`;
  onStep('ordering');
  const started =
    settling.get(key) ?? settle(sale, info, onStep).finally(() => void settling.delete(key));
  settling.set(key, started);
  return started;
}

async function settle(sale: Sale, info: PaymentInfo, onStep: OnStep): Promise<Settlement> {
  // A word about the last try would read as one about this.
  snackbarRef.hideSnackbar();
  let isLate = false;
  const settlement = await takeMoney(sale, info, (step) => {
    isLate = step === 'confirming';
    onStep(step);
  });
  if (settlement.end === 'paid') {
    await handOver(sale, info);
    // The player may have gone on.
    if (isLate) tellPaymentEnd(settlement);
  } else if (settlement.end !== 'confirming') tellFailure(sale, settlement);
  return settlement;
}

async function takeMoney(sale: Sale, info: PaymentInfo, onStep: OnStep): Promise<Settlement> {
  const onLate = () => onStep('confirming');
  const earlier = await endEarlier(sale.id, onLate);
  if (earlier) return earlier;
  const ordered = await placeOrder(sale, info, onLate);
  if ('end' in ordered) return ordered;
  onStep('paying');
  return checkOut(sale, ordered, onLate);
}

/**
 * The end of an earlier payment for the same thing that nobody knew yet. One that was never paid
 * makes room for a new order, unless the player has waited so long that a checkout would surprise.
 */
async function endEarlier(id: string, onLate: () => void): Promise<Confirmation | undefined> {
  const earlier = await openPayments.find(id);
  if (!earlier) return undefined;
  const start = Date.now();
  const end = await confirmPayment(earlier, onLate);
  return end.end === 'cancelled' && Date.now() - start < PATIENCE ? undefined : end;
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
