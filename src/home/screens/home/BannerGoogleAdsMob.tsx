import { googleAdsMobConfig } from '@/core/config/googleAdsMobConfig';
import { logger } from '@/core/services/logger';
import { remoteConfig, useRemoteConfig } from '@/core/services/remoteConfig';
import { BannerAdvert } from '@/platform/BannerAdvert';

/** An advert as wide as the screen, where the operators have switched adverts on. */
export function BannerGoogleAdsMob() {
  const isEnabled = useRemoteConfig(() => remoteConfig.getBoolean('isGoogleAdsEnabled'));
  if (!isEnabled) return null;
  return (
    <BannerAdvert
      unitId={googleAdsMobConfig.bannerAdUnitId}
      onLoaded={() => logger.logAPI('Advert loaded')}
      onFailed={(error) => logger.logAPI('Advert failed to load: ', error)}
    />
  );
}
