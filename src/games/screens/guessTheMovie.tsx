/*
 * Binds the guessTheMovie family to the shared ladder, grid and letter quiz, so a change to one of
 * those controllers reaches this game as well.
 */
import { guessTheMovie } from '../services/families';
import { QuestionGridController } from './grid/QuestionGridController';
import { GameLadderController } from './ladder/GameLadderController';
import { LetterQuizController } from './letters/LetterQuizController';
import { movieLook } from './letters/looks';

export const GtmLevelSelectionController = () => <GameLadderController family={guessTheMovie} />;
export const GtmMovieGridController = () => <QuestionGridController family={guessTheMovie} />;
export const GtmQuizController = () => (
  <LetterQuizController family={guessTheMovie} look={movieLook} />
);
