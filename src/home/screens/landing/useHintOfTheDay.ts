import { useCallback, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '@/core/kit/nativeDriver';
import { useLifetime } from '@/core/kit/useLifetime';
import { isUserLoggedIn } from '@/core/services/http';
import { remoteConfig } from '@/core/services/remoteConfig';
import { storageService } from '@/core/services/storage';
import { readVideoId } from '../../rules/videoId';

const flag = 'hasUserSeenHintOfTheDayFeature';

/** It is for players only. */
const getVideoId = () =>
  isUserLoggedIn() ? readVideoId(remoteConfig.getString('youTubeHintOfTheDayId')) : '';

/** The short video of the day: introduced once on the page, from then on behind the logo. */
export function useHintOfTheDay() {
  const { isOver } = useLifetime();
  // The logo leads there from the first moment on.
  const [hintOfTheDayYouTubeVideoId, setVideoId] = useState(getVideoId);
  const [hasUserSeenHintOfTheDay, setSeen] = useState(true);
  const [hintOfTheDayModalShow, setShown] = useState(false);
  const [logoBorderOpacity] = useState(() => new Animated.Value(0));

  const moveBehindLogo = useCallback(() => {
    const timing = { toValue: 1, duration: 200, useNativeDriver: nativeDriver };
    Animated.timing(logoBorderOpacity, timing).start();
    setSeen(true);
  }, [logoBorderOpacity]);

  const checkForHintOfTheDay = useCallback(async () => {
    setVideoId(getVideoId());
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
