/*
 * Draws the levels of a game as a ladder, or AbsentState while there is no ladder. What a level
 * looks like follows from comparing its place with the number of the current level. A family with
 * a grid lets passed levels be opened again; without one, just the current level is open.
 */
import { StyleSheet } from 'react-native';
import { practiceGamesImages } from '@/assets/images/practiceGames';
import type { LoadedPhase } from '@/core/kit/createPages';
import { useCustomTranslation } from '@/core/services/translation';
import { Picture } from '@/platform/Picture';
import { GamePage } from '@/quiz/parts/ladder/GamePage';
import { LevelButton } from '@/quiz/parts/ladder/LevelButton';
import { LevelLadder } from '@/quiz/parts/ladder/LevelLadder';
import { AbsentState } from '@/widgets/AbsentState';
import type { Family } from '../../services/families';
import type { Level } from '../../services/gameService';
import type { Ladder } from '../../services/levels';

type Props = {
  family: Family;
  ladder?: Ladder;
  phase: LoadedPhase;
  onRetry: () => void;
  onLevelPress: (level: Level) => void;
};

export function GameLadderUI({ family, ladder, phase, onRetry, onLevelPress }: Props) {
  const { translationFn } = useCustomTranslation();
  return (
    <GamePage header={{ gameName: translationFn(family.title) }}>
      {ladder ? (
        <Levels family={family} ladder={ladder} onLevelPress={onLevelPress} />
      ) : (
        <AbsentState phase={phase} onRetry={onRetry} style={styles.absent} />
      )}
    </GamePage>
  );
}

type LevelsProps = { family: Family; ladder: Ladder; onLevelPress: (level: Level) => void };

function Levels({ family, ladder: { levels, current }, onLevelPress }: LevelsProps) {
  // With no current level this is 0, so no place from 1 up is passed or current, and those levels
  // stay locked.
  const reached = current?.quizLevel ?? 0;
  // Statements that have been answered are not played again.
  const isReplayable = family.grid !== undefined;
  return (
    <LevelLadder
      levels={levels}
      startAt={isReplayable ? reached : 1}
      renderLevel={(level, place, side) => {
        // place is held against a quizLevel, so both must count the levels in the same way. With 3
        // reached, 1 and 2 are passed, 3 is current and 4 is locked; without a grid, 1 and 2 are
        // locked too, though they keep the icon of a passed level.
        const isCompleted = place < reached;
        const isCurrentLevel = place === reached;
        return (
          <LevelButton
            levelNumber={level.quizLevel}
            isCompleted={isCompleted}
            isCurrentLevel={isCurrentLevel}
            isLocked={!isCurrentLevel && !(isCompleted && isReplayable)}
            correctAnswerCount={current?.correctAnswerCount}
            questionCount={current?.questionCount}
            IcMascotIcon={isCurrentLevel ? Mascot : undefined}
            levelIcon={isCompleted ? family.passedLevel : practiceGamesImages.lockedLevel}
            sideAlignment={side}
            onPress={() => onLevelPress(level)}
          />
        );
      }}
    />
  );
}

/**
 * It stands outside the render function so that its identity stays the same; a component made anew
 * on each render would be mounted again each time.
 */
const Mascot = () => (
  <Picture source={practiceGamesImages.imgMascotLevel} resizeMode="contain" style={styles.mascot} />
);

const styles = StyleSheet.create({
  absent: { flex: 1 },
  mascot: { width: '100%', height: '100%' },
});
