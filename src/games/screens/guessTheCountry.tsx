/*
 * Binds the guessTheCountry family to the shared ladder, grid and letter quiz; the export names
 * are what the table of routes picks from the loaded module.
 */
import { guessTheCountry } from '../services/families';
import { QuestionGridController } from './grid/QuestionGridController';
import { GameLadderController } from './ladder/GameLadderController';
import { LetterQuizController } from './letters/LetterQuizController';
import { countryLook } from './letters/looks';

export const GtcLevelSelectionController = () => <GameLadderController family={guessTheCountry} />;
export const GtcCountryGridController = () => <QuestionGridController family={guessTheCountry} />;
export const GtcQuizController = () => (
  <LetterQuizController family={guessTheCountry} look={countryLook} />
);
