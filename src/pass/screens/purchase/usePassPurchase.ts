import { useState } from 'react';
import { serverClock } from '@/core/kit/serverClock';
import { useNewest } from '@/core/kit/useNewest';
import { usePayment } from '@/wallet/parts/usePayment';
import { startDiscounts } from '../../rules/discountModeInfo';
import { getPeriod } from '../../rules/membership';
import { getPassPrice } from '../../rules/passPrice';
import type { OfferedPlan } from '../../rules/purchasedPlan';
import { passManager, usePassManager } from '../../services/passManager';
import { findPassOnSale } from '../../services/loadPass';
import { passSaleIdOf, sellPass } from '../../services/sellPass';
import { useReferralCheck, useVoucherCheck, type ChangeDiscounts } from './useCodeChecks';

/** The purchase of one plan. All that the screen says of money comes from its one price. */
export function usePassPurchase(offered: OfferedPlan) {
  const [plan, setPlan] = useState(offered);
  const [discountModeInfo, setDiscountModeInfo] = useState(() => startDiscounts(plan));
  const price = getPassPrice(plan, discountModeInfo);
  const payment = usePayment({
    saleId: passSaleIdOf(plan._id),
    price: price.totalPayableAmount,
    async readPrice() {
      const { data: pass } = await findPassOnSale();
      const now = pass?.plansArray.find(({ _id }) => _id === plan._id);
      if (!now) return pass && price.totalPayableAmount;
      const { displayPrice, discounts } = now;
      const current = { ...plan, displayPrice, discounts };
      setPlan(current);
      return getPassPrice(current, discountModeInfo).totalPayableAmount;
    },
  });

  // What is being paid for stays as it is, also when an answer about a code comes late.
  const change: ChangeDiscounts = useNewest((next) => {
    if (payment.phase === 'choosing') setDiscountModeInfo(next);
  });
  const { voucherCode } = discountModeInfo;
  const [checkVoucher, isCheckingVoucher] = useVoucherCheck(plan._id, voucherCode, change);
  useReferralCheck(plan.passId, discountModeInfo, setDiscountModeInfo);

  // A purchase makes everybody a member: what counts is who has bought.
  const [isRenewal, setIsRenewal] = useState(passManager.isUserPassMember);
  const createPassOrder = () => {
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
    /** Of the plan on offer; once it is bought, of the pass itself. */
    validTill: (isPaid && held?.validTill) || period.validTill,
    isCheckingVoucher,
    change,
    checkVoucher,
    createPassOrder,
  };
}

export type PassPurchase = ReturnType<typeof usePassPurchase>;
