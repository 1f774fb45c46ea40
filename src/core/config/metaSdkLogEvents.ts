/** The names of the advertiser events. */
export const MetaSdkLogEvents = {
  AdPackBuy: 'AdPackBuy',
  AppLaunched: 'AppLaunched',
  AppLogin: 'AppLogin',
  AppLoginFailed: 'AppLoginFailed',
  AppSignup: 'AppSignup',
  AppSignupFailed: 'AppSignupFailed',
  PassPurchased: 'PassPurchase',
  PassPurchaseFailed: 'PassPurchaseFailed',
  LifelinePackPurchased: 'LifelinePackPurchase',
  LifelinePackPurchaseFailed: 'LifelinePackPurchaseFailed',
  ZelkLoaded: 'ZelkLoaded',
  ZelkLoadFailed: 'ZelkLoadFailed',
} as const;

/**
 * The union of the values, not of the keys, and the two can differ: the key PassPurchased holds
 * "PassPurchase", so the text "PassPurchased" doesn't fit this type.
 */
export type MetaSdkLogEvent = (typeof MetaSdkLogEvents)[keyof typeof MetaSdkLogEvents];
