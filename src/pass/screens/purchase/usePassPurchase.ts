import { useState } from 'react';
import { serverClock } from '@/core/kit/serverClock';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { findIn } from '@/core/services/http';
import { usePayment } from '@/wallet/parts/usePayment';
import { startDiscounts } from '../../rules/discountModeInfo';
import { getPeriod } from '../../rules/membership';
import { getPassPrice } from '../../rules/passPrice';
import type { OfferedPlan } from '../../rules/purchasedPlan';
import { passManager, usePassManager } from '../../services/passManager';
import { findPassOnSale } from '../../services/loadPass';
import { passSaleIdOf, sellPass } from '../../services/sellPass';
import { useReferralCheck, useVoucherCheck, type ChangeDiscounts } from './useCodeChecks';

/** The purchase of one plan: its codes, its price and its payment. */
export function usePassPurchase(offered: OfferedPlan) {
  const [plan, setPlan] = useState(offered);
  const [discountModeInfo, setDiscountModeInfo] = useState(() => startDiscounts(plan));
  const price = getPassPrice(plan, discountModeInfo);
  const payment = usePayment({
    saleId: passSaleIdOf(plan._id),
    price: price.totalPayableAmount,
    async readPrice() {
      const { phase, data: pass } = findIn(await findPassOnSale());
      if (!pass) return phase === 'gone' ? phase : undefined;
      const now = pass.plansArray.find(({ _id }) => _id === plan._id);
      if (!now) return price.totalPayableAmount;
      const { displayPrice, discounts } = now;
      const current = { ...plan, displayPrice, discounts };
      setPlan(current);
      return getPassPrice(current, discountModeInfo).totalPayableAmount;
    },
  });

  // Once the payment has begun the price is fixed, also when a code is judged only then.
  const change: ChangeDiscounts = useStableCallback((next) => {
    if (payment.phase === 'choosing') setDiscountModeInfo(next);
  });
  const [checkVoucher, isCheckingVoucher] = useVoucherCheck(plan, discountModeInfo, change);
  useReferralCheck(plan.passId, discountModeInfo, setDiscountModeInfo);

  // Whether it was a renewal is settled at the press: once paid, every buyer is a member.
  const [isRenewal, setIsRenewal] = useState(passManager.isUserPassMember);
  const createPassOrder = () => {
    // The player means it to count, and sees the new price before they pay.
    if (discountModeInfo.isVoucherOpen) return void checkVoucher();
    setIsRenewal(passManager.isUserPassMember());
    void payment.pay(sellPass(plan, discountModeInfo));
  };

  const { passPurchasedInfo: held } = usePassManager();
  const isPaid = payment.phase === 'paid';
  const period = getPeriod(held, plan.durationInDays, serverClock.now());
  return {
    planInfo: plan,
    price,
    payment,
    discountModeInfo,
    isPaid,
    isRenewal,
    /** The end of the membership that the plan would give; once bought, of the one it has given. */
    validTill: (isPaid && held?.validTill) || period.validTill,
    isCheckingVoucher,
    change,
    checkVoucher,
    createPassOrder,
  };
}

export type PassPurchase = ReturnType<typeof usePassPurchase>;
