/*
 * Binds the guessTheLogo family to the shared ladder, grid and letter quiz.
 * LevelSelectionController has no prefix, and the table of routes loads it by that very name.
 */
import { guessTheLogo } from '../services/families';
import { QuestionGridController } from './grid/QuestionGridController';
import { GameLadderController } from './ladder/GameLadderController';
import { LetterQuizController } from './letters/LetterQuizController';
import { logoLook } from './letters/looks';

export const LevelSelectionController = () => <GameLadderController family={guessTheLogo} />;
export const GtlLogoGridController = () => <QuestionGridController family={guessTheLogo} />;
export const GtlQuizController = () => (
  <LetterQuizController family={guessTheLogo} look={logoLook} />
);
