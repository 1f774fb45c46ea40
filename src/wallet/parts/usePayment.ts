import { useEffect, useState } from 'react';
import { useLifetime } from '@/core/kit/useLifetime';
import { useNewest } from '@/core/kit/useNewest';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { generalSlice } from '@/core/store/general';
import { useSlice } from '@/core/store/useSlice';
import {
  getPaymentInfo,
  wantsWallet,
  type PaymentInfo,
  type PaymentOption,
  type PaymentTerms,
} from '../rules/paymentInfo';
import { confirmPayment } from '../services/payment/confirmPayment';
import { isBeingConfirmed, openPayments } from '../services/payment/openPayments';
import type { Sale } from '../services/payment/sale';
import {
  settlePayment,
  type PaymentStep,
  type Settlement,
} from '../services/payment/settlePayment';
import { refreshWalletAmount } from '../services/refreshWalletAmount';

/** Not paid leads back to choosing. */
export type PaymentPhase = 'choosing' | PaymentStep | 'paid';

export type Payment = {
  phase: PaymentPhase;
  info: PaymentInfo;
  /** The whole price in rupees, and what lies in the wallet. */
  price: number;
  wallet: number;
  selectPaymentPlatform: (option: PaymentOption) => void;
  pay: (sale: Sale) => Promise<void>;
};

type Options = Omit<PaymentTerms, 'wallet' | 'usesWallet'> & {
  /** The player's wish, where the screen asks for it in its own way. */
  usesWallet?: boolean;
  /** Whether the wallet helps before the player has chosen. */
  startsWithWallet?: boolean;
  /** Of what this screen sells: an earlier payment for it may still be on its way. */
  saleId?: string;
  /** The screen's own next step; not called once the screen is gone. */
  onPaid?: () => unknown;
};

/** Takes the money for a screen. A new price is a new choice. */
export function usePayment(options: Options): Payment {
  const { startsWithWallet = true, saleId, onPaid, ...terms } = options;
  const { price } = terms;
  const wallet = useSlice(generalSlice, ({ walletAmount }) => walletAmount);
  const [wish, setWish] = useState({ price, usesWallet: startsWithWallet });
  const wished = wish.price === price ? wish.usesWallet : startsWithWallet;
  const usesWallet = options.usesWallet ?? wished;
  const info = getPaymentInfo({ ...terms, wallet, usesWallet });

  const [phase, setPhase] = useState<PaymentPhase>('choosing');
  const { isOver } = useLifetime();
  const isPriced = price > 0;
  useEffect(() => {
    if (isPriced) void refreshWalletAmount();
  }, [isPriced]);

  const finish = useNewest(({ end }: Settlement) => {
    if (isOver()) return;
    if (end === 'paid') onPaid?.();
    setPhase(end === 'refused' || end === 'cancelled' ? 'choosing' : end);
  });
  const [pay] = useOneAtATime(async (sale: Sale) =>
    finish(await settlePayment(sale, info, setPhase)),
  );

  const goOnWithEarlier = useNewest(async (id: string) => {
    const earlier = await openPayments.find(id);
    if (!earlier || !isBeingConfirmed(earlier)) return;
    setPhase('confirming');
    finish(await confirmPayment(earlier));
  });
  useEffect(() => {
    if (saleId) void goOnWithEarlier(saleId);
  }, [goOnWithEarlier, saleId]);

  return {
    phase,
    info,
    price,
    wallet,
    selectPaymentPlatform: (option) => setWish({ price, usesWallet: wantsWallet(info, option) }),
    pay,
  };
}
