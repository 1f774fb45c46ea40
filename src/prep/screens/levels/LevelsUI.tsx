/*
 * Draws a ladder page that several games share, with the game's own header, banner and tiles
 * passed in. The caller owns the data and the handlers; the page only chooses between the ladder
 * and AbsentState by whether `levels` is there. Levels are drawn by the caller's `renderLevel` if
 * it gives one, otherwise by `Level`, which turns a place on the ladder into the states of a
 * LevelButton. A press leaves through `onLevelPress`, and what it leads to is decided there.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';
import { practiceGamesImages } from '@/assets/images/practiceGames';
import type { LoadedPhase } from '@/core/kit/createPages';
import type { LevelInfo } from '@/core/store/general';
import { Picture } from '@/platform/Picture';
import { GamePage } from '@/quiz/parts/ladder/GamePage';
import { LevelButton } from '@/quiz/parts/ladder/LevelButton';
import { LevelLadder } from '@/quiz/parts/ladder/LevelLadder';
import type { PracticeGamesHeader } from '@/quiz/parts/ladder/PracticeGamesHeader';
import { AbsentState } from '@/widgets/AbsentState';
import type { SetType } from '../../services/families';
import type { PrepareLevel } from '../../services/levelInfo';
import { PlayerCount } from './PlayerCount';
import { SetsBanner } from './SetsBanner';

type Props = {
  setType: SetType;
  /**
   * Undefined means that there is nothing to show yet or that loading failed, and `phase` tells
   * AbsentState which. An empty list still counts as loaded.
   */
  levels?: readonly PrepareLevel[];
  phase: LoadedPhase;
  info: LevelInfo;
  /**
   * The buy button, the set type and the buy handler are laid over this after the spread, so
   * values given for them here have no effect.
   */
  header: ComponentProps<typeof PracticeGamesHeader>;
  banner: ImageSourcePropType;
  /**
   * Not read in this component: it reaches SetsBanner through the spread of the props.
   */
  hasWords?: boolean;
  isBannerSeen: boolean;
  onBannerClose: () => void;
  /** The tile of a level that has been passed. */
  passedTile?: ImageSourcePropType;
  /** Draws the levels in place of the usual tiles. */
  renderLevel?: ComponentProps<typeof LevelLadder<PrepareLevel>>['renderLevel'];
  style?: StyleProp<ViewStyle>;
  onRetry: () => void;
  /** Places count from 1. */
  onLevelPress: (level: PrepareLevel, place: number) => void;
  onBuyPress: () => void;
};

/** The ladder of the show, of fastest finger first, and of each paper of an exam. */
export function LevelsUI(props: Props) {
  const { setType, levels, phase, info, header, banner, isBannerSeen, onRetry } = props;
  const { currentQuizLevel, userCurrentLevelInfo } = info;
  // Without a count the foot is left out, just as with a count of 0.
  const { participantCount = 0 } = userCurrentLevelInfo;
  return (
    <GamePage
      header={{
        ...header,
        showSetBuyButton: levels !== undefined,
        setType,
        onClickBuy: props.onBuyPress,
      }}
      foot={levels && participantCount > 0 ? <PlayerCount count={participantCount} /> : null}
      style={props.style}
    >
      {levels && !isBannerSeen ? <SetsBanner {...props} picture={banner} /> : null}
      {levels ? (
        <LevelLadder
          levels={levels}
          startAt={currentQuizLevel}
          renderLevel={
            props.renderLevel ??
            ((level, place, side) => (
              <Level {...props} level={level} place={place} sideAlignment={side} />
            ))
          }
        />
      ) : (
        <AbsentState phase={phase} onRetry={onRetry} style={styles.absent} />
      )}
    </GamePage>
  );
}

/**
 * The page's props are spread into each level, so a tile has `info`, `passedTile` and
 * `onLevelPress` at hand without their being listed again.
 */
type LevelProps = Props &
  Pick<ComponentProps<typeof LevelButton>, 'sideAlignment'> & {
    level: PrepareLevel;
    place: number;
  };

/**
 * The number on the button is `level.quizLevel`, but its state is worked out from `place`. The two
 * agree as long as the list runs in level order from 1.
 */
function Level({ info, level, place, sideAlignment, passedTile, onLevelPress }: LevelProps) {
  // The player's progress and the purchase are compared separately. With `currentQuizLevel` 4 and
  // `lastSetAllowedToParticipate` 6, place 3 is completed, 4 is current, 5 is locked by progress
  // alone, and 7 is locked by both.
  const { currentQuizLevel, lastSetAllowedToParticipate, userCurrentLevelInfo } = info;
  // Strictly below: the level that the player is on is not completed. A completed level takes
  // `passedTile`, which may be undefined; the others take the locked picture, the current one
  // included.
  const isCompleted = place < currentQuizLevel;
  return (
    <LevelButton
      levelNumber={level.quizLevel}
      isCompleted={isCompleted}
      isCurrentLevel={place === currentQuizLevel}
      isLocked={place > currentQuizLevel}
      showLevelLock
      isLevelLocked={place > lastSetAllowedToParticipate}
      correctAnswerCount={userCurrentLevelInfo.correctAnswerCount}
      questionCount={userCurrentLevelInfo.questionCount}
      IcMascotIcon={Mascot}
      levelIcon={isCompleted ? passedTile : practiceGamesImages.lockedLevel}
      sideAlignment={sideAlignment}
      onPress={() => onLevelPress(level, place)}
    />
  );
}

/**
 * Kept at module level because LevelButton takes a component, not an element. Made anew inside of
 * `Level`, it would be another component type on each render, and React would unmount and mount
 * the picture each time.
 */
const Mascot = () => (
  <Picture source={practiceGamesImages.imgMascotLevel} resizeMode="contain" style={styles.mascot} />
);

const styles = StyleSheet.create({
  absent: { flex: 1 },
  mascot: { width: '100%', height: '100%' },
});
