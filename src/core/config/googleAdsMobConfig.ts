import { Platform } from 'react-native';

// Google's own test units: they show test adverts and earn nothing.
const testUnits = {
  android: {
    appOpen: 'ca-app-pub-3940256099942544/9257395921',
    banner: 'ca-app-pub-3940256099942544/9214589741',
    interstitial: 'ca-app-pub-3940256099942544/1033173712',
    rewarded: 'ca-app-pub-3940256099942544/5224354917',
  },
  ios: {
    appOpen: 'ca-app-pub-3940256099942544/5575463023',
    banner: 'ca-app-pub-3940256099942544/2435281174',
    interstitial: 'ca-app-pub-3940256099942544/4411468910',
    rewarded: 'ca-app-pub-3940256099942544/1712485313',
  },
};

/** Each system has its own, and earns nothing with the other's. */
const units = {
  android: {
    appOpenAdUnitId: process.env.EXPO_PUBLIC_ANDROID_APP_OPEN_AD_UNIT ?? testUnits.android.appOpen,
    bannerAdUnitId: process.env.EXPO_PUBLIC_ANDROID_BANNER_AD_UNIT ?? testUnits.android.banner,
    interstitialAdUnitId:
      process.env.EXPO_PUBLIC_ANDROID_INTERSTITIAL_AD_UNIT ?? testUnits.android.interstitial,
    rewardedAdUnitId:
      process.env.EXPO_PUBLIC_ANDROID_REWARDED_AD_UNIT ?? testUnits.android.rewarded,
  },
  ios: {
    appOpenAdUnitId: process.env.EXPO_PUBLIC_IOS_APP_OPEN_AD_UNIT ?? testUnits.ios.appOpen,
    bannerAdUnitId: process.env.EXPO_PUBLIC_IOS_BANNER_AD_UNIT ?? testUnits.ios.banner,
    interstitialAdUnitId:
      process.env.EXPO_PUBLIC_IOS_INTERSTITIAL_AD_UNIT ?? testUnits.ios.interstitial,
    rewardedAdUnitId: process.env.EXPO_PUBLIC_IOS_REWARDED_AD_UNIT ?? testUnits.ios.rewarded,
  },
};

/** The advert units of the build for this platform. */
export const googleAdsMobConfig = units[Platform.OS === 'ios' ? 'ios' : 'android'];
