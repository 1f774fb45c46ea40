/*
 * Loads a rewarded advert on request, shows it as soon as it has loaded and hands the reward to
 * the caller once the player has earned it. loadRewardedAds starts the run when remote config
 * allows it; the events of the same advert object carry it on from there.
 */
import { useEffect, useState } from 'react';
import { googleAdsMobConfig } from '@/core/config/googleAdsMobConfig';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { createAdvert, type AdvertEvent } from '@/platform/createAdvert';
import { logger } from './logger';
import { remoteConfig } from './remoteConfig';

type Reward = Extract<AdvertEvent, { type: 'earned' }>['reward'];

const createRewarded = () =>
  createAdvert('rewarded', {
    unitId: googleAdsMobConfig.rewardedAdUnitId,
    keywords: ['fashion', 'clothing'],
  });

/** An advert that pays the player for watching it. Nothing is fetched before it is asked for. */
export function useGoogleAdsMobRewardedAdsService(onReward: (reward: Reward) => void) {
  // The function itself is passed, so React calls it for the first render only, and later renders
  // keep the advert that the effect listens to.
  const [rewarded] = useState(createRewarded);
  const [loaded, setLoaded] = useState(false);
  const earn = useStableCallback(onReward);

  useEffect(
    () =>
      rewarded.on((event) => {
        if (event.type === 'loaded') {
          setLoaded(true);
          rewarded.show();
        } else if (event.type === 'earned') {
          setLoaded(false);
          logger.logAPI('User earned reward of ', event.reward);
          earn(event.reward);
        }
      }),
    [earn, rewarded],
  );

  const loadRewardedAds = () => {
    if (!remoteConfig.getBoolean('isGoogleAdsEnabled')) return;
    setLoaded(true);
    rewarded.load();
  };
  return { rewarded, loaded, loadRewardedAds };
}
