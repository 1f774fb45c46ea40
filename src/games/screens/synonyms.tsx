/*
 * Ties the shared ladder, question grid and letter quiz controllers to the synonyms family. The
 * wrappers hold no state; the quiz alone is also given a look.
 */
import { synonyms } from '../services/families';
import { QuestionGridController } from './grid/QuestionGridController';
import { GameLadderController } from './ladder/GameLadderController';
import { LetterQuizController } from './letters/LetterQuizController';
import { synonymLook } from './letters/looks';

export const GtsLevelSelectionController = () => <GameLadderController family={synonyms} />;
export const GtsSynonymGridController = () => <QuestionGridController family={synonyms} />;
export const GtsQuizController = () => (
  <LetterQuizController family={synonyms} look={synonymLook} />
);
