import type { PassPlan, VoucherOffer } from '@/core/services/records/pass';

/** What the player has done about the price: the plan's own offer, a voucher, a friend's code. */
export type DiscountModeInfo = {
  /** The offer that comes with the plan; it and a voucher exclude each other. */
  isOfferApplied: boolean;
  isVoucherSelected: boolean;
  voucherCode: string;
  isVoucherError: boolean;
  /** What the voucher is worth; held only while the code is the very one that was accepted. */
  couponOfferInfo?: VoucherOffer;
  isReferralSelected: boolean;
  referralCode: string;
  /** What the service says of the very code; nothing until it has. */
  isReferralCodeVerified?: boolean;
};

type Change = (info: DiscountModeInfo) => DiscountModeInfo;

export const REFERRAL_CODE_LENGTH = 8;

const noVoucher = {
  isVoucherSelected: false,
  voucherCode: '',
  isVoucherError: false,
  couponOfferInfo: undefined,
};

export const startDiscounts = (plan: PassPlan): DiscountModeInfo => ({
  ...noVoucher,
  isOfferApplied: Boolean(plan.discounts?.length),
  isReferralSelected: false,
  referralCode: '',
});

export const applyOffer: Change = (info) => ({ ...info, ...noVoucher, isOfferApplied: true });

export const removeOffer: Change = (info) => ({ ...info, isOfferApplied: false });

/** Clearing the box takes the voucher back; the plan's offer stays as it is. */
export const selectVoucher =
  (isVoucherSelected: boolean): Change =>
  (info) => ({ ...info, ...noVoucher, isVoucherSelected });

/** Another text is another voucher. */
export const typeVoucherCode =
  (voucherCode: string): Change =>
  (info) => ({ ...info, voucherCode, isVoucherError: false, couponOfferInfo: undefined });

/** What the service said of a code. It comes to nothing when the text is another one by now. */
export const judgeVoucher =
  (code: string, couponOfferInfo: VoucherOffer | undefined): Change =>
  (info) => {
    if (!info.isVoucherSelected || info.voucherCode !== code) return info;
    if (!couponOfferInfo) return { ...info, isVoucherError: true };
    return { ...info, isVoucherError: false, couponOfferInfo, isOfferApplied: false };
  };

/** The code stays, to be applied again. */
export const removeVoucher: Change = (info) => ({ ...info, couponOfferInfo: undefined });

export const selectReferral =
  (isReferralSelected: boolean): Change =>
  (info) => ({
    ...info,
    isReferralSelected,
    referralCode: '',
    isReferralCodeVerified: undefined,
  });

export const typeReferralCode =
  (referralCode: string): Change =>
  (info) => ({ ...info, referralCode, isReferralCodeVerified: undefined });

export const judgeReferral =
  (code: string, isReferralCodeVerified: boolean): Change =>
  (info) =>
    info.isReferralSelected && info.referralCode === code
      ? { ...info, isReferralCodeVerified }
      : info;
