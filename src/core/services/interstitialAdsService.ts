import { useEffect, useState, useSyncExternalStore } from 'react';
import { Platform, StatusBar } from 'react-native';
import { googleAdsMobConfig } from '@/core/config/googleAdsMobConfig';
import { createSignal } from '@/core/kit/createSignal';
import { navigation } from '@/core/navigation/navigation';
import { useRoute } from '@/core/navigation/useRoute';
import { createAdvert, type AdvertEvent } from '@/platform/createAdvert';
import { logger } from './logger';
import { remoteConfig } from './remoteConfig';

/** iOS leaves the bar over the advert. */
function hideStatusBar(isHidden: boolean) {
  if (Platform.OS === 'ios') StatusBar.setHidden(isHidden);
}

/** How long a player waits for an advert that does not open. */
const PATIENCE = 10_000;

/** An advert belongs to its screen: it is not shown over a live quiz that the player has gone to. */
function createInterstitialAds(isOnTop: () => boolean) {
  const interstitial = createAdvert('interstitial', {
    unitId: googleAdsMobConfig.interstitialAdUnitId,
    keywords: ['fashion', 'clothing'],
  });
  const loaded = createSignal(true);
  /** Fetched for a player who did not wait for it: the next one to wait sees it. */
  let isReady = false;
  let goOn = () => {};

  function take({ type, ...event }: AdvertEvent) {
    if ('error' in event) logger.logAPI('Error while loading interstitial ads', event.error);
    hideStatusBar(type === 'opened');
    isReady = type === 'loaded';
    if (type !== 'loaded') goOn();
    else if (loaded.get()) return;
    else if (isOnTop()) interstitial.show();
    else goOn();
  }

  return {
    loaded,

    follow() {
      const stop = interstitial.on(take);
      return () => {
        stop();
        goOn();
        hideStatusBar(false);
      };
    },

    /**
     * Resolves when the game can go on behind the advert, or without one. While adverts are switched
     * off, that is at once.
     */
    async loadInterstitialAds(): Promise<void> {
      if (!isOnTop() || !remoteConfig.getBoolean('isGoogleAdsEnabled')) return;
      loaded.set(false);
      await new Promise<void>((resolve) => {
        const timer = setTimeout(resolve, PATIENCE);
        goOn = () => {
          clearTimeout(timer);
          resolve();
        };
        if (isReady) interstitial.show();
        else interstitial.load();
      });
      loaded.set(true);
    },
  };
}

/**
 * An advert that covers the screen as soon as it has been fetched. `loaded` is false from the request
 * until then: the screen says that something is on its way.
 */
export function useGoogleAdsMobInterstitialAdsService() {
  const { key } = useRoute();
  const [{ loaded, follow, loadInterstitialAds }] = useState(() =>
    createInterstitialAds(() => navigation.getCurrentRoute().key === key),
  );
  useEffect(follow, [follow]);
  return {
    loaded: useSyncExternalStore(loaded.subscribe, loaded.get, loaded.get),
    loadInterstitialAds,
  };
}
