import { useCallback, useEffect, useState } from 'react';
import { useLifetime } from '@/core/kit/useLifetime';
import { useNewest } from '@/core/kit/useNewest';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import type { ApiResponse } from '@/core/services/http';
import { generalSlice } from '@/core/store/general';
import { useSlice } from '@/core/store/useSlice';
import {
  getPaymentInfo,
  wantsWallet,
  type PaymentInfo,
  type PaymentOption,
  type PaymentTerms,
} from '../rules/paymentInfo';
import { findConfirming } from '../services/confirmPayment';
import { refreshWalletAmount } from '../services/refreshWalletAmount';
import type { Settlement } from '../services/settlePayment';
import { takePayment, type Sale } from '../services/takePayment';

/**
 * confirming: money may have moved, and the service has not answered yet. It goes on to paid, or
 * back to choosing.
 */
export type PaymentPhase = 'choosing' | 'paying' | 'confirming' | 'paid';

export type Payment = {
  phase: PaymentPhase;
  info: PaymentInfo;
  /** The whole price in rupees, and what lies in the wallet. */
  price: number;
  wallet: number;
  selectPaymentPlatform: (option: PaymentOption) => void;
  pay: <Reply extends ApiResponse>(sale: Sale<Reply>) => Promise<void>;
};

type Options = Omit<PaymentTerms, 'wallet' | 'usesWallet'> & {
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
  const usesWallet = wish.price === price ? wish.usesWallet : startsWithWallet;
  const info = getPaymentInfo({ ...terms, wallet, usesWallet });

  const [end, setEnd] = useState<'confirming' | 'paid'>();
  const { isOver } = useLifetime();
  const goOn = useNewest(() => onPaid?.());
  useEffect(() => void refreshWalletAmount(), []);

  const follow = useCallback(
    function follow(settlement: Settlement<unknown>) {
      if (isOver()) return;
      const isConfirming = settlement.end === 'confirming';
      if (isConfirming) void settlement.later?.then(follow);
      if (settlement.end === 'paid') goOn();
      setEnd(settlement.end === 'paid' || isConfirming ? settlement.end : undefined);
    },
    [goOn, isOver],
  );
  useEffect(() => {
    if (saleId) void findConfirming(saleId).then((earlier) => earlier && follow(earlier));
  }, [follow, saleId]);

  const [take, isTaking] = useOneAtATime(async (settling: () => Promise<Settlement<unknown>>) =>
    follow(await settling()),
  );
  return {
    phase: end ?? (isTaking ? 'paying' : 'choosing'),
    info,
    price,
    wallet,
    selectPaymentPlatform: (option) => setWish({ price, usesWallet: wantsWallet(info, option) }),
    pay: (sale) => take(() => takePayment(sale, info)),
  };
}
