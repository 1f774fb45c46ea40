/*
 * Loads the ladder of a family and decides where a pressed level leads. Level 2 goes through the
 * login check for a visitor; otherwise a family with a grid opens the grid, and one without goes
 * straight to its quiz. Drawing is left to GameLadderUI, which calls back with the level.
 */
import { useLoaded } from '@/core/kit/useLoaded';
import { isUserLoggedIn } from '@/core/services/http';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { navigateWithLoginCheckService } from '@/core/services/navigateWithLoginCheck';
import type { Family } from '../../services/families';
import type { Level } from '../../services/gameService';
import { loadLadder } from '../../services/levels';
import { GameLadderUI } from './GameLadderUI';

/** The first level that a visitor cannot play. */
const LEVEL_FOR_PLAYERS = 2;

/** The levels of a game, from which one is opened. */
export function GameLadderController({ family }: { family: Family }) {
  const { phase, value, reload } = useLoaded({
    key: family.id,
    load: () => loadLadder(family),
  });

  function open(level: Level) {
    const { quizLevel, _id } = level;
    // The ladder's own route is handed to the login check, not the quiz or grid of the pressed
    // level.
    if (quizLevel === LEVEL_FOR_PLAYERS && !isUserLoggedIn()) {
      navigateWithLoginCheckService.navigateWithLoginCheck(family.ladder);
    } else if (family.grid) {
      navigateToComponent(family.grid, { quiz: level });
    } else {
      // This quiz takes quizLevel and quizId, not the qlevel and qid of the letter quizzes.
      navigateToComponent(family.quiz, { quizLevel, quizId: _id });
    }
  }

  return (
    <GameLadderUI
      family={family}
      ladder={value}
      phase={phase}
      onRetry={reload}
      onLevelPress={open}
    />
  );
}
