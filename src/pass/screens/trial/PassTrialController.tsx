import { useEffect, useRef, useState } from 'react';
import { routes } from '@/core/config/routes';
import { useLifetime } from '@/core/kit/useLifetime';
import { useNewest } from '@/core/kit/useNewest';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { navigation } from '@/core/navigation/navigation';
import { useIsFocused, useRoute } from '@/core/navigation/useRoute';
import { SoundNames, useAudioManager } from '@/core/services/audioManager';
import { saveDeviceMetaInfo } from '@/core/services/saveDeviceMetaInfo';
import { snackbarRef } from '@/core/services/snackbarRef';
import { useAppProvider } from '@/core/services/useAppProvider';
import { passSlice } from '@/core/store/pass';
import { useSlice } from '@/core/store/useSlice';
import { textKeys } from '@/texts/textKeys';
import { trialOffer } from '../../services/trialOffer';
import { PassTrialUI, type TrialPhase } from './PassTrialUI';
import { usePassTrialAnimation } from './usePassTrialAnimation';

const problems = {
  unanswered: textKeys.noConnection,
  failed: textKeys.somethingWentWrongPleaseTryAgain,
  refused: textKeys.somethingWentWrongPleaseTryAgain,
  used: textKeys.proPassAlreadyClaimed,
};

/** The welcome gift of a new player. It is claimed at once, and celebrated when it has come. */
export function PassTrialController() {
  const { userInfo, translationFn } = useAppProvider();
  const { passBannerInfo, passPurchasedInfo } = useSlice(passSlice, (state) => state.passInfo);
  const [phase, setPhase] = useState<TrialPhase>('claiming');
  const { isOver } = useLifetime();
  const { key } = useRoute();
  const isFocused = useIsFocused();
  const { playSound } = useAudioManager();
  const { startTrialPassAnimation, ...animation } = usePassTrialAnimation(() =>
    playSound(SoundNames.PASS_PURCHASE),
  );

  const [claimTrailPass] = useOneAtATime(async () => {
    setPhase('claiming');
    const end = await trialOffer.claim(isOver);
    if (!end) return;
    if (isOver()) {
      // The player has left for the app, and takes the pass for theirs.
      if (end !== 'claimed') snackbarRef.showSnackbar(translationFn(problems[end]), 'error');
    } else {
      setPhase(end);
    }
  });
  const isInTrouble = phase !== 'claiming' && phase !== 'claimed' && phase !== 'used';
  // Another screen may lie above by then: neither is it replaced, nor does the music play over it.
  const news = isFocused ? phase : undefined;
  const start = useNewest(startTrialPassAnimation);
  const isCelebrated = useRef(false);
  useEffect(() => {
    if (news === 'used') navigation.replace(routes.passAlreadyClaimed);
    if (news !== 'claimed' || isCelebrated.current) return;
    isCelebrated.current = true;
    start();
  }, [news, start]);
  useEffect(() => {
    // A new player sees the festival's greeting as often as everybody, whoever played here before.
    void saveDeviceMetaInfo({ festivalShowcased: {} });
    void claimTrailPass();
  }, [claimTrailPass]);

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
