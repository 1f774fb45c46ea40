/*
 * Binds the antonyms family to the shared ladder, grid and letter quiz, so the three screens work
 * from the same family; the quiz also takes the look for it.
 */
import { antonyms } from '../services/families';
import { QuestionGridController } from './grid/QuestionGridController';
import { GameLadderController } from './ladder/GameLadderController';
import { LetterQuizController } from './letters/LetterQuizController';
import { antonymLook } from './letters/looks';

export const GtaLevelSelectionController = () => <GameLadderController family={antonyms} />;
export const GtaAntonymGridController = () => <QuestionGridController family={antonyms} />;
export const GtaQuizController = () => (
  <LetterQuizController family={antonyms} look={antonymLook} />
);
