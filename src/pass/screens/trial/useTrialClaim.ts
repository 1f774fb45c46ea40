import { useEffect, useState } from 'react';
import { routes } from '@/core/config/routes';
import { useLifetime } from '@/core/kit/useLifetime';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { navigation } from '@/core/navigation/navigation';
import { useIsFocused } from '@/core/navigation/useRoute';
import { saveDeviceMetaInfo } from '@/core/services/saveDeviceMetaInfo';
import { snackbarRef } from '@/core/services/snackbarRef';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import type { TrialClaim } from '../../services/passManager';
import { trialOffer } from '../../services/trialOffer';

export type TrialPhase = 'claiming' | TrialClaim;

export const problems = {
  unanswered: textKeys.noConnection,
  failed: textKeys.somethingWentWrongPleaseTryAgain,
  refused: textKeys.somethingWentWrongPleaseTryAgain,
  used: textKeys.proPassAlreadyClaimed,
};

/** Claims the free week as soon as its screen opens. */
export function useTrialClaim() {
  const [phase, setPhase] = useState<TrialPhase>('claiming');
  const { isOver } = useLifetime();
  const isFocused = useIsFocused();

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
  // Another screen may lie above by then: neither is it replaced, nor does the music play over it.
  const news = isFocused ? phase : undefined;
  useEffect(() => {
    if (news === 'used') navigation.replace(routes.passAlreadyClaimed);
  }, [news]);
  useEffect(() => {
    // A new player sees the festival's greeting as often as everybody, whoever played here before.
    void saveDeviceMetaInfo({ festivalShowcased: {} });
    void claimTrailPass();
  }, [claimTrailPass]);
  return { phase, news, claimTrailPass };
}
