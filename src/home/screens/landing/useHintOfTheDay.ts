/*
 * Keeps what the landing knows of the daily video: its id, whether it was introduced, and whether
 * its modal is open. The caller runs `checkForHintOfTheDay`, which reads the stored flag; the hint
 * then either goes behind the logo or waits to be introduced until `playerAnimationEnded`.
 */
import { useCallback, useState } from 'react';
import { useLifetime } from '@/core/kit/useLifetime';
import { remoteConfig, useRemoteConfig } from '@/core/services/remoteConfig';
import { storageService } from '@/core/services/storage';
import { useUser } from '@/core/services/useUser';
import { readVideoId } from '../../rules/videoId';

const flag = 'hasUserSeenHintOfTheDayFeature';

const getVideoId = () => readVideoId(remoteConfig.getString('youTubeHintOfTheDayId'));

/** The short video of the day: introduced once on the page, from then on behind the logo. */
export function useHintOfTheDay() {
  const { isOver } = useLifetime();
  const videoId = useRemoteConfig(getVideoId);
  const isPlayer = useUser() !== undefined;
  // Counts as seen until storage has answered, so a player who knows the hint is not shown the
  // introduction meanwhile.
  const [hasUserSeenHintOfTheDay, setSeen] = useState(true);
  const [hintOfTheDayModalShow, setShown] = useState(false);
  const [isBehindLogo, setBehindLogo] = useState(false);

  const moveBehindLogo = useCallback(() => {
    setBehindLogo(true);
    setSeen(true);
  }, []);

  const checkForHintOfTheDay = useCallback(async () => {
    const isSeen = await storageService.getDataFromUserActionBasedInfo(flag, false);
    // The page may have gone during the read; its state is then left alone.
    if (isOver()) return;
    if (isSeen) moveBehindLogo();
    else setSeen(false);
  }, [isOver, moveBehindLogo]);

  return {
    /** Empty for visitors: the hint is for players. */
    hintOfTheDayYouTubeVideoId: isPlayer ? videoId : '',
    hasUserSeenHintOfTheDay,
    isBehindLogo,
    hintOfTheDayModalShow,
    checkForHintOfTheDay,
    openHintOfTheDayModal: () => setShown(true),
    onCloseHintOfTheDayModal: () => setShown(false),
    playerAnimationEnded() {
      // The write is not waited for; the hint moves behind the logo at once.
      void storageService.setDataInUserActionBasedInfo(flag, true);
      moveBehindLogo();
    },
  };
}
