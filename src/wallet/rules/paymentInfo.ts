import { roundToPaise } from '@/core/kit/money';

/** The wallet alone, the wallet first and the gateway for the rest, the gateway alone, Zelks or nothing due. */
export type PaymentMode = 'jx_wallet' | 'jxWalletExtPay' | 'extPay' | 'jx_zelk';
export type PaymentOption = 'jx_wallet' | 'extPay';

/** What the service calls the modes. */
export const paymentPlatforms = {
  jx_wallet: 'jx_wallet',
  jxWalletExtPay: 'jx_wallet_razorpay',
  extPay: 'razorpay',
  jx_zelk: 'jx_zelk',
} as const satisfies Record<PaymentMode, string>;

export type PaymentPlatformName = (typeof paymentPlatforms)[PaymentMode];

/** Rupees, and what may pay them. */
export type PaymentTerms = {
  price: number;
  wallet: number;
  /** Whether the player wants the wallet to pay, or to help. */
  usesWallet: boolean;
  /** False where the service takes a price in one piece only. */
  canSplit?: boolean;
  /** The player has no choice: the wallet pays what it can. */
  isFixed?: boolean;
  /** The service's word for an order without a price. */
  freeMode?: 'jx_wallet' | 'jx_zelk';
  /** The price counts Zelks: there is nothing to choose. */
  isInZelks?: boolean;
};

export type PaymentInfo = {
  mode: PaymentMode;
  isWalletSelected: boolean;
  isWalletDisabled: boolean;
  isExtPaySelected: boolean;
  isExtPayDisabled: boolean;
  /** What the wallet gives, in whole rupees unless it pays alone. */
  walletAmount: number;
  /** What the gateway takes beside the wallet; else the whole price. */
  totalPayableAmount: number;
};

const inZelks = {
  mode: 'jx_zelk',
  isWalletSelected: false,
  isWalletDisabled: true,
  isExtPaySelected: false,
  isExtPayDisabled: true,
  walletAmount: 0,
} as const;

/** How a price is paid, and what the two options look like. */
export function getPaymentInfo(terms: PaymentTerms): PaymentInfo {
  if (terms.isInZelks) return { ...inZelks, totalPayableAmount: terms.price };
  const { price, wallet, canSplit = true, isFixed = false, freeMode = 'jx_wallet' } = terms;
  const isCovered = price <= wallet;
  const canHelp = isCovered || (canSplit && wallet >= 1);
  const isWalletSelected = canHelp && (terms.usesWallet || isFixed || price <= 0);
  const isWalletAlone = isWalletSelected && isCovered;
  const part = Math.floor(wallet);
  const looks = {
    isWalletSelected,
    isWalletDisabled: isFixed || !canHelp,
    isExtPaySelected: !isWalletAlone,
    isExtPayDisabled: isFixed || !isCovered,
  };
  if (isWalletAlone) {
    const mode = price > 0 ? 'jx_wallet' : freeMode;
    return { ...looks, mode, walletAmount: price, totalPayableAmount: price };
  }
  return isWalletSelected
    ? {
        ...looks,
        mode: 'jxWalletExtPay',
        walletAmount: part,
        totalPayableAmount: roundToPaise(price - part),
      }
    : { ...looks, mode: 'extPay', walletAmount: 0, totalPayableAmount: price };
}

export const needsGateway = ({ mode }: PaymentInfo) =>
  mode === 'extPay' || mode === 'jxWalletExtPay';

/** What the player pays in its checkout. */
export const getGatewayPart = (info: PaymentInfo) =>
  needsGateway(info) ? info.totalPayableAmount : 0;

/**
 * Whether the player wants the wallet to pay after a press. While the gateway is needed in any case, the wallet's option turns
 * its part on and off.
 */
export const wantsWallet = (info: PaymentInfo, pressed: PaymentOption) =>
  pressed === 'jx_wallet' && !(info.isExtPayDisabled && info.isWalletSelected);
