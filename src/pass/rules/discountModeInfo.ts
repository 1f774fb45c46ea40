import type { PassPlan, VoucherOffer } from '@/core/services/records/pass';

/** What the player has chosen to lower the price: the plan's own offer, a voucher, a friend's code. */
export type DiscountModeInfo = {
  /** The offer that comes with the plan; it and a voucher exclude each other. */
  isOfferApplied: boolean;
  isVoucherSelected: boolean;
  voucherCode: string;
  /** Typed, and neither applied nor refused nor taken back yet. */
  isVoucherOpen: boolean;
  isVoucherError: boolean;
  /** What the accepted voucher takes off; cleared as soon as the code is changed. */
  couponOfferInfo?: VoucherOffer;
  isReferralSelected: boolean;
  referralCode: string;
  /** What the service says of this code; undefined until it has answered. */
  isReferralCodeVerified?: boolean;
};

type Change = (info: DiscountModeInfo) => DiscountModeInfo;

export const REFERRAL_CODE_LENGTH = 8;

const noVoucher = {
  isVoucherSelected: false,
  voucherCode: '',
  isVoucherOpen: false,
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

/** Ticks or clears the voucher's box. Either way its code starts empty. */
export const selectVoucher =
  (isVoucherSelected: boolean): Change =>
  (info) => ({ ...info, ...noVoucher, isVoucherSelected });

/** A changed code has to be applied again. */
export const typeVoucherCode =
  (voucherCode: string): Change =>
  (info) => ({
    ...info,
    voucherCode,
    isVoucherOpen: voucherCode.trim() !== '',
    isVoucherError: false,
    couponOfferInfo: undefined,
  });

/** Takes in what the service says of a code, unless the player has changed the code meanwhile. */
export const judgeVoucher =
  (code: string, couponOfferInfo: VoucherOffer | undefined): Change =>
  (info) => {
    if (!info.isVoucherSelected || info.voucherCode !== code) return info;
    const judged = { ...info, isVoucherOpen: false, isVoucherError: !couponOfferInfo };
    return couponOfferInfo ? { ...judged, couponOfferInfo, isOfferApplied: false } : judged;
  };

/** Takes the voucher off the price; its code stays in the field, to be applied again. */
export const removeVoucher: Change = (info) => ({ ...info, couponOfferInfo: undefined });

export const selectReferral =
  (isReferralSelected: boolean): Change =>
  (info) => ({
    ...info,
    isReferralSelected,
    referralCode: '',
    isReferralCodeVerified: undefined,
  });

/** Takes out the blanks that come with a pasted code before it is cut to its length. */
export const typeReferralCode =
  (text: string): Change =>
  (info) => ({
    ...info,
    referralCode: text.replace(/\s/g, '').slice(0, REFERRAL_CODE_LENGTH),
    isReferralCodeVerified: undefined,
  });

export const judgeReferral =
  (code: string, isReferralCodeVerified: boolean): Change =>
  (info) =>
    info.isReferralSelected && info.referralCode === code
      ? { ...info, isReferralCodeVerified }
      : info;
