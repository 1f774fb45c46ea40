import { useCallback, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '@/core/kit/nativeDriver';
import { useLifetime } from '@/core/kit/useLifetime';
import { remoteConfig } from '@/core/services/remoteConfig';
import { storageService } from '@/core/services/storage';
import { readVideoId } from '../../rules/videoId';

const flag = 'hasUserSeenHintOfTheDayFeature';

/** The short video of the day: introduced once on the page, from then on behind the logo. */
export function useHintOfTheDay() {
  const { isOver } = useLifetime();
  const [hintOfTheDayYouTubeVideoId, setVideoId] = useState('');
  const [hasUserSeenHintOfTheDay, setSeen] = useState(true);
  const [hintOfTheDayModalShow, setShown] = useState(false);
  const [logoBorderOpacity] = useState(() => new Animated.Value(0));

  const moveBehindLogo = useCallback(() => {
    const timing = { toValue: 1, duration: 200, useNativeDriver: nativeDriver };
    Animated.timing(logoBorderOpacity, timing).start();
    setSeen(true);
  }, [logoBorderOpacity]);

  const checkForHintOfTheDay = useCallback(async () => {
    setVideoId(readVideoId(remoteConfig.getString('youTubeHintOfTheDayId')));
    const isSeen = await storageService.getDataFromUserActionBasedInfo(flag, false);
    if (isOver()) return;
    if (isSeen) moveBehindLogo();
    else setSeen(false);
  }, [isOver, moveBehindLogo]);

  return {
    hintOfTheDayYouTubeVideoId,
    hasUserSeenHintOfTheDay,
    logoBorderOpacity,
    hintOfTheDayModalShow,
    checkForHintOfTheDay,
    openHintOfTheDayModal: () => setShown(true),
    onCloseHintOfTheDayModal: () => setShown(false),
    playerAnimationEnded() {
      void storageService.setDataInUserActionBasedInfo(flag, true);
      moveBehindLogo();
    },
  };
}
