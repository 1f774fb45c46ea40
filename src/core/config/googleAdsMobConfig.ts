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

const units = testUnits[Platform.OS === 'ios' ? 'ios' : 'android'];

/** The advert units of the build for this platform. */
export const googleAdsMobConfig = {
  appOpenAdUnitId: process.env.EXPO_PUBLIC_APP_OPEN_AD_UNIT ?? units.appOpen,
  bannerAdUnitId: process.env.EXPO_PUBLIC_BANNER_AD_UNIT ?? units.banner,
  interstitialAdUnitId: process.env.EXPO_PUBLIC_INTERSTITIAL_AD_UNIT ?? units.interstitial,
  rewardedAdUnitId: process.env.EXPO_PUBLIC_REWARDED_AD_UNIT ?? units.rewarded,
} as const;
