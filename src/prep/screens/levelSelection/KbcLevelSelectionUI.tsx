/*
 * Lays out the show's level ladder purely from props: it loads nothing and keeps no state. The
 * page turns on `levels`. While that is undefined, AbsentState gets the phase and the retry, and
 * the banner, the foot and the buy button stay away. Once it is there, the ladder gets LevelTile
 * as its way to draw a level, and a press goes back to the caller with the level and its number.
 */
import { StyleSheet } from 'react-native';
import { prepareImages } from '@/assets/images/prepare';
import type { LoadedPhase } from '@/core/kit/createPages';
import { useCustomTranslation } from '@/core/services/translation';
import type { LevelInfo } from '@/core/store/general';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { GamePage } from '@/quiz/parts/ladder/GamePage';
import { LevelLadder } from '@/quiz/parts/ladder/LevelLadder';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';
import type { PrepareLevel } from '../../services/levelInfo';
import { PlayerCount } from '../levels/PlayerCount';
import { SetsBanner } from '../levels/SetsBanner';
import { LevelTile } from './LevelTile';

type Props = {
  /**
   * An empty list is not the same as an absent one: it counts as loaded and gives a ladder without
   * levels, while undefined gives AbsentState.
   */
  levels?: readonly PrepareLevel[];
  phase: LoadedPhase;
  info: LevelInfo;
  mute: boolean;
  changeMute: () => void;
  isBannerSeen: boolean;
  onBannerClose: () => void;
  onRetry: () => void;
  /**
   * `quizLevel` is the number that the ladder hands to `renderLevel`; it is not read from `level`.
   */
  onLevelPress: (level: PrepareLevel, quizLevel: number) => void;
  onBuyPress: () => void;
};

export function KbcLevelSelectionUI(props: Props) {
  // SetsBanner gets the whole of `props`, and that is how `onBuyPress` and `onBannerClose` reach
  // it. Renaming either of them here cuts the banner off from it.
  const { levels, phase, info, mute, changeMute, isBannerSeen } = props;
  const { onRetry, onLevelPress, onBuyPress } = props;
  const styles = levelSelectionStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // Two separate bounds: with `currentQuizLevel` 3 and `lastSetAllowedToParticipate` 5, tile 5
  // bears no lock though the player is not there yet, and tile 6 is locked.
  const { currentQuizLevel, lastSetAllowedToParticipate, userCurrentLevelInfo } = info;
  // A missing count becomes 0, and 0 leaves the foot out.
  const { participantCount = 0 } = userCurrentLevelInfo;
  return (
    <GamePage
      header={{
        gameName: translationFn(textKeys.kbc),
        headerColor: 'transparent',
        showMuteIcon: true,
        mute,
        changeMute,
        showSetBuyButton: levels !== undefined,
        setType: 'kaun_banega_crorepati',
        onClickBuy: onBuyPress,
      }}
      foot={levels && participantCount > 0 ? <PlayerCount count={participantCount} /> : null}
      style={styles.page}
    >
      {levels && !isBannerSeen ? <SetsBanner {...props} picture={prepareImages.kbcBanner} /> : null}
      {levels ? (
        <LevelLadder
          levels={levels}
          startAt={currentQuizLevel}
          renderLevel={(level, quizLevel, side) => (
            <LevelTile
              quizLevel={quizLevel}
              currentQuizLevel={currentQuizLevel}
              isLocked={quizLevel > lastSetAllowedToParticipate}
              side={side}
              onPress={() => onLevelPress(level, quizLevel)}
            />
          )}
        />
      ) : (
        <AbsentState phase={phase} onRetry={onRetry} style={styles.absent} />
      )}
    </GamePage>
  );
}

const levelSelectionStyles = stylesFor((colors) =>
  StyleSheet.create({
    page: { backgroundColor: colors.shadesNonAdaptableDarkSlateBlue },
    absent: { flex: 1 },
  }),
);
