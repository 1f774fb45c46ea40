import { host, soon } from '../host';
import { constants, listeners, quiet, type PackageFake } from '../modules';
import { fireLater, type View } from '../views';

const kinds = [
  'AppOpen',
  'Consent',
  'IconAd',
  'Interstitial',
  'Native',
  'PictureInPicture',
  'Pool',
];
kinds.push('Rewarded', 'RewardedInterstitial', 'SwipeableInterstitialAd');

/** An advert that is always there, as high as a usual one. */
const load = (view: View) =>
  fireLater(view, 'topNativeEvent', { type: 'onAdLoaded', width: host.width, height: 50 });

export const googleAdverts: PackageFake = {
  modules: {
    // The package reads all of its modules, whichever is used.
    ...Object.fromEntries(kinds.map((kind) => [`RNGoogleMobileAds${kind}Module`, listeners])),
    RNGoogleMobileAdsModule: { ...constants({}), initialize: () => soon([]) },
    RNAppModule: { ...listeners, ...quiet('eventsNotifyReady', 'eventsAddListener') },
  },
  views: { RNGoogleMobileAdsBannerView: { appeared: load, commands: { load } } },
};
