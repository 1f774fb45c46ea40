/*
 * Joins the shared level screen to the fastest finger first game. useLevels supplies the props of
 * the list and a shop element, and calls back with the chosen quiz, which is passed on to the
 * question grid. The mute state comes from fffSound, whose toggle is wired to the header.
 */
import { useEffect } from 'react';
import { practiceGamesImages } from '@/assets/images/practiceGames';
import { prepareImages } from '@/assets/images/prepare';
import { routes } from '@/core/config/routes';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { useCustomTranslation } from '@/core/services/translation';
import { useSlice } from '@/core/store/useSlice';
import { textKeys } from '@/texts/textKeys';
import { fffSound } from '../../../services/soundSwitch';
import { LevelsUI } from '../../levels/LevelsUI';
import { useBanner } from '../../levels/useBanner';
import { useLevels } from '../../levels/useLevels';

/** The levels of fastest finger first. */
export function FffLevelSelectionController() {
  const { translationFn } = useCustomTranslation();
  const mute = useSlice(fffSound.mute, (isMute) => isMute);
  // The void matters: an effect may return only a cleanup function or nothing, so the result of
  // the call must be dropped.
  useEffect(() => void fffSound.getCurrentSoundState(), []);
  const { levels, shop } = useLevels('fastest_finger_first', (quiz) =>
    navigateToComponent(routes.fastestFingersFirstQuestionGrid, { quiz }),
  );
  // useBanner is a hook called inside the JSX, so no early return may be put above it.
  return (
    <>
      <LevelsUI
        {...levels}
        {...useBanner('hasUserSeenFFFBanner')}
        header={{
          gameName: translationFn(textKeys.fff),
          showMuteIcon: true,
          mute,
          changeMute: fffSound.toggle,
        }}
        banner={prepareImages.fffBanner}
        passedTile={practiceGamesImages.fffLevelCompleted}
      />
      {shop}
    </>
  );
}
