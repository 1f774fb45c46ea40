import { useEffect, useState } from 'react';
import { useLifetime } from '@/core/kit/useLifetime';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { useHasLeft } from '@/core/navigation/useHasLeft';
import { askAgain, forAWhile } from '@/core/services/askAgain';
import { isCutOff } from '@/core/services/http';
import { generalSlice } from '@/core/store/general';
import { useSlice } from '@/core/store/useSlice';
import {
  getGatewayPart,
  getPaymentInfo,
  wantsWallet,
  type PaymentInfo,
  type PaymentOption,
  type PaymentTerms,
} from '../rules/paymentInfo';
import { hearEnd } from '../services/payment/confirmPayment';
import type { PaymentStep } from '../services/payment/createPaymentQueues';
import { isBeingConfirmed, openPayments } from '../services/payment/openPayments';
import type { Sale } from '../services/payment/sale';
import { answeredLater } from '../services/payment/resumePayments';
import { settlePayment, type Settlement } from '../services/payment/settlePayment';
import { findReserved } from '../services/payment/unansweredOrders';
import { isPriceAsShown, type ReadPrice } from '../services/payment/isPriceAsShown';
import { refreshWalletAmount } from '../services/refreshWalletAmount';

/** Not paid leads back to choosing. */
export type PaymentPhase = 'choosing' | PaymentStep | 'paid';

export type Payment = {
  phase: PaymentPhase;
  info: PaymentInfo;
  /** Whether the wallet is to pay what it can. */
  usesWallet: boolean;
  /** The whole price in rupees, and what lies in the wallet. */
  price: number;
  wallet: number;
  selectPaymentPlatform: (option: PaymentOption) => void;
  pay: (sale: Sale) => Promise<void>;
};

type Options = Omit<PaymentTerms, 'wallet' | 'usesWallet'> & {
  /** Whether the player wants the wallet to pay, where the screen asks in its own way. */
  usesWallet?: boolean;
  /** Whether the wallet helps before the player has chosen. */
  startsWithWallet?: boolean;
  /** Of what this screen sells: an earlier payment for it may still be on its way. */
  saleId?: string;
  /** The player may buy something else here, and does not wait for what is being confirmed. */
  sellsOthers?: boolean;
  /** Where the price can change while the player looks at it. */
  readPrice?: ReadPrice;
  /** The screen's own next step; not called once the screen is gone. */
  onPaid?: () => unknown;
};

/** Takes the money for a screen. A new price is a new choice. */
export function usePayment(options: Options): Payment {
  const { startsWithWallet = true, saleId, sellsOthers, readPrice, onPaid, ...terms } = options;
  const { price } = terms;
  const free = useSlice(generalSlice, ({ walletAmount }) => walletAmount);
  const [open, setOpen] = useState<{ saleId: string; reserved: number }>();
  // An order that the app was closed on is opened again as it was, with what the wallet has set aside for it.
  const isOpen = open !== undefined && open.saleId === saleId;
  const reserved = isOpen ? open.reserved : 0;
  const wallet = Math.max(free, reserved);
  const [choice, setChoice] = useState<{ price: number; usesWallet: boolean }>();
  const chosen = choice?.price === price ? choice.usesWallet : undefined;
  const usesWallet = options.usesWallet ?? chosen ?? (isOpen ? reserved > 0 : startsWithWallet);
  const info = getPaymentInfo({ ...terms, wallet, usesWallet });

  const [phase, setPhase] = useState<PaymentPhase>('choosing');
  const { isOver } = useLifetime();
  const hasLeft = useHasLeft();
  const isPriced = price > 0;
  useEffect(() => {
    if (isPriced) void refreshWalletAmount();
  }, [isPriced]);

  const finish = useStableCallback(({ end }: Settlement) => {
    if (isOver()) return;
    if (end === 'paid') onPaid?.();
    setPhase(end === 'paid' ? end : 'choosing');
  });
  /** Resolves with whether the player is told to wait for the end of an earlier payment. */
  const goOnWithEarlier = useStableCallback(async (id: string, hasPressed = false) => {
    const [earlier, amount] = await Promise.all([openPayments.find(id), findReserved(id)]);
    setOpen(amount === undefined ? undefined : { saleId: id, reserved: amount });
    if (!earlier || !isBeingConfirmed(earlier) || (sellsOthers && !hasPressed)) return false;
    setPhase('confirming');
    void hearEnd(earlier).then(finish);
    return true;
  });
  /**
   * What is to be paid, by what lies in the wallet now; nothing when the line is silent. For a service that cannot say
   * that, what it has said last counts.
   */
  async function readInfo(id: string) {
    const isTold = await askAgain(refreshWalletAmount, {
      isWanted: forAWhile(),
      isAnswer: Boolean,
    });
    if (!isTold && isCutOff()) return undefined;
    const amount = Math.max(generalSlice.get().walletAmount, (await findReserved(id)) ?? 0);
    return getPaymentInfo({ ...terms, wallet: amount, usesWallet });
  }
  const [pay] = useOneAtATime(async (sale: Sale) => {
    const isWalletKnown = generalSlice.get().isWalletAmountKnown;
    async function readTerms() {
      if (!isPriced) return info;
      if (readPrice && !(await isPriceAsShown(price, readPrice))) return undefined;
      // Whoever presses before that is known waits for it.
      if (!isWalletKnown) return (await readInfo(sale.id)) ?? info;
      // Another phone may have spent it since: the gateway would take more than the player has read.
      async function readDue() {
        const now = await readInfo(sale.id);
        return now && getGatewayPart(now);
      }
      const isAsShown =
        info.walletAmount <= 0 || (await isPriceAsShown(getGatewayPart(info), readDue));
      return isAsShown ? info : undefined;
    }
    const settled = await settlePayment(sale, readTerms, { onStep: setPhase, hasLeft, usesWallet });
    // An order that is still open will be opened again.
    const isWaiting = settled.end !== 'paid' && (await goOnWithEarlier(sale.id, true));
    if (!isWaiting) finish(settled);
  });

  useEffect(() => {
    if (saleId) void goOnWithEarlier(saleId);
  }, [goOnWithEarlier, saleId]);

  // Whoever was told to try again may have paid after all.
  const hearLate = useStableCallback(() => {
    const late = answeredLater.get().at(-1);
    if (late?.isPaid && late.id === saleId && phase === 'choosing') finish({ end: 'paid' });
  });
  useEffect(() => answeredLater.subscribe(hearLate), [hearLate]);

  return {
    phase,
    info,
    usesWallet,
    price,
    wallet,
    selectPaymentPlatform: (option) => setChoice({ price, usesWallet: wantsWallet(info, option) }),
    pay,
  };
}
