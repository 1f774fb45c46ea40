import { useEffect, useState } from 'react';
import { Platform, StatusBar } from 'react-native';
import { googleAdsMobConfig } from '@/core/config/googleAdsMobConfig';
import { createAdvert } from '@/platform/createAdvert';
import { logger } from './logger';
import { remoteConfig } from './remoteConfig';

const createInterstitial = () =>
  createAdvert('interstitial', {
    unitId: googleAdsMobConfig.interstitialAdUnitId,
    keywords: ['fashion', 'clothing'],
  });

/** iOS leaves the bar over the advert. */
function hideStatusBar(isHidden: boolean) {
  if (Platform.OS === 'ios') StatusBar.setHidden(isHidden);
}

/**
 * An advert that covers the screen as soon as it has been fetched. `loaded` is false from the
 * request until then: a caller that wants to move on waits for it to be true again.
 */
export function useGoogleAdsMobInterstitialAdsService() {
  const [interstitial] = useState(createInterstitial);
  const [loaded, setLoaded] = useState(true);

  useEffect(() => {
    const stop = interstitial.on((event) => {
      if (event.type === 'failed') {
        logger.logAPI('Error while loading interstitial ads', event.error);
      }
      hideStatusBar(event.type === 'opened');
      setLoaded(event.type !== 'loaded');
      if (event.type === 'loaded') interstitial.show();
    });
    return () => {
      stop();
      hideStatusBar(false);
    };
  }, [interstitial]);

  /** Whether an advert is on its way: not while adverts are switched off. */
  const loadInterstitialAds = () => {
    if (!remoteConfig.getBoolean('isGoogleAdsEnabled')) return false;
    setLoaded(false);
    interstitial.load();
    return true;
  };
  return { interstitial, loaded, loadInterstitialAds };
}
