import { useCallback, useState } from 'react';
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
  const [isBehindLogo, setBehindLogo] = useState(false);

  const moveBehindLogo = useCallback(() => {
    setBehindLogo(true);
    setSeen(true);
  }, []);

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
    isBehindLogo,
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
