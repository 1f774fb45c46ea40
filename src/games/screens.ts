/*
 * Ties the routes of the games to the components that draw them, and declares what input some of
 * those routes take. Each entry has a load function around a dynamic import, so a screen's module
 * is asked for when load is called, not when this table is read. The screens of one letter game
 * come from the same module, picked out by export name. The quizzes and the tic-tac-toe board
 * carry isGame; level selections, grids and the start screen do not.
 */
import { routes } from '@/core/config/routes';
import type { Screens } from '@/core/navigation/screens';
import type { Id } from '@/core/services/records/common';
import type { GridRoute, LetterQuizRoute } from './services/families';
import type { LevelRef, Level } from './services/gameService';

/**
 * The grid loads by _id and passes quizLevel on to the quiz. A whole Level fits here too, which is
 * what the ladder sends.
 */
type GridInput = { quiz: Pick<Level, '_id' | 'quizLevel'> };
/**
 * questionIndex counts from 0 within the level, so the tile numbered 3 opens index 2.
 */
type LetterQuizInput = { questionIndex: number; qlevel: number; qid: Id };

/**
 * This merges into the interface that the navigation module declares, so the path must match that
 * module's. It is types alone and does nothing at run time.
 */
declare module '@/core/navigation/screens' {
  // An interface can extend a Record only if its keys are known to the compiler, so both route
  // types have to stay unions of literals.
  interface ScreenInputs
    extends Record<GridRoute, GridInput>, Record<LetterQuizRoute, LetterQuizInput> {
    /**
     * A computed key in an interface needs a literal type, so widening the values of routes to
     * string would break these two lines.
     */
    [routes.trueAndFalseQuiz]: LevelRef;
    [routes.ticTacToeGameScreen]: { player1: string; player2: string };
  }
}

export const gamesScreens: Screens = {
  [routes.guessTheLogoLevelSelection]: {
    load: () => import('./screens/guessTheLogo').then((module) => module.LevelSelectionController),
  },
  [routes.guessTheLogoGrid]: {
    load: () => import('./screens/guessTheLogo').then((module) => module.GtlLogoGridController),
  },
  [routes.guessTheLogoQuiz]: {
    load: () => import('./screens/guessTheLogo').then((module) => module.GtlQuizController),
    isGame: true,
  },
  [routes.guessTheCountryLevelSelection]: {
    load: () =>
      import('./screens/guessTheCountry').then((module) => module.GtcLevelSelectionController),
  },
  [routes.guessTheCountryGrid]: {
    load: () =>
      import('./screens/guessTheCountry').then((module) => module.GtcCountryGridController),
  },
  [routes.guessTheCountryQuiz]: {
    load: () => import('./screens/guessTheCountry').then((module) => module.GtcQuizController),
    isGame: true,
  },
  [routes.guessTheMovieLevelSelection]: {
    load: () =>
      import('./screens/guessTheMovie').then((module) => module.GtmLevelSelectionController),
  },
  [routes.guessTheMovieGrid]: {
    load: () => import('./screens/guessTheMovie').then((module) => module.GtmMovieGridController),
  },
  [routes.guessTheMovieQuiz]: {
    load: () => import('./screens/guessTheMovie').then((module) => module.GtmQuizController),
    isGame: true,
  },
  [routes.guessTheSynonymLevelSelection]: {
    load: () => import('./screens/synonyms').then((module) => module.GtsLevelSelectionController),
  },
  [routes.guessTheSynonymGrid]: {
    load: () => import('./screens/synonyms').then((module) => module.GtsSynonymGridController),
  },
  [routes.guessTheSynonymQuiz]: {
    load: () => import('./screens/synonyms').then((module) => module.GtsQuizController),
    isGame: true,
  },
  [routes.guessTheAntonymLevelSelection]: {
    load: () => import('./screens/antonyms').then((module) => module.GtaLevelSelectionController),
  },
  [routes.guessTheAntonymGrid]: {
    load: () => import('./screens/antonyms').then((module) => module.GtaAntonymGridController),
  },
  [routes.guessTheAntonymQuiz]: {
    load: () => import('./screens/antonyms').then((module) => module.GtaQuizController),
    isGame: true,
  },
  [routes.trueAndFalseLevelSelection]: {
    load: () => import('./screens/trueOrFalse').then((module) => module.TfLevelSelectionController),
  },
  [routes.trueAndFalseQuiz]: {
    // There is no grid route for this game: its ladder leads straight to the quiz.
    load: () =>
      import('./screens/statements/TfQuizController').then((module) => module.TfQuizController),
    isGame: true,
  },
  [routes.ticTacToeStartScreen]: {
    load: () =>
      import('./screens/ticTacToe/TicTacToeStartScreen').then(
        (module) => module.TicTacToeStartScreen,
      ),
  },
  [routes.ticTacToeGameScreen]: {
    load: () =>
      import('./screens/ticTacToe/TicTacToeGameScreen').then(
        (module) => module.TicTacToeGameScreen,
      ),
    isGame: true,
  },
};
