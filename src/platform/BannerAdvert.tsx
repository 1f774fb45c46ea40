/*
 * Draws an anchored adaptive banner once the adverts library is at hand, and nothing before that.
 * The library's load and failure events go straight to the caller's callbacks. On iOS the banner
 * is loaded anew whenever the app becomes active again.
 */
import { useEffect, useRef } from 'react';
import { AppState, Platform } from 'react-native';
import type { BannerAd } from 'react-native-google-mobile-ads';

import { googleAdverts } from './googleAdverts';
import { useLibrary } from './useLibrary';

export interface BannerAdvertProps {
  unitId: string;
  onLoaded: () => void;
  onFailed: (error: unknown) => void;
}

/** A banner as wide as the screen. */
export function BannerAdvert({ unitId, onLoaded, onFailed }: BannerAdvertProps) {
  const adverts = useLibrary(googleAdverts);
  const banner = useRef<BannerAd>(null);

  // iOS empties the banner of an app in the background.
  useEffect(() => {
    if (Platform.OS !== 'ios') return;
    const subscription = AppState.addEventListener('change', (state) => {
      // Without the library there is no banner to refer to, and coming back to the app loads
      // nothing.
      if (state === 'active') banner.current?.load();
    });
    return () => subscription.remove();
  }, []);

  if (!adverts) return null;
  return (
    <adverts.BannerAd
      ref={banner}
      unitId={unitId}
      size={adverts.BannerAdSize.ANCHORED_ADAPTIVE_BANNER}
      onAdLoaded={onLoaded}
      onAdFailedToLoad={onFailed}
    />
  );
}
