/*
 * Loads the show's active levels, and combines them with the player's level info and sound state
 * for the list. A press on a level opens it, offers the shop or does nothing, depending on two
 * limits in the info. The shop sheet is mounted beside the list and is raised through its ref,
 * also by the buy button.
 */
import { useEffect } from 'react';
import { routes } from '@/core/config/routes';
import { useLoaded } from '@/core/kit/useLoaded';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { useSlice } from '@/core/store/useSlice';
import { useBottomSheetRef } from '@/widgets/useBottomSheetRef';
import { PrepareSetPurchaseBottomSheet } from '../../parts/PrepareSetPurchaseBottomSheet';
import { useLevelInfo, type PrepareLevel } from '../../services/levelInfo';
import { getActiveLevels } from '../../services/show/showLevels';
import { kbcSound } from '../../services/soundSwitch';
import { useBanner } from '../levels/useBanner';
import { KbcLevelSelectionUI } from './KbcLevelSelectionUI';

/** The levels of the show, from which one is opened. */
export function KbcLevelSelectionController() {
  const shop = useBottomSheetRef();
  const info = useLevelInfo('kaun_banega_crorepati');
  const { phase, value, reload } = useLoaded({ key: 'kbc', load: getActiveLevels });
  useEffect(() => void kbcSound.getCurrentSoundState(), []);

  function open({ _id: quizId }: PrepareLevel, quizLevel: number) {
    const { currentQuizLevel, lastSetAllowedToParticipate, userCurrentLevelInfo } = info;
    // This check must come first. With 5 as the last level allowed and 3 as the current one, level
    // 6 opens the shop, level 4 does nothing, and levels 1 to 3 open. The other way round, level 6
    // would do nothing.
    if (quizLevel > lastSetAllowedToParticipate) return shop.present();
    if (quizLevel > currentQuizLevel) return;
    navigateToComponent(routes.kbcPrizeLevel, {
      quizId,
      quizLevel,
      attemptedQuestionCount: userCurrentLevelInfo.responseLength ?? 0,
    });
  }

  return (
    <>
      <KbcLevelSelectionUI
        levels={value}
        phase={phase}
        info={info}
        mute={useSlice(kbcSound.mute, (mute) => mute)}
        changeMute={kbcSound.toggle}
        {...useBanner('hasUserSeenKBCBanner')}
        onRetry={reload}
        onLevelPress={open}
        onBuyPress={shop.present}
      />
      <PrepareSetPurchaseBottomSheet bottomSheetRef={shop} />
    </>
  );
}
