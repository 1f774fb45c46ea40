/*
 * Joins the claim, the celebration and the navigation into one screen. The claim hook reports a
 * phase, and the same phase as news while the screen has the focus; the first news of a claimed
 * pass starts the animation, which plays the sound as it begins. Phase, translated problem, player
 * and pass data then go down to the UI as props.
 */
import { useEffect, useRef } from 'react';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { navigation } from '@/core/navigation/navigation';
import { useRoute } from '@/core/navigation/useRoute';
import { SoundNames, useAudioManager } from '@/core/services/audioManager';
import { useAppProvider } from '@/core/services/useAppProvider';
import { passSlice } from '@/core/store/pass';
import { useSlice } from '@/core/store/useSlice';
import { PassTrialUI } from './PassTrialUI';
import { usePassTrialAnimation } from './usePassTrialAnimation';
import { problems, useTrialClaim } from './useTrialClaim';

/** The welcome gift of a new player. It is claimed at once, and celebrated when it has come. */
export function PassTrialController() {
  const { userInfo, translationFn } = useAppProvider();
  const { passBannerInfo, passPurchasedInfo } = useSlice(passSlice, (state) => state.passInfo);
  const { phase, news, claimTrailPass } = useTrialClaim();
  const { key } = useRoute();
  const { playSound } = useAudioManager();
  const { startTrialPassAnimation, ...animation } = usePassTrialAnimation(() =>
    playSound(SoundNames.PASS_PURCHASE),
  );
  // The animation hook returns a new function on each render; used directly as a dependency it
  // would run the effect below each time.
  const start = useStableCallback(startTrialPassAnimation);
  // `news` becomes undefined when another screen takes the focus and "claimed" again on return;
  // without this flag the celebration would run twice.
  const isCelebrated = useRef(false);
  useEffect(() => {
    if (news !== 'claimed' || isCelebrated.current) return;
    isCelebrated.current = true;
    start();
  }, [news, start]);
  // A used trial has a text in `problems` too, but is left out because the claim hook replaces the
  // screen for it.
  const isInTrouble = phase !== 'claiming' && phase !== 'claimed' && phase !== 'used';

  return (
    <PassTrialUI
      {...animation}
      phase={phase}
      problem={isInTrouble ? translationFn(problems[phase]) : ''}
      userName={userInfo?.name ?? ''}
      benefits={passBannerInfo?.parsedMaxBenefitsPlanObject}
      validTill={passPurchasedInfo?.validTill}
      onRetryPress={() => void claimTrailPass()}
      onExplorePress={() => navigation.dismiss(key)}
    />
  );
}
