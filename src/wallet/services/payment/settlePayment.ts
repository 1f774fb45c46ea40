import { serverClock } from '@/core/kit/serverClock';
import { appState } from '@/core/services/appState';
import { hasAnswered } from '@/core/services/http';
import { snackbarRef } from '@/core/services/snackbarRef';
import type { PaymentInfo } from '../../rules/paymentInfo';
import { refreshWalletAmount } from '../refreshWalletAmount';
import { checkOut, type CheckoutEnd } from './checkOut';
import { endEarlierPayment } from './endEarlierPayment';
import { handOver } from './handOver';
import { joinPayments, type PaymentScreen } from './joinPayments';
import { paymentsUnderWay } from './paymentsUnderWay';
import { getTerms, placeOrder, type OrderEnd } from './placeOrder';
import { hasJustBeenPaid } from './resumePayments';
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
  const { title } = sale;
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
    // The player may have gone on, and wants to know what has come of it.
    const isFree = info.totalPayableAmount <= 0;
    if (screen.hasLeft() || (isLate && !isFree)) tellPaymentEnd({ ...settlement, title, isFree });
  } else if (settlement.end !== 'confirming' && settlement.end !== 'left') {
    const name = screen.hasLeft() ? title : undefined;
    if (settlement.end === 'silent') tellPaymentEnd({ ...settlement, title: name });
    else tellFailure(sale, settlement, name);
  }
  return settlement;
}

async function takeMoney(
  sale: Sale,
  info: PaymentInfo,
  { onStep, hasLeft }: PaymentScreen,
): Promise<Settlement> {
  const waiting = { onLate: () => onStep('confirming'), hasLeft };
  const start = serverClock.elapsed();
  const earlier = await endEarlierPayment(sale.id, getTerms(sale, info), waiting.onLate);
  // It may have ended by itself meanwhile.
  if (!earlier && hasJustBeenPaid(sale.id, start)) return { end: 'paid' };
  const ordered = earlier ?? (await placeOrder(sale, info, waiting));
  if ('end' in ordered) return ordered;
  if (!hasLeft()) onStep('paying');
  return checkOut(sale, ordered, waiting);
}

function tellFailure(sale: Sale, settlement: Settlement, title?: string) {
  const reply = 'reply' in settlement ? settlement.reply : undefined;
  // There may have been less in it than the app believed, or the money may have come back to it.
  // Without an answer the terms stay, so that the next press means the same order.
  if (!reply || hasAnswered(reply)) void refreshWalletAmount();
  const isOrderRefused = settlement.end === 'refused' && settlement.at === 'order';
  if (isOrderRefused && sale.tellRefusal) sale.tellRefusal(settlement.reply);
  else (sale.tellFailure ?? tellPaymentEnd)({ ...settlement, title });
  sale.onFailure?.(settlement);
}
