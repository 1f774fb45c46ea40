/*
 * Connects the shared ladder page to the show: `useLevels` brings the levels, the press rule and
 * the shop, `useBanner` tells whether the banner has been closed, and the sound switch feeds the
 * mute icon. LevelTile replaces the usual tiles but reports to the same `onLevelPress`. The shop's
 * sheet is rendered beside the page, as both are opened and closed apart from each other.
 */
import { useEffect } from 'react';
import { prepareImages } from '@/assets/images/prepare';
import { routes } from '@/core/config/routes';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { useCustomTranslation } from '@/core/services/translation';
import { useSlice } from '@/core/store/useSlice';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { getLevelInfo } from '../../../services/levelInfo';
import { kbcSound } from '../../../services/soundSwitch';
import { LevelsUI } from '../../levels/LevelsUI';
import { useBanner } from '../../levels/useBanner';
import { useLevels } from '../../levels/useLevels';
import { LevelTile } from './LevelTile';

/**
 * The same key has to serve the levels, the shop and the stored progress, or a press would open a
 * level with another game's count.
 */
const SHOW = 'kaun_banega_crorepati';

/** The levels of the show, from which one is opened. */
export function KbcLevelSelectionController() {
  const { translationFn } = useCustomTranslation();
  const { shadesNonAdaptableDarkSlateBlue: backgroundColor } = useColors();
  const mute = useSlice(kbcSound.mute, (isMute) => isMute);
  // The `void` makes the effect return undefined; React would take any other returned value for a
  // cleanup function.
  useEffect(() => void kbcSound.getCurrentSoundState(), []);
  // Called only for levels that are open: with current level 3 and 5 levels allowed, a press on 2
  // opens it, on 4 does nothing, and on 6 brings the shop. The answer count is read at the press,
  // not at the render, so it is not an outdated one.
  const { levels, shop } = useLevels(SHOW, ({ _id: quizId }, quizLevel) =>
    navigateToComponent(routes.kbcPrizeLevel, {
      quizId,
      quizLevel,
      attemptedQuestionCount: getLevelInfo(SHOW).userCurrentLevelInfo.responseLength ?? 0,
    }),
  );
  return (
    <>
      <LevelsUI
        {...levels}
        {...useBanner('hasUserSeenKBCBanner')}
        header={{
          gameName: translationFn(textKeys.kbc),
          headerColor: 'transparent',
          showMuteIcon: true,
          mute,
          changeMute: kbcSound.toggle,
        }}
        banner={prepareImages.kbcBanner}
        renderLevel={(level, quizLevel, side) => (
          <LevelTile
            quizLevel={quizLevel}
            currentQuizLevel={levels.info.currentQuizLevel}
            isLocked={quizLevel > levels.info.lastSetAllowedToParticipate}
            side={side}
            onPress={() => levels.onLevelPress(level, quizLevel)}
          />
        )}
        style={{ backgroundColor }}
      />
      {shop}
    </>
  );
}
