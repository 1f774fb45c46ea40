/*
 * Ties a live quiz to the life of its screen and gathers what the screen draws. The play is
 * created once and started after mounting; its state then flows in through a subscription.
 * Lifelines are worked out from that state together with the player's stock and balance from the
 * store.
 */
import { useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import { useLifetime } from '@/core/kit/useLifetime';
import { useIsFocused } from '@/core/navigation/useRoute';
import { generalSlice } from '@/core/store/general';
import { passSlice } from '@/core/store/pass';
import { useSlice } from '@/core/store/useSlice';
import { screenCapture } from '@/platform/screenCapture';
import { refreshLifelineCount } from '@/wallet/services/refreshLifelineCount';
import { useMcqSocketService } from '../../services/mcqSocketService';
import { getLifelinesOf } from '../../services/play/lifelineUse';
import { createLivePlay } from '../../services/play/livePlay';
import type { PlayRequest } from '../../services/play/playSource';

/**
 * Plays a live quiz for as long as the screen is there. `live` takes the player's touches and stays
 * the same; `play` is where the quiz stands.
 */
export function useLivePlay(request: PlayRequest, startsMute = false) {
  const { quiz, dailySeriesMcqId } = request;
  const mcqId = quiz._id;
  const lifetime = useLifetime();
  // Created on the first render alone, so a later `request` or `startsMute` does not reach it.
  const [live] = useState(() => createLivePlay(request, lifetime, startsMute));
  const play = useSyncExternalStore(live.subscribe, live.get, live.get);
  const hasEnded = play.session.phase === 'ended';
  const { disconnectSocket } = useMcqSocketService({
    mcqId: hasEnded ? '' : mcqId,
    dailySeriesMcqId,
  });

  // Capture is forbidden before the play starts, and leaving undoes it and disconnects. A changed
  // `disconnectSocket` or quiz id runs the cleanup and starts again.
  useEffect(() => {
    screenCapture.forbid();
    live.start();
    void refreshLifelineCount();
    return () => {
      screenCapture.allow();
      disconnectSocket({ mcqId });
    };
  }, [disconnectSocket, live, mcqId]);

  const { isMute, follow } = live.sounds;
  const isOnTop = useIsFocused();
  // Sounds are told whenever the screen gains or loses focus.
  useEffect(() => follow(isOnTop), [follow, isOnTop]);
  const availableLifelineCount = useSlice(
    passSlice,
    (pass) => pass.lifelineCountInfo.availableLifelineCount,
  );
  const zelkAmount = useSlice(generalSlice, (general) => general.zelkAmount);
  const { question, phase, flipQuestion, lifelineRedeemInfo } = play;
  // Takes four fields instead of the whole play, so other changes in the play do not work the
  // lifelines out again.
  const lifelines = useMemo(
    () =>
      getLifelinesOf({ question, phase, flipQuestion, lifelineRedeemInfo }, quiz, {
        availableLifelineCount,
        zelkAmount,
      }),
    [availableLifelineCount, flipQuestion, lifelineRedeemInfo, phase, question, quiz, zelkAmount],
  );
  return {
    live,
    play,
    lifelines,
    lifelineCount: availableLifelineCount,
    zelkBalance: zelkAmount,
    isMute: useSyncExternalStore(isMute.subscribe, isMute.get, isMute.get),
  };
}
