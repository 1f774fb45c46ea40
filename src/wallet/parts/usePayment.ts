import { useEffect, useState } from 'react';
import { useNewest } from '@/core/kit/useNewest';
import { useLifetime } from '@/core/kit/useLifetime';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { within } from '@/core/kit/within';
import { useHasLeft } from '@/core/navigation/useHasLeft';
import { generalSlice } from '@/core/store/general';
import { useSlice } from '@/core/store/useSlice';
import {
  getPaymentInfo,
  wantsWallet,
  type PaymentInfo,
  type PaymentOption,
  type PaymentTerms,
} from '../rules/paymentInfo';
import { canBeOpened, confirmPayment, PATIENCE } from '../services/payment/confirmPayment';
import type { PaymentStep } from '../services/payment/joinPayments';
import { isBeingConfirmed, openPayments } from '../services/payment/openPayments';
import type { Sale } from '../services/payment/sale';
import { answeredLater } from '../services/payment/resumePayments';
import { settlePayment, type Settlement } from '../services/payment/settlePayment';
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
  const infoFor = (amount: number) =>
    getPaymentInfo({ ...terms, wallet: Math.max(amount, reserved), usesWallet });
  const info = infoFor(free);

  const [phase, setPhase] = useState<PaymentPhase>('choosing');
  const { isOver } = useLifetime();
  const hasLeft = useHasLeft();
  const isPriced = price > 0;
  useEffect(() => {
    if (isPriced) void refreshWalletAmount();
  }, [isPriced]);

  const finish = useNewest(({ end }: Settlement) => {
    if (isOver()) return;
    if (end === 'paid') onPaid?.();
    setPhase(end === 'paid' || end === 'confirming' ? end : 'choosing');
  });
  const goOnWithEarlier = useNewest(async (id: string) => {
    const earlier = await openPayments.find(id);
    setOpen(canBeOpened(earlier) ? { saleId: id, reserved: earlier.reserved ?? 0 } : undefined);
    if (!earlier || !isBeingConfirmed(earlier) || sellsOthers) return;
    setPhase('confirming');
    finish(await confirmPayment(earlier));
  });
  /** What lies in the wallet decides how it is paid: whoever presses before that is known waits for it. */
  async function readInfo() {
    if (!isPriced || generalSlice.get().isWalletAmountKnown) return info;
    await within(PATIENCE, refreshWalletAmount());
    return infoFor(generalSlice.get().walletAmount);
  }
  const [pay] = useOneAtATime(async (sale: Sale) => {
    async function readTerms() {
      const [isSure, read] = await Promise.all([
        !readPrice || !isPriced || isPriceAsShown(price, readPrice),
        readInfo(),
      ]);
      return isSure ? read : undefined;
    }
    finish(await settlePayment(sale, readTerms, { onStep: setPhase, hasLeft }));
    // An order that is still open will be opened again.
    if (saleId) void goOnWithEarlier(saleId);
  });

  useEffect(() => {
    if (saleId) void goOnWithEarlier(saleId);
  }, [goOnWithEarlier, saleId]);

  // Whoever was told to try again may have paid after all.
  const hearLate = useNewest(() => {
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
